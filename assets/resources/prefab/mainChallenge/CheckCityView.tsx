/*
 * Lays out the window that describes a city before it is taken: flavour text, an inset block of
 * four facts, the rewards and a confirm button. CheckCityView is placed inside the Window as a
 * child.
 */
import { prefab } from '@engine';
import { Btn, Column, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { CheckCityView } from '@script/view/building/CheckCityView';

export default prefab('prefab/mainChallenge/CheckCityView', () => (
  <Window name="checkCity" title="" gap={16}>
    <CheckCityView quickClose />
    <Column frame="letter" pad={[30, 40, 34, 40]}>
      <Text name="cityTip" size={23} wrap />
    </Column>
    <Column frame="inset" pad={[16, 24]} gap={10}>
      <Text name="cityType" />
      <Text name="cityForce" />
      <Text name="cityCombat" />
      <Text name="cityCondition" />
    </Column>
    <Section text="攻占奖励" />
    <GoodsRow name="lyReward" size={104} spread="center" named />
    <Btn name="buildBtn" text="确定" look="red" size="big" self="center" />
  </Window>
));
/**
 * The four fact lines carry their own labels, such as the one before 29000, because the Text nodes
 * above hold none. screenTitle supplies the heading for the empty title.
 */
export const sample = {
  screenTitle: '会稽',
  cityTip: '依山傍水，稻香十里。东南赋税，半出于此。',
  cityType: '城池类型: 大型城池(攻占后可建设封地)',
  cityForce: '所属势力: 山越',
  cityCombat: '守军战力: 29000',
  cityCondition: '进入条件: 通关城池落梅溪',
  lyReward: [
    { id: 10001, count: 420000 },
    { id: 10002, count: 65 },
  ],
};

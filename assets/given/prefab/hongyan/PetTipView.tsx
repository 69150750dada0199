/*
 * Builds the window for doting on a partner, with three gains in an inset, the cost below them and
 * one button.
 */
import { prefab } from '@engine';
import { Btn, Column, Row, Text, Window } from '@kit';
import { PetTipView } from '@script/given/view/PetTipView';
import { Price } from '@script/ui/Price';

/**
 * Called as a plain function with positional arguments; name becomes the node name, so it must
 * match a sample key.
 */
const Gain = (name: string, text: string) => (
  <Row>
    <Text text={text} grow={1} />
    <Text name={name} kind="value" size={24} />
  </Row>
);

export default prefab('prefab/hongyan/PetTipView', () => (
  <Window name="PetTipView" title="宠爱红颜" w={600}>
    <PetTipView quickClose />
    <Column frame="inset" pad={[18, 26, 22, 26]} gap={12}>
      {Gain('intimacy', '亲密度')}
      {Gain('charm', '魅力值')}
      {Gain('exp', '红颜经验')}
    </Column>
    <Row spread="center">
      <Price name="cost" text="消耗" size={25} />
    </Row>
    <Btn name="dote" text="宠爱" look="red" size="big" self="center" />
  </Window>
));
/**
 * Price takes its amount as num, where Goods takes count.
 */
export const sample = { intimacy: 20, charm: 0, exp: 60, cost: { id: 10002, num: 40 } };

/*
 * Builds the breakthrough window: the disciple's head beside the pill, the chance of success, and
 * the button that starts the attempt. The tooltip that splits up the chance comes last and is
 * placed from the right and bottom edges, so it can lie over the rest.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Rich, Row, Text, Window } from '@kit';
import { UIBreak } from '@script/given/view/UIBreak';
import { Goods } from '@script/ui/widgets';
import { GeneralsHead } from '@script/view/disciple/heads';

export default prefab('prefab/disciple/Break', () => (
  <Window name="break" title="突破" w={620} gap={20}>
    <UIBreak quickClose />
    <Row spread="around">
      <GeneralsHead size={148} />
      <Goods name="pillCell" size={120} />
    </Row>
    <Row frame="row:dark" h={84} pad={[10, 26, 16, 26]} gap={12}>
      <Text kind="light" bold size={24} text="成功率:" />
      <Rich name="rate" size={26} light grow={1} />
      <Pic name="question" frame="round:help" w={52} h={52} />
    </Row>
    <Btn name="breakBtn" text="突破" look="red" size="big" self="center" />
    <Column name="panelRate" frame="tooltip" right={30} bottom={190} pad={[16, 24, 20, 24]} gap={8}>
      <Rich name="byPill" size={21} light />
      <Rich name="byFailures" size={21} light />
    </Column>
  </Window>
));
/**
 * The second and third parts of rate repeat what the tooltip explains: 0% from the pill, 5% from
 * failures.
 */
export const sample = {
  rate: '85%+<color=#19BE38>0%</c>+<color=#BE192A>5%</color>',
  byPill: '丹药增加成功率:<color=#19BE38>0%</c>',
  byFailures: '失败增加成功率:<color=#BE192A>5%</c>',
};

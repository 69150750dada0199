import { Button, comp, type Node } from '@engine';
import { Pic, type Place, Rich, Row, split } from '@kit';
import { type Feature, redDotType } from '../../names/enums';
import { RedDot } from '../../ui/RedDot';
import { taskButton } from './taskButton';

/** The present step of the main line, and the way to its chapter: in the city and on the march. `here` is the function in
 *  which it stands: nobody is led away from where his task is done. */
export function TaskStrip(props: Place & { here?: Feature }) {
  const [place, { here }] = split(props);
  return (
    <Row name="taskStrip" h={72} gap={0} {...place}>
      {comp(taskButton, { here })}
      <Pic name="nodeTask" frame="medal:red" w={76} h={76}>
        {comp(Button)}
        <Pic frame="gi:scroll-unfurled/gold" w={46} h={46} />
        <Pic name={`red_${redDotType.MainTask}`} frame="Common/red_dian" w={26} h={26} right={0} top={-2}>
          <RedDot />
        </Pic>
      </Pic>
      <Row name="btn_task" calm frame="row:dark" h={64} pad={[6, 22, 10, 18]}>
        {comp(Button)}
        <Rich name="taskRt" size={22} light />
      </Row>
    </Row>
  ) as Node;
}

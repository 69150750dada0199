import type { Child } from '@engine';
import { Pic, Rich, Row, Scenery, Text } from '@kit';

/** A building as it stands in the land, with its name and what else there is to say of it. */
export const BuildingHead = ({ children }: { children?: Child }) => (
  <Scenery view="dawn:bare" h={250}>
    <Pic name="jzIcon" w={322} h={240} x={0} bottom={4} />
    <Row frame="sign" h={48} left={14} top={14} pad={[4, 24]}>
      <Text name="jzName" kind="light" size={25} bold />
    </Row>
    {children}
  </Scenery>
);
/** what a step brings, as the tables word it for dark ground */
export const Effect = () => (
  <Row frame="row:dark" pad={[10, 22, 16, 22]} spread="center">
    <Rich name="result" size={22} light />
  </Row>
);

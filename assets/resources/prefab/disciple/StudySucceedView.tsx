/*
 * Shows the attribute gains after a study succeeds, as a ribboned card on a dimmed overlay.
 */
import { prefab } from '@engine';
import { Card, CloseHint, Overlay, Ribbon } from '@kit';
import { HeartGainsTable } from '@script/view/disciple/HeartGains';
import { StudySucceedView } from '@script/view/disciple/StudySucceedView';

/**
 * The light node is a sibling of the card, so moving the card leaves it at y 236.
 */
export default prefab('prefab/disciple/StudySucceedView', () => (
  <Overlay name="studied" dark={180}>
    <StudySucceedView quickClose isPlay={false} />
    <Card name="panel" w={520} x={0} y={-60} pad={[54, 44, 34, 54]}>
      <Ribbon text="研读提升" x={0} top={-34} />
      <HeartGainsTable />
    </Card>
    <node name="light" x={0} y={236} />
    <CloseHint x={0} y={-230} />
  </Overlay>
));
export const sample = { gains: { attack: 12, intelligence: 9, magic: 6, hp: 10 } };

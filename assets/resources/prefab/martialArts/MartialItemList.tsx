import { prefab } from '@engine';
import { Pic, Row, Text } from '@kit';
import { MartialItemList } from '@script/view/disciple/MartialItemList';
import DiscipleItem from '../disciple/DiscipleItem';

const Place = () => (
  <Pic frame="inset" w={228} h={300}>
    <Text kind="small" size={22} text="虚位以待" />
  </Pic>
);

export default prefab('prefab/martialArts/MartialItemList', () => (
  <node name="MartialItemList" w={706} h={330}>
    <MartialItemList />
    <Row left={0} right={0} top={0} h={300} gap={11}>
      {[0, 1, 2].map(Place)}
    </Row>
    <Row name="trainees" left={0} right={0} top={0} h={300} gap={11}>
      <DiscipleItem />
      <DiscipleItem />
      <DiscipleItem />
    </Row>
  </node>
));

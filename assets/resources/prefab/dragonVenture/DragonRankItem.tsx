/*
 * Draws one ranking row, for a league or for a person. Both variants are in the tree together with
 * a note for those not ranked, and the data hides what doesn't apply. The union helper makes data
 * for the league variant.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Pic, RankMark, Row, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { DragonRankItem } from '@script/view/dragonVenture/DragonRankItem';
import { UnionFlag } from '@script/view/union/UnionFlag';

/**
 * The three middle blocks all grow to fill the row, so leaving two visible would split its width.
 */
export default prefab('prefab/dragonVenture/DragonRankItem', () => (
  <ListRow name="DragonRankItem" h={112} pad={[8, 24, 12, 14]} gap={16}>
    {comp(DragonRankItem)}
    <Text name="mark" kind="head" size={22} w={96} />
    <RankMark name="place" />
    <Column name="node_notOnTheList" gap={2} grow={1} align="center">
      <Text size={23} bold text="暂未上榜" />
      <Text kind="small" size={20} text="采集量达到10万上榜" />
    </Column>
    <Row name="node_league" gap={18} grow={1}>
      <UnionFlag size={62} />
      <Column gap={3} align="start">
        <Text name="lab_leagueName" kind="head" size={25} />
        <Text name="lab_leagueLv" kind="small" size={20} />
      </Column>
    </Row>
    <Row name="node_personage" gap={18} grow={1}>
      <PlayerHead name="avatar" size={72} />
      <Column gap={3} align="start">
        <Text name="lab_name" kind="head" size={25} />
        <Text name="lab_leagueName1" kind="small" size={20} />
      </Column>
    </Row>
    <Row name="ore" gap={10}>
      <Pic frame="icon:矿石" w={32} h={32} />
      <Text name="lbScores" kind="value" size={24} />
    </Row>
  </ListRow>
));
/**
 * The flag icon runs from 1 to 4: place 3 gives 4, place 4 wraps to 1. The sign is the first
 * character of the name, so the name must not be empty.
 */
export const union = (place: number, name: string, ore: number, mark: string | false = false) => ({
  mark,
  place,
  node_notOnTheList: false,
  flag: { icon: 1 + (place % 4), sign: name[0]! },
  lab_leagueName: name,
  lab_leagueLv: '等级：5',
  node_personage: false,
  lbScores: `${ore}`,
});
export const sample = union(2, '听雨楼', 1860400);

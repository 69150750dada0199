/*
 * Builds a window with three identical team blocks, each made of a contingent cell and a panel of
 * the opponent's disciples. The blocks share their node names, so the sample tells them apart by
 * position in the teams array and addresses the inner nodes by name within each entry.
 */
import { comp, prefab } from '@engine';
import { Column, Row, Space, Text, Window } from '@kit';
import { TsLayout } from '@script/ui/widgets';
import { RevengeView } from '@script/view/dragonVenture/RevengeView';
import { RivalTeam } from '@script/view/dragonVenture/RivalTeam';
import { GeneralHead } from '@script/view/dragonVenture/WuJiangHeadItem';
import ContingentItem, { digging, free, locked } from './ContingentItem';

/**
 * TsLayout gets a function rather than a finished head, so it can make as many as the data asks
 * for; the first sample team lists four ids.
 */
const Team = () => (
  <Column name="team" gap={4}>
    {comp(RivalTeam)}
    <ContingentItem name="contingentItem" />
    <Column name="battleDisciple" frame="row:dark" pad={[6, 16, 12, 16]} gap={6}>
      <Row>
        <Text kind="light" size={21} text="对手弟子" />
        <Space />
        <Text name="lbAtk" kind="light" size={21} />
      </Row>
      <Row name="discipleList" gap={10} h={84}>
        <TsLayout of={() => <GeneralHead size={84} />} />
      </Row>
    </Column>
  </Column>
);

/**
 * The array values are unused; its length alone sets the number of teams, and the sample has three
 * entries to match.
 */
export default prefab('prefab/dragonVenture/RevengeView', () => (
  <Window name="RevengeView" title="复仇">
    <RevengeView quickClose />
    <Column name="teams" gap={10}>
      {[0, 1, 2].map(() => (
        <Team />
      ))}
    </Column>
  </Window>
));
export const sample = {
  teams: [
    { contingentItem: digging(false), lbAtk: '战力：8.6万', discipleList: [20209, 20211, 20113, 20101] },
    { contingentItem: free, battleDisciple: false },
    { contingentItem: locked, battleDisciple: false },
  ],
};

/*
 * Shows the battle log window, a scrolling list of attack rows with a text for when it is empty.
 */
import { prefab } from '@engine';
import { ListView, Window } from '@kit';
import { DragonBattlelog } from '@script/view/dragonVenture/DragonBattlelog';
import BattlelogItem, { attack } from './BattlelogItem';

export default prefab('prefab/dragonVenture/DragonBattlelog', () => (
  <Window name="DragonBattlelog" title="战报" h={930}>
    <DragonBattlelog quickClose />
    <ListView name="listBattlelog" cell={BattlelogItem} gap={8} pad={6} empty="尚无人来犯" />
  </Window>
));
/**
 * The middle entry has 0 ore, so it previews a repelled attack between two lost mines.
 */
export const sample = {
  listBattlelog: [attack('顾长风', 4820, true), attack('上官问天', 0, true), attack('沈清歌', 1260, false)],
};

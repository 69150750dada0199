import { prefab } from '@engine';
import { Scroll, Window } from '@kit';
import { BattleDetailsView } from '@script/view/battle/BattleDetailsView';

export default prefab('prefab/battle/BattleDetails', () => (
  <Window name="BattleDetails" title="详情" h={1000}>
    <BattleDetailsView quickClose />
    <Scroll name="lines" frame="inset" pad={[20, 22]} gap={12} />
  </Window>
));
export const sample = {};

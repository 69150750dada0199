/*
 * Shows the disciples who can be sent as a list in a window, with a check box for those already
 * placed. Rows come from DispatchGeneralItem, and `general` from the same module builds their
 * sample data.
 */
import { prefab } from '@engine';
import { Check, ListView, Window } from '@kit';
import { DispatchGeneralView } from '@script/view/Weiguozi/DispatchGeneralView';
import DispatchGeneralItem, { general } from './DispatchGeneralItem';

export default prefab('prefab/Weiguozi/DispatchGeneralView', () => (
  <Window name="DispatchGeneralView" title="选择弟子" h={1040}>
    <DispatchGeneralView quickClose />
    <ListView name="list" cell={DispatchGeneralItem} pad={6} empty="没有可派遣的弟子" />
    <Check name="showPlaced" text="显示已派遣的武将" self="center" />
  </Window>
));
/**
 * The check is on, in keeping with the first entry, the one built with `placed` true.
 */
export const sample = {
  list: [
    general('沈听澜', 'sex=woman&calling=general', 5, 4, true),
    general('陆沉舟', 'sex=man&calling=general', 4, 1),
    general('叶知秋', 'sex=woman&calling=archer', 4, 3),
    general('楚云深', 'sex=man&calling=strategist', 3, 2),
  ],
  showPlaced: true,
};

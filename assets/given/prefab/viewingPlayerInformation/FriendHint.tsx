/*
 * Wraps the friend prompt in a dialog whose text starts empty and is filled in later.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { FriendHint } from '@script/given/view/FriendHint';

export default prefab('prefab/viewingPlayerInformation/FriendHint', () => (
  <Dialog name="friendHint" text="">
    <FriendHint quickClose />
  </Dialog>
));
export const sample = { text: '与<color=#a32c16>沈听澜</color>从此相忘于江湖？' };

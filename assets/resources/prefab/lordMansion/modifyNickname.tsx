/*
 * Lays out the nickname dialog by filling the shared RenameWindow with a prompt and the nameInput
 * field, and re-exports that module's names as its own sample.
 */
import { prefab } from '@engine';
import { Field, Text } from '@kit';
import { ModifyPlayerName } from '@script/view/player/ModifyPlayerName';
import { RenameWindow } from '../role/RenameWindow';

export default prefab('prefab/lordMansion/modifyNickname', () => (
  <RenameWindow name="modifyNickname" title="修改昵称" ok="确认">
    <ModifyPlayerName quickClose />
    <Text text="请输入新的昵称：" />
    <Field name="nameInput" w={520} />
  </RenameWindow>
));
export { names as sample } from '../role/RenameWindow';

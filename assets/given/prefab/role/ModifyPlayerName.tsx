/*
 * Fills the shared rename window with a name field and a hint, and passes on that window's own
 * sample. The limit of six characters is stated here as fixed text.
 */
import { prefab } from '@engine';
import { Field, Text } from '@kit';
import { ModifyPlayerName as View } from '@script/view/player/ModifyPlayerName';
import { RenameWindow } from '../../../resources/prefab/role/RenameWindow';

export default prefab('prefab/role/ModifyPlayerName', () => (
  <RenameWindow name="ModifyPlayerName" title="改名" ok="确定">
    <View quickClose />
    <Field name="nameInput" w={520} />
    <Text kind="small" text="名称最长6个字" self="center" />
  </RenameWindow>
));
export { names as sample } from '../../../resources/prefab/role/RenameWindow';

/*
 * Builds the window for renaming a sect, where the name is typed and its ending is picked from a
 * grid. RenameWindow supplies the frame, the card cost and the buttons.
 */
import { Button, prefab } from '@engine';
import { Btn, Field, ListView, Pic, Row, Text } from '@kit';
import { MameItem } from '@script/view/player/MameItem';
import { ModifyVotaryName as View } from '@script/view/player/ModifyVotaryName';
import { names, RenameWindow } from './RenameWindow';

/**
 * The chosen frame reaches 5 beyond the cell on each side, half of the list's gap of 10.
 */
const Ending = prefab('role/ending', () => (
  <Pic frame="cell:empty" w={92} h={80}>
    <Button />
    <MameItem />
    <Text name="labName" kind="light" size={32} />
    <Pic name="frame" frame="chosen" left={-5} right={-5} top={-5} bottom={-5} />
  </Pic>
));
/**
 * The height of 200 fits two rows of endings: 2 * 80 + 10 + 2 * 12 = 194.
 */
export default prefab('prefab/role/ModifyVotaryName', () => (
  <RenameWindow name="ModifyVotaryName" title="宗门更名" ok="确定">
    <View quickClose />
    <Row gap={12}>
      <Field name="nameInput" />
      <Text name="labtailName" kind="head" size={34} />
      <Btn name="random" text="随机" size="small" look="jade" />
    </Row>
    <ListView name="listFont" cell={Ending} cols={5} gap={10} pad={12} h={200} grow={0} />
  </RenameWindow>
));
/**
 * The shared names come first so that the keys after them win. The ten characters become ten
 * cells, and !place is true only for index 0, which marks 宗 as chosen.
 */
export const sample = {
  ...names,
  current: '云岭宗',
  nameInput: '云岭',
  labtailName: '宗',
  card: 70019,
  listFont: [...'宗门帮派教殿阁谷峰观'].map((labName, place) => ({ labName, frame: !place })),
};

/*
 * Builds the window for choosing a mount to field, with a checkbox for equipped mounts above a
 * list of PetReplaceItem rows. A hint with two ways to obtain mounts is nested in the list under
 * the name nodeTip.
 */
import { prefab } from '@engine';
import { Btn, Check, Column, Empty, ListView, Row, Space, Text, Window } from '@kit';
import { PetReplaceView } from '@script/view/pet/PetReplaceView';
import PetReplaceItem, { sample as mount } from './PetReplaceItem';

export default prefab('prefab/pet/PetReplace', () => (
  <Window name="PetReplace" title="上阵坐骑" h={980}>
    <PetReplaceView quickClose isPlay={false} />
    <Row>
      <Space />
      <Check name="checkbox" text="显示已装备的坐骑" />
    </Row>
    <ListView name="list" cell={PetReplaceItem}>
      <Column name="nodeTip" x={0} y={0} gap={20} align="center">
        <Empty text="当前没有任何坐骑" icon="gi:stable/gold" />
        <Text kind="head" size={24} text="获得途径" />
        <Row gap={30}>
          <Btn name="marketBtn" text="马市" look="jade" />
          <Btn name="copyBtn" text="历练" look="red" />
        </Row>
      </Column>
    </ListView>
  </Window>
));
/**
 * The first row sets petCurUser to false to drop the rider's name that the spread brings in; the
 * second keeps it.
 */
export const sample = {
  checkbox: true,
  nodeTip: false,
  list: [
    { ...mount, petCurUser: false },
    { ...mount, grid: { id: 50101, count: 0 }, petName: '黄骠马', petLevel: 'Lv.1', btnReplace: '跟随' },
  ],
};
/**
 * Stands for the player without mounts: the hint is on and no rows are given.
 */
export const none = { nodeTip: true };

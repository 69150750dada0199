/*
 * Lays out the search for a match by player number: an input limited to 9, a search button, and
 * the results as childrenItem cells.
 */
import { prefab } from '@engine';
import { Btn, Column, Field, FULL, ListView, Row } from '@kit';
import { Specify } from '@script/view/marriage/Specify';
import childrenItem, { matches } from './childrenItem';

export default prefab('prefab/marriage/Specify', () => (
  <Column name="Specify" gap={12} {...FULL}>
    <Specify />
    <Row gap={12} pad={[4, 0]}>
      <Field name="words" hint="请输入玩家编号..." max={9} />
      <Btn name="seek" text="搜索" look="jade" size="small" />
    </Row>
    <ListView name="list" cell={childrenItem} empty="输入编号，寻访一位道友的子嗣" />
  </Column>
));
/**
 * slice(0, 2) copies the first two matches and leaves the shared array intact.
 */
export const sample = { words: '100012', list: matches.slice(0, 2) };

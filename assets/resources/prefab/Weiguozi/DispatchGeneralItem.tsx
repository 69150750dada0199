/*
 * Lays out one row of the disciple picker: head, three lines of figures, a button and a stamp for
 * those already sent. The exported `general` builds matching data for such a row, and the list
 * window reuses it for its own sample.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Stamp, Text } from '@kit';
import { GeneralsHead } from '@script/view/disciple/heads';
import { DispatchGeneralItem } from '@script/view/Weiguozi/DispatchGeneralItem';

export default prefab('prefab/Weiguozi/DispatchGeneralItem', () => (
  <ListRow name="DispatchGeneralItem" h={156} gap={18}>
    <DispatchGeneralItem />
    <GeneralsHead name="head" size={96} />
    <Column gap={6} grow={1} align="start">
      <Text name="combat" kind="head" size={25} />
      <Text name="hp" size={21} />
      <Text name="attack" size={21} />
    </Column>
    <Btn name="btn" text="上阵" size="small" />
    <Stamp name="placed" text="已派遣" x={90} y={4} />
  </ListRow>
));
/**
 * Slashed keys reach nodes inside `head`. `corps` runs from 1 to 4, since the letter is read at
 * `corps - 1`: 4 gives 群, while 0 or 5 would give undefined. Figures scale with quality, so
 * quality 4 yields 192.8万, 85.2万 and 16.8万. A placed general gets the stamp and an object for
 * `btn`, changing both its text and its look; otherwise a plain string changes the text alone.
 */
export const general = (name: string, look: string, quality: number, corps: number, placed = false) => ({
  'head/generalsQuality': `cell:${quality}`,
  'head/generalsIcon': `avatar:${name}?${look}`,
  'head/generalsForce': `plate:${quality}`,
  'head/lbForce': '魏蜀吴群'[corps - 1],
  'head/generalsCorps': `Common/wj_bz${corps}`,
  'head/generalsName': name,
  combat: `战力: ${(quality * 48.2).toFixed(1)}万`,
  hp: `统率: ${(quality * 21.3).toFixed(1)}万`,
  attack: `武力: ${(quality * 4.2).toFixed(1)}万`,
  btn: placed ? { text: '下阵', look: 'red' } : '上阵',
  placed,
});
export const sample = general('沈听澜', 'sex=woman&calling=general', 4, 4);

/*
 * Lays out one row of the escort log, with the time over a rich-text sentence and a result picture
 * at the right. The events below double as the sample list of DartLogView.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Pic, Rich, Text } from '@kit';
import { dartLogItem } from '@script/view/dart/dartLogItem';

export default prefab('prefab/dart/dartLogItem', () => (
  <ListRow name="dartLogItem" h={104} look="dark" pad={[10, 22, 14, 24]}>
    {comp(dartLogItem)}
    <Column gap={6} grow={1} align="start">
      <Text name="time" kind="light" size={19} color="#cdb98c" />
      <Rich name="text" size={23} light />
    </Column>
    <Pic name="state" w={92} h={62} />
  </ListRow>
));
/**
 * The tags close in reverse order of opening, and the text is inserted unescaped, so markup inside
 * it would be read as markup.
 */
const name = (text: string) => `<color=#18FF00><u>${text}</u></color>`,
  super5 = '<color=#FFA200><u>至尊</u></color>';
/**
 * Two entries carry a result picture; the one for setting out has state false, as nothing was won
 * or lost yet.
 */
export const events = [
  { time: '2024-5-1  12:08:30', text: `${name('裴无咎')}拦截了我的${super5}`, state: 'Pvp/Dart/sb' },
  { time: '2024-5-1  12:01:00', text: `开始护送${super5}`, state: false },
  { time: '2024-5-1  11:40:12', text: `我拦截了${name('顾长风')}的${super5}`, state: 'Pvp/Dart/cg' },
];
export const sample = events[0];

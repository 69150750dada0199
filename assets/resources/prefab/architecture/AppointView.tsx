/*
 * Builds the window for replacing the general of a building. The upper part compares the present
 * holder with the chosen one, the list below offers the candidates, and a button confirms.
 */
import { prefab } from '@engine';
import { Btn, Column, ListView, Pic, Rich, Row, Text, Window } from '@kit';
import { AppointView } from '@script/view/building/AppointView';
import { Face } from '@script/view/building/DiscipleFace';
import AppointListItem from './AppointListItem';

/**
 * Called as a plain function with its values in order. It is used twice in one window, so the
 * names must differ between the calls, or data for one side could not be told from the other.
 */
const Holder = (name: string, caption: string, face: string, addition: string) => (
  <Column name={name} w={270} gap={8} align="center">
    <Text kind="small" text={caption} />
    <Face name={face} />
    <Row frame="pill" h={38} pad={[2, 16]}>
      <Rich name={addition} size={20} light />
    </Row>
  </Column>
);

export default prefab('prefab/architecture/AppointView', () => (
  <Window name="appoint" title="武将委任" h={940}>
    <AppointView quickClose />
    <Row frame="inset" h={246} pad={[12, 10]} gap={6} spread="center">
      {Holder('replaceAgoVss', '替换前', 'lyGeneralsAgo', 'additionAgo')}
      <Pic name="arrows" w={44} h={44} />
      {Holder('replaceLaterVss', '替换后', 'lyGeneralsLater', 'additionLater')}
    </Row>
    <ListView name="generalsList" cell={AppointListItem} cols={4} empty="没有武将可委任!" />
    <Btn name="confirmBtn" text="确定" look="red" size="big" self="center" />
  </Window>
));
/**
 * All flags start as false and marks overrides the ones given, so a candidate without marks is a
 * bare face.
 */
const candidate = (face: number, marks: object = {}) => ({
  face,
  recommend: false,
  selectBox: false,
  weirenzhong: false,
  yishangzhen: false,
  ...marks,
});
/**
 * Both faces recur in the list: 20209 is the one now appointed, 20201 the one selected, and the
 * bonus rises from 6.1% to 14%.
 */
export const sample = {
  lyGeneralsAgo: 20209,
  additionAgo: '铜币产量     <color=#78C14A>+6.1%</color>',
  arrows: 'Home/cj_sj1',
  lyGeneralsLater: 20201,
  additionLater: '铜币产量     <color=#78C14A>+14%</color>',
  generalsList: [
    candidate(20201, { recommend: true, selectBox: true }),
    candidate(20209, { weirenzhong: true, yishangzhen: true }),
    candidate(20211, { yishangzhen: true }),
    candidate(20113),
    candidate(20202),
  ],
};

/*
 * Lays out the window for choosing whom to send, as a three-column list of SelectDiziItem cells.
 */
import { prefab } from '@engine';
import { ListView, Window } from '@kit';
import { ChallengeSendDiziList } from '@script/view/disciple/ChallengeSendDiziList';
import SelectDiziItem, { sample as candidate } from '../disciple/SelectDiziItem';

export default prefab('prefab/mainChallenge/ChallengeSendDiziList', () => (
  <Window name="ChallengeSendDiziList" title="派遣武将" h={1010}>
    <ChallengeSendDiziList quickClose />
    <ListView name="discipleList" cell={SelectDiziItem} cols={3} gap={6} pad={6} empty="无对应属性弟子" />
  </Window>
));
/**
 * Strength falls by 7300 per place, from 86500 at place 0 to 57300 at place 4. busy is false
 * except at place 4, where it becomes an object with its label.
 */
export const sample = {
  discipleList: [20201, 20101, 20202, 20103, 20107].map((figure, place) => ({
    ...candidate,
    figure,
    fight: `战力${86500 - 7300 * place}`,
    busy: place === 4 && { lbBusy: '开采中...' },
  })),
};

/*
 * Lays out the window for assisting generals at a mine: total strength above a row of slots. A
 * slot is either filled or an invitation to add someone, and the sample's helper derives both
 * states from the name.
 */
import { bind, Button, comp, prefab } from '@engine';
import { Column, Fact, Pic, RoundBtn, Row, Text, Window } from '@kit';
import { TsLayout } from '@script/ui/widgets';
import { AssistSlot } from '@script/view/dragonVenture/AssistSlot';
import { AssistZenWarrior } from '@script/view/dragonVenture/AssistZenWarrior';

/**
 * The plus sign and the remove button share one frame; the data shows one or the other. The frame
 * itself is the Button.
 */
const Slot = () => (
  <Column name="slot" w={112} gap={8} align="center">
    {comp(AssistSlot)}
    <Pic name="img_kuang" frame="cell:empty" w={108} h={108}>
      {comp(Button)}
      <Pic name="img_icon" w={98} h={98} />
      <Pic name="node_jia" frame="round:plus" w={48} h={48} />
      <RoundBtn name="btn_qx" sign="minus" w={40} right={-6} top={-6} />
    </Pic>
    <Text name="lab_name" size={20} />
  </Column>
);

/**
 * TsLayout receives a function instead of a finished node, so it can build a Slot when it needs
 * one.
 */
export default prefab('prefab/dragonVenture/AssistZenWarrior', () => (
  <Window name="AssistZenWarrior" title="协战武将">
    <AssistZenWarrior quickClose />
    <Fact text="协战战力：" icon="gi:crossed-swords/wood" name="lab_combat" self="center" />
    <Row name="listRivalDisciple" gap={10} spread="center" align="start" h={146}>
      <TsLayout of={() => bind(<Slot />)} />
    </Row>
    <Text kind="small" size={20} align="center" text="盟友可各派一名武将，一同守护矿场" />
  </Window>
));
/**
 * The name decides the state: slot() gives an empty cell with the plus, a named slot a filled cell
 * with the remove button.
 */
const slot = (lab_name = '', picture = '') => ({
  img_kuang: lab_name ? 'cell:3' : 'cell:empty',
  img_icon: picture || false,
  node_jia: !lab_name,
  btn_qx: !!lab_name,
  lab_name,
});
/**
 * Two filled and three empty slots cover both states.
 */
export const sample = {
  lab_combat: '36420',
  listRivalDisciple: [
    slot('顾长风', 'avatar:杜青峰?sex=man&calling=archer'),
    slot('沈清歌', 'avatar:竹小满?sex=woman&calling=physician'),
    slot(),
    slot(),
    slot(),
  ],
};

// How merry a feast is, and the boxes that its mood opens for everybody.
import { Button, comp, Component, Label, type Node, Progress, ref, refs, Sprite } from '@engine';
import { Bar, Pic, Text, type Place } from '@kit';
import { feasts } from '../../data/activity/FeastModel';
import { getRewards } from '../../data/bag/goods';
import { boxesOf } from '../../data/task/TaskModel';
import { UIID } from '../../names/UIID';
import type { GvgPartyOpenOkPro } from '../../proto/gvg';
import { uiManager } from '../../screens/UIManager';

/** TaskRewardConfig types begin after this one, one for each kind of feast */
const BOXES = 23,
  MOST = 3;

/**
 * Bar and chests share one scale: the score of the last box is the full width, and each chest
 * stands where its own score falls. show() redraws all of it, taps included, from the party it is
 * given.
 */
export class MoodBoxes extends Component {
  private pb_hold = ref(Progress);
  private chests = refs(Button);

  show({ partyId, value, receive }: Pick<GvgPartyOpenOkPro, 'partyId' | 'value' | 'receive'>) {
    // Kind 1 reads type 24, kind 3 type 26. If there are no rows, the top of 1 keeps the division
    // below from failing.
    const rows = boxesOf(BOXES + partyId),
      top = rows.at(-1)?.score ?? 1;
    // The bar moves in tenths and stops at full. With a top of 1000, a value of 340 gives 0.3, 350
    // gives 0.4 and 1200 gives 1.
    this.pb_hold.value = Math.min(1, Math.round((10 * value) / top) / 10);
    this.chests.forEach((button, place) => {
      const box = rows[place],
        { node } = button;
      // Places without a box are hidden, so a kind may have fewer boxes than there are chests.
      node.active = !!box;
      if (!box) return;
      const isFull = value >= box.score,
        isTaken = !!receive[place];
      // Measured from the middle of the bar, hence the 0.5. A score of 250 out of 1000 on a bar
      // 400 wide lies 100 to the left of it.
      node.x = this.pb_hold.node.x + this.pb_hold.node.w * (box.score / top - 0.5);
      node.find('node_light')!.active = isFull && !isTaken;
      node.find('chest')!.get(Sprite)!.frame = `chest:${place + 2}${isTaken ? ':open' : ''}`;
      node.find('boxValue')!.get(Label)!.text = `${box.score}`;
      // isFull is the state at this drawing, so the handler must be renewed with each show(). A
      // box not yet reached only shows its contents.
      button.onTap = () =>
        isFull
          ? feasts().getProssBox(place + 1)
          : uiManager.open(UIID.UICommonRewardPreview, getRewards(box.item_ids, box.item_nums));
    });
  }
  set value(party: Parameters<MoodBoxes['show']>[0]) {
    this.show(party);
  }
}
/** `ref(MoodBoxes)` */
export const MoodBar = (props: Place) =>
  (
    <node h={98} {...props}>
      {comp(MoodBoxes)}
      <Bar name="pb_hold" look="gold" h={24} left={6} right={44} top={34} />
      <node name="chests" left={0} right={0} top={0} h={98}>
        {Array.from({ length: MOST }, () => (
          <node w={84} h={98} active={false}>
            {comp(Button)}
            <Pic name="node_light" frame="fx:glow:gold" w={116} h={116} y={10} />
            <Pic name="chest" frame="chest:2" w={68} h={68} y={12} />
            <Text name="boxValue" kind="number" size={19} bottom={-2} x={0} />
          </node>
        ))}
      </node>
    </node>
  ) as Node;

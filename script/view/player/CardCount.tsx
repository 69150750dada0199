// How many of the cards that pay for a new name the player has.
import { Label, ref, Sprite } from '@engine';
import { Pic, ready, Row, Text } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { setCostColor } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';

export class RenameCard extends ResKeeper {
  private renameCardIcon = ref(Sprite);
  private renameCardNum = ref(Label);
  private card = 0;
  /** the card's id */
  set value(card: number) {
    // Kept before showOwned runs, which counts the cards by it.
    this.card = card;
    this.renameCardIcon.frame = pictureOf(card);
    this.showOwned();
  }
  /**
   * Can be called alone to count again when the card stays the same.
   */
  showOwned() {
    const owned = getGood(this.card);
    // The price is fixed at one card: with 3 owned it reads 3/1, and the colour tells whether
    // there is at least one.
    this.renameCardNum.text = `${owned}/1`;
    setCostColor(this.renameCardNum.node, owned >= 1);
  }
}
/** `ref(RenameCard)` */
export const CardCount = ({ name }: { name: string }) =>
  ready(
    <Row name={name} self="center" gap={8}>
      <RenameCard />
      <Pic name="renameCardIcon" w={52} h={52} />
      <Text name="renameCardNum" kind="value" size={25} />
    </Row>,
    RenameCard,
  );

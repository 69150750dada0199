/*
 * Lets the player drag six pieces between slots until each lies in its own. Opening picks a
 * picture and shuffles, and the start button frees the pieces and sets the inherited countdown
 * going. Each drop swaps two pieces or sends one back, then checks for the win; a win or the end
 * of the time leads to the gameOver of MiniGame. Each slot must hold exactly one piece, since the
 * code reads children[0] throughout.
 */
import { Button, Node, ref, Sprite, type Touch, tween } from '@engine';
import type { UIID } from '../../names/UIID';
import { oneOf, random } from '../../utils/chance';
import { MiniGame } from './MiniGame';

const PICTURES = 3,
  BACK = 0.15;

/** An old map in six pieces: each is dragged to where it belongs, and changes places with the one that lies there. */
export class JigsawPuzzle extends MiniGame {
  /**
   * Seconds. A win with at least 8 left earns grade 0, with at least 4 grade 1, and with less
   * grade 2.
   */
  gameTime = 16;
  /** its children are the slots, each with one piece, which is named after the slot that it belongs to */
  private node_picture = ref(Node);
  private img_picture = ref(Sprite);
  private node_hint = ref(Node);
  private node_restore = ref(Button);
  private btn_examine = ref(Button);
  private lk_canld = ref(Node);
  private isStarted = false;

  init() {
    this.node_restore.onTap = () => this.begin();
    this.btn_examine.onTap = () => (this.node_hint.active = true);
    this.node_hint.get(Button)!.onTap = () => (this.node_hint.active = false);
    // Wired once, to the piece and not to the slot. The handlers look up piece.parent when they
    // run, because swaps change it.
    for (const { children } of this.slots) this.makeMovable(children[0]!);
  }
  onOpen(below: UIID | 0, affair: number) {
    super.onOpen(below, affair);
    this.isStarted = this.lk_canld.active = this.node_hint.active = false;
    this.node_restore.node.active = true;
    this.choosePicture(random(1, PICTURES));
    this.shuffle();
  }
  private get slots() {
    return this.node_picture.children;
  }
  private choosePicture(picture: number) {
    const show = (sprite: Sprite, name: string) =>
      this.setCommonSprite(sprite, name, 'Function', 'XiaoYouXi/');
    show(this.img_picture, `${picture}`);
    // The image follows the name of the piece, not its slot: piece 5 of picture 2 shows 2_5,
    // wherever an earlier game has left it.
    for (const { children } of this.slots) show(children[0]!.get(Sprite)!, `${picture}_${children[0]!.name}`);
  }
  private shuffle() {
    // Built from swaps alone, so no slot ends up empty or doubled. A slot may draw itself, which
    // changes nothing.
    for (const slot of this.slots) exchange(slot, oneOf(this.slots)!);
  }
  private begin() {
    this.isStarted = this.lk_canld.active = true;
    this.node_restore.node.active = false;
    this.startCountdown();
  }

  private makeMovable(piece: Node) {
    const home = () => (piece.parent!.z = 0),
      isFree = () => this.isStarted && !this.isOver;
    // The slot is raised, not the piece, so that the dragged piece passes over the neighbouring
    // slots.
    piece.on('down', () => isFree() && (piece.parent!.z = 1), this);
    piece.on(
      'move',
      ({ x, y }: Touch) => {
        // The position of a piece is relative to its slot, so the touch has to be converted.
        if (isFree()) [piece.x, piece.y] = piece.parent!.toLocal(x, y);
      },
      this,
    );
    piece.on(
      'up',
      ({ x, y }: Touch) => {
        if (!isFree()) return;
        // Lowers the old slot before a swap gives the piece a new parent.
        home();
        const target = this.slots.find(slot => slot.holds(x, y));
        if (target && target !== piece.parent) exchange(piece.parent!, target);
        else settle(piece);
        if (this.isWon) this.gameOver();
      },
      this,
    );
    piece.on(
      'cancel',
      () => {
        // A touch that is cut off changes no places: the piece glides back into its slot.
        home();
        settle(piece);
      },
      this,
    );
  }
  protected get isWon() {
    // Slots count from 0 and names from 1, so the first slot wants the piece named 1.
    return this.slots.every(({ children }, place) => children[0]!.name === `${place + 1}`);
  }
}

const settle = (piece: Node) => void tween(piece).to(BACK, { x: 0, y: 0 }, 'quadOut').start();
/** the pieces of two slots */
function exchange(slot: Node, other: Node) {
  // Both pieces are taken before either moves, since after the first add the other slot holds two.
  const [piece, second] = [slot.children[0]!, other.children[0]!];
  if (slot === other) return;
  other.add(piece);
  slot.add(second);
  // Clears the offset left by the drag, which was measured from the old slot.
  for (const moved of [piece, second]) Object.assign(moved, { x: 0, y: 0 });
}

import { Node, ref, tween } from '@engine';
import { Each } from '@kit';
import type { Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { ResKeeper } from '../../res/ResKeeper';
import { AwardItem, CARD_SHAPE } from './AwardItem';

/** cards side by side, their width and the room between them */
const ACROSS = 4,
  WIDE = 168,
  GAP = 14,
  HIGH = WIDE * CARD_SHAPE,
  /** the light flies to the four columns at these angles, so many seconds */
  ANGLES = [12, 5, -5, -12],
  FLIGHT = 0.1;

/** Up to ten cards of a draw, which are dealt and then turned one after the other. One alone is larger. */
export class CardTable extends ResKeeper {
  private grid = ref(AwardItem);
  private lyReward = ref(Each);
  private link = ref(Node);
  cards: AwardItem[] = [];

  /** lays them on their faces, each in its place */
  set value(prizes: readonly Prize[]) {
    const { grid, lyReward } = this,
      isOne = prizes.length === 1;
    this.link.stop();
    this.link.opacity = 0;
    grid.node.active = isOne;
    lyReward.node.active = !isOne;
    lyReward.onChild = (card, place) => {
      card.stop();
      Object.assign(card, seatOf(place, prizes.length));
    };
    lyReward.count = isOne ? 0 : prizes.length;
    this.cards = isOne
      ? [grid]
      : lyReward.node.children.slice(0, prizes.length).map(card => card.get(AwardItem)!);
    this.cards.forEach((card, place) => (card.data = prizes[place]!));
  }
  /** they come flying from the middle */
  deal(seconds: number) {
    this.cards.forEach(({ node }, place) => {
      const { x, y } = node,
        late = (place / this.cards.length) * seconds * 0.5;
      Object.assign(node, { x: 0, y: 0, scale: 0 });
      tween(node)
        .wait(late)
        .to(seconds - late, { x, y, scale: 1 }, 'quadOut')
        .start();
    });
  }
  /** A light flies to a card, which turns when it comes. */
  turn(place: number) {
    const { link, cards, node } = this,
      card = cards[place]!,
      { x, y } = card.node;
    link.stop();
    Object.assign(link, { x: 0, y: -node.h / 2, angle: 90 + ANGLES[place % ACROSS]!, opacity: 255 });
    tween(link)
      .to(FLIGHT, { x, y: y - card.node.h / 2 })
      .set({ opacity: 0 })
      .start();
    card.onPlayEffect(FLIGHT);
  }
}

/** where a card lies: rows of four, the last one in the middle */
function seatOf(place: number, count: number) {
  const row = Math.floor(place / ACROSS),
    rows = Math.ceil(count / ACROSS),
    inRow = Math.min(ACROSS, count - row * ACROSS);
  return {
    x: ((place % ACROSS) - (inRow - 1) / 2) * (WIDE + GAP),
    y: ((rows - 1) / 2 - row) * (HIGH + GAP),
  };
}

// While the player only looks at his city, the code of all pages comes, and those that players open most are opened once where
// nobody sees it: on a slow phone their first opening takes a seventh of the time.
import { assets, clock, soon, timers } from '@engine';
import { player } from '../data/player/PlayerInfoModel';
import { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { hall } from './hall';
import { isAtRest } from './presently';
import { uiManager } from './UIManager';

/** what players open most: tabs of the hall, then pages; the pictures of more would push out those of the first */
export const TABS = [HallUIID.Bag, HallUIID.Disciple, HallUIID.Copy];
export const PAGES = [
  UIID.UITaskView,
  UIID.UIEmployeeLotteryView,
  UIID.UIbazaarView,
  UIID.UIMail,
  UIID.UIWelfare,
  UIID.UIBasilikaManorView,
  UIID.UIChitchat,
];
/** milliseconds after a touch in which the player may go on */
const REST = 1500,
  /** seconds between two files, and between two rehearsals */
  MOMENT = 0.03,
  PAUSE = 0.3;

const isIdle = () => clock.now() - canvas.scene!.touchedAt > REST && !uiManager.isComing,
  /** there is a player, who looks at his city and at nothing else */
  isCalm = () => !!player().playerInfo.playerId && isIdle() && isAtRest();

/** `more` brings code that isn't a page's. */
export function prepare(more: (() => Promise<unknown>)[]) {
  void bringAll(more);
  void rehearseAll();
}
async function bringAll(more: (() => Promise<unknown>)[]) {
  for (const load of [...(await assets.files()), ...more]) {
    await until(isIdle, MOMENT);
    // what doesn't come now is asked for again by whoever needs it
    await soon(load()).catch(() => {});
  }
}
async function rehearseAll() {
  const todo = [
    ...TABS.map(tab => () => hall()!.rehearse(tab, isCalm)),
    ...PAGES.map(page => () => uiManager.rehearse(page, isCalm)),
  ];
  while (todo.length) {
    await until(() => isCalm() && canvas.scene!.isDrawn(), PAUSE);
    const play = todo.shift()!,
      isDone = await play().catch(error => console.warn('rehearsal:', error) ?? true);
    // at once when the player has leisure again, or later, when he has unlocked it
    if (isDone === false) todo.unshift(play);
    else if (!isDone) todo.push(play);
  }
}
const until = (isTrue: () => boolean, pause: number) =>
  new Promise<void>(done => {
    const look = () => {
      if (!isTrue()) return;
      timers.unschedule(look);
      done();
    };
    timers.schedule(look, pause);
  });

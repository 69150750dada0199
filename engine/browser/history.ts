import { device, events } from '..';

/** so many steps back lead through the game before one leaves the page */
const STEPS = 5;

/** The history of a page outlives its program, and other pages don't see it: it keeps the errand of a restart, and the steps
 *  of the way back. */
export function keepHistory() {
  const kept = history.state;
  let step: number = kept?.step ?? 0;
  device.errand = kept?.errand ?? '';
  history.replaceState({ step }, '');
  device.restart = (errand = '') => {
    history.replaceState({ step, errand }, '');
    location.reload();
  };
  // browsers pass over a step on which nobody has touched the page
  addEventListener('pointerup', () => {
    if (step < STEPS) history.pushState({ step: ++step }, '');
  });
  addEventListener('popstate', ({ state }) => {
    const isBack = state.step < step;
    step = state.step;
    if (!isBack || device.goBack()) return;
    // there may be nothing before the page: only the browser itself leads out of it, with the next step back
    events.emit('leaving');
    if (step) history.go(-step);
    step = 0;
  });
}

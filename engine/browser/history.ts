import { device, events, soon } from '..';

/** so many steps back lead through the game before one leaves the page */
const STEPS = 5;

/** the page as its server has it now; nothing if nobody answers */
export const fetchPage = () =>
  soon(fetch(location.href, { cache: 'no-store' }).then(page => (page.ok ? page.text() : ''))).catch(
    () => '',
  );

/** The history of a page outlives its program, and other pages don't see it: it keeps the errand of a restart, and the steps
 *  of the way back. */
export function keepHistory() {
  const kept = history.state;
  let step: number = kept?.step ?? 0;
  device.errand = kept?.errand ?? '';
  history.replaceState({ step }, '');
  device.restart = async (errand = '') => {
    // without a server the browser would show an error page, and stay on it
    if (location.protocol.startsWith('http') && !(await fetchPage())) return false;
    history.replaceState({ step, errand }, '');
    location.reload();
    return true;
  };
  // browsers pass over a step on which nobody has touched the page
  addEventListener('pointerup', () => {
    if (step < STEPS) history.pushState({ step: ++step }, '');
  });
  addEventListener('popstate', ({ state }) => {
    const isBack = state.step < step;
    step = state.step;
    // who has no step left leaves the page with the next one, though this one has closed something
    if (!isBack || (device.goBack() && step)) return;
    // there may be nothing before the page: only the browser itself leads out of it, with the next step back
    events.emit('leaving');
    if (step) history.go(-step);
    step = 0;
  });
}

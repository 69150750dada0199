/** The time of the device. A test sets it; from then on it moves with the frames. */
class Clock {
  /** the number of the present frame */
  frame = 0;
  #set?: number;

  /** milliseconds since 1970 */
  now() {
    return this.#set ?? Date.now();
  }
  /** clock.set('2024-05-01T12:00+08:00'); without a moment the device's own time is back */
  set(moment?: number | string) {
    this.#set = moment === undefined ? undefined : +new Date(moment);
  }
  /** how many minutes the device's time is ahead of Greenwich; a test sets the function */
  zone = (moment: number) => -new Date(moment).getTimezoneOffset();
  /** the calendar and the time of day where the player is, to be read with getUTCHours() and its like */
  local(moment = this.now()) {
    return new Date(moment + this.zone(moment) * 60_000);
  }
  /** begins a frame */
  step(seconds: number) {
    this.frame++;
    if (this.#set !== undefined) this.#set += seconds * 1000;
  }
}
export const clock = new Clock();

/** without the error of adding up frames, so that ten tenths of a second are one */
export const exact = (seconds: number) => Math.round(seconds * 1e9) / 1e9;

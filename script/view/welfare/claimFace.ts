/** how a button looks that takes a gift: taken, ready or still to come */
export const claimFace = (isTaken: boolean, isReady: boolean) => ({
  text: isTaken ? '已领取' : '领取',
  look: isReady ? ('red' as const) : ('jade' as const),
  gray: !isReady,
  dot: isReady,
});

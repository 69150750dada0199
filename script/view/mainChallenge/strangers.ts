/** who asks for something on the way */
const LOOKS = [
  'sex=man&age=elder&calling=taoist',
  'sex=woman&calling=merchant',
  'sex=man&calling=physician',
  'sex=woman&age=youth&calling=civilian',
  'sex=man&calling=monk',
  'sex=man&age=elder&calling=merchant',
  'sex=woman&age=elder&calling=servant',
];
/** the same event is always told by the same person */
export const strangerOf = (event: number, kind: 'idle' | 'half') =>
  `${kind}:路人${event}?${LOOKS[event % LOOKS.length]}&camp=jade&${kind === 'idle' ? 'left=1' : 'bare=1'}`;

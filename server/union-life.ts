// The simulated members of unions live on while nobody looks: what each feature has them do is reckoned turn by turn when
// somebody plays whom it concerns, or asks for the union.
import { type Player, catchUp, onBeat, pick, refuse, sequence } from './frame';
import { neighbourOf } from './neighbours';
import { type Union, allUnions, membersOf, unionOf } from './unions';

type Deed = (union: Union, lord: number, time: number, chance: () => number) => void;
const TURN = 1800,
  DAY = 86_400,
  habits: [timesADay: number, deed: Deed][] = [];
/** Every simulated member does this so many times a day. */
export const habit = (timesADay: number, deed: Deed) => void habits.push([timesADay, deed]);

type Event = (union: Union, time: number, chance: () => number) => void;
const events: Event[] = [];
/** This may happen in a union at every turn, half an hour after the last one. */
export const happens = (event: Event) => void events.push(event);

/** the union as it is now */
export function liveOn(union: Union) {
  catchUp(union, TURN, time => live(union, time));
  return union;
}
function live(union: Union, time: number) {
  const chance = sequence(7919 * union.id + time / TURN);
  for (const event of events) event(union, time, chance);
  const members = membersOf(union).filter(neighbourOf);
  for (const [timesADay, deed] of habits) {
    const times = Math.floor((members.length * timesADay * TURN) / DAY + chance());
    for (let i = 0; i < times; i++) deed(union, pick(members, chance), time - i * 60, chance);
  }
}
// who has applied somewhere hears the answer, and who decides hears of applicants
onBeat(({ id }) => {
  for (const union of allUnions()) if (id in union.members || union.applicants.includes(id)) liveOn(union);
});
/** the player's, for a request that needs one */
export const ownUnion = (player: Player) => liveOn(unionOf(player.id) ?? refuse('尚未加入联盟'));

// Screens that others open in other ways than the game does.
import { offspring } from '../data/offspring/OffspringModel';
import type { PlayerInfoVo } from '../data/player/PlayerInfoVo';
import { ChildrenMarriage } from '../view/marriage/ChildrenMarriage';
import { RoleDetails } from '../view/rank/RoleDetails';
import { promise } from './promise';

const { onOpen: showMatches } = ChildrenMarriage.prototype,
  { onOpen: showPlayer } = RoleDetails.prototype;

promise(ChildrenMarriage, {
  /** for the child of which the model speaks; who names another one has it speak of that */
  onOpen(below: number, { child } = { child: offspring().curChildrenData! }) {
    offspring().curChildrenData = child;
    showMatches.call(this, below, { child });
  },
});

promise(RoleDetails, {
  /** a player's record may come alone */
  onOpen(below: number, args?: PlayerInfoVo | Parameters<typeof showPlayer>[1]) {
    showPlayer.call(this, below, args && 'id' in args ? { data: args } : args);
  },
});

// Screens that others open in other ways than the game does.
import { offspring } from '../data/offspring/OffspringModel';
import type { PlayerInfoVo } from '../data/player/PlayerInfoVo';
import { EventMgr } from '../events/EventMgr';
import { emojiSelect } from '../view/chitchat/emojiSelect';
import { ChildrenMarriage } from '../view/marriage/ChildrenMarriage';
import { RoleDetails } from '../view/rank/RoleDetails';
import { DispatchGeneralView } from '../view/Weiguozi/DispatchGeneralView';
import { GameEvent } from './EventConst';
import { promise } from './promise';

const { onOpen: showMatches } = ChildrenMarriage.prototype,
  { onOpen: showPlayer } = RoleDetails.prototype,
  { onOpen: offerFaces } = emojiSelect.prototype,
  { onOpen: offerGenerals } = DispatchGeneralView.prototype;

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

// an event tells the choice, too, and whoever opens these may leave it at that
promise(emojiSelect, {
  onOpen(below: number, choose?: (id: number) => void) {
    offerFaces.call(this, below, id => {
      EventMgr.raiseEvent(GameEvent.EMOJI_SELES, String(id));
      choose?.(id);
    });
  },
});
type Search = Parameters<typeof offerGenerals>[1];
promise(DispatchGeneralView, {
  onOpen(below: number, args: Omit<Search, 'choose'> & Partial<Search>) {
    offerGenerals.call(this, below, {
      ...args,
      choose(choice) {
        EventMgr.raiseEvent(GameEvent.BATTLE_GENERALS, choice);
        args.choose?.(choice);
      },
    });
  },
});

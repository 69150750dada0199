// The marriage hall: grown children are matched with those of other lords.
import { range } from '@content/economy';
import { RankType } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import { Stage, Life } from '@script/names/enums/wire';
import {
  PartnerAgreeChildrenMarryOkPro,
  PartnerAgreeChildrenMarryPro,
  PartnerApplyChildrenMarryOkPro,
  PartnerApplyChildrenMarryPro,
  PartnerCancelChildrenMarryOkPro,
  PartnerCancelChildrenMarryPro,
  PartnerGetChildrenApplyListOkPro,
  PartnerGetChildrenApplyListPro,
  PartnerGetChildrenDetailOkPro,
  PartnerGetChildrenDetailPro,
  PartnerGetChildrenInfoPro,
  PartnerGetPlayerChildrenListOkPro,
  PartnerGetPlayerChildrenListPro,
  PartnerGetRecommendChildrenListOkPro,
  PartnerGetRecommendChildrenListPro,
  PartnerRejectChildrenMarryOkPro,
  PartnerRejectChildrenMarryPro,
} from '@script/proto/partner';
import {
  type Player,
  between,
  everybody,
  now,
  on,
  onBeat,
  part,
  pick,
  playerOf,
  refuse,
  reply,
  sequence,
  today,
  world,
} from './frame';
import { lordWith } from './lords';
import { sendLetter } from './mail';
import {
  allMatches,
  earningsOfChildren,
  isWedded,
  leaveHome,
  matchOf,
  matchesAmong,
  matchesOf,
  seeksMatch,
  sexOf,
  storyOf,
} from './matches';
import { neighbours } from './neighbours';
import { type Child, type Match, childOf, childrenOf, kindOf, nursery, tellOf } from './nursery';
import { ranks } from './rankings';
import { redDot } from './reddots';

const SHOWN = 10,
  REFRESHES = 10,
  /** seconds in which a simulated lord makes up his mind, and after which a player's silence is an answer */
  THOUGHT = [120, 300] as const,
  PATIENCE = 24 * 3600,
  /** proposals a day for each child who looks for somebody */
  SUITORS = 2;

/** somebody asks for the hand of the player's own child */
interface Suit {
  /**
   * Number of the proposal, by which the player agrees to it or rejects it.
   */
  apply: number;
  /**
   * Id of the player's own child; the other family's child is in match.
   */
  child: number;
  match: Match;
}
/**
 * Kept on the world and not per player: proposals of players and of simulated lords draw from one
 * counter, so their numbers don't collide in a list.
 */
const register = part('marriages', () => ({ applies: 0 })),
  newApply = () => ++register(world).applies,
  courtship = part('courtship', () => ({ refreshes: REFRESHES }), 'daily'),
  /** of simulated lords, and on which day they came for each child: they wait until others come */
  suitors = part('suitors', () => ({ came: {} as Record<number, number>, suits: [] as Suit[] }));

ranks(RankType.Children, {
  player: one => Math.floor(one.figure('childrenIncome')),
  neighbour: earningsOfChildren,
});

/**
 * Marries one side only; when both families are players, it is called for each child. The proposal
 * is deleted, so it no longer shows up among the other family's suits.
 */
function wed(child: Child, match: Match, apply?: number) {
  child.spouse = { ...match, since: now(), apply };
  delete child.proposal;
  leaveHome(match);
}
/** a wedding elsewhere is told, and celebrated, by letter */
function writeHome(player: Player, child: Child, match: Match) {
  const { item_ids: ids, item_nums: nums } = kindOf(child.kind);
  sendLetter(player, {
    from: match.lordName,
    title: '喜结良缘',
    text: `${child.name}与${match.name}已拜过天地，从此两家便是世交。薄礼一份，同贺新人。`,
    ids,
    nums,
  });
}
/** Nothing comes of a proposal, and whoever has made it reads why. */
function disappoint(player: Player, child: Child, cause: string) {
  // The letter tells the cause, but the child is free for a new proposal from here on.
  delete child.proposal;
  const text = `${cause}，${child.name}的这门亲事只得作罢。天下良缘甚多，不妨再访一家。`;
  sendLetter(player, { from: '喜堂', title: '亲事作罢', text, ids: '', nums: '' });
}
/**
 * Asks the lord's present list again, because the proposal holds a copy from the day it was made.
 */
const isFree = (match: Match) => matchesOf(match.lord).some(({ id }) => id === match.id);
/** What has become of the player's proposals: simulated lords agree, players who keep silent don't. */
function hearAnswers(player: Player) {
  for (const { child } of childrenOf(player)) {
    const { proposal } = child;
    if (!proposal) continue;
    // The order matters: a match that is gone ends the proposal at once, even before its time is
    // up. Only then does waiting count, and after that a player's silence means no, while a
    // simulated lord's means yes.
    if (!isFree(proposal)) disappoint(player, child, `${proposal.name}已另结良缘`);
    else if (proposal.until > now()) continue;
    else if (playerOf(proposal.lord)) disappoint(player, child, `${proposal.lordName}迟迟没有回音`);
    else {
      wed(child, proposal);
      writeHome(player, child, proposal);
    }
  }
}
onBeat(hearAnswers);
on(PartnerGetChildrenInfoPro, (player, { stage }) => {
  // Due answers are settled first, so the list already shows the weddings and disappointments.
  hearAnswers(player);
  // Both sides are yes or no: the underage stage shows growing children, any other stage the rest.
  const ids = childrenOf(player).filter(
    ({ child }) => (child.life === Life.Growing) === (stage === Stage.Underage),
  );
  return tellOf(
    player,
    ids.map(({ id }) => id),
  );
});

/**
 * Parallel lists: the same place in each belongs to the same match.
 */
const columns = (matches: Match[]) => ({
  ids: matches.map(({ id }) => id),
  childrenIds: matches.map(({ kind }) => kind),
  names: matches.map(({ name }) => name),
  incomes: matches.map(({ income }) => income),
  playerIds: matches.map(({ lord }) => lord),
  playerNames: matches.map(({ lordName }) => lordName),
});
on(PartnerGetRecommendChildrenListPro, (player, { refresh, sex }) => {
  const own = courtship(player);
  if (refresh && !own.refreshes) refuse('刷新次数不足');
  // Counted down before the draw below, which uses the number that is left; this is how a refresh
  // brings other children.
  if (refresh) own.refreshes--;
  // The same list comes back until the player refreshes or the day changes. For player 7 on day 20
  // with 10 refreshes left the seed is 7 + 20000 + 10 = 20017, and 20016 after a refresh. Each
  // match gets one lot, the ten lowest are taken, and those are then sorted by income, so the
  // richest of them stand first, not the richest of all.
  const chance = sequence(player.id + 1000 * today() + own.refreshes),
    drawn = allMatches(sex, player)
      .map(match => ({ match, lot: chance() }))
      .sort((one, other) => one.lot - other.lot)
      .slice(0, SHOWN)
      .map(({ match }) => match)
      .sort((one, other) => other.income - one.income);
  return reply(PartnerGetRecommendChildrenListOkPro, { refreshNum: own.refreshes, ...columns(drawn) });
});
on(PartnerGetPlayerChildrenListPro, (player, { playerId }) => {
  if (!lordWith(playerId)) refuse('查无此人');
  // The player's own children are no matches for him, so his own id gives empty lists.
  return reply(PartnerGetPlayerChildrenListOkPro, columns(playerId === player.id ? [] : matchesOf(playerId)));
});
on(PartnerGetChildrenDetailPro, (_, { playerId, id, childrenId }) => {
  const { kind, mother, income } = storyOf(playerId, id, childrenId) ?? refuse('没有这个孩子');
  return reply(PartnerGetChildrenDetailOkPro, {
    playerId,
    id,
    childrenId: kind,
    partnerId: mother,
    baseIncome: income,
    income,
  });
});

/**
 * Applying and cancelling both pass through here, so neither can touch a child who isn't looking
 * for a match.
 */
function suitorOf(player: Player, id: number) {
  const child = childOf(player, id);
  return seeksMatch(child) ? child : refuse('孩子并未在等待良缘');
}
on(PartnerApplyChildrenMarryPro, (player, { id, otherId, oid }) => {
  // The match is taken from the other lord's present list; the request only names it, so income
  // and names can't come from the client.
  const child = suitorOf(player, id),
    match = matchesOf(otherId).find(other => other.id === oid) ?? refuse('对方已有婚约');
  if (otherId === player.id) refuse('不可与自家联姻');
  if (sexOf(match.kind) === sexOf(child.kind)) refuse('子嗣性别一致');
  // One proposal per child at a time: a second would overwrite the first before it is answered.
  if (child.proposal) refuse('正在提亲，请静候佳音');
  // A real player has a day to answer, a simulated lord takes two to five minutes. Until then
  // hearAnswers leaves the proposal alone.
  const wait = playerOf(otherId) ? PATIENCE : between(...THOUGHT);
  child.proposal = { ...match, apply: newApply(), until: now() + wait };
  playerOf(otherId)?.update();
  return reply(PartnerApplyChildrenMarryOkPro);
});
// Nothing else needs to be undone: what others are asked is read from the proposals themselves, so
// the suit vanishes from the other family's list as well.
on(PartnerCancelChildrenMarryPro, (player, { id }) => {
  delete suitorOf(player, id).proposal;
  return reply(PartnerCancelChildrenMarryOkPro);
});

/** Simulated lords look around once a day. */
function invite(player: Player) {
  const own = suitors(player);
  for (const { id, child } of childrenOf(player)) {
    // Without the note of the day, each look at the list would bring new suitors.
    if (!seeksMatch(child) || own.came[id] === today()) continue;
    // The sexes are 1 and 2, so 3 minus one of them is the other.
    const others = matchesAmong(neighbours(), 3 - sexOf(child.kind));
    own.came[id] = today();
    // Suitors of an earlier day make way for the new ones, for this child only.
    own.suits = own.suits.filter(suit => suit.child !== id);
    for (const _ of range(Math.min(others.length, SUITORS))) {
      const match = pick(others);
      // Taken out of the draw, so the same match can't ask twice. Fewer than two candidates mean
      // fewer suits.
      others.splice(others.indexOf(match), 1);
      own.suits.push({ apply: newApply(), child: id, match });
    }
  }
}
/** what other players have asked of this one */
const askedByPlayers = (player: Player): Suit[] =>
  everybody().flatMap(other =>
    childrenOf(other).flatMap(({ id, child }) =>
      child.proposal?.lord === player.id && child.proposal.until > now()
        ? { apply: child.proposal.apply, child: child.proposal.id, match: matchOf(other, id, child) }
        : [],
    ),
  );
/** both are still free */
const isOpen =
  (player: Player) =>
  ({ child, match }: Suit) => {
    // The child of a stored suit may be gone or married since, so suits are tested whenever they
    // are listed, not removed at the time of the wedding.
    const own = nursery(player).all[child];
    return !!own && seeksMatch(own) && !isWedded(match);
  };
/** new ones come last: no row moves away from who reads them */
const suitsOf = (player: Player) =>
  [...askedByPlayers(player), ...suitors(player).suits]
    .filter(isOpen(player))
    .sort((one, other) => one.apply - other.apply);
// Only suits of real players light the dot. Whether any child is looking is asked first, which
// spares the walk through everybody's children when none is.
redDot(
  redDotType.Marriage,
  player =>
    childrenOf(player).some(({ child }) => seeksMatch(child)) && askedByPlayers(player).some(isOpen(player)),
);
on(PartnerGetChildrenApplyListPro, player => {
  // Before the list is put together, so that today's suitors are already in it.
  invite(player);
  const suits = suitsOf(player);
  return reply(PartnerGetChildrenApplyListOkPro, {
    applyIds: suits.map(({ apply }) => apply),
    ids: suits.map(({ child }) => child),
    childrenIds: suits.map(({ child }) => childOf(player, child).kind),
    playerIds: suits.map(({ match }) => match.lord),
    playerNames: suits.map(({ match }) => match.lordName),
    otherChildrenIds: suits.map(({ match }) => match.kind),
    otherChildrenNames: suits.map(({ match }) => match.name),
    otherIncomes: suits.map(({ match }) => match.income),
  });
});
// An agreement to a number that a child is already married under is answered as a success, without
// a second gift.
on(PartnerAgreeChildrenMarryPro, (player, { applyId }) => {
  // both families may agree at once: the second one has its share by letter
  if (childrenOf(player).some(({ child }) => child.spouse?.apply === applyId))
    return reply(PartnerAgreeChildrenMarryOkPro);
  // Searched among the suits that are still open, so a proposal that was withdrawn, has run out or
  // concerns a married child is refused here.
  const { child: id, match } =
      suitsOf(player).find(({ apply }) => apply === applyId) ?? refuse('此门亲事已作罢'),
    child = childOf(player, id),
    family = playerOf(match.lord),
    { item_ids, item_nums } = kindOf(child.kind);
  if (family) {
    // The names say nothing about the sexes: groom is the child of the family that proposed, bride
    // this player's child as that family sees it.
    const groom = childOf(family, match.id),
      bride = matchOf(player, id, child);
    // If the two families have proposed to each other, this player's own number is noted with the
    // other child. When the other family then agrees to that number, it finds the wedding done. It
    // has to be read before the second wed below deletes the proposal.
    wed(groom, bride, child.proposal?.apply);
    // The other family gets its gift by letter, while this player receives his in the reply.
    writeHome(family, groom, bride);
    family.update();
  }
  wed(child, match);
  return reply(PartnerAgreeChildrenMarryOkPro, player.grant(item_ids, item_nums));
});
on(PartnerRejectChildrenMarryPro, (player, { applyIds }) => {
  const own = suitors(player);
  // Simulated suitors are simply dropped; nobody has to be told.
  own.suits = own.suits.filter(({ apply }) => !applyIds.includes(apply));
  // The list is complete before the loop starts, so deleting proposals inside it doesn't disturb
  // the walk.
  for (const { apply, match } of askedByPlayers(player)) {
    // These suits were gathered from real players, so the lord is one of them.
    const family = playerOf(match.lord)!;
    if (!applyIds.includes(apply)) continue;
    // Ends the proposal on the side that made it, where it is kept, and tells that family who
    // declined.
    disappoint(family, childOf(family, match.id), `${player.name}婉言谢绝`);
    family.update();
  }
  return reply(PartnerRejectChildrenMarryOkPro);
});

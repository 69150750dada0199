// Rewards that are claimed by their kind alone, first among them the gift that greets a new player.
import { settings } from '@content/tables';
import { Tunable } from '@script/names/enums/tunables';
import { GiftKind } from '@script/names/enums/wire';
import { ActivitiesReceiveItemOkPro, ActivitiesReceiveItemPro } from '@script/proto/activities';
import { PlayerSendCreateRoleGiftPro } from '@script/proto/player';
import { type Player, mirror, on, part, refuse, reply } from './frame';

type Claim = (player: Player) => { itemId: number[]; itemNum: string[] };
const claims = new Map<number, Claim>();
/** A feature gives its reward here, or refuses it. */
export const onReward = (receiveType: GiftKind, claim: Claim) => void claims.set(receiveType, claim);

on(ActivitiesReceiveItemPro, (player, { receiveType }) => {
  const claim = claims.get(receiveType) ?? refuse('没有这项奖励');
  return reply(ActivitiesReceiveItemOkPro, { ...claim(player), receiveType });
});

const { value1: goods, value2: amounts } = settings(Tunable.Dowry),
  welcome = part('welcome', () => ({ isOver: false }));
mirror(welcome, (player, _, isEntering) =>
  isEntering && !welcome(player).isOver ? reply(PlayerSendCreateRoleGiftPro) : [],
);
onReward(GiftKind.Welcome, player => {
  if (welcome(player).isOver) refuse('已领取');
  welcome(player).isOver = true;
  return player.grant(goods, amounts);
});

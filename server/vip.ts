// VIP levels, and the one that greets a new player.
import {
  PlayerUpdateVipInfoPro,
  PlayerVipExpFirstLoginOkPro,
  PlayerVipExpFirstLoginPro,
} from '@script/proto/player';
import { type Player, on, profile, refuse, reply } from './frame';

export function raiseVip(player: Player, vipLevel: number) {
  const oldVipLevel = profile(player).vip;
  if (vipLevel <= oldVipLevel) return;
  profile(player).vip = vipLevel;
  player.push(PlayerUpdateVipInfoPro, { oldVipLevel, vipLevel });
}

on(PlayerVipExpFirstLoginPro, player => {
  if (profile(player).vip) refuse('已领取');
  raiseVip(player, 1);
  return reply(PlayerVipExpFirstLoginOkPro);
});

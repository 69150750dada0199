/*
 * Lays out the window of rewards for total damage: the player's own damage, a countdown to the
 * reset, the prize list and a button to take all at once.
 */
import { comp, prefab } from '@engine';
import { Btn, ListView, Rich, Timer, Window } from '@kit';
import { cumulativeDamage } from '@script/view/union/cumulativeDamage';
import cumulativeDamageItem, { prize } from './cumulativeDamageItem';

export default prefab('prefab/union/cumulativeDamage', () => (
  <Window name="cumulativeDamage" title="累计伤害" h={1010}>
    {comp(cumulativeDamage, { quickClose: true })}
    <Rich name="myHurt" size={25} align="center" />
    <Timer name="time" before="重置倒计时：" size={21} align="center" />
    <ListView name="list" cell={cumulativeDamageItem} gap={6} />
    <Btn name="receiveBtn" text="一键领取" look="red" self="center" />
  </Window>
));
/**
 * The states fit the damage of 286万: 190万 is reached and can be claimed, 400万 and 720万 are not
 * reached, and 95万 is already taken and stands last.
 */
export const sample = {
  myHurt: '我的伤害：<color=#b5510a>286万</color>',
  time: 190_000,
  list: [prize('190万', 'lqBtn'), prize('400万', 'wdc'), prize('720万', 'wdc'), prize('95万', 'ylq')],
};

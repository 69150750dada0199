/*
 * Offers the gift for subscribing to messages, with the same Gift part as WxCollect but its own
 * component on the window.
 */
import { comp, prefab } from '@engine';
import { CloseHint, Text, Window } from '@kit';
import { WxRss } from '@script/view/wxShare/WxGift';
import { Gift, sample } from './WxCollect';

export default prefab('prefab/wxShare/WxRss', () => (
  <Window name="WxRss" title="订阅有礼" gap={18}>
    {comp(WxRss, { quickClose: true })}
    <Text size={23} text="订阅游戏消息，宗门大事即刻知晓" self="center" />
    <Gift />
    <CloseHint kind="small" self="center" />
  </Window>
));
/**
 * Passed on unchanged, because its only key names a node inside Gift.
 */
export { sample };

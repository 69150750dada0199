/*
 * Builds the window that rewards adding the game to the player's list, and lends two of its parts
 * to others: Steps to WxCollectTip, and Gift with its sample to WxRss. A change to either part
 * therefore shows in two windows.
 */
import { comp, prefab } from '@engine';
import { Btn, CloseHint, Column, Rich, Row, Stamp, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { WxCollect } from '@script/view/wxShare/WxGift';

/**
 * The number before a line comes from its place, index plus one, so the order here is the order to
 * follow. WxCollectTip announces four steps in a fixed text, which has to change with the length
 * of this list.
 */
const STEPS = [
  '点击<color=#378F00>“右上角三个点”</c>',
  '点击<color=#378F00>“添加我的小程序”</c>',
  '点击<color=#378F00>退出小程序</c>',
  '在首页下拉，从“我的小程序”进入<color=#378F00>《凌霄》</c>',
];
/** how the game comes into the player's list */
export const Steps = () => (
  <Column frame="inset" pad={[18, 22]} gap={14}>
    {STEPS.map((text, i) => (
      <Row gap={14}>
        <Text kind="value" size={26} text={`${i + 1}`} w={24} />
        <Rich size={23} text={text} grow={1} />
      </Row>
    ))}
  </Column>
);
/** the gift, and the button that takes it */
export const Gift = () => (
  <Column gap={16} align="center">
    <GoodsRow name="ts_lay" size={104} named spread="center" gap={28} />
    <node w={240} h={76}>
      <Btn name="getBtn" text="领取奖励" look="red" w={240} x={0} y={0} />
      <Stamp name="hasGetImg" text="已领取" x={0} y={0} active={false} />
    </node>
  </Column>
);

export default prefab('prefab/wxShare/WxCollect', () => (
  <Window name="WxCollect" title="收藏有礼" gap={18}>
    {comp(WxCollect, { quickClose: true })}
    <Rich size={23} text="从<color=#2f6f3a>“我的小程序”</c>进入游戏，即可领取豪华礼包" self="center" />
    <Steps />
    <Gift />
    <Text kind="small" size={19} text="需要平台应用7.0以上版本" self="center" />
    <CloseHint kind="small" self="center" />
  </Window>
));
/**
 * The one key is the goods row inside Gift. The button and the stamp share one spot there, and the
 * stamp starts inactive, so without further values the button is what shows.
 */
export const sample = {
  ts_lay: [
    { id: 10002, count: 100 },
    { id: 70001, count: 2 },
  ],
};

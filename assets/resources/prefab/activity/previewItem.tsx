/*
 * Builds the popup that announces a running activity, with banner, countdown, top prizes and a
 * button to take part. Two samples show it with and without the prize row.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, Pic, Rim, Row, Text, Timer } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { getFormatBySecond2 } from '@script/utils/durations';
import { previewItem } from '@script/view/activity/previewItem';

/**
 * Counts, tips and names of the goods are turned off, which is why the sample gives bare ids. The
 * close button has negative offsets so that it hangs over the corner of the panel.
 */
export default prefab('prefab/activity/previewItem', () => (
  <node w={730} h={800}>
    {comp(previewItem)}
    <Column frame="panel" x={0} y={0} w={640} pad={[32, 28, 40, 28]} gap={20} align="center">
      <Pic name="banner" w={584} h={280}>
        <Rim />
        <Text name="title" kind="title" size={54} left={26} top={18} />
      </Pic>
      <Row frame="strip" self="stretch" h={52} spread="center">
        <Text kind="light" size={24} text="进行中：" />
        <Timer name="left" kind="light" size={24} color="#3cff00" format={getFormatBySecond2} />
      </Row>
      <Row name="prizes" frame="inset" self="stretch" pad={[14, 20]} gap={16}>
        <Text kind="head" size={24} text="榜首之赏" grow={1} />
        <GoodsRow name="goods" size={88} isShowCount={false} isShowTip={false} isShowName={false} />
      </Row>
      <Btn name="go" text="前往参与" look="red" size="big" />
      <Pic name="cross" frame="close" w={62} h={62} right={-6} top={-14}>
        <Button />
      </Pic>
    </Column>
  </node>
));
/**
 * The 533520 seconds left are 6 days, 4 hours and 12 minutes.
 */
export const sample = {
  banner: 'vista:night:red#620x280',
  title: '七日盛典',
  left: 533520,
  goods: [{ id: 10002 }, { id: 70002 }, { id: 70004 }],
};
/**
 * Switching off prizes hides the goods as well, since they are nested in that row.
 */
export const feast = { ...sample, banner: 'vista:dusk:gold#620x280', title: '设宴', prizes: false };

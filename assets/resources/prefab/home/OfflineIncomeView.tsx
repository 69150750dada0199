/*
 * Shows what was earned while the player was away, with the length of the absence above and the
 * amount on a card below. The upper limit in the text comes from HOURS_AWAY, so the wording
 * follows the rule when the constant changes.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Overlay, Pic, Row, Scenery, Text } from '@kit';
import { HOURS_AWAY } from '@script/names/enums/rules';
import { OffTimeIncomeView } from '@script/view/home/OffTimeIncomeView';

/**
 * The message wraps at 560, the panel's 640 less 40 on both sides. Changing the panel width or its
 * padding means changing this number too.
 */
export default prefab('prefab/home/OfflineIncomeView', () => (
  <Overlay name="OffTimeIncomeView">
    <OffTimeIncomeView />
    <Column name="panel" frame="panel" x={0} y={0} w={640} pad={[70, 40, 44, 40]} gap={22} align="center">
      <Pic frame="plaque" w={330} h={82} x={0} top={-36}>
        <Text kind="title" text="离线收益" y={1} />
      </Pic>
      <Scenery view="dawn:bare" self="stretch" h={190}>
        <Pic frame="building:gate:3" w={244} h={182} x={0} bottom={2} />
      </Scenery>
      <Text name="timeLab" kind="head" size={24} wrap={560} align="center" />
      <Card self="stretch" pad={[20, 24]} align="center" gap={8}>
        <Row gap={14}>
          <Pic frame="icon:铜币" w={74} h={74} />
          <Text name="receiveNow" kind="value" size={44} />
        </Row>
        <Text kind="small" text={`离线时间上限：${HOURS_AWAY}小时`} />
      </Card>
      <Btn name="confirm" text="确定" look="red" size="big" />
    </Column>
  </Overlay>
));

export const sample = { timeLab: '已经0天8小时12分钟40秒没有见到主公啦！', receiveNow: '25万' };

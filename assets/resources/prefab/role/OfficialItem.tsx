/*
 * Draws one page of the official ranks: the master's figure, the rank title, four figures, the
 * promotion rewards and the features it unlocks. GroupOfficial uses it as the cell of its paged
 * list and also borrows its sample. The OfficialItem script is mounted on the root column.
 */
import { prefab } from '@engine';
import { Card, Column, FULL, Pic, Ribbon, RoundBtn, Row, Section, Tag, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { MasterFigure } from '@script/view/player/Master';
import { OfficialItem } from '@script/view/player/OfficialItem';
import { Unlocks } from '@script/view/player/Unlocks';

/**
 * The icon argument is the name of a picture node, not a frame. Without it no picture is made, and
 * only the tribute line passes one, so its image must come from data.
 */
const Line = (name: string, text: string, icon?: string) => (
  <Row gap={8} h={38}>
    <Text text={text} grow={1} />
    {icon && <Pic name={icon} w={36} h={36} />}
    <Text name={name} kind="value" size={23} />
  </Row>
);

/**
 * The figure's area grows to take the height that the card leaves of the fixed 1180. The reward
 * and unlock columns each hold their heading together with their content, so hiding a column hides
 * both. The label is spelled lbGroupClass here but lbGroupclass in AdvancedView.
 */
export default prefab('prefab/role/OfficialItem', () => (
  <Column name="OfficialItem" h={1180} pad={[10, 60, 60, 60]} gap={0} align="stretch">
    <OfficialItem />
    <node grow={1}>
      <MasterFigure name="master" {...FULL} />
      <Tag name="lbGroupLevel" look="jade" left={0} top={20} />
      <RoundBtn name="tipsBtn" sign="help" w={52} right={0} top={20} />
    </node>
    <Card gap={8} pad={[50, 30, 24, 30]}>
      <Ribbon name="lbGroupClass" text="" x={0} top={-40} />
      {Line('tributeText', '每日供奉：', 'tributeIcon')}
      {Line('discipleNum', '武将可上阵数量：')}
      {Line('discipleLevel', '武将最高等级：')}
      {Line('CumulativeTime', '建筑积累时间：')}
      <Column name="reward" gap={8}>
        <Section text="晋升下一阶奖励" />
        <GoodsRow name="lyReward" size={76} gap={10} spread="center" h={84} />
      </Column>
      <Column name="unlock" gap={8}>
        <Section text="系统解锁" />
        <Row name="unlockList-box" spread="center">
          <Unlocks name="unlockList" />
        </Row>
      </Column>
    </Card>
  </Column>
));
/**
 * The 45 in master agrees with lbGroupLevel, and tributeIcon supplies the frame that Line leaves
 * out.
 */
export const sample = {
  master: [1, 45],
  lbGroupLevel: '45级',
  lbGroupClass: '尚书令',
  tributeIcon: 'icon:仙玉',
  tributeText: '275',
  discipleNum: '19',
  discipleLevel: '370',
  CumulativeTime: '690分钟',
  lyReward: [
    { id: 10002, count: 500 },
    { id: 70004, count: 50 },
    { id: 70001, count: 6 },
  ],
  unlockList: [{ icon: 'fn_203', name: '前尘录' }],
};

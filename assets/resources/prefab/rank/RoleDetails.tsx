/*
 * Shows another player's card: portrait, title, strength, four facts, a motto, the generals in the
 * line-up and buttons for friendship and blocking. The RoleDetails script sits inside the window,
 * and the texts it needs are reached by node name. The sample below uses those names as keys, with
 * one object per general for the list.
 */
import { prefab } from '@engine';
import { Btn, Column, Inset, ListView, Pic, Row, Text, Window } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { RoleDetails } from '@script/view/rank/RoleDetails';
import GeneralsItem from '../disciple/GeneralsItem';

/**
 * Called as a function, not used as a tag. Three of these in a row would need 3 * 300 + 2 * 10 =
 * 920, more than the 716 window, so the four facts wrap two to a line.
 */
const Fact = (name: string) => <Text name={name} w={300} />;

/**
 * Opposite actions sit side by side in node_friend and node_black, so one button of each pair has
 * to be hidden to match the current relation. The notice node_bs_hl lies inside the list and
 * starts inactive, because it applies only when no generals are there.
 */
export default prefab('prefab/rank/RoleDetails', () => (
  <Window name="RoleDetails" title="道友" w={716} h={1060} gap={14}>
    <RoleDetails quickClose />
    <Row gap={26} h={136} pad={[0, 10]}>
      <PlayerHead name="img_frame" size={112} />
      <Column grow={1} gap={8} align="start">
        <Row gap={12}>
          <Text name="lbName" kind="head" size={30} />
          <Pic name="title" w={132} h={36} />
        </Row>
        <Row gap={6}>
          <Pic frame="gi:crossed-swords/gold" w={32} h={32} />
          <Text name="lbFight" kind="value" size={26} />
        </Row>
      </Column>
    </Row>
    <Row wrap gap={10} pad={[0, 10]}>
      {Fact('lbLevel')}
      {Fact('lbZm')}
      {Fact('lbXm')}
      {Fact('lbZxjd')}
    </Row>
    <Inset gap={6}>
      <Text name="lab_manifesto" kind="small" text="个性宣言" />
      <Text name="lbGxxy" wrap lineLimit={2} />
    </Inset>
    <ListView name="list" cell={GeneralsItem} cols={3} gap={12} pad={8}>
      <Text
        name="node_bs_hl"
        kind="small"
        size={22}
        text="该玩家暂无上阵 武将。"
        x={0}
        y={0}
        active={false}
      />
    </ListView>
    <Row spread="around">
      <Row name="node_friend">
        <Btn name="add" text="加为好友" look="jade" />
        <Btn name="delete" text="删除好友" look="wood" />
      </Row>
      <Btn name="lineupBtn" text="查看阵容" />
      <Row name="node_black">
        <Btn name="lh" text="拉黑" look="red" />
        <Btn name="qxlh" text="取消拉黑" look="wood" />
      </Row>
    </Row>
  </Window>
));
/**
 * Frame numbers run one above quality: quality 4 gives bgKuang5 and wj_zy_red5, while the portrait
 * string keeps quality=4.
 */
const disciple = (generalsName: string, look: string, quality: number) => ({
  generalsIcon: `half:${generalsName}?${look}&quality=${quality}`,
  bg: `Common/bgKuang${quality + 1}`,
  generalsForce: `Common/wj_zy_red${quality + 1}`,
  generalsCorps: 'Common/wj_bz4',
  lbForce: '蜀',
  generalsName,
  generalsStarLevel: '6',
  generalsStar: 6,
});
/**
 * The arrays for node_friend and node_black follow the order of the buttons, so [true, false]
 * shows add and lh and hides delete and qxlh.
 */
export const sample = {
  img_frame: { headId: 1006, headFrameId: 2005, vipLevel: 6 },
  lbName: '沈清歌',
  title: 'label:剑试天下:violet',
  lbFight: '486200',
  lbLevel: '身份：太守',
  lbZm: '联盟：青云盟',
  lbXm: '宗门：碧落峰',
  lbZxjd: '主线进度：7-5',
  lbGxxy: '愿以手中剑，护此间人。',
  list: [
    disciple('顾长风', 'sex=man&calling=general', 4),
    disciple('闻人雪', 'sex=woman&calling=archer', 3),
    disciple('叶知秋', 'sex=man&calling=strategist', 2),
  ],
  node_bs_hl: false,
  node_friend: [true, false],
  node_black: [true, false],
};

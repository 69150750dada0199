/*
 * Builds the system settings window: the player's identity, sound switches, code redemption,
 * platform rewards, the notice and logging out. The UISetting script is mounted in the window and
 * closes quickly.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Field, IconBtn, Pic, Row, Section, Switch, Text, Window } from '@kit';
import { UISetting } from '@script/view/setting/UISetting';

/**
 * A local row, unrelated to the Fact in the kit. The fixed caption width of 92 lines the four
 * values up, and the value takes the rest of the row.
 */
const Fact = ({ caption, name }: { caption: string; name: string }) => (
  <Row gap={4}>
    <Text kind="small" size={21} text={caption} w={92} />
    <Text name={name} size={22} grow={1} />
  </Row>
);

/**
 * The portrait is 112 wide and its frame 132, so the frame reaches past the picture it is nested
 * in. The share, collect and subscribe buttons sit in one named row, platform, which lets them be
 * hidden together. The editBox here takes at most 32 characters, the same limit as in the gift
 * code window, so change both together.
 */
export default prefab('prefab/setting/SettingViewUI', () => (
  <Window name="settings" title="系统设置" gap={18}>
    <UISetting quickClose />
    <Card>
      <Row gap={22}>
        <Pic name="img_headPortrait" w={112} h={112}>
          <Pic name="img_frame" w={132} h={132} />
        </Pic>
        <Column grow={1} gap={2}>
          <Fact caption="角色名：" name="lab_name" />
          <Fact caption="角色ID：" name="lab_id" />
          <Fact caption="区服：" name="lab_district" />
          <Fact caption="区服ID：" name="lab_districtID" />
        </Column>
        <IconBtn paper name="giftBag" icon="gi:scroll-quill/paper" text="礼包码" w={76} />
        <IconBtn paper name="service" icon="gi:talk/paper" text="客服" look="jade" w={76} />
      </Row>
    </Card>
    <Section text="声音设置" />
    <Card gap={4}>
      <Switch name="btn_music" text="关闭音乐" />
      <Pic frame="divider" h={4} />
      <Switch name="btn_soundEffect" text="关闭音效" />
    </Card>
    <Section text="礼包兑换" />
    <Row gap={12}>
      <Field name="editBox" hint="请输入礼包码" max={32} h={68} />
      <Btn name="redeem" text="兑 换" look="red" w={150} />
    </Row>
    <Row name="platform" spread="center" gap={16}>
      <Btn name="share" text="分享有礼" size="small" />
      <Btn name="collect" text="收藏有礼" size="small" />
      <Btn name="subscribe" text="订阅有礼" size="small" />
    </Row>
    <Row spread="center" gap={36}>
      <Btn name="notice" text="游戏公告" look="jade" />
      <Btn name="cut" text="退出登录" look="wood" />
    </Row>
    <Text name="lab_version" kind="small" text="版本：1.0.1" self="center" />
  </Window>
));
/**
 * Only btn_music is given a state, and lab_version is left out, so the version keeps the text
 * written in the layout.
 */
export const sample = {
  img_headPortrait: 'avatar:云中鹤',
  img_frame: 'ring:3',
  lab_name: '云中鹤',
  lab_id: '100001',
  lab_district: '云岭一区',
  lab_districtID: '1',
  btn_music: true,
};

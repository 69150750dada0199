/*
 * Lays out the whole login screen as one tree in which the stages of signing in are separate
 * columns, switched on and off rather than loaded. The painting with its loading bar comes first;
 * after it stand the side buttons, the start buttons, the name entry, the server panel, the update
 * progress and the bottom strip. Several columns occupy the same place above the bottom edge, so a
 * stage is shown by turning its column on and the others off. The exported samples each describe
 * one such stage.
 */
import { Button, prefab, Skeleton } from '@engine';
import { Bar, Btn, Check, Column, Field, FULL, IconBtn, Pic, Rich, Row, Section, Text } from '@kit';
import { Hotupdate } from '@script/host/Hotupdate';
import { AgreementBox } from '@script/view/login/AgreementBox';
import { LoadingBar } from '@script/view/login/LoadingBar';
import { UICopyrighInfo } from '@script/view/login/UICopyrighInfo';
import { UILogin } from '@script/view/login/UILogin';
import { WebTestLogin } from '@script/view/login/WebTestLogin';

/**
 * A single long line on purpose: it goes into a strip 32 high that clips whatever does not fit, so
 * a line break would put text out of sight.
 */
const ADVICE =
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。';

/** what the player fills in stands on one panel, whatever it is at the moment */
const PANEL = {
  frame: 'panel',
  x: 0,
  bottom: 126,
  w: 600,
  pad: [46, 44, 40, 44] as [number, number, number, number],
  gap: 20,
};

/**
 * The loading, WebTestLoginUI, login and hotupdate columns start inactive, while account starts
 * active; code that shows one of them has to hide the column it replaces. Loading and hotupdate
 * both contain nodes called "hint" and "pb", so those must be looked up inside their own column.
 * In the agreement text the click names "user" and "policy" tell the two links apart, and changing
 * them breaks whoever listens for them.
 */
export default prefab('prefab/LoginUI', () => (
  <node name="login-screen" {...FULL}>
    <UILogin />
    {/* stays until the city is drawn */}
    <node name="painting" {...FULL}>
      <Pic frame="arena" {...FULL} />
      <Pic name="own" {...FULL} />
      <node name="petals" x={0} y={200} w={0} h={0} scale={1.7}>
        <Skeleton data="petals" animation="play" loop />
      </node>
      <Text kind="title" size={148} text="凌霄" x={0} top={36} />
      <Column name="loading" x={0} bottom={190} w={560} gap={10} align="center" active={false}>
        <LoadingBar />
        <Text
          name="hint"
          kind="number"
          font="body"
          size={21}
          text="首次加载速度稍慢，请您耐心等待，加载完万元真充等着您！"
        />
        <Bar name="pb" look="gold" w={560} h={28} />
        <Text name="numLab" kind="number" size={24} text="0%" />
        <Text
          name="slow"
          kind="number"
          font="body"
          size={21}
          text="服务器暂时没有回应，仍在努力联络……"
          active={false}
        />
      </Column>
    </node>
    <Column right={14} top={24} gap={8}>
      <IconBtn name="GameNotice" icon="gi:scroll-unfurled/paper" text="公告" />
      <IconBtn name="btn_age" icon="gi:sprout/paper" text="适龄提示" look="jade" />
      <IconBtn name="restart" icon="gi:cycle/paper" text="重启" />
    </Column>

    <Column name="account" x={0} bottom={190} gap={16} align="center">
      <Btn name="startGameBtn" text="开始游戏" look="red" size="big" />
      <Btn name="btn_login" text="登录" look="jade" size="big" />
    </Column>
    <Column name="WebTestLoginUI" {...PANEL} active={false}>
      <WebTestLogin />
      <Section text="报上名来" />
      <Field name="userInfo" hint="请输入你的名号" max={32} h={70} />
      <Text kind="small" text="同一名号，便是同一段修行" self="center" />
      <Btn name="enterBtn" text="登录" look="red" size="big" w={380} self="center" />
    </Column>

    <Column name="login" {...PANEL} active={false}>
      <Section text="一入山门　万里凌霄" />
      <Row frame="row:plain" h={78} pad={[6, 16, 10, 18]} gap={12}>
        <Row frame="pill" h={36} pad={[0, 14, 0, 8]} gap={4}>
          <Pic name="ztIcon" w={24} h={24} />
          <Text name="ztLab" kind="light" size={19} bold color="#9fdcb0" />
        </Row>
        <Text name="fwqName" kind="head" size={25} grow={1} />
        <Btn name="change" text="换区" look="wood" size="small" w={104} h={52} reach={4} />
      </Row>
      <Btn name="enter" text="踏入山门" look="red" size="big" w={380} self="center" />
      <Row name="agreement" gap={4} self="center">
        <AgreementBox />
        <Check name="tg" reach={6} />
        <Rich
          name="links"
          size={21}
          text="我已详细阅读并同意<u><color=#a32c16><on click=user>用户协议</on></c></u>和<u><color=#a32c16><on click=policy>隐私政策</on></c></u>"
        />
      </Row>
      <Row name="UICopyrighInfo" gap={10}>
        <UICopyrighInfo />
        <Pic name="age" frame="tag:jade" w={46} h={26} reach={16}>
          <Button />
          <Text kind="number" size={18} text="16+" />
        </Pic>
        <Text
          name="copyright"
          kind="small"
          size={18}
          grow={1}
          wrap
          text="著作权人：凌霄工作室　审批文号：未申请　出版单位：自行发布　出版物号：无"
        />
      </Row>
    </Column>

    <Column name="hotupdate" x={0} bottom={190} w={560} gap={10} align="center" active={false}>
      <Hotupdate />
      <Text name="hint" kind="number" font="body" size={21} text="正在更新，请保持网络畅通" active={false} />
      <Text name="label" kind="light" />
      <Bar name="pb" look="jade" w={560} h={28} />
      <Text name="pbLab" kind="number" />
      <Text name="versionStr" kind="light" size={18} />
    </Column>

    <Column frame="strip" left={-6} right={-6} bottom={-4} pad={[8, 0, 14, 0]} gap={4}>
      <node name="advice" h={32} clip>
        <Text name="jkTip" kind="number" font="body" size={22} text={ADVICE} ax={0} x={375} y={0} />
      </node>
      <Rich name="info" size={18} light align="center" text="v1.0.0" w={680} self="center" />
    </Column>
  </node>
));

/**
 * Common base for the stages below: it takes the start buttons and the info line away and blanks
 * the scrolling advice. It is spread first, so a stage can turn any of these back on.
 */
const away = { account: false, info: false, jkTip: '' };
/**
 * The server panel stage. Account is off through away, because its buttons would stand in the same
 * area as the panel.
 */
export const sample = {
  ...away,
  login: true,
  ztIcon: 'LoginPage/ServerMark_3',
  ztLab: '新服',
  fwqName: '云岭一区',
};
/** what an operator has to publish */
export const published = {
  ...sample,
  info: '著作权人：凌霄工作室　审批文号：国新出审〔2026〕1024号　出版单位：凌霄音像电子出版社有限公司　出版物号：ISBN 978-7-498-00000-0',
};
/**
 * The name entry stage, which also hides the notice and age buttons but leaves the restart button
 * at the side.
 */
export const typing = { ...away, WebTestLoginUI: true, GameNotice: false, btn_age: false };
/**
 * The loading stage. The key 'loading/pb' is a path, needed because hotupdate has a bar named "pb"
 * too. The bar takes the fraction 0.4 and the label the text "40%"; they are separate values, so
 * they must be changed together.
 */
export const loading = { ...away, loading: true, 'loading/pb': 0.4, numLab: '40%' };

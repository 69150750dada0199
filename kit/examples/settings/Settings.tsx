/*
 * Lays out a settings window and closes it from its button. Settings sits inside Window and looks
 * after closing alone; the cards around it hold the profile, the volumes and the switches. Each
 * key of the sample is the name of an element in the markup, so renaming one means renaming the
 * other.
 */
import { Button, Component, prefab, ref } from '@engine';
import {
  Avatar,
  Btn,
  Card,
  Check,
  Column,
  Field,
  Pic,
  Row,
  Section,
  SlideBar,
  Switch,
  Text,
  Window,
} from '@kit';
import { who } from '../cast';

/**
 * Picture and caption have fixed widths, so the slider begins 42 + 12 + 72 + 12 = 138 past the
 * row's start and the sliders line up. The name goes to the SlideBar, not to the Row.
 */
const Volume = (p: { name: string; icon: string; text: string }) => (
  <Row gap={12}>
    <Pic frame={p.icon} w={42} h={42} />
    <Text size={24} text={p.text} w={72} />
    <SlideBar name={p.name} grow={1} />
  </Row>
);

class Settings extends Component {
  close = ref(Button);
  onLoad() {
    // An arrow function, so this.node is still the component's own node when the button calls it.
    this.close.onTap = () => this.node.remove();
  }
}
export default prefab('settings', () => (
  <Window name="settings" title="设置">
    <Settings />
    <Card>
      <Row gap={18}>
        <Avatar name="who" size={100} />
        <Column grow={1} gap={4}>
          <Text name="title" kind="head" />
          <Text name="id" kind="small" />
          <Text name="server" kind="small" />
        </Column>
        <Btn name="rename" text="改名" size="small" look="jade" />
      </Row>
    </Card>
    <Card gap={4}>
      <Volume name="music" icon="gi:musical-notes/wood" text="乐声" />
      <Volume name="sound" icon="gi:ringing-bell/wood" text="音效" />
    </Card>
    <Card gap={4}>
      <Switch name="push" text="体力回满时告知" />
      <Pic frame="divider" h={4} />
      <Switch name="save" text="省电模式" />
      <Pic frame="divider" h={4} />
      <Switch name="hide" text="隐去他人战斗特效" />
    </Card>
    <Row spread="around">
      <Check name="auto" text="自动拒绝切磋" />
      <Check name="wifi" text="仅无线网下载" />
    </Row>
    <Section text="兑换仙缘" />
    <Row>
      <Field name="code" hint="请输入兑换码" h={64} />
      <Btn name="redeem" text="兑换" look="red" w={150} h={64} />
    </Row>
    <Row spread="between">
      <Btn name="help" text="传音客服" look="wood" w={190} />
      <Btn name="notice" text="告示" look="wood" w={190} />
      <Btn name="leave" text="更换账号" look="wood" w={190} />
    </Row>
  </Window>
));

export const sample = {
  who: { who: who('云中鹤'), ring: 3, level: 35 },
  title: '云中鹤',
  id: '道籍 8820 1365',
  server: '甲子七区　凌霄',
  music: 0.7,
  sound: 0.45,
  push: true,
  save: false,
  hide: true,
  auto: true,
  wifi: false,
};

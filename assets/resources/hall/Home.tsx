/*
 * Assembles the home screen of the hall from the city map, the head, two activity strips, a side
 * drawer, the task strip, a chat line and a preview of the next function. Distances are counted
 * from two shared constants, TOP beneath the head and FOOT above the tabs, so the pieces on the
 * edges move together when either changes. Scripts are told about other nodes by name through
 * their props, which means a node's name and the prop that mentions it have to change together.
 */
import { Button, comp, prefab } from '@engine';
import { Column, Dot, FULL, IconBtn, Pic, Rich, Row, Text } from '@kit';
import { redDotType } from '@script/names/enums';
import { RedDot } from '@script/ui/RedDot';
import { ActivityTip } from '@script/view/activity/ActivityTip';
import { homeActivity } from '@script/view/activity/homeActivity';
import { Strip } from '@script/view/activity/Strip';
import { Drawer } from '@script/view/home/Drawer';
import { FunctionFore } from '@script/view/home/FunctionFore';
import { Petals } from '@script/view/home/Petals';
import { Ticker } from '@script/view/home/Ticker';
import { UIHome } from '@script/view/home/UIHome';
import { TaskStrip } from '@script/view/task/TaskStrip';
import ActivityButton from '../prefab/activity/items/activityBtn';
import CityMap from './Home/CityMap';
import HeadPart, { sample as head } from './Home/HeadPart';

/** below the head with its materials, and above the tabs of the hall */
const TOP = 214,
  FOOT = 138;

/**
 * The node name carries the enum value, so each id used in this tree gives a distinct name.
 */
const RedDotOf = (id: redDotType) => (
  <Pic name={`red_${id}`} frame="Common/red_dian" w={26} h={26} right={0} top={-2}>
    <RedDot />
  </Pic>
);
/** functions that stay when the horizontal strip is folded: the two windows, and the gifts for being here */
const STAYING = [122, 123, 170];
/**
 * The name given here must equal the shrink prop of the Strip standing beside it, since that
 * string is the only link between a strip and its fold button.
 */
const Shrink = (name: string) => (
  <node name={name} w={52} h={68} z={99} reach={4}>
    {comp(Button)}
    <Pic frame="round:left" w={38} h={38} x={0} y={0} />
  </node>
);
/**
 * Only the horizontal strip gets STAYING; the vertical one passes no such list. The firstCharge
 * node begins at scale 0, so it takes up its place but stays unseen until something scales it up.
 */
const Activities = () => (
  <node name="activities" {...FULL}>
    {comp(homeActivity, { button: ActivityButton })}
    <Row name="activityLayout" left={12} top={TOP} w={636} gap={0} align="start" wrap>
      <Strip shrink="shrinkBtn1" staying={STAYING} />
      {Shrink('shrinkBtn1')}
    </Row>
    <Column name="activityLayout2" right={16} top={TOP + 4} gap={10} align="center">
      <Strip shrink="shrinkBtn" angle={-90} />
      {Shrink('shrinkBtn')}
    </Column>
    <node name="firstCharge" w={176} h={64} scale={0}>
      <ActivityTip />
      <Pic name="picture" {...FULL} />
      <Text name="words" kind="number" font="body" size={22} x={-30} />
      <Pic frame="caret:gold" w={24} h={24} right={-20} />
    </node>
  </node>
);

const DrawerButton = (name: string, text: string, icon: string, id: redDotType) => (
  <node name={name} w={84} h={100}>
    {comp(Button)}
    <IconBtn text={text} icon={icon} w={72} x={0} y={0} />
    {RedDotOf(id)}
  </node>
);
/**
 * Offsets run from the parent's middle. In a parent 750 wide the panel's right edge, -427 + 52 =
 * -375, falls exactly on the left border, so the panel begins out of sight. The yaoshi tab at x 76
 * starts one unit beyond that edge and remains in view.
 */
const SideDrawer = () => (
  <Pic name="lyFunction" frame="panel" w={104} h={436} x={-427} y={-60}>
    <Drawer />
    <Column name="contents" {...FULL} pad={[18, 10]} gap={0} align="center">
      {DrawerButton('mailBtn', '书信', 'gi:envelope/paper', redDotType.Mail)}
      {DrawerButton('friendBtn', '好友', 'gi:three-friends/paper', redDotType.Friend)}
      {DrawerButton('rank', '天榜', 'gi:trophy/gold', redDotType.RankingList)}
      <node name="setBtn" w={84} h={100}>
        {comp(Button)}
        <IconBtn text="设置" icon="gi:cog/paper" w={72} x={0} y={0} />
      </node>
    </Column>
    <Pic name="yaoshi" frame="round:left" w={46} h={46} x={76} y={0} reach={14}>
      {comp(Button)}
    </Pic>
    <Pic name={`red_${redDotType.FriendAndMail}`} frame="Common/red_dian" w={24} h={24} x={90} y={24}>
      <RedDot />
    </Pic>
  </Pic>
);

/**
 * Stands from 138 to 182 above the bottom; the task strip begins at FOOT + 52 = 190, which leaves
 * a gap of 8.
 */
const Chat = () => (
  <Row
    name="ticker"
    frame="pill:solid"
    left={12}
    right={12}
    bottom={FOOT}
    h={44}
    reach={6}
    pad={[2, 18]}
    gap={8}
  >
    <Ticker />
    {comp(Button)}
    <Pic frame="gi:chat-bubble/paper" w={26} h={26} />
    <Rich name="lab_information" size={20} light grow={1} lineLimit={1} />
  </Row>
);
const Preview = () => (
  <node name="functionFore" right={14} bottom={FOOT + 56} w={104} h={116}>
    <FunctionFore />
    {comp(Button)}
    <Pic frame="light:gold" w={120} h={120} x={0} top={-18} opacity={150} />
    <Pic name="kcsd" w={80} h={80} x={0} top={0} />
    <Dot right={4} top={-4} />
    <Row frame="pill:solid" h={30} pad={[2, 10]} x={0} bottom={0}>
      <Text name="opens" kind="light" size={18} />
    </Row>
  </node>
);

/**
 * The props "bar" and "land" are the names of the root nodes that HeadPart and CityMap build.
 */
export default prefab('hall/Home', () => (
  <node name="UIHome" {...FULL}>
    <UIHome headPart="bar" city="land" />
    <CityMap />
    <node name="effects" {...FULL}>
      <Petals />
    </node>
    <HeadPart />
    <Activities />
    <SideDrawer />
    <Preview />
    <TaskStrip left={12} bottom={FOOT + 52} />
    <Chat />
  </node>
));

/**
 * The head's sample is spread first, so a key repeated below it would win.
 */
export const sample = {
  ...head,
  taskRt: '建造工坊<color=#ffffff>(0/1)</color>',
  lab_information: '<color=#5b8ef4>[世界]</c>季疏影：今晚戌时，千层阁见',
  kcsd: 'crest:排行:red',
  opens: '4级开启',
};

/*
 * Builds the friends page: a row of four tabs above four panels stacked in the same space. Each
 * panel carries its own view component, a list that reuses the AListOfFloor row, and the controls
 * belonging to that list. The tabs point at the "pages" node by name and have no other link to the
 * panels, so the two orders must agree. Names such as "list" and "friendNum" repeat between
 * panels, which is why the sample nests its values under the panel name.
 */
import { type Child, type Node, prefab } from '@engine';
import { Btn, Column, Empty, Fact, Field, ListView, Page, Row, Space, Tabs, Text } from '@kit';
import { AddFriends } from '@script/view/friend/AddFriends';
import { Blacklist } from '@script/view/friend/Blacklist';
import { FriendApplication } from '@script/view/friend/FriendApplication';
import { FriendViewUI } from '@script/view/friend/FriendViewUI';
import { MyGoodFriend } from '@script/view/friend/MyGoodFriend';
import AListOfFloor, { friend } from './AListOfFloor';

/**
 * Zero on all four sides stretches the panel over its parent, so the panels cover the same area
 * and are meant to be seen one at a time.
 */
const Panel = ({ name, children }: { name: string; children?: Child }) => (
  <Column name={name} gap={12} left={0} right={0} top={0} bottom={0}>
    {children}
  </Column>
);
/**
 * The list is called "list" in each panel, so a view component placed beside it can look it up by
 * the same name. Without the empty text, the caller supplies its own placeholder as a child.
 */
const People = ({ empty, children }: { empty?: string; children?: Child }): Node => (
  <ListView name="list" cell={AListOfFloor} pad={6} empty={empty}>
    {children}
  </ListView>
);

/**
 * No empty text is passed here because the placeholder needs a button leading to the search, which
 * a plain string could not hold.
 */
const Friends = () => (
  <Panel name="friends">
    <MyGoodFriend />
    <People>
      <Empty name="nobody" text="暂未结交好友，前往" x={0} y={0}>
        <Btn name="goSearchFriend" text="添加好友" look="jade" />
      </Empty>
    </People>
    <Row frame="card" pad={[12, 22, 18, 22]}>
      <Column gap={4} align="start">
        <Fact name="friendNum" text="好友数量：" />
        <Fact name="receiveNum" text="收礼次数：" />
        <Fact name="sendNum" text="赠礼次数：" />
      </Column>
      <Space />
      <Btn name="oneKey" text="一键赠送" />
    </Row>
  </Panel>
);
/**
 * Rows here correspond to button group 1 of AListOfFloor, the one with the add button.
 */
const Strangers = () => (
  <Panel name="strangers">
    <AddFriends />
    <Row gap={12}>
      <Field name="search" hint="输入角色名或角色ID" />
      <Btn name="searchBtn" text="搜索" size="small" />
    </Row>
    <People empty="暂无满足条件玩家" />
    <Row spread="around">
      <Btn name="refresh" text="换一批" look="wood" />
      <Btn name="askAll" text="一键申请" look="jade" />
    </Row>
  </Panel>
);
/**
 * Rows correspond to group 2, accept and refuse; the footer offers the same two choices for the
 * whole list.
 */
const Applicants = () => (
  <Panel name="applicants">
    <FriendApplication />
    <People empty="主公，当前没有好友申请哦！" />
    <Row spread="between">
      <Fact name="friendNum" text="好友数量：" />
      <Btn name="refuseAll" text="一键清空" look="wood" />
      <Btn name="acceptAll" text="一键接受" look="jade" />
    </Row>
  </Panel>
);
/**
 * Rows correspond to group 3, the single release button.
 */
const Blocked = () => (
  <Panel name="blocked">
    <Blacklist />
    <People empty="暂无黑名单玩家" />
    <Text name="blockedNum" kind="small" size={22} align="center" />
  </Panel>
);

/**
 * Tab captions and panels pair up by position: first Friends, then Strangers, Applicants and
 * Blocked. Insert or move both together, or a tab will open the wrong panel.
 */
export default prefab('prefab/Friend/FriendViewUI', () => (
  <Page name="FriendViewUI" title="好友" help={false}>
    <FriendViewUI />
    <Tabs name="tabs" look="pill" items={['我的好友', '添加好友', '申请列表', '黑名单']} panels="pages" />
    <node name="pages" grow={1}>
      <Friends />
      <Strangers />
      <Applicants />
      <Blocked />
    </node>
  </Page>
));

/**
 * Shows the first tab with five rows, in step with "5/50". The undefined in the first row keeps
 * the default status while still setting the gift text; "领取" gives that button a dot and "已赠"
 * turns it gray. The false on nobody keeps the placeholder away while there are rows.
 */
export const sample = {
  friends: {
    list: [
      friend('顾长风', 1003, 486200, undefined, '领取'),
      friend('沈清歌', 1004, 431700),
      friend('裴无咎', 1009, 402500, '12分钟前', '已赠'),
      friend('柳如初', 1006, 365900, '3小时前'),
      friend('上官问天', 1007, 128000, '2天前', '领取'),
    ],
    nobody: false,
    friendNum: '5/50',
    receiveNum: '3/20',
    sendNum: '1/20',
    oneKey: { text: '一键领取', look: 'red', dot: true },
  },
};

/*
 * Builds the chat page: three tabs over three panels that fill the same area. World and union
 * share the Channel layout and differ in name and in the type passed to WorldViewUI; the third
 * lists rumours and has no input. The tabs refer to the panels by the name of their parent, pages,
 * and both stand in the same order. Since every panel has a child named list, a list must be
 * sought within its own panel.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, Field, ListRow, ListView, Page, Pic, Rich, Row, Space, Tabs, Text } from '@kit';
import { ChatInterfaceType } from '@script/names/enums';
import { ChitchatViewUI } from '@script/view/chitchat/ChitchatViewUI';
import { ItIsSaidViewUI } from '@script/view/chitchat/ItIsSaidViewUI';
import { WorldViewUI } from '@script/view/chitchat/WorldViewUI';
import ChatRow, { lines } from './ChatRow';

/**
 * Spread into each panel so that the panels lie over one another, not side by side.
 */
const FULL = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * One channel from top to bottom: a pill for earlier messages, the list, and the dark input area.
 * The latest button is a child of the list, placed 14 above its lower edge, so it floats over the
 * messages and takes no room from them. The price is grouped in cost, which lets icon, text and
 * number be shown or hidden together. The input takes up to 60 characters.
 */
const Channel = ({ name, type }: { name: string; type: ChatInterfaceType }) => (
  <Column name={name} gap={12} {...FULL}>
    {comp(WorldViewUI, { showType: type })}
    <Row name="earlier" frame="pill" h={44} reach={8} pad={[0, 30]} self="center">
      <Button />
      <Text name="earlierCount" kind="light" size={21} />
    </Row>
    <ListView name="list" cell={ChatRow} gap={6} empty="此间寂静，不妨先开口。">
      <Row name="latest" frame="pill" h={60} pad={[0, 30]} x={0} bottom={14}>
        <Button />
        <Text kind="light" size={21} text="回到最新" />
      </Row>
    </ListView>
    <Column frame="row:dark" pad={[12, 18, 18, 18]} gap={8}>
      <Row gap={12}>
        <Pic name="emoji" frame="emoji:smile" w={62} h={62}>
          <Button />
        </Pic>
        <Field name="input" hint="请输入聊天内容" max={60} h={66} />
        <Btn name="send" text="发送" look="red" size="small" h={64} />
      </Row>
      <Row h={30}>
        <Text name="counter" kind="light" size={20} />
        <Space />
        <Row name="cost" gap={6}>
          <Text kind="light" size={20} text="每次传音" />
          <Pic name="costIcon" w={30} h={30} />
          <Text name="costNum" kind="number" />
        </Row>
      </Row>
    </Column>
  </Column>
);

/**
 * The list cell for rumours, registered under a key of its own and used on this page alone. Its
 * text is a Rich, so a rumour can carry colour markup.
 */
const Rumour = prefab('Chitchat/rumour', () => (
  <ListRow look="dark" pad={[12, 22, 16, 22]}>
    <Rich name="said" size={23} light grow={1} />
  </ListRow>
));

/**
 * A new channel needs a tab label and a panel at the same position in both orders; moving one
 * without the other would pair a label with the wrong panel.
 */
export default prefab('prefab/Chitchat/ChitchatViewUI', () => (
  <Page name="ChitchatViewUI" title="传音" help={false}>
    <ChitchatViewUI />
    <Tabs name="tabs" look="pill" items={['世界', '联盟', '系统']} panels="pages" />
    <node name="pages" grow={1}>
      <Channel name="world" type={ChatInterfaceType.World} />
      <Channel name="union" type={ChatInterfaceType.Sociaty} />
      <Column name="rumours" gap={12} {...FULL}>
        <ItIsSaidViewUI />
        <ListView name="list" cell={Rumour} empty="江湖暂无传闻。" />
        <Text kind="small" align="center" text="此频道不可发言" />
      </Column>
    </node>
  </Page>
));
/**
 * Fills just the world panel, with the chat row's own lines. Free messages are left, so counter
 * has a text and cost is false; latest is false too.
 */
export const sample = {
  world: {
    list: lines,
    earlierCount: '12条新消息',
    latest: false,
    counter: '免费：9',
    cost: false,
  },
};

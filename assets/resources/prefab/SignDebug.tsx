/*
 * Builds a login form whose choices come from a table: each row of GROUPS turns into a heading and
 * a strip of pill tabs. An account field and one button close the column, and UISignDebug sits on
 * the root beside them.
 */
import { prefab } from '@engine';
import { Btn, Column, Field, FULL, Pic, Section, Tabs } from '@kit';
import { CLIENTS, SERVERS, UISignDebug, VERSIONS } from '@script/view/login/UISignDebug';

/**
 * Each row holds heading, node name, choices and the index chosen at first. `as const` keeps the
 * rows as tuples, so destructuring gives each position its own type.
 */
const GROUPS = [
  ['客户端版本', 'versions', VERSIONS, 0],
  ['选择客户端', 'clients', CLIENTS, 0],
  // none until one is chosen
  ['选择服务器', 'servers', SERVERS, -1],
] as const;

/**
 * flatMap flattens the pair made for each row, so three rows give six direct children of the
 * column and its gap applies between them all.
 */
export default prefab('prefab/SignDebug', () => (
  <node name="sign-debug" {...FULL}>
    <UISignDebug />
    <Pic frame="page" {...FULL} />
    <Column x={0} y={0} w={640} gap={24}>
      {GROUPS.flatMap(([title, name, choices, chosen]) => [
        <Section text={title} />,
        <Tabs name={name} look="pill" items={choices.map(([label]) => label)} chosen={chosen} />,
      ])}
      <Section text="测试账号" />
      <Field name="csEditBox" hint="请输入测试账号" max={32} />
      <Btn name="begin" text="进入游戏" look="red" size="big" self="center" />
    </Column>
  </node>
));
export const sample = { csEditBox: 'test001' };

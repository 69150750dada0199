/*
 * Draws one server row in two alternative forms laid over the same area: userNode for a server
 * where the player has a character, noUserNode for one without.
 */
import { Button, prefab } from '@engine';
import { Column, FULL, Pic, Row, Text } from '@kit';
import { ServerItem } from '@script/view/login/ServerItem';

/**
 * The cast keeps pad a four-number tuple, since the literal would widen to number[]. mark is a
 * function so that each form gets its own element.
 */
const ROW = { ...FULL, gap: 16, pad: [10, 22, 14, 18] as [number, number, number, number] },
  mark = () => (
    <Row name="layout" frame="pill" h={40} pad={[0, 14]}>
      <Text name="start" kind="light" size={20} bold color="#9fdcb0" />
    </Row>
  );

export default prefab('prefab/login/ServerItem', () => (
  <Pic name="server-item" frame="row:plain" h={112}>
    <Button />
    <ServerItem />
    <Row name="userNode" {...ROW}>
      <Pic name="icon" w={76} h={76}>
        <Pic frame="ring:1" w={90} h={90} />
      </Pic>
      <Column grow={1} gap={4} align="start">
        <Row gap={12}>
          <Text name="user" kind="head" size={25} />
          <Text name="grade" kind="value" size={20} />
        </Row>
        <Text name="server" kind="small" size={21} />
      </Column>
      {mark()}
    </Row>
    <Row name="noUserNode" {...ROW} pad={[10, 22, 14, 30]}>
      <Text name="server" kind="head" size={25} grow={1} />
      {mark()}
    </Row>
  </Pic>
));
/**
 * server exists in both forms, so the sample names it by path, userNode/server, to reach the right
 * one.
 */
export const sample = {
  noUserNode: false,
  'userNode/icon': 'avatar:云中鹤',
  user: '云中鹤',
  grade: '35级',
  start: '[顺畅]',
  'userNode/server': '云岭一区',
};

import type { Child } from '@engine';
import { Btn, Column, Row, Text, Window } from '@kit';
import { CardCount } from '@script/view/player/CardCount';

/** The name as it is, then what the new one is written in, the card that pays for it, and two buttons. */
export const RenameWindow = ({
  name,
  title,
  ok,
  children,
}: {
  name: string;
  title: string;
  ok: string;
  children: Child;
}) => (
  <Window name={name} title={title} w={600} gap={20}>
    <Column frame="inset" pad={[16, 20]} gap={4} align="center">
      <Text kind="small" text="当前名字" />
      <Text name="current" kind="head" size={30} />
    </Column>
    {children}
    <CardCount name="card" />
    <Row spread="around">
      <Btn name="confirm" text={ok} look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
);
export const names = { current: '云中鹤', nameInput: '云中鹤', card: 70018 };

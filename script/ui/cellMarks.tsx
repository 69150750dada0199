// What a cell may carry beside its picture and its amount. `k` is its size, 1 for 112 pixels.
import type { Node } from '@engine';
import { Pic, Rich, Row, Tag, Text, Timer } from '@kit';
import { secToHMS } from '../utils/durations';
import { TsLayout } from './TsLayout';

const clockTime = (seconds: number) => secToHMS(Math.ceil(seconds));

const MARKS = {
  /** the place of the effect that runs around the cell */
  border: () => <node name="border" x={0} y={0} />,
  /** owned and needed */
  cost: k => (
    <Rich
      name="cost"
      font="number"
      size={Math.max(18, 20 * k)}
      color="#fff6e0"
      align="right"
      leading={1.1}
      ax={1}
      right={4 * k}
      bottom={5 * k}
    />
  ),
  chip: k => <Pic name="chip" frame="gi:jigsaw-piece/gold" w={30 * k} h={30 * k} left={5 * k} top={5 * k} />,
  /** how a box is opened */
  box: k => <Pic name="box" w={52 * k} h={26 * k} left={2 * k} top={2 * k} />,
  privilege: k => (
    <Pic name="privilege" frame="gi:queen-crown/gold" w={30 * k} h={30 * k} right={5 * k} top={3 * k} />
  ),
  stars: k => (
    <Row name="stars" gap={-2 * k} x={0} bottom={4 * k}>
      <TsLayout of={() => (<Pic frame="star" w={20 * k} h={20 * k} />) as Node} />
    </Row>
  ),
  level: k => (
    <Row name="level" frame="pill" h={Math.max(24, 26 * k)} pad={[0, 8 * k]} left={3 * k} top={4 * k}>
      <Text name="text" kind="number" size={Math.max(18, 17 * k)} />
    </Row>
  ),
  grade: k => <Pic name="grade" w={48 * k} h={24 * k} right={2 * k} top={4 * k} />,
  extra: k => <Tag name="extra" x={0} top={-10 * k} />,
  left: k => (
    <Pic name="left" frame="pill" w={Math.max(94, 102 * k)} h={Math.max(24, 27 * k)} x={0} bottom={28 * k}>
      <Timer name="time" kind="number" size={Math.max(18, 18 * k)} format={clockTime} />
    </Pic>
  ),
  pass: k => <Pic name="pass" frame="rim" w={112 * k} h={112 * k} />,
} satisfies Record<string, (k: number) => unknown>;
export type MarkName = keyof typeof MARKS;

export const markOf = (name: MarkName, k: number) => MARKS[name](k) as Node;

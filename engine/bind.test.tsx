/*
 * Builds a small card as a prefab and checks which nodes its ref() and refs() fields end up with.
 * card() hands its props to Card, and the function it returns makes and binds the nodes when it is
 * called, so errors of binding come at that call. The last test binds through node.use() instead.
 */
import { Component, Label, Node, prefab, ref, refs, Scene, Sprite } from '@engine';
import { expect, test } from 'vitest';

class Card extends Component {
  title = ref(Label);
  icon = ref(Sprite, true);
  tabs = refs(Label);
  rows = refs(Node);
  note = 'none';
}
const Text = ({ name, text = name }: { name: string; text?: string }) => (
  <node name={name}>
    <Label text={text} />
  </node>
);
const card = (props: object) =>
  prefab('prefab/Card', () => (
    <node name="card">
      <Card {...props} />
      <node name="rows">
        <node name="row1" />
        <Text name="row2" />
      </node>
      <node name="tabs">
        <Text name="first" />
        <node name="plain" />
        <Text name="second" />
      </node>
      <Text name="caption" text="三" />
    </node>
  ));

test('fields find their nodes by name, or by the names that the prefab gives', () => {
  const found = card({ title: 'caption', rows: ['row2', 'first'], note: 'new' })({ x: 5 }).get(Card)!;
  expect(found.title.text).toBe('三');
  // The children of 'tabs' are taken in order; 'plain' has no Label and drops out.
  expect(found.tabs.map(tab => tab.text)).toEqual(['first', 'second']);
  // Names in a list are looked up one by one, so 'first' is found though it lies under 'tabs'.
  expect(found.rows.map(row => row.name)).toEqual(['row2', 'first']);
  expect([found.icon, found.note, found.node.x]).toEqual([null, 'new', 5]);
});

test('all that is missing is reported together', () => {
  // There is no node 'icon' either, but that field is optional and becomes null without a
  // complaint.
  expect(card({ tabs: 'caption', rows: ['row2', 'row3'] })).toThrow(
    "prefab/Card: Card.title wants Label on node 'title' (no such node)\n" +
      "prefab/Card: Card.tabs wants Label on node 'caption' (node has none)\n" +
      "prefab/Card: Card.rows wants Node on node 'row3' (no such node)",
  );
});

test('a component that joins a node on the scene is bound too', () => {
  const node = card({ title: 'caption' })();
  new Scene().root.add(node);
  class Late extends Component {
    caption = ref(Label);
  }
  expect(node.use(new Late()).caption.text).toBe('三');
});

import { expect, test } from 'vitest';
import { Scene, skeletons, type Node, type Prefab, type Values } from '@engine';
import { Btn, Card, Column, ListRow, Pic, Text } from '@kit';
import { pictureAt } from '@script/res/pictures';
import { animationOf } from '../art/animations';
import { check } from './check';
import { present } from './present';
import './tables';

const files = import.meta.glob<{ default: Prefab; sample?: Values }>(
  ['../assets/**/*.tsx', '../kit/examples/**/*.tsx'],
  { eager: true },
);
const screens = Object.entries(files)
  .filter(([, file]) => file.sample)
  .map(([path, file]) => [path.replace(/^\.\.\/|\.tsx$/g, ''), file] as const);

skeletons.provide((data, animation) => animationOf(data, animation, pictureAt));

test.each(screens)('%s binds, has all its pictures and no faults', (_, file) => {
  const scene = new Scene();
  present(scene, file.default(), file.sample);
  scene.tick(0);
  scene.tick(0.1);
  expect(check(scene)).toEqual([]);
});

test('every kind of fault is named', () => {
  const scene = new Scene();
  scene.root.add(
    (
      <Column name="bad" left={0} right={0} top={0} bottom={0}>
        <Pic frame="card" w={100} h={40} self="start">
          <Text name="wide" text="这段文字比卡片宽得多" />
        </Pic>
        <Btn name="small" text="小" w={120} h={40} self="start" />
        <Pic name="gone" frame="no-such-art" w={10} h={10} />
        <Card>
          <Text name="pale" text="太淡" color="#e8d8b0" />
        </Card>
        <ListRow w={160}>
          <Text name="long" text="放不下的一长串文字" />
        </ListRow>
        <Btn name="a" text="甲" x={0} y={-300} />
        <Btn name="b" text="乙" x={60} y={-310} />
        <Btn name="out" text="丙" x={360} y={-500} />
        <Pic frame="card" w={300} h={60} x={0} y={-200}>
          <Text name="under" text="压在下面" x={0} y={0} />
          <Pic frame="plaque" w={200} h={50} x={0} y={0} />
        </Pic>
      </Column>
    ) as Node,
  );
  scene.tick(0);
  expect(check(scene)).toEqual(
    expect.arrayContaining([
      "bad/(pic)/wide: '这段文字比卡片宽得多' is larger than bad/(pic)",
      'bad/small: touch target of 120 × 40',
      "bad/gone: no art 'no-such-art'",
      expect.stringMatching(/^bad\/\(card\)\/pale: '太淡' has a contrast of only 1\./),
      "bad/(row)/long: '放不下的一长串文字' does not fit and ends in …",
      'bad/a: overlaps bad/b',
      'bad/out: stands off screen',
      expect.stringMatching(/under: '压在下面' lies behind/),
    ]),
  );
});

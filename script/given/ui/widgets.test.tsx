/*
 * Mounts the small widgets in a scene of their own and checks what a player would see: texts,
 * sizes, places and colours. Each test builds its nodes through onScene, which hands back the
 * scene, the bound node and, if asked, the component on that node. The tests then set properties
 * or call methods directly and read the nodes again. Frames pass by hand through scene.tick, so a
 * countdown runs just as far as its test drives it.
 */
import { bind, clock, Label, Scene, type Node } from '@engine';
import { DropDown, Row, Text } from '@kit';
import { expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { AppConst } from '../../names/AppConst';
import { ColorConst } from '../../names/ColorConst';
import { CCYID } from '../../names/enums';
import { Goods, GridItem } from '../../ui/widgets';
import { AdaptationHeight } from './AdaptationHeight';
import { CoolDown, coolDownText, CoolDownTime, TimeStyle } from './CoolDownTime';
import { ChoiceBox, DropBox, DropDirection } from './DropBox';
import { LinkPrefab } from './LinkPrefab';
import { TsToggle } from './toggles';
import { TSBindSize } from './TSBindSize';
import { TSScrollView } from './TSScrollView';

/**
 * The node is bound and added to the scene before a frame of zero length runs, so a test starts
 * with a mounted widget and no time gone. The component is looked up on the outermost node, not
 * below it; callers that leave out the type must not use part.
 */
function onScene<Part>(built: unknown, type?: new () => Part) {
  const scene = new Scene(),
    node = bind(built as Node);
  scene.root.add(node);
  scene.tick(0);
  return { scene, node, part: node.get(type as never)! as Part };
}

test('a countdown shows its largest units, and tells of each second and of the end', () => {
  // 90061 seconds are 86400 + 3600 + 60 + 1, one of each unit, so a dropped or swapped unit shows
  // at once. H_M_C has no place for days and folds them into hours: 24 + 1 gives 25.
  const { H_M_S_C, H_M_S_E, H_M_C, H_M_E, D_H_M_S_C, M_S_E, S_C, NUM } = TimeStyle;
  for (const [seconds, style, text] of [
    [90061, D_H_M_S_C, '01天01小时01分01秒'],
    [90061, H_M_S_E, '01:01:01:01'],
    [3661, H_M_S_C, '01小时01分01秒'],
    [3600, S_C, '01小时00分00秒'],
    [3599, D_H_M_S_C, '59分59秒'],
    [59, M_S_E, '59S'],
    [0, D_H_M_S_C, '00秒'],
    [90061, H_M_C, '25时01分'],
    [3661, H_M_E, '01:01'],
    [59, H_M_E, '59S'],
    [90061, NUM, '90061'],
  ] as const)
    expect(coolDownText(seconds, style)).toBe(text);

  clock.set('2024-05-01');
  const { scene, node, part } = onScene(<CoolDown />, CoolDownTime),
    heard: string[] = [],
    owner = {
      // The label is read inside the callback, so the list also proves that the text is already
      // new when the owner hears of it.
      tell: () => heard.push(node.get(Label)!.text),
      end(this: unknown) {
        // Records 'lost' if the callback runs without its owner as this.
        heard.push(this === owner ? 'end' : 'lost');
      },
    };
  part.setTime(3, S_C, owner, owner.tell, owner.end);
  // Forty frames of 0.1 make four seconds, one more than the countdown has, so an end that was
  // told twice would show up in the list.
  for (let frame = 0; frame < 40; frame++) scene.tick(0.1);
  expect(heard).toEqual(['02秒', '01秒', '00秒', 'end']);
  part.setTime(9, S_C, owner, owner.tell, owner.end);
  // A plain stop is silent: two more seconds add nothing to the four entries. With true, the end
  // is told at once, without a frame.
  part.stop();
  scene.tick(2);
  expect(heard).toHaveLength(4);
  part.setTime(9, S_C, owner, owner.tell, owner.end);
  part.stop(true);
  expect(heard.slice(4)).toEqual(['end']);
});

test('grounds go slower than the content before them', () => {
  const { node, part } = onScene(
    <node w={100} h={100}>
      <node name="content" w={400} h={100} x={0} y={0} />
      <node name="grounds">
        <node />
        <node />
        <node />
      </node>
      <TSScrollView bgs="grounds" axes="x" />
    </node>,
    TSScrollView,
  );
  // Shares go by the order of the children: -100 times 0.4, 0.6 and 0.8 gives -40, -60 and -80.
  part.setContentPosition({ x: -100, y: 0 });
  expect(node.find('grounds')!.children.map(({ x }) => x)).toEqual([-40, -60, -80]);
});

test('the upper edge reaches behind a notch', () => {
  vi.spyOn(AppConst, 'adaptationHeight', 'get').mockReturnValue(60);
  const screen = (
    <node w={100} h={1000}>
      <node name="bar" left={0} right={0} top={0} h={200}>
        <AdaptationHeight />
      </node>
    </node>
  ) as Node;
  const { scene } = onScene(screen);
  const bar = screen.find('bar')!;
  // The screen's top edge lies at 500. The bar grows from 200 to 260 and its edge moves up to 560,
  // so its centre is 560 - 130 = 430. Once the component is gone, it is back at 500 - 100 = 400.
  expect(bar).toMatchObject({ h: 260, y: 500 + 60 - 130 });
  bar.get(AdaptationHeight)!.destroy();
  scene.tick(0);
  expect(bar).toMatchObject({ h: 200, y: 400 });
});

test('the words of a toggle follow its state', () => {
  const { node, part } = onScene(
      <Row>
        <TsToggle selectColor="C1" unSelectColor="C4" />
        <Text text="甲" />
      </Row>,
      TsToggle,
    ),
    color = () => node.below(Label)!.color;
  // The colour for the unchecked state has to be there from the start, before anything has changed
  // the toggle.
  expect(color()).toBe(ColorConst.C4);
  part.checked = true;
  expect(color()).toBe(ColorConst.C1);
});

test('an embedded prefab is as large as its copy, and its cell hears what the frame is told', () => {
  const { node, part } = onScene(
      <node>
        <LinkPrefab isNeedItemName={false} scale={0.5} />
      </node>,
      LinkPrefab,
    ),
    tapped = vi.fn();
  // Setting touchEvent alone reaches no cell. The prefab has to be set too, and updateEvent then
  // copies the handler into the cell.
  part.touchEvent = tapped;
  part.prefab = Goods;
  part.updateEvent();
  const cell = part.getPrefabComponent(GridItem)!;
  cell.value = { id: CCYID.JADE, count: 3 };
  cell.onClickSelf();
  expect(tapped).toHaveBeenCalledWith(cell.data);
  expect(node.w).toBe(cell.node.w / 2);
  // Without a prefab the old copy is destroyed and no new one can be made, so the lookup gives
  // null.
  part.prefab = undefined;
  expect(part.getPrefabComponent(GridItem)).toBeNull();
});

test('a filter tells the places of what is ticked, and starts anew with other choices', () => {
  const { part } = onScene(ChoiceBox({}), DropBox);
  part.data = ['步兵', '骑兵', '弓兵'];
  part.onBtnMain();
  // The anchor is noted before the direction changes, since it is read from the live node: 0 while
  // the list opens upwards, 1 when it opens downwards.
  const { options } = part.node.get(DropDown)!,
    upwards = options.node.ay;
  part.type = DropDirection.Down;
  expect([upwards, options.node.ay]).toEqual([0, 1]);
  // Ticked in the order 2, 1 but told as 1, 2. New choices then clear the ticks, as old places
  // would mean other entries.
  part.node.get(DropDown)!.chosen = [2, 1];
  expect([part.getSelectIdx(), part.getIsSelectByIdx(0)]).toEqual([[1, 2], false]);
  part.data = ['魏', '蜀'];
  expect(part.getSelectIdx()).toEqual([]);
});

test('a frame follows the size of what it surrounds', () => {
  const { node } = onScene(
    <node w={300} h={300}>
      <node name="words" w={100} h={40} />
      <node name="frame">
        <TSBindSize target="words" addWidth={20} />
      </node>
    </node>,
  );
  // The height has no addition and is taken as it is. The first size comes from loading, the
  // second from the resize event: 160 + 20 = 180.
  const frame = node.find('frame')!;
  expect([frame.w, frame.h]).toEqual([120, 40]);
  node.find('words')!.resize(160, 60);
  expect([frame.w, frame.h]).toEqual([180, 60]);
});

/*
 * Shows a map of towns larger than its frame, with the foe and the loot of the next fight in the
 * footer. The list under the key `map` goes to Chapter, which hands each entry to the Town at the
 * same index and then turns the view to the besieged one. A Town's number comes from the order of
 * `chapterPlaces`, so places and data have to run in the same order.
 */
import { Button, comp, Component, Label, prefab, ref, refs, Sprite, tween } from '@engine';
import {
  Btn,
  Column,
  FULL,
  Items,
  MilestoneBar,
  Page,
  Panning,
  Pic,
  portrait,
  Row,
  Space,
  StarRow,
  Stars,
  Text,
} from '@kit';
import { CHAPTER, chapterPlaces } from '@art/places/chapter-places';
import { who } from '../cast';

type State = 'intact' | 'besieged' | 'taken';
interface TownData {
  title: string;
  camp: string;
  state: State;
  stars?: number;
}
/** fortress pictures are 360 × 290 and stand on y = 256 */
class Town extends Component {
  picture = ref(Sprite);
  title = ref(Label);
  stars = ref(Stars);
  mark = ref(Sprite);
  /**
   * set by TownAt before the data comes, since the name of the frame needs it
   */
  number = 0;
  set value({ title, camp, state, stars = 0 }: TownData) {
    this.picture.frame = `fortress:${this.number}:${camp}:${state}`;
    this.title.text = title;
    this.stars.value = stars;
    // Only a taken town shows its stars, so the count given for another has no effect on the
    // screen.
    this.stars.node.active = state === 'taken';
    this.mark.node.active = state === 'besieged';
    if (state === 'besieged')
      tween(this.mark.node).to(0.7, { y: 62 }, 'sineInOut').to(0.7, { y: 50 }, 'sineInOut').forever();
  }
}
const TownAt = ({ x, y, great }: ReturnType<typeof chapterPlaces>[number], number: number) => {
  // For a width of 138 the height is 111, and the line on which the fortress stands lies 98 below
  // the top of the picture. So `top` becomes y − 88, and the foot lands 10 below the town's place.
  const w = great ? 178 : 138,
    h = (w * 290) / 360;
  return (
    <node name="town" w={w} h={h} left={x - w / 2} top={y + 10 - (h * 256) / 290}>
      {comp(Button)}
      {comp(Town, { number })}
      <Pic name="picture" {...FULL} />
      <Row name="plate" frame="sign" x={0} bottom={-20} h={32} pad={[2, 14]}>
        <Text name="title" kind="light" size={18} />
      </Row>
      <StarRow name="stars" of={3} size={22} x={0} bottom={-42} />
      <Pic name="mark" frame="medal:red" w={62} h={62} x={0} y={50}>
        <Pic frame="gi:crossed-swords/gold" w={42} h={42} />
      </Pic>
    </node>
  );
};

class Chapter extends Component {
  map = ref(Panning);
  towns = refs(Town);
  /** starts where the fighting is */
  set value(towns: TownData[]) {
    this.towns.forEach((town, i) => {
      town.value = towns[i]!;
    });
    // The data must hold a besieged town: its index there picks the Town to look at.
    const besieged = this.towns[towns.findIndex(town => town.state === 'besieged')]!;
    this.map.look(0, besieged.node.y - 40);
  }
}
export default prefab('campaign/chapter', () => (
  <Page
    name="chapter"
    title="征战"
    coins={['stone', 'token']}
    frame="shade"
    footer={[
      <Pic name="foe" w={92} h={92} />,
      <Column grow={1} gap={2}>
        <Text name="target" kind="light" bold size={26} />
        <Text name="strength" kind="light" size={20} color="#e8c67a" />
      </Column>,
      <Items name="loot" gap={6} size={72} />,
      <Btn name="go" text="出征" look="red" w={170} dot />,
    ]}
  >
    <node name="map" left={0} right={0} top={0} bottom={0}>
      {comp(Chapter)}
      <Panning least={1} most={1.4} />
      <node name="content" w={CHAPTER.w} h={CHAPTER.h} x={0} y={0}>
        {[0, 1, 2, 3].map(i => (
          <Pic frame={`chapter:1:${i}`} w={CHAPTER.w} h={CHAPTER.tile} left={0} top={i * CHAPTER.tile} />
        ))}
        <node name="towns" w={CHAPTER.w} h={CHAPTER.h}>
          {chapterPlaces(1).map(TownAt)}
        </node>
      </node>
    </node>
    <Pic frame="chapter-banner:1" w={620} h={164} self="center">
      <Text name="heading" kind="title" size={48} y={12} />
      <Text name="progress" size={21} color="#3a2414" bold y={-36} />
    </Pic>
    <Space />
    <Row frame="row:plain" pad={[8, 24, 12, 24]}>
      <MilestoneBar name="boxes" count={4} grow={1} />
    </Row>
  </Page>
));

const FIRST = '青石 落霞 听风 断云 白鹿 望月 寒泉 虎跳 归雁 赤松 流沙 玉门'.split(' '),
  SECOND = ['关', '寨', '城'],
  CAMPS = ['azure', 'violet', 'jade', 'iron'],
  FRONT = 8;
/**
 * Numbers 0 to 7 are taken, 8 is besieged and the rest are intact. Number 8 becomes 归雁 + 关, the
 * town in `target`. Twelve names with three endings give 36 titles, so an index of 36 or more
 * would have no ending.
 */
const town = (i: number) => ({
  title: FIRST[i % 12]! + SECOND[Math.floor(i / 12)],
  camp: CAMPS[(i >> 1) % 4]!,
  state: (i < FRONT ? 'taken' : i === FRONT ? 'besieged' : 'intact') as State,
  stars: i % 3 ? 3 : 2,
});
/**
 * The texts and the score are written out, not counted: 21 is the sum of the stars of the eight
 * taken towns, 3 × 2 + 5 × 3. When FRONT changes, `progress`, `score` and `target` have to follow
 * by hand.
 */
export const sample = {
  map: Array.from({ length: CHAPTER.places }, (_, i) => town(i)),
  heading: '第一章　青石古道',
  progress: '已克 8/36 城',
  boxes: { score: 21, steps: [12, 24, 60, 108], taken: 1 },
  foe: portrait('avatar', who('黑山君'), 3),
  target: '归雁关　黑山君',
  strength: '守军战力 96.2万',
  loot: [
    { name: '玄铁', quality: 3, count: 40 },
    { name: '招募令', quality: 4, count: 1 },
  ],
};

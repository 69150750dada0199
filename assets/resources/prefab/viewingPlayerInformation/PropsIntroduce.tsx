/*
 * Lays out the window for looking at one mount or treasure: its picture in a scene with name,
 * grade, arrows, strength and stars, and below it the owner, aptitude and level. One layout serves
 * both kinds, so the captions are named nodes filled by data, which also switches off what does
 * not apply.
 */
import { prefab } from '@engine';
import { Column, Pic, RoundBtn, Row, Scenery, Space, Text, Window } from '@kit';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';
import { PropsIntroduce } from '@script/view/rank/PropsIntroduce';

/**
 * mount and treasure are centred on the same spot, so one must be off while the other shows. The
 * two arrows sit at the same height at opposite edges and can be switched off singly.
 */
export default prefab('prefab/viewingPlayerInformation/PropsIntroduce', () => (
  <Window name="PropsIntroduce" title="鉴赏" gap={18}>
    <PropsIntroduce quickClose />
    <Scenery name="ground" view="night:bare" h={480}>
      <Pic name="mount" w={400} h={400} x={0} y={0} />
      <Pic name="treasure" w={340} h={340} x={0} y={0} />
      <Column left={22} top={18} gap={8} align="start">
        <Text name="goodName" kind="number" font="body" size={34} />
        <Pic name="quality" w={92} h={42} />
        <Pic name="gradeBadge" frame="tag:gold" w={84} h={36}>
          <Text name="grade" size={22} bold color="#4a1f0c" />
        </Pic>
      </Column>
      <RoundBtn name="before" sign="left" w={60} left={12} y={0} />
      <RoundBtn name="after" sign="right" w={60} right={12} y={0} />
      <Row frame="pill" left={20} right={20} bottom={18} h={50} pad={[0, 18]} gap={8}>
        <Pic frame="gi:crossed-swords/gold" w={34} h={34} />
        <Text name="fight" kind="number" size={28} color="gold" />
        <Space />
        <DiscipleStars size={32} />
      </Row>
    </Scenery>
    <Row frame="inset" pad={[18, 24]}>
      <Column gap={10} align="start" grow={1}>
        <Row gap={8}>
          <Text name="ownerCaption" />
          <Text name="ownerName" size={24} bold color="#a2431a" />
        </Row>
        <Text name="aptitude" />
      </Column>
      <Column gap={6} align="center">
        <Text name="levelCaption" />
        <Text name="level" kind="head" />
      </Column>
    </Row>
  </Window>
));
/**
 * A treasure with nothing before it: mount, quality and the left arrow are false, the badge reads
 * 三阶, and the captions name a wearer and a refining level of 137.
 */
export const sample = {
  mount: false,
  quality: false,
  treasure: 'treasure:crimson-sky',
  goodName: '赤霄剑',
  grade: '三阶',
  generalsStar: 7,
  fight: 10670,
  before: false,
  ownerCaption: '佩戴武将:',
  ownerName: '顾长风',
  aptitude: '阶级：三阶',
  levelCaption: '精炼等级',
  level: 137,
};

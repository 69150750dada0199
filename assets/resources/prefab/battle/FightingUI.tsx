/*
 * Lays out the battle screen. Side builds both halves from one description, mirrored through the
 * ENEMY and OWN figures, and puts a CombatSide on each. Above the stage lie the bottom controls
 * and then the skillShowPrefab layer, which dims everything and presents the general using a
 * skill. Names such as generalsIcon occur under several parents, so a search for one must start
 * from the right parent.
 */
import { prefab, Skeleton } from '@engine';
import { Bar, Btn, Bubble, Check, Column, FULL, Painting, Pic, Row, Space, Text, type BarLook } from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { CombatSide } from '@script/view/battle/CombatSide';
import { CombatSkillShowItem } from '@script/view/battle/CombatSkillShowItem';
import { Soldiers } from '@script/view/battle/Dogface';
import { FightingUI } from '@script/view/battle/FightingUI';

/** The edge at which a side has its base, the side on which its general stands, and heights from that edge. */
const ENEMY = { edge: 'top', side: -1, bars: 8, heads: 96, ground: 140, figure: 470, bubble: -130 } as const,
  OWN = { edge: 'bottom', side: 1, bars: 78, heads: 168, ground: 166, figure: 520, bubble: 560 } as const;
/**
 * NARROW is a figure's width divided by its height, so a caster 552 high is about 318 wide. FIGURE
 * is the height at which the effect animation has scale 1. MIDDLE is how far a general stands from
 * the centre line.
 */
const NARROW = 0.576,
  /** height of a moving figure */
  FIGURE = 660,
  CASTER = 552,
  MIDDLE = 170;

/**
 * Two of these share a bar row, and grow={1} on both the row and the bar splits the remaining
 * width between them.
 */
const Gauge = (name: string, icon: string, look: BarLook) => (
  <Row gap={4} grow={1}>
    <Pic frame={icon} w={32} h={32} />
    <Bar name={name} look={look} grow={1} h={26} />
  </Row>
);
/**
 * Heights are measured from the side's own edge, so the enemy hangs from the top and the player's
 * side rises from the bottom. For the player, the status row starts at 78, just above the controls
 * that end at 72, and reaches 154, leaving the ground line at 166 clear of it. Changing one of
 * these values means checking the others.
 */
function Side(name: string, { edge, side, bars, heads, ground, figure, bubble }: typeof ENEMY | typeof OWN) {
  // The computed key turns a distance into a layout property: from(140) gives { top: 140 } for the
  // enemy, and from(166) gives { bottom: 166 } for the player.
  const isEnemy = edge === 'top',
    from = (distance: number) => ({ [edge]: distance });
  // The soldiers use -side and the general uses side, so they stand in opposite halves: for the
  // enemy, soldiers at 166 and general at -170. The effect is scaled with the figure, 470 / 660 or
  // about 0.71 for the enemy. The attack animation exists for the enemy alone, and its negative sx
  // mirrors it. mishap starts at opacity 0, so it stays unseen until something raises it.
  return (
    <node name={name} {...FULL}>
      <CombatSide isEnemy={isEnemy} />
      <node name="field" w={750} h={0} x={0} {...from(ground)}>
        <Soldiers enemy={isEnemy} size={isEnemy ? 0.86 : 1} x={-side * 166} y={isEnemy ? -290 : 217} />
        <node w={0} h={0} x={side * MIDDLE} y={0}>
          <node name="generals" w={figure * NARROW} h={figure} x={0} y={isEnemy ? -300 : 380}>
            <Pic name="generalsIcon" {...FULL} />
            <node name="generalsEffect" w={0} h={0} x={0} y={0} scale={figure / FIGURE}>
              <Skeleton />
            </node>
            {isEnemy && (
              <node name="attack" w={0} h={0} x={0} y={0} sx={-1.5} sy={1.5}>
                <Skeleton />
              </node>
            )}
          </node>
          <node name="harmVss" w={0} h={0} x={0} y={0}>
            <Text kind="title" size={70} color="#ff6a42" outline="#2a0d06" />
          </node>
          <Text
            name="mishap"
            kind="title"
            size={56}
            color="#ffe08a"
            x={0}
            y={isEnemy ? -76 : 624}
            opacity={0}
          />
        </node>
        <Bubble
          name="generalsTalk"
          look={isEnemy ? 'left' : 'right'}
          w={300}
          ax={isEnemy ? 0 : 1}
          x={side * 30}
          y={bubble}
        />
      </node>
      <node name="headVss" w={0} h={0} x={0} {...from(heads + 52)} />
      <Row frame="row:dark" left={8} right={8} {...from(bars)} h={76} pad={[6, 20, 10, 20]} gap={14}>
        <Column w={168} gap={0} align="start">
          <Text name="userName" kind="light" bold size={24} />
          <Text name="battleNum" kind="light" size={20} />
        </Column>
        {Gauge('commandBar', 'gi:hearts/red', isEnemy ? 'red' : 'jade')}
        {Gauge('attackBar', 'gi:crossed-swords/gold', 'gold')}
      </Row>
    </node>
  );
}
/**
 * The figure and the words take opposite halves: with side -1 the general is at -200 and the text
 * at 150. The two streaks are 64 high and placed 32 beyond the band's edges, so each is centred on
 * its edge.
 */
const Caster = (name: string, side: number, tone: string) => (
  <node name={name} w={750} h={330} x={0} y={0}>
    <Pic frame="shade" opacity={225} {...FULL} />
    <Pic name="rays" frame={`fx:rays:${tone}`} w={620} h={620} x={side * 200} y={30} opacity={190} />
    <Pic frame={`fx:streak:${tone}`} w={1100} h={64} x={0} top={-32} />
    <Pic frame={`fx:streak:${tone}`} w={1100} h={64} x={0} bottom={-32} />
    <Pic name="generalsIcon" w={CASTER * NARROW} h={CASTER} x={side * 200} y={66} />
    <Text name="skillName" kind="title" size={88} x={side * -150} y={50} />
    <Text name="skillTip" kind="light" size={25} wrap align="center" w={400} x={side * -150} y={-62} />
  </node>
);

/**
 * The wings have scale 0, so their figures exist without being seen. The backdrop reaches 14 past
 * the stage on each side, so a shift of the stage by up to 14 uncovers no border. The skill layer
 * comes last and therefore covers the controls too.
 */
export default prefab('prefab/battle/FightingUI', () => (
  <node name="FightingUI" {...FULL} w={750} h={1334}>
    <FightingUI />
    <node name="stage" {...FULL}>
      <node name="wings" scale={0}>
        <TsLayout of={() => <Pic w={CASTER * NARROW} h={CASTER} />} />
      </node>
      <node left={-14} right={-14} top={-14} bottom={-14}>
        <Painting name="imgBg" frame="GameBg/combatBg1" />
      </node>
      {Side('enemy', ENEMY)}
      {Side('own', OWN)}
    </node>
    <Row left={16} right={16} bottom={6} h={66}>
      <Row frame="pill" pad={[0, 22, 0, 8]}>
        <Check name="speedToggle" text="速度×2" light />
      </Row>
      <Space />
      <Btn name="skip" text="跳过" look="wood" size="small" />
    </Row>
    <node name="skillShowPrefab" {...FULL}>
      <CombatSkillShowItem />
      <Pic frame="shade" opacity={150} {...FULL} />
      {Caster('enemyGeneralsVss', -1, 'violet')}
      {Caster('playerGeneralsVss', 1, 'gold')}
      <Row name="benefitVssUp" gap={18} h={322} x={0} y={0} />
      <Row name="benefitVssDown" gap={14} h={322} x={0} y={0} />
    </node>
  </node>
));

/**
 * figure gives what the two sides have in common. The spread of FALLING sets harmVss to false, so
 * the fixed damage text does not show at rest.
 */
const FALLING = { harmVss: false },
  figure = (who: string, camp: number) => ({
    generalsIcon: `full:${who}&quality=4`,
    dogface: { arms: 4, type: camp },
    ...FALLING,
  });
/**
 * A key with a slash addresses a part inside a node: commandBar takes the fill, here 0.6, and
 * commandBar/text the number written on it. attack can stand at the top level because a single
 * node bears that name.
 */
export const sample = {
  enemy: {
    ...figure('黑山君?sex=man&calling=general&camp=jade', 2),
    userName: '黑山君',
    battleNum: '上阵武将：2/3',
    'commandBar/text': '2140',
    commandBar: 0.6,
    'attackBar/text': '820',
    attackBar: 1,
    generalsTalk: '黑山之主在此，报上名来！',
  },
  own: {
    ...figure('沈听澜?sex=woman&calling=general', 1),
    userName: '云中鹤',
    battleNum: '上阵武将：3/3',
    'commandBar/text': '3260',
    commandBar: 0.9,
    'attackBar/text': '960',
    attackBar: 1,
    generalsTalk: false,
  },
  attack: false,
  skillShowPrefab: false,
};

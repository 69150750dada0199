/*
 * Lays out a tower of seven posts as terraces that narrow towards the top, below a panel with the
 * player's title, tries and salary. Stage 1 is the lowest and 7 the highest, and the positions on
 * a terrace follow from its stage by way of widthOf. Each post holds two alternative sets of
 * figures, `guards` and `mine`; the latter is off from the start and is meant for the player's own
 * post. GUARDS and CAMPS are read at stage - 1, so both need one entry for each stage.
 */
import { Button, comp, prefab, Sprite } from '@engine';
import { Column, Fact, FULL, IconBtn, Page, Pic, RoundBtn, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { officialdomMainView } from '@script/view/officialdom/officialdomMainView';
import { PostStep } from '@script/view/officialdom/PostStep';

/** who keeps watch on each terrace, from the lowest one up */
const GUARDS = ['soldier', 'soldier', 'archer', 'cavalry', 'strategist', 'general', 'courtier'],
  CAMPS = ['iron', 'iron', 'azure', 'azure', 'violet', 'violet', 'gold'],
  POSTS = GUARDS.length,
  /** of a terrace, and of a figure on it */
  HIGH = 260,
  FIGURE = { w: 120, h: 102 },
  /** how far from its ends they stand, and the salary lies */
  EDGE = 42,
  RING = 82;
/**
 * A terrace loses 58 with each step up: stage 1 is 380 + 58 * 6 = 728 wide, stage 7 just 380.
 */
const widthOf = (stage: number) => 380 + 58 * (POSTS - stage);

const Guard = ({ stage, isRight }: { stage: number; isRight?: boolean }) => {
  // Distance from the middle, half the width less 58: 306 at stage 1, 132 at stage 7. Post repeats
  // this sum for the player's figure, so change both together.
  const x = widthOf(stage) / 2 - EDGE - 16,
    look = `calling=${GUARDS[stage - 1]}&camp=${CAMPS[stage - 1]}`;
  // The side is part of the name before the question mark, so the two guards of a stage are
  // different people, 侍卫5 and 侍卫5右. From stage 5 up the right one is a woman.
  return (
    <Pic
      frame={`idle:侍卫${stage}${isRight ? '右' : ''}?sex=${isRight && stage > 4 ? 'woman' : 'man'}&${look}${isRight ? '&left=1' : ''}`}
      {...FIGURE}
      x={isRight ? x : -x}
      top={-66}
    />
  );
};
/**
 * The node is 24 taller than the ring to make room for the countdown below the medal. Its Button
 * covers ring and countdown alike, and the ring sprite comes after the icon and so is drawn over
 * it.
 */
const Salary = ({ x }: { x: number }) => (
  <node name="quan" w={RING} h={RING + 24} x={x} top={-46}>
    {comp(Button)}
    <Pic frame="medal:wood" w={RING} h={RING} top={0}>
      <Pic frame="icon:荣誉" w={RING * 0.6} h={RING * 0.6} />
      <node name="quan1" {...FULL}>
        {comp(Sprite, { frame: 'ring:4', way: 'ring' })}
      </node>
    </Pic>
    <Pic frame="pill" w={108} h={30} x={-16} bottom={-4}>
      <Text name="countdown" kind="number" size={20} />
    </Pic>
  </node>
);
/**
 * The player's figure takes the very x of the left guard, 58 - wide / 2, and the salary takes the
 * right end, so `guards` must be off while `mine` is on. The post's name comes last, to be
 * readable over the sign and over the larger plaque alike.
 */
const Post = ({ stage }: { stage: number }) => {
  const wide = widthOf(stage);
  // `way` takes clicks in the middle of the terrace alone. At stage 7 it is 380 - 84 - 82 = 214
  // wide and reaches 107 from the centre, just where the salary ring begins (148 - 41), so the two
  // do not overlap.
  return (
    <node name={`post${stage}`} grow={1}>
      {comp(PostStep, { stage })}
      <Pic frame={`terrace:${wide}`} w={wide} h={HIGH} x={0} top={0} />
      <node name="way" w={wide - 2 * EDGE - RING} x={0} top={0} bottom={0}>
        {comp(Button)}
      </node>
      <Pic name="plate" frame="sign" w={156} h={50} x={0} top={54} />
      <node name="guards" {...FULL}>
        <Guard stage={stage} />
        <Guard stage={stage} isRight />
      </node>
      <node name="mine" active={false} {...FULL}>
        <Pic name="figure" {...FIGURE} x={EDGE + 16 - wide / 2} top={-66} />
        <Salary x={wide / 2 - EDGE} />
        <Pic frame="plaque" w={200} h={62} x={0} top={48} />
      </node>
      <Text name="postName" kind="number" font="body" size={27} color="gold" x={0} top={62} />
    </node>
  );
};

/**
 * Posts are built from the top down: i = 0 gives stage 7, i = 6 gives stage 1. The order matters
 * for drawing too, since figures rise 66 above their own post into the one before it, and a later
 * sibling is drawn in front.
 */
export default prefab('prefab/officialdom/officialdomMainView', () => (
  <Page
    name="officialdomMainView"
    title="封侯台"
    frame="yard:tower"
    gap={0}
    purse={<CurrencyBar ids={[CCYID.Honor, CCYID.JADE]} />}
    footer={
      <Row grow={1} spread="around">
        <IconBtn name="shopBtn" icon="gi:shop/gold" text="荣誉商店" look="jade" />
        <IconBtn name="rankingBtn" icon="gi:trophy/gold" text="官爵榜" />
        <IconBtn name="rewardBtn" icon="gi:present/gold" text="赛季奖励" look="red" />
      </Row>
    }
  >
    {comp(officialdomMainView)}
    <Column frame="row:dark" pad={[10, 22, 14, 22]} gap={4}>
      <Row>
        <Fact light text="当前官职：" name="title" />
        <Space />
        <Pic frame="gi:crossed-swords/gold" w={30} h={30} />
        <Text name="propsNum" kind="number" size={23} />
        <RoundBtn name="buyBtn" sign="plus" w={40} />
      </Row>
      <Row>
        <Fact light text="俸禄：" name="rate" />
        <Space />
        <Fact light text="当前收益：" name="deposit" />
      </Row>
    </Column>
    <node h={124}>
      <Pic frame="building:great-hall:3" w={300} h={224} x={0} bottom={-42} />
    </node>
    <Column name="buildBtn" grow={1} gap={0}>
      {Array.from({ length: POSTS }, (_, i) => (
        <Post stage={POSTS - i} />
      ))}
    </Column>
  </Page>
));
/**
 * Listed from the top down like the posts, so the first name belongs to stage 7.
 */
const names = ['国公', '郡公', '县公', '郡侯', '县侯', '乡侯', '亭侯'];
/**
 * Index 4 is stage 3, 县侯, the same post as in `title`. There alone `mine` is on and `guards` off;
 * a new title in the sample needs a new index in both tests.
 */
export const sample = {
  title: '县侯',
  rate: '180/小时',
  deposit: '426',
  propsNum: '8/10',
  buildBtn: names.map((postName, i) => ({
    postName,
    guards: i !== 4,
    mine: i === 4,
    figure: 'idle:云中剑客?sex=man&calling=master&beard=none&weapon=sword&camp=crimson',
    countdown: '05:38:12',
  })),
};

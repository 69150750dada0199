/*
 * Lays out the window for a single mine, used both for raiding another player's mine and for
 * looking at one's own. From top to bottom come the mine and its earnings, the rival lineup, the
 * VS line, the player's lineup and the action buttons. DragonVentureLoot is the view component;
 * sample and own show how the same tree is trimmed for the two uses.
 */
import { prefab } from '@engine';
import { Btn, Column, Fact, Pic, Row, Scenery, Space, Text, Window } from '@kit';
import { MINE_ATTACK_PRICE } from '@script/names/enums/rules';
import { TsLayout } from '@script/ui/widgets';
import { DragonVentureLoot } from '@script/view/dragonVenture/DragonVentureLoot';
import { GeneralHead } from '@script/view/dragonVenture/WuJiangHeadItem';

/**
 * The name goes on the row itself, so the rival and own lists can be filled separately.
 */
const Heads = ({ name }: { name: string }) => (
  <Row name={name} gap={10} spread="center" h={108}>
    <TsLayout of={() => <GeneralHead />} />
  </Row>
);
/**
 * The name sits on the number, not the row, so data reaches the text directly.
 */
const Might = ({ name }: { name: string }) => (
  <Row gap={4}>
    <Pic frame="gi:crossed-swords/gold" w={28} h={28} />
    <Text name={name} kind="number" size={22} />
  </Row>
);

/**
 * All four buttons are laid out in one row, and hiding two of them leaves a centred pair. The
 * stamina label takes its number from MINE_ATTACK_PRICE, so it follows the rules.
 */
export default prefab('prefab/dragonVenture/DragonVentureLoot', () => (
  <Window name="DragonVentureLoot" title="矿场" gap={12}>
    <DragonVentureLoot />
    <Row gap={18}>
      <Scenery view="dusk:bare" w={236} h={176}>
        <Pic name="dragonIcon" w={206} h={154} x={0} bottom={10} />
      </Scenery>
      <Column gap={6} align="start" grow={1}>
        <Text name="playerName" kind="head" size={28} />
        <Fact icon="icon:矿石" text="累计收益：" name="accumulative" />
        <Fact icon="icon:矿石" text="占领收益：" name="occupy" />
        <Text name="addition" kind="small" size={20} />
      </Column>
    </Row>
    <Column name="rivalDiscipleVss" frame="row:dark" pad={[10, 14, 18, 14]} gap={10}>
      <Row>
        <Text name="lab_wj" kind="light" size={22} />
        <Space />
        <Might name="rivalDiscipleAtk" />
      </Row>
      <Heads name="listRivalDisciple" />
    </Column>
    <Row spread="center" h={38} gap={20}>
      <Text name="fightIcon" kind="title" size={32} text="VS" />
      <Text name="lab_assistZenWarrior" size={22} />
    </Row>
    <Column name="ownDiscipleVss" frame="row:dark" pad={[10, 14, 18, 14]} gap={10}>
      <Row>
        <Text kind="light" size={22} text="我方武将" />
        <Space />
        <Might name="ownDiscipleAtk" />
      </Row>
      <Heads name="listOwnDisciple" />
    </Column>
    <Text name="lootConsume" size={21} align="center" text={`消耗体力：${MINE_ATTACK_PRICE}`} />
    <Row spread="center" gap={30}>
      <Btn name="dispatchBtn" text="一键派遣" look="jade" />
      <Btn name="lootBtn" text="抢夺" look="red" />
      <Btn name="btn_ofWar" text="查看协战" look="jade" />
      <Btn name="finishBtn" text="结束占领" look="wood" />
    </Row>
  </Window>
));
/**
 * Mine details common to both previews, spread first so that either one could override them.
 */
const facts = {
  screenTitle: 'Lv2 矿场',
  dragonIcon: 'Pve/dragonVenture/kc_mine2',
  accumulative: '12860',
  occupy: '180/分钟',
  addition: '本矿区联盟收益加成+5%',
};
/**
 * Raid on another player's mine: dispatch and loot stay, while the assist and finish buttons are
 * hidden. The own lineup fills its last two places with 0, against five rival generals.
 */
export const sample = {
  ...facts,
  playerName: '顾长风',
  lab_wj: '敌方武将',
  rivalDiscipleAtk: '86420',
  listRivalDisciple: [20209, 20211, 20113, 20101, 20102],
  lab_assistZenWarrior: '协战武将：2/5',
  ownDiscipleAtk: '91300',
  listOwnDisciple: [20209, 20211, 20113, 0, 0],
  btn_ofWar: false,
  finishBtn: false,
};
/**
 * The player's own mine: the rival block, VS, the stamina cost and the raid buttons are off, which
 * leaves the assist and finish buttons.
 */
export const own = {
  ...facts,
  playerName: '云中鹤',
  rivalDiscipleVss: false,
  fightIcon: false,
  lab_assistZenWarrior: '协战武将：2/5',
  ownDiscipleAtk: '91300',
  listOwnDisciple: [20209, 20211, 20113],
  lootConsume: false,
  dispatchBtn: false,
  lootBtn: false,
};

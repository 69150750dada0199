// Fights: two armies go in, and the record of all their blows comes out, which the client replays.
//   const { won, record } = fight(armyOf(player), npcArmy(15001), FightSceneType.MainLine);
//   return reply(PointsBeginPointsOkPro, { ...record, ...(won && player.grant(ids, nums)) });
import { STATE_CHANCE, skillPower } from '@content/skills';
import { StepType } from '@script/names/enums/wire';
import type { BeginFighting } from '@script/proto/Base/AbstractData';
import type { Army, Art, General } from './armies';
import { pick, random, sum } from './frame';

export interface Battle {
  won: boolean;
  /** the fields of the reply by which the client replays it */
  record: Partial<BeginFighting>;
  /** troops that the other army lost */
  hurt: number;
  /** own generals who fell */
  fallen: number;
  rounds: number;
}

/** what a blow may leave behind, and for how many rounds */
const LASTS: Record<string, number> = { 眩晕: 1, 虚弱: 2, 沉默: 2, 灼烧: 3, 流血: 3 },
  /** share of a foe's blow that each round of burning or bleeding costs */
  WOUND = 0.2,
  WEAKNESS = 0.7,
  EDGE = 1.2,
  CRITICAL = { chance: 5, force: 1.5 },
  /** whoever waits behind his general is hit half as hard, and keeps a share of his troops */
  BEHIND = { force: 0.5, rest: 0.4 },
  /** blows grow from round to round, so that every duel ends */
  HEAT = 0.12;

/** By arms: archers stop riders, who ride down foot soldiers, who overrun archers. */
const KINDS = [0, 1, 2, 0, 2];
function edgeOver(one: General, other: General) {
  const ahead = (KINDS[other.arms]! - KINDS[one.arms]! + 3) % 3;
  return [1, EDGE, 1 / EDGE][ahead]!;
}

/** A general in the field, and what the statistics will tell of him. */
class Fighter {
  command: number;
  /** rounds that each state still lasts */
  readonly states = new Map<string, number>();
  kills = 0;
  struck = 0;
  lost = 0;
  private readonly casts = new Map<number, { level: number; count: number; damage: number }>();

  constructor(
    readonly general: General,
    readonly side: Side,
  ) {
    this.command = general.command;
  }
  get isStanding() {
    return this.command > 0;
  }
  get attack() {
    return Math.max(this.general.force, this.general.mind);
  }
  change(by: number) {
    const before = this.command;
    this.command = Math.max(0, Math.min(this.general.most, Math.round(before + by)));
    this.lost += Math.max(0, before - this.command);
    return this.command - before;
  }
  suffers(state: string) {
    return (this.states.get(state) ?? 0) > 0;
  }
  cast({ skill, level }: Art, damage: number) {
    const known = this.casts.get(skill.id) ?? { level, count: 0, damage: 0 };
    this.casts.set(skill.id, { level, count: known.count + 1, damage: known.damage + damage });
  }

  /** how he enters the field */
  get start() {
    const { id, command, most, quality, level, star } = this.general;
    return [id, this.attack, command, most, quality, level, star].join('|');
  }
  /** how he is now */
  get entry() {
    return [this.side.army.id, this.general.id, this.attack, this.command, this.general.most].join('|');
  }
  get report() {
    const casts = [...this.casts],
      column = (of: (cast: (typeof casts)[number]) => number) => casts.map(of).join('_');
    return [
      Number(this.isStanding),
      this.kills,
      this.struck,
      column(([skill]) => skill),
      column(([, { level }]) => level),
      column(([, { count }]) => count),
      column(([, { damage }]) => damage),
      this.lost,
    ].join('|');
  }
}

class Side {
  readonly fighters: Fighter[];
  private place = 0;
  constructor(readonly army: Army) {
    this.fighters = army.generals.map(general => new Fighter(general, this));
  }
  get current() {
    return this.fighters[this.place]!;
  }
  /** the current one and those who wait behind him */
  get standing() {
    return this.fighters.slice(this.place);
  }
  get isBeaten() {
    return this.place >= this.fighters.length;
  }
  get isLast() {
    return this.place === this.fighters.length - 1;
  }
  next() {
    this.place++;
  }
}

class Fight {
  readonly types: number[] = [];
  readonly params: string[] = [];
  readonly states: string[] = [];
  /** what else befell whom in a step, such as a critical blow */
  readonly process: string[] = [];
  rounds = 0;
  /** since the last general entered */
  private heat = 0;
  private notes: string[] = [];

  constructor(
    readonly us: Side,
    readonly them: Side,
  ) {
    while (!us.isBeaten && !them.isBeaten) this.round();
  }

  /** One of the two may use a skill, the faster one sooner; then both strike. */
  private round() {
    const pair = [this.us, this.them].sort(
      (one, other) => other.current.general.speed * random() - one.current.general.speed * random(),
    );
    this.rounds++;
    this.heat++;
    pair.some(side => this.useSkill(side.current, (side === this.us ? this.them : this.us).current));
    if (this.us.current.isStanding && this.them.current.isStanding) this.clash();
    this.buryFallen();
  }

  private useSkill(fighter: Fighter, foe: Fighter) {
    const { arts } = fighter.general,
      isBound = fighter.suffers('眩晕') || fighter.suffers('沉默');
    if (isBound || !arts.length) return false;
    const art = pick(arts),
      { skill, level } = art;
    if (random() * 1000 >= skill.chance + 10 * (level - 1)) return false;
    if (skill.deed === 'heal') {
      const wounded = fighter.side.standing.filter(({ command, general }) => command < 0.8 * general.most);
      if (!wounded.length) return false;
      this.heal(fighter, art, wounded);
    } else this.strikeWith(art, fighter, foe);
    return true;
  }
  private heal(fighter: Fighter, art: Art, wounded: Fighter[]) {
    const { skill, level } = art,
      touched = wounded.slice(0, skill.targets);
    for (const friend of touched) friend.change((fighter.general.mind * skillPower(skill, level)) / 100);
    fighter.cast(art, 0);
    this.add(StepType.Skill, [fighter.side.army.id, art.master, skill.id].join('|'), touched);
  }
  private strikeWith(art: Art, fighter: Fighter, foe: Fighter) {
    const { skill, level } = art,
      touched = foe.side.standing.slice(0, skill.targets),
      strength = fighter.general[skill.deed === 'mind' ? 'mind' : 'force'] * (skillPower(skill, level) / 100);
    let damage = 0;
    for (const target of touched) {
      const blow = this.blow(fighter, target, strength);
      damage -= target.change(target === foe ? -blow : -this.behind(target, blow));
      if (skill.state && target.isStanding && random() * 100 < STATE_CHANCE) {
        target.states.set(skill.state, LASTS[skill.state]!);
        this.note(target, skill.state);
      }
    }
    fighter.cast(art, damage);
    if (!foe.isStanding) fighter.kills++;
    this.add(StepType.Skill, [fighter.side.army.id, art.master, skill.id].join('|'), touched);
  }
  private behind({ command, general }: Fighter, blow: number) {
    return Math.max(0, Math.min(blow * BEHIND.force, command - general.most * BEHIND.rest));
  }

  /** Both strike at once, unless one is stunned; wounds and lasting skills have their effect as well. */
  private clash() {
    const pair = [this.us.current, this.them.current] as const,
      blows = pair.map((fighter, place) =>
        fighter.suffers('眩晕') ? 0 : this.blow(fighter, pair[1 - place]!, fighter.attack),
      );
    pair.forEach((fighter, place) => {
      const { most, regain } = fighter.general,
        foe = pair[1 - place]!,
        wounds = ['灼烧', '流血'].filter(state => fighter.suffers(state)).length;
      foe.struck += Math.min(fighter.command, Math.round(blows[1 - place]!));
      fighter.change((most * regain) / 100 - foe.attack * WOUND * wounds - blows[1 - place]!);
      for (const [state, rounds] of fighter.states) fighter.states.set(state, rounds - 1);
    });
    this.spareOne(pair, blows);
    pair.forEach((fighter, place) => (fighter.kills += Number(!pair[1 - place]!.isStanding)));
    this.add(StepType.Attack, '', pair);
  }
  /** The last two don't fall together: whoever struck harder stands. */
  private spareOne([ours, theirs]: readonly [Fighter, Fighter], [blow = 0, answer = 0]: number[]) {
    if (ours.isStanding || theirs.isStanding || !this.us.isLast || !this.them.isLast) return;
    const winner = blow / theirs.general.most >= answer / ours.general.most ? ours : theirs;
    winner.command = 1;
    winner.lost--;
  }

  private blow(fighter: Fighter, target: Fighter, strength: number) {
    const isCritical = random() * 100 < CRITICAL.chance + fighter.general.critical;
    if (isCritical) this.note(target, '暴击');
    return (
      strength *
      (0.85 + 0.3 * random()) *
      edgeOver(fighter.general, target.general) *
      (isCritical ? CRITICAL.force : 1) *
      (fighter.suffers('虚弱') ? WEAKNESS : 1) *
      (1 - Math.min(60, target.general.guard) / 100) *
      (1 + HEAT * (this.heat - 1))
    );
  }

  private buryFallen() {
    const fallen = [this.us, this.them].filter(({ current }) => !current.isStanding);
    if (!fallen.length) return;
    this.heat = 0;
    this.add(StepType.Death, fallen.map(({ army }) => army.id).join('|'), []);
    for (const side of fallen) side.next();
  }

  private note({ side, general }: Fighter, word: string) {
    this.notes.push([side.army.id, general.id, word].join('|'));
  }
  private add(type: StepType, params: string, touched: readonly Fighter[]) {
    this.types.push(type);
    this.params.push(params);
    this.states.push(touched.map(({ entry }) => entry).join('_'));
    this.process.push(this.notes.join('_'));
    this.notes = [];
  }
}

/** `fightScene` tells the client where it was fought: only the march, the mines and the feast differ for it. */
export function fight(ours: Army, theirs: Army, fightScene = 0): Battle {
  const us = new Side(ours),
    them = new Side(theirs),
    { types, params, states, process, rounds } = new Fight(us, them),
    won = them.isBeaten;
  return {
    won,
    hurt: sum(them.fighters, ({ lost }) => lost),
    fallen: us.fighters.filter(({ isStanding }) => !isStanding).length,
    rounds,
    record: {
      fightScene,
      playerInfoJson: ours.card,
      otherInfoJson: theirs.card,
      myFighterStates: us.fighters.map(({ start }) => start),
      otherFighterStates: them.fighters.map(({ start }) => start),
      myReportRecords: us.fighters.map(({ report }) => report),
      otherReportRecords: them.fighters.map(({ report }) => report),
      playerWinSign: won,
      activeTypes: types,
      params,
      fightStates: states,
      process,
    },
  };
}

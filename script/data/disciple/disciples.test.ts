/*
 * Runs `DiscipleModel` against pushes from a fake server and checks its lists, lock states, events
 * and hints, then the roster rows, the training refusals and the reader of shared disciples. Each
 * test gets a fresh model, but the bag, the player, storage, the red dots and the filters are
 * shared, so tests set or put back what matters to them. No screen is opened, as the spy on
 * `present` only records the calls.
 */
import { Scene, storage } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotParentType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { emptyScene, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { bag } from '../bag/BagModel';
import { pets } from '../pet/PetModel';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { CampFilter, GainFilter, QualityFilter } from './DiscipleFilter';
import { DiscipleModel } from './DiscipleModel';
import { getEmployeeInformation } from './EmployeeInfoVO';
import { type DiscipleDataInfo, LockState } from './EmployeeVO';
import { rosterRows, Section } from './roster';
import { FRESH, tellDisciples } from './testing';
import { refusalOfQualityUp, refusalOfRebirth } from './training';

/** of the qualities 5, 5, 4, 3 and 1 */
const [GU, YE, QIN, PEI, WANG] = [20101, 20102, 20103, 20107, 20113] as const,
  server = new FakeServer(),
  open = vi.spyOn(uiManager, 'present').mockReturnValue();
let model = new DiscipleModel();

const tell = (...records: Partial<DiscipleDataInfo>[]) => tellDisciples(server, ...records);
const entryOf = (id: number) => model.discipleMap.get(id)!;
function own(id: number, count: number) {
  bag().refreshItems([id], [id], [count], ['']);
  model.setLineUpList();
}
/**
 * Free places have no config, so they appear by the name of their lock state instead of an id.
 */
const namesOf = (entries: readonly { config?: { id: number }; lockState: LockState }[]) =>
  entries.map(({ config, lockState }) => config?.id ?? LockState[lockState]);

beforeEach(() => {
  // Must run before the variable is replaced: the old model listens for bag and player events, and
  // would go on rebuilding its lists and setting the shared red dot.
  EventMgr.removeEventListenerByTarget(model);
  model = new DiscipleModel();
  player().playerInfo.playerLevel = 6;
});

test('pushes update the records that they carry, and screens hear of it a little later', () => {
  const scene = new Scene(),
    updated = vi.fn();
  EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, updated);
  tell({ employeeId: GU, level: 7 }, { employeeId: YE, level: 9 });
  const record = entryOf(GU).data;
  tell({ employeeId: GU, level: 8 });
  // The same object, not merely an equal one: whoever holds a record sees later pushes in it.
  expect(entryOf(GU).data).toBe(record);
  expect([record!.level, entryOf(YE).data!.level]).toEqual([8, 9]);
  // The model waits 0.3 seconds, so nothing is raised at 0.2 and the event is out by 0.4.
  scene.tick(0.2);
  expect(updated).not.toHaveBeenCalled();
  scene.tick(0.2);
  expect(updated).toHaveBeenCalled();
});

test('the line-up shows the strongest first, then free places and the one that opens next', () => {
  tell(
    { employeeId: GU, defend: 1, combat: '90' },
    { employeeId: YE, defend: 1, combat: '1000' },
    { employeeId: QIN, combat: '70' },
    { employeeId: PEI, combat: '800', buildingId: 102 },
  );
  // Level 6 allows five places: two are taken, three free, and the next one is added. Combat is
  // compared as numbers; as text, '90' would stand above '1000'.
  expect(namesOf(model.discipleUpList)).toEqual([YE, GU, 'FreeSlot', 'FreeSlot', 'FreeSlot', 'NextSlot']);
  expect(namesOf(model.discipleNotUpList)).toEqual([PEI, QIN]);
  // 1090 is 1000 + 90 from the line-up alone; 3 is the four owned less PEI, who has a building.
  expect([model.lineUpNum, model.maxLineUp, model.getTotalCombat(), model.getIsBattleGenerals()]).toEqual([
    2, 5, 1090, 3,
  ]);
  player().playerInfo.playerLevel = 60;
  EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  // At 24 places the list is full, so no place that opens next is added and a free one comes last.
  expect(model.discipleUpList).toHaveLength(24);
  expect(model.discipleUpList.at(-1)!.lockState).toBe(LockState.FreeSlot);
});

test('new disciples are presented, unless they are common', async () => {
  emptyScene();
  tell({ employeeId: GU, qualityLevel: 5 });
  tell({ employeeId: WANG, qualityLevel: 1 });
  tell({ employeeId: YE, qualityLevel: 5 }, { employeeId: PEI, qualityLevel: 2 });
  await pass(0.4);
  // GU is missing because the first push only fills the roster, and WANG because quality 1 is
  // below the 2 required. PEI, at exactly 2, is shown.
  expect(open.mock.calls).toEqual([YE, PEI].map(id => [UIID.UIGetNewDisciple, id, false]));
});

test('pieces bring a disciple closer, and light the tab when they are enough', () => {
  const isLit = () =>
    (RedDotControl.interest.getRedMessage(redDotParentType.Disciple) as { vary: boolean }).vary;
  // The one owned disciple stands in the line-up, so no free place can be filled and the tab
  // starts dark; otherwise it couldn't show the effect of the pieces.
  tell({ employeeId: GU, defend: 1 });
  const { config } = entryOf(PEI),
    states = [0, 1, 29, 30].map(count => {
      own(config.piece_item, count);
      return [LockState[entryOf(PEI).lockState], isLit()];
    });
  expect(states).toEqual([
    ['NoPieces', false],
    ['SomePieces', false],
    ['SomePieces', false],
    ['Recruitable', true],
  ]);
  expect(model.alreadyNoDisciple[0]).toBe(entryOf(PEI));
  // The bag outlives this test, so the pieces are taken out again.
  own(config.piece_item, 0);
});

test('hints say what can be done for a disciple', () => {
  const mount = (id: number, combat: number, employeeId = 0) => ({
      id,
      combat,
      employeeId,
      level: 1,
      part: '',
    }),
    cases: [Partial<DiscipleDataInfo>, string[]][] = [
      [{}, []],
      [{ skillIds: '2011|3001', skillLevels: '15|-1' }, []],
      [{ skillIds: '2011|3001', skillLevels: '15|0' }, ['SkillUp']],
      [{ skillIds: '2011', skillLevels: '1' }, ['SkillUp']],
      [{ level: 5 }, ['DevilBody']],
      [{ level: 500, heartLevel: 50 }, []],
      [{ pet: 2 }, []],
      [{ pet: 1 }, ['SpiritAnimal']],
    ];
  vi.spyOn(pets(), 'getAllPetList').mockReturnValue([
    mount(1, 50, GU),
    mount(2, 500, GU),
    mount(3, 80),
  ] as never);
  for (const [record, hints] of cases) {
    // Pet 2, with combat 500, keeps the mount hint out of the other cases. The last case overrides
    // it with pet 1, whose 50 is below the free mount's 80.
    tell({ employeeId: GU, pet: 2, ...record });
    const lit = Object.entries(model.redDotData.disciple.get(GU)!).filter(([, isOn]) => isOn);
    expect(lit.map(([name]) => name)).toEqual(hints);
  }
});

test('the roster has three disciples to a row, and keeps to the filters', () => {
  model.saveShowNotDiscip(false);
  tell(
    { employeeId: GU, defend: 1, qualityLevel: 6 },
    { employeeId: YE, qualityLevel: 5 },
    { employeeId: PEI },
  );
  const rows = () =>
    rosterRows(model).map(({ type, isTip, generalsVO }) => [Section[type], isTip, namesOf(generalsVO)]);
  // One disciple, four free places and the next one make six entries, hence two rows; only the
  // first row of a section is marked.
  expect(rows()).toEqual([
    ['LineUp', true, [GU, 'FreeSlot', 'FreeSlot']],
    ['LineUp', false, ['FreeSlot', 'FreeSlot', 'NextSlot']],
    ['Owned', true, [YE, PEI]],
    // the head alone, with the switch that shows the others
    ['NotOwned', true, []],
  ]);
  model.saveShowNotDiscip(true);
  expect(rows()).toHaveLength(3 + Math.ceil((model.generalsNum - 3) / 3));
  // GU goes by quality 6 and those not owned by gain 2. The five empty places stay and close up
  // into rows of three and two.
  QualityFilter[6] = GainFilter[2] = CampFilter[2] = false;
  expect(rows().map(([, , names]) => names)).toEqual([
    ['FreeSlot', 'FreeSlot', 'FreeSlot'],
    ['FreeSlot', 'NextSlot'],
    [YE, PEI],
  ]);
  GainFilter[1] = false;
  expect(rows()).toEqual([]);
  for (const filter of [QualityFilter, GainFilter, CampFilter])
    for (const number in filter) filter[number] = true;
});

test('each player decides for himself whether the roster shows everybody', () => {
  const { playerInfo } = player();
  playerInfo.playerId = 7;
  expect(model.getShowNotDiscip()).toBe(false);
  model.saveShowNotDiscip(true);
  expect(model.getShowNotDiscip()).toBe(true);
  // The id is part of the key, which is why player 8 starts without the choice of player 7.
  expect(storage.get('7ShowNotDiscip')).toBe('true');
  playerInfo.playerId = 8;
  expect(model.getShowNotDiscip()).toBe(false);
});

test('only a disciple who is as he came rises in quality, and only another one begins anew', () => {
  // Records with two changes show which reason wins: level before star, star before heart level.
  // Skill levels '1|0|-1' count as untouched, while '2|0' and '1|1' don't.
  const cases: [Partial<DiscipleDataInfo>, quality: string | undefined, rebirth: string | undefined][] = [
    [{ skillLevels: '1|0|-1' }, undefined, '未培养的武将不可重塑'],
    [{ level: 2, star: 1 }, '武将等级不是初始状态!', undefined],
    [{ star: 1, heartLevel: 1 }, '武将星级不是初始状态!', undefined],
    [{ heartLevel: 1, petId: 40001 }, '武将心法不是初始状态!', '请先卸下武将的坐骑'],
    [{ skillLevels: '2|0', weapons: '0|7' }, '武将技能不是初始状态!', '请先卸下武将佩戴的神器'],
    [{ skillLevels: '1|1', defend: 1 }, '武将技能不是初始状态!', '上阵武将不可重塑'],
  ];
  for (const [change, quality, rebirth] of cases) {
    const record = { ...FRESH, ...change };
    expect([refusalOfQualityUp(record), refusalOfRebirth(record)]).toEqual([quality, rebirth]);
  }
});

test('what others tell of their disciples may be old or broken', () => {
  expect(getEmployeeInformation('')).toBeUndefined();
  expect(getEmployeeInformation('[]')).toEqual([]);
  expect(getEmployeeInformation('{"id":20101')).toEqual([]);
  // The letters stand for the fields after `id` in their order: a is level, d force, g production
  // skills, m quality. Absent fields keep their defaults, and the unknown z does no harm.
  expect(getEmployeeInformation('{"id":20101,"a":9,"d":70,"g":"1|2","m":5,"z":1}')).toMatchObject([
    { id: 20101, level: 9, force: 70, productionSkills: '1|2', quality: 5, speed: 0 },
  ]);
  // A list that is already parsed is accepted too, and entries that aren't objects are dropped.
  expect(getEmployeeInformation([{ id: 1 }, null, 'x', { id: 2 }])).toMatchObject([{ id: 1 }, { id: 2 }]);
});

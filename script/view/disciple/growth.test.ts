/*
 * Checks how a disciple grows through stars, quality, fetters, studies, rebirth and skills, partly
 * on the data functions and partly in the open windows. Each test begins with DU owned at quality
 * 3 and goods in plenty, then changes his record with tell and answers requests with server.say.
 * Many expected figures are read from the config tables, so they follow the tables when those
 * change. The order of news and answer is varied on purpose, as the windows must cope with both.
 */
import { assets, Button, Label, skeletons } from '@engine';
import { Face } from '@kit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { forget } from '../../../tools/fresh';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ccy } from '../../data/bag/CCYModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import { nextStep, Rise, skillOpenedBy } from '../../data/disciple/rise';
import { describe, topLevelOf } from '../../data/disciple/skills';
import { tellDisciples } from '../../data/disciple/testing';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import {
  EmployeeDestroyEmployeeOkPro,
  EmployeeUpEmployeeHeartOkPro,
  EmployeeUpEmployeeStarOkPro,
  EmployeeUpRelationLevelOkPro,
} from '../../proto/employee';
import { ErrorProtocolErrorPro } from '../../proto/error';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/** 杜青峰, 阿柴 and 罗大锤 share the fetter 山门烟火 */
const [DU, CHAI, LUO] = [20209, 20213, 20210] as const,
  FETTER = 25,
  JADE = 10002,
  SCROLLS = 10007;
let server: FakeServer, scene: ReturnType<typeof emptyScene>;
/**
 * In tell the given record is spread last, so a test can override the quality or the skills as
 * well. entry searches anew at each call and expects DU to be owned.
 */
const toasts: string[] = [],
  rewards: string[] = [],
  person = () => ConfigHelper.getEmployeeConfig(DU)!,
  tell = (record: Partial<DiscipleDataInfo>) =>
    tellDisciples(server, { employeeId: DU, qualityLevel: 3, skillIds: person().skills, ...record }),
  entry = () => disciples().alreadyOwnedDisciple.find(({ config }) => config.id === DU)!,
  textOf = (name: string) => scene.root.find(name)!.get(Label)!.text,
  /** a window can be touched when it has grown */
  open = async (id: UIID, args: unknown) => {
    await opened(id, args);
    await pass(0.3);
  },
  wordOn = (button: string) => scene.root.find(button)!.get(Face)!.text.text,
  own = (amounts: Record<number, number>) =>
    ccy().initCCY(Object.keys(amounts).map(Number), Object.values(amounts));

beforeEach(() => {
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  forget();
  scene = emptyScene();
  // The reconnect callbacks do nothing; rewardTip keeps the ids, so a test can see which answers
  // were treated as rewards.
  server = new FakeServer({
    reconnectTips() {},
    reconnectionFailure() {},
    rewardTip: ids => void rewards.push(ids),
  });
  disciples();
  // Object.keys gives whole-number keys as text in ascending order and Object.values follows the
  // same order, so each id keeps its amount inside own.
  own({ [JADE]: 1e5, [SCROLLS]: 1e5, [person().piece_item]: 500 });
  // One level for each skill, in the order of the skills: the first is at 1, the second waits at 0
  // to be activated, and -1 marks those not opened yet.
  tell({ level: 100, skillLevels: '1|0|-1|-1' });
});
afterEach(() => {
  toasts.length = rewards.length = 0;
});

test('a step shows what the tables promise for it, and the skill that it opens', () => {
  tell({ star: 2, attack: 300 });
  // The price comes from the row of the current star and the gain from the row of the next: going
  // from 2 to 3 costs the debris of row 2 and adds the attack of row 3 to the 300.
  const star = nextStep(entry(), Rise.Star)!,
    at = (level: number) => ConfigHelper.getEmployeeStarConfig(3, level)!;
  expect(star.costs).toEqual([[person().piece_item, at(2).debris]]);
  expect(star.after).toMatchObject({ star: 3, attack: 300 + at(3).attack, qualityLevel: 3 });
  expect(skillOpenedBy(entry().data, Rise.Star)).toBe(Number(person().skills.split('|')[2]));
  // the last one waits for a higher quality
  expect(skillOpenedBy({ ...entry().data, star: 4 }, Rise.Star)).toBe(0);
  // A step in quality raises 3 to 4 and leaves the star at 2.
  const quality = nextStep(entry(), Rise.Quality)!;
  expect(quality.costs.map(([good]) => good)).toEqual([person().piece_item, 10004, JADE]);
  expect(quality.after).toMatchObject({ star: 2, qualityLevel: 4 });
  // At the highest star there is no next step, which is told by undefined and not by an empty
  // step.
  tell({ star: person().max_star_level });
  expect(nextStep(entry(), Rise.Star)).toBeUndefined();
});

test('each success compares with what the disciple was before that very step', async () => {
  await assets.load('prefab/disciple/UpStarSucceedView');
  await open(UIID.UIGeneralsUpStarView, { type: Rise.Star, generalsId: DU });
  const steps: string[][] = [];
  // Attack goes from 1 to 100 and then to 250. The second comparison must start at 100, so the old
  // record has to be taken at each step and not once when the window opens.
  for (const attack of [100, 250]) {
    scene.tap('upStarBtn');
    // the reply may come ahead of the news
    server.say(EmployeeUpEmployeeStarOkPro);
    // The star is read before the news is told, so each round raises it by one.
    tell({ level: 100, star: entry().data.star + 1, attack });
    await pass(1.2);
    const [first] = scene.root.find('succeed/growth/lines')!.children;
    steps.push(['before', 'after'].map(name => first!.find(name)!.get(Label)!.text));
    scene.tap('sureBtn');
    await pass(0.5);
  }
  expect(steps).toEqual([
    ['1', '100'],
    ['100', '250'],
  ]);
  own({ [person().piece_item]: 0 });
  // Emptied so that the successful requests above do not count; the tap without pieces must send
  // nothing.
  server.heard = [];
  scene.tap('upStarBtn');
  expect([toasts.at(-1), server.heard]).toEqual(['碎片数量不足!', []]);
});

test('a fetter asks for friends and stars', async () => {
  const bound = (level: number) => tell({ relationIds: `${FETTER}`, relationLevels: `${level}` });
  // At -1 the fetter is not activated, and the first tap fails because the two friends are
  // missing.
  bound(-1);
  await open(UIID.UIFetterUpView, { fetterId: FETTER, generalsId: DU });
  scene.tap('upgradeBtn');
  expect([toasts.pop(), server.heard]).toEqual(['未集齐所需武将!', []]);
  tellDisciples(server, { employeeId: CHAI }, { employeeId: LUO });
  scene.tap('upgradeBtn');
  // The news brings level 0 first, then the answer confirms it. From here the button offers an
  // upgrade, which asks for stars instead of friends.
  bound(0);
  server.say(EmployeeUpRelationLevelOkPro, { relationId: FETTER });
  expect([toasts.pop(), wordOn('upgradeBtn')]).toEqual(['激活成功!', '升级']);
  scene.tap('upgradeBtn');
  expect(toasts.pop()).toBe('武将星级不足!');
  // One request in all: the taps refused for friends and for stars never reached the server.
  expect(server.heard).toMatchObject([{ relationId: FETTER }]);
});

test('a study shows the gains of its own level, whether the news or the answer comes first', async () => {
  await assets.load('prefab/disciple/StudySucceedView');
  await opened(UIID.UIHeart, { generalsVO: entry() });
  const gains: string[] = [];
  for (const heartLevel of [1, 2]) {
    const answer = () => server.say(EmployeeUpEmployeeHeartOkPro, { success: true }),
      news = () => tell({ level: 100, heartLevel });
    scene.tap('studyBtn');
    // Level 1 hears the answer first, level 2 the news first. In both orders the gain must be that
    // of the level just reached, so the window cannot count on the record being old or new when
    // the answer comes.
    for (const say of heartLevel === 1 ? [answer, news] : [news, answer]) say();
    await pass(0.6);
    gains.push(scene.root.find('studied/gains/gain')!.get(Label)!.text);
    uiManager.close(UIID.UIStudySucceedView);
    await pass(0.3);
  }
  expect(gains).toEqual([1, 2].map(level => '+' + ConfigHelper.getEmployeeHeartConfig(3, level)!.attack));
  // A refused study is answered too; it shows a toast in place of the success window.
  scene.tap('studyBtn');
  server.say(EmployeeUpEmployeeHeartOkPro, { success: false });
  expect(toasts.pop()).toBe('研读失败');
});

test('what a rebirth would return is no reward, even when nobody waits for it any more', async () => {
  // Each id gets the amount '5', and without ids both lists are empty.
  const answer = (showItem: boolean, ...itemId: number[]) =>
    server.say(EmployeeDestroyEmployeeOkPro, { showItem, itemId, itemNum: itemId.map(() => '5') });
  await opened(UIID.UIReborm, { generalsId: DU });
  uiManager.close(UIID.UIReborm);
  // The window is already closed when these two previews arrive, one with goods and one without.
  // Neither may count as a reward, whereas the real rebirth after them does.
  answer(true, 10004);
  answer(true);
  expect(rewards).toEqual([]);
  answer(false, 10004);
  expect(rewards).toEqual(['10004']);
  await opened(UIID.UIReborm, { generalsId: DU });
  // An error comes in place of the preview. The rebirth answered after it must still be counted as
  // a reward.
  server.say(ErrorProtocolErrorPro, { cause: '…' });
  answer(false, SCROLLS);
  expect(rewards).toEqual(['10004', `${SCROLLS}`]);
});

test('a skill is activated for free, practised for goods, and then complete', async () => {
  const skillId = Number(person().skills.split('|')[1]),
    practise = async (level: number) => {
      // Sets the second place in the list of levels, the one that belongs to the skillId chosen
      // above.
      tell({ skillLevels: `1|${level}|-1|-1` });
      await open(UIID.UISkillUpLevelView, { skillId, generalsId: DU });
      const words = [textOf('curLevel'), wordOn('upgradeBtn')];
      // Cleared right before the tap, so asked holds just the requests that this tap causes.
      server.heard = [];
      scene.tap('upgradeBtn');
      const asked = server.heard.map(({ ClsName }) => ClsName),
        isOpen = scene.root.find('upgradeBtn')!.get(Button)!.enabled;
      uiManager.close(UIID.UISkillUpLevelView);
      await pass(0.3);
      return [...words, isOpen, ...asked];
    };
  own({ 10001: 1e12 });
  expect(await practise(0)).toEqual(['Lv.0', '免费激活', true, 'EmployeeActiveEmployeeSkillPro']);
  expect(await practise(14)).toEqual(['Lv.14', '升级', true, 'EmployeeUpEmployeeSkillPro']);
  // 15 is the top level, so 14 is the last that can be practised. Here the button is disabled, and
  // the missing fourth entry shows that nothing was sent.
  expect(await practise(15)).toEqual(['已满级', '已满级', false]);
});

test('skills are told by their kind', () => {
  // The s in res gives way to the value. For production at level 3 the figures fit 50 + 5 × 2 =
  // 60, shown in tenths as 6%; for the bond they fit 100 + 30 × 2 = 160, shown as it is.
  const base = ConfigHelper.getSkillConfig(1001)!,
    production = { ...base, effect_nums: '50', level_adds: 5, res: '所得提升s' },
    bond = { ...base, type: 2, effect_nums: '100|30', fight_skill_template: 0, res: '武力达到s' };
  expect(describe(production, 3)).toBe('所得提升<color=#78C14A>6%</c>');
  expect(describe(bond, 3)).toBe('武力达到160%');
  expect(describe(bond, 3, 1)).toBe('武力达到118%');
  expect(topLevelOf(bond)).toBe(15);
});

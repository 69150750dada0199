/*
 * Plays answers from a fake server into the models, or calls the models directly, and checks what
 * they then return, keep or send. Models are mostly taken by their id through ModelMgr and cast to
 * the few members a test uses. The tests share one server, so the test that compares requests
 * empties its record first.
 */
import type { Skeleton, Sprite } from '@engine';
import { expect, test, vi } from 'vitest';
import '../../tools/tables';
import { ConfigHelper } from '../config/ConfigHelper';
import { ConfigManager } from '../config/ConfigManager';
import { disciples } from '../data/disciple/DiscipleModel';
import { tellDisciples } from '../data/disciple/testing';
import type { ChildrenVO } from '../data/offspring/ChildrenVO';
import { offspring, type OffspringModel } from '../data/offspring/OffspringModel';
import { lifeStory, type ShuCountryLogModel } from '../data/shuCountryLog/ShuCountryLogModel';
import { FakeServer } from '../network/FakeServer';
import { BuildingGetBuildingInfoOkPro } from '../proto/building';
import { PointsGetChapterListOkPro } from '../proto/points';
import { TopGetTopListOkPro } from '../proto/top';
import { ResKeeper } from '../res/ResKeeper';
import { ModelEnum } from './ConfigModel';
import { ModelMgr } from './ModelMgr';

const server = new FakeServer();

test('whether the box of a point can be opened', () => {
  const model = ModelMgr.getModel(ModelEnum.MainChallengeModel) as { isBoxRed(pointId: number): boolean };
  server.say(PointsGetChapterListOkPro, { chapterIds: [1], awards: ['1|2|0|0|0'], percents: [40] });
  // the last two: of a point that no chapter lists, and of a chapter that is still ahead
  expect([1001, 1002, 7, 1030].map(id => model.isBoxRed(id))).toEqual([true, false, false, false]);
});

test("what the skills of a building's officials add", () => {
  const model = ModelMgr.getModel(ModelEnum.Building) as { getTotalAddByBuildingId(id: number): number },
    { skills } = ConfigHelper.getEmployeeConfig(20101)!;
  disciples();
  // Every run of digits becomes 2 while the separators stay, so the levels line up with the
  // skills: '11|12' would give '2|2'.
  tellDisciples(server, { employeeId: 20101, skillIds: skills, skillLevels: skills.replace(/\d+/g, '2') });
  server.say(BuildingGetBuildingInfoOkPro, {
    ...{ buildingId: [102], buildingLevel: [1], status: [1] },
    ...{ employeeIds: ['20101|0'], extraValues: [''], employeeAdditions: [''] },
  });
  // parseInt stops at the first character that is no digit, which leaves the first skill of the
  // list, the one the method counts.
  const skill = ConfigHelper.getSkillConfig(parseInt(skills))!;
  // An effect of 50 that grows by 5 a level would give (50 + 2 * 5) / 10 = 6. The 0 in the second
  // seat adds nothing.
  expect(model.getTotalAddByBuildingId(102)).toBe((Number(skill.effect_nums) + 2 * skill.level_adds) / 10);
});

test('what is worked out on each look is no fixed value', () => {
  const story = lifeStory() as ShuCountryLogModel & { bossId: number },
    lives = ConfigManager.getConfig('CharacterConfig')!.slice(0, 2),
    bosses = lives.map(({ id }) => {
      // The same model gets another character before each read, so a boss worked out once and
      // stored would come back for both rows.
      story.curCharacterId = id;
      return story.bossId;
    });
  expect(bosses).toEqual(lives.map(life => life.boss_id));
});

test('whoever names a child by its numbers is understood as well', () => {
  const children = ModelMgr.getModel(ModelEnum.OffspringModel) as unknown as {
      onGetRecommendChildrenList(refresh: boolean): void;
      onApplyChildrenMarry(playerId: number, id: number, childrenId: number): void;
    },
    { childrenId, id } = { childrenId: ConfigManager.getConfig('ChildrenConfig')![0]!.id, id: 7 };
  // This has to stand before the calls below, which name no child of their own and so speak for
  // the one on show.
  offspring().curChildrenData = {
    data: { id, childrenId },
    config: ConfigHelper.getChildrenConfig(childrenId)!,
  } as ChildrenVO;
  server.heard = [];
  children.onGetRecommendChildrenList(true);
  // The three numbers name the other child by player, id and childrenId, and go out as otherId,
  // oid and otherChildrenId.
  children.onApplyChildrenMarry(100_002, 8, 302);
  expect(server.heard).toMatchObject([
    { ClsName: 'PartnerGetRecommendChildrenListPro', refresh: true },
    { id, childrenId, otherId: 100_002, oid: 8, otherChildrenId: 302 },
  ]);
});

test('the proposals that were answered last', () => {
  const children = ModelMgr.getModel(ModelEnum.OffspringModel) as OffspringModel & { applyIds: number[] };
  children.onRejectChildrenMarry([7, 8]);
  expect(children.applyIds).toEqual([7, 8]);
  // A single id is kept as a list of one, and it replaces 7 and 8 instead of joining them.
  children.onAgreeChildrenMarry(5);
  expect(children.applyIds).toEqual([5]);
});

test('a row that lacks a picture draws the others', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue(),
    row = new (class extends ResKeeper {})(),
    [sprite, skeleton] = [null as unknown as Sprite, null as unknown as Skeleton];
  row.setCommonSprite(sprite, 'kuang3');
  row.setSprite('images/icon/item/1', sprite);
  row.setSkeleton(20101, skeleton);
  row.setCommonSkeleton('ef_ui_upgrade', skeleton, true);
  // flat strings the arguments of all calls together, so the match also shows that a call logs the
  // picture alone, without the skeleton or the flag.
  expect(log.mock.calls.flat()).toEqual(['kuang3', 'images/icon/item/1', 20101, 'ef_ui_upgrade']);
});

test('who stands at which place of a ranking', () => {
  const model = ModelMgr.getModel(ModelEnum.RankModel) as unknown as {
    rankMap: Map<number, { name: string }>;
  };
  expect(model.rankMap.size).toBe(0);
  server.say(TopGetTopListOkPro, { playerRank: [1, 2], playerJsonInfo: ['{"a":"季疏影"}', '{"a":"云起"}'] });
  // The key is the place the server gave, not an index from zero, so 2 finds the second record.
  expect(model.rankMap.get(2)!.name).toBe('云起');
});

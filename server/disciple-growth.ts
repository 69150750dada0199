// What raises a disciple beyond his level: stars, quality, heart methods, skills and fetters; and how he begins anew.
import { cultivation } from '@content/disciple-growth';
import { range } from '@content/economy';
import { SKILL_LEVELS } from '@content/skills';
import { rowsById, rowsOf } from '@content/tables';
import { CCYID, ItemType } from '@script/names/enums/goods';
import {
  EmployeeActiveEmployeeSkillOkPro,
  EmployeeActiveEmployeeSkillPro,
  EmployeeDestroyEmployeeOkPro,
  EmployeeDestroyEmployeePro,
  EmployeeUpEmployeeHeartOkPro,
  EmployeeUpEmployeeHeartPro,
  EmployeeUpEmployeeQualityOkPro,
  EmployeeUpEmployeeQualityPro,
  EmployeeUpEmployeeSkillOkPro,
  EmployeeUpEmployeeSkillPro,
  EmployeeUpEmployeeStarOkPro,
  EmployeeUpEmployeeStarPro,
  EmployeeUpRelationLevelOkPro,
  EmployeeUpRelationLevelPro,
  EmployeeUpgradeEmployeeOkPro,
  EmployeeUpgradeEmployeePro,
} from '@script/proto/employee';
import {
  CULTIVATION,
  type Disciple,
  discipleOf,
  disciples,
  fetters,
  newcomer,
  personOf,
  skillLevels,
} from './disciple';
import { goodOf, numbers, on, random, refuse, reply, sum } from './frame';

const SCROLLS = CCYID.ctlg,
  /** `sub_type` of pills for a breakthrough */
  PILL = 2,
  LAST_STAGE = 10;
/**
 * A row holds what it takes to leave the position it names, so the row of star 0 prices the first
 * star.
 */
const STARS = rowsOf('EmployeeStarConfig'),
  QUALITIES = rowsOf('EmployeeQualityConfig'),
  HEARTS = rowsOf('EmployeeHeartConfig'),
  STAGES = rowsOf('EmployeeUpgradeConfig'),
  SKILL_QUALITIES = new Map(rowsOf('SkillConfig').map(({ id, quality }) => [id, quality])),
  SKILL_STEPS = rowsOf('SkillConsumeConfig'),
  FETTERS = rowsById('EmployeeRelationConfig'),
  FETTER_STEPS = rowsOf('EmployeeRelationLevelConfig');

// the steps that lead on from where he stands
const starStep = (quality: number, star: number) =>
    STARS.find(row => row.quality_level === quality && row.star === star)!,
  heartStep = (quality: number, heart: number) =>
    HEARTS.find(row => row.quality_level === quality && row.heart_level === heart)!,
  skillStep = (skill: number, level: number) =>
    SKILL_STEPS.find(row => row.quality === SKILL_QUALITIES.get(skill) && row.level === level)!;

on(EmployeeUpEmployeeStarPro, (player, { employeeId }) => {
  const disciple = discipleOf(player, employeeId),
    { max_star_level, piece_item } = personOf(employeeId);
  if (disciple.star >= max_star_level) refuse('已满级');
  // Priced at the star he has now, so this must come before the increase.
  player.pay(piece_item, starStep(disciple.quality, disciple.star).debris);
  disciple.star++;
  return reply(EmployeeUpEmployeeStarOkPro);
});

/** What training costs depends on the quality: it is raised before any training, or after a rebirth. */
on(EmployeeUpEmployeeQualityPro, (player, { employeeId }) => {
  const disciple = discipleOf(player, employeeId),
    { max_quality_level, property_type, piece_item } = personOf(employeeId);
  if (disciple.quality >= max_quality_level) refuse('已满阶');
  // spentOn prices every past step at the present quality. Were the quality raised after training,
  // a rebirth would give back other amounts than were paid.
  if (isTrained(employeeId, disciple)) refuse('武将不是初始状态!');
  const step = QUALITIES.find(row => row.type === property_type && row.quality === disciple.quality)!;
  // Pieces of the disciple himself and the goods of the step are two separate payments.
  player.pay(piece_item, step.piece_num);
  player.pay(step.item_ids, step.item_nums);
  disciple.quality++;
  return reply(EmployeeUpEmployeeQualityOkPro, { employeeId, qualityLevel: disciple.quality });
});

/** chance that a study comes to nothing; the next one then succeeds */
const DISTRACTION = 0.1;
on(EmployeeUpEmployeeHeartPro, (player, { employeeId }) => {
  const disciple = discipleOf(player, employeeId),
    step = heartStep(disciple.quality, disciple.heart);
  // `step` is first read after this check, so the last level needs no row in the table.
  if (disciple.heart >= personOf(employeeId).max_heart_level) refuse('心法已臻圆满');
  if (disciple.level < step.level) refuse('弟子境界不足');
  player.pay(SCROLLS, step.heart);
  // After a failure no number is drawn at all. Otherwise a draw of 0.05 fails and one of 0.1
  // succeeds; the scrolls are gone either way.
  const success = disciple.heartFail > 0 || random() >= DISTRACTION;
  disciple.heartFail = success ? 0 : 1;
  if (success) disciple.heart++;
  return reply(EmployeeUpEmployeeHeartOkPro, { success });
});

/**
 * Skills and their levels share one order. An id that is not his gives place -1 and so undefined,
 * which is refused, while a level of 0 passes through `??` untouched.
 */
function levelOf(id: number, disciple: Disciple, skill: number) {
  const place = numbers(personOf(id).skills).indexOf(skill);
  return skillLevels(id, disciple)[place] ?? refuse('他并不会这项技能');
}
on(EmployeeActiveEmployeeSkillPro, (player, { employeeId, skillId }) => {
  const disciple = discipleOf(player, employeeId);
  // Only 0 can be learned: -1 is still locked, and 1 or more is learned already.
  if (levelOf(employeeId, disciple, skillId) !== 0) refuse('解锁条件不满足!');
  disciple.skills[skillId] = 1;
  player.did('practise');
  return reply(EmployeeActiveEmployeeSkillOkPro);
});
on(EmployeeUpEmployeeSkillPro, (player, { employeeId, skillId }) => {
  const disciple = discipleOf(player, employeeId),
    level = levelOf(employeeId, disciple, skillId);
  if (level < 1) refuse('解锁条件不满足!');
  if (level >= SKILL_LEVELS) refuse('技能已经满级了!');
  // The row of the present level holds the price of the next, and the quality of the skill, not of
  // the disciple, picks the row.
  const { item_ids, item_nums } = skillStep(skillId, level);
  player.pay(item_ids, item_nums);
  disciple.skills[skillId] = level + 1;
  player.did('practise');
  return reply(EmployeeUpEmployeeSkillOkPro);
});

/** A pill is taken with each attempt, and every one that fails makes the next more likely to succeed. */
on(EmployeeUpgradeEmployeePro, (player, { employeeId, itemId }) => {
  const disciple = discipleOf(player, employeeId),
    { aptitude } = personOf(employeeId),
    stage = STAGES.find(row => row.quality_level === aptitude && row.upgrade === disciple.upgrade)!,
    { type, sub_type } = goodOf(itemId);
  if (type !== ItemType.Drug || sub_type !== PILL) refuse('此物无助于突破');
  if (disciple.upgrade >= LAST_STAGE) refuse('已臻圆满');
  player.pay(itemId, 1);
  // With a percent of 30, a fail_percent of 10 and two failures behind him, the chance is 50, so a
  // draw below 0.5 succeeds. Success sets the count back to 0 for the next stage.
  const succeed = 100 * random() < stage.percent + stage.fail_percent * disciple.upgradeFail;
  disciple.upgradeFail = succeed ? 0 : disciple.upgradeFail + 1;
  if (succeed) disciple.upgrade++;
  return reply(EmployeeUpgradeEmployeeOkPro, { succeed });
});

/** Activated free of charge when everybody is there; each level after that asks for one star more of them all. */
on(EmployeeUpRelationLevelPro, (player, { relationId }) => {
  // A missing member refuses the request at once, for activation as for later levels. A fetter not
  // yet joined counts as -1, so that its first step leads to 0.
  const { employee_ids, max_level } = FETTERS.get(relationId) ?? refuse('没有这段羁绊'),
    members = numbers(employee_ids).map(id => disciples(player)[id] ?? refuse('未集齐所需武将!')),
    level = fetters(player)[relationId] ?? -1;
  if (level >= max_level) refuse('羁绊已满级');
  if (level >= 0) {
    // To go from level 2 to 3, every member needs at least 3 stars; a star of 2 is refused.
    if (members.some(({ star }) => star <= level)) refuse('武将星级不足!');
    const step = FETTER_STEPS.find(row => row.relation_id === relationId && row.level === level)!;
    player.pay(step.cost_id, step.cost_num);
  }
  fetters(player)[relationId] = level + 1;
  return reply(EmployeeUpRelationLevelOkPro, { relationId });
});

/** whether anything has been done for him since he came */
function isTrained(id: number, { level, star, heart, skills }: Disciple) {
  // Compared with a newcomer instead of zero, since some skills are known from the start. Quality
  // and breakthroughs are left out, so they neither block a further rise in quality nor allow a
  // rebirth.
  const fresh = newcomer(id);
  return (
    level > fresh.level ||
    star > fresh.star ||
    heart > 0 ||
    Object.entries(skills).some(([skill, raised]) => raised > (fresh.skills[+skill] ?? 0))
  );
}
/** the goods that have made him what he is */
function spentOn(id: number, { level, star, heart, quality, skills }: Disciple) {
  // Counts the steps from the newcomer's state to the present one and prices each as its upgrade
  // did. From level 1 to 4 these are the steps 1, 2 and 3. A change to what an upgrade costs has
  // to be made here too.
  const fresh = newcomer(id),
    spent = new Map([
      [CULTIVATION, sum(range(level - fresh.level, fresh.level).map(step => cultivation(quality, step)))],
      [
        personOf(id).piece_item,
        sum(range(star - fresh.star, fresh.star).map(step => starStep(quality, step).debris)),
      ],
      [SCROLLS, sum(range(heart, 0).map(step => heartStep(quality, step).heart))],
    ]);
  // Learning is free, so a skill at level 3 has two paid steps, those that left 1 and 2.
  for (const [skill, raised] of Object.entries(skills))
    for (const step of range(raised - 1)) {
      const { item_ids, item_nums } = skillStep(+skill, step);
      // Skills may use the same goods, so amounts are added up by id. `+` reads a single id and
      // number, so a step must not list several.
      spent.set(+item_ids, (spent.get(+item_ids) ?? 0) + +item_nums);
    }
  // What cost nothing is dropped, so the answer names real goods only.
  return [...spent].filter(([, num]) => num > 0);
}

/** He forgets what he has learned, and everything spent on it comes back. The request may only ask what that would be. */
on(EmployeeDestroyEmployeePro, (player, { showItem, employeeId }) => {
  // Reckoned before the reset below, which wipes the levels that this is read from.
  const disciple = discipleOf(player, employeeId),
    spent = spentOn(employeeId, disciple),
    itemId = spent.map(([id]) => id),
    nums = spent.map(([, num]) => num);
  // The preview returns ahead of the checks and the payment, so it also works for a disciple who
  // is fielded or untrained.
  if (showItem) return reply(EmployeeDestroyEmployeeOkPro, { itemId, itemNum: nums.map(String), showItem });
  if (disciple.defend) refuse('上阵弟子不可重生');
  if (!isTrained(employeeId, disciple)) refuse('未培养的武将不可重生');
  player.pay(CCYID.JADE, personOf(employeeId).consume);
  const { level, star, heart, heartFail, skills } = newcomer(employeeId);
  // Quality and breakthroughs stay as they are, and accordingly spentOn does not count them as
  // returned.
  Object.assign(disciple, { level, star, heart, heartFail, skills });
  return reply(EmployeeDestroyEmployeeOkPro, { ...player.grant(itemId, nums), showItem });
});

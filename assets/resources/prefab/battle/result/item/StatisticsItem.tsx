/*
 * Lays out one general's row in the battle statistics: portrait with stars and a survival mark,
 * kills, damage by attacks, skills used, damage by skills and losses. The skills are a nested list
 * whose rows get their data through renderEvent. Its sample is also used by BattleStatistics to
 * fill both sides.
 */
import { bind, Button, type Node, prefab } from '@engine';
import { Column, ListRow, Pic, Row, Text } from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { COLUMNS, SkillConstItem, StatisticsItem, type SkillUse } from '@script/view/battle/StatisticsItem';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';

/**
 * Takes the widths by position and drops the captions, so reordering COLUMNS would give cells the
 * wrong width. The third width serves all three damage and loss cells.
 */
const [[, GENERAL], [, KILLS], [, HARM], [, SKILLS]] = COLUMNS;

/**
 * SkillConstItem has to stay on this row, because renderEvent fetches it with a non-null assertion
 * and sets its data; without it that assignment would throw.
 */
const Skill = () =>
  bind(
    (
      <Row name="skill" frame="tag:wood" h={30} pad={[0, 10]}>
        <Button />
        <SkillConstItem />
        <Text name="label" kind="light" size={18} />
      </Row>
    ) as Node,
  );
const Value = (name: string, w: number) => <Text name={name} kind="value" w={w} align="center" />;

/**
 * The text for no skills and the skill list share one column, so one of them should be hidden; the
 * sample sets none to false.
 */
export default prefab('prefab/battle/result/item/StatisticsItem', () => (
  <ListRow name="StatisticsItem" h={138} pad={[4, 8, 8, 8]} gap={4}>
    <StatisticsItem />
    <Column w={GENERAL} gap={0} align="center">
      <Pic name="frame" w={84} h={84}>
        <Pic name="generalsIcon" left={5} right={5} top={5} bottom={5} />
        <DiscipleStars size={17} x={0} bottom={3} />
      </Pic>
      <Text name="generalsName" size={19} />
      <Pic name="survival" w={54} h={26} right={0} top={-4} />
    </Column>
    {Value('kills', KILLS)}
    {Value('attackHarm', HARM)}
    <Column w={SKILLS} gap={4} align="center">
      <Text name="none" kind="small" text="无" />
      <Column name="skills" gap={2} align="center">
        <TsLayout
          of={Skill}
          renderEvent={(row, skill) => (row.get(SkillConstItem)!.data = skill as SkillUse)}
        />
      </Column>
    </Column>
    {Value('skillHarm', HARM)}
    {Value('losses', HARM)}
  </ListRow>
));
export const sample = {
  frame: 'Common/kuang5',
  generalsIcon: 'head:沈听澜?sex=woman&calling=general&bare=1',
  generalsName: '沈听澜',
  generalsStar: 7,
  survival: 'Battle/zdxq_ch',
  kills: '2',
  attackHarm: '42586',
  skillHarm: '25.9万',
  losses: '17.9万',
  none: false,
};

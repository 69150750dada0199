/*
 * Draws one finished life as a row: which life it was, the title earned, five attributes and a
 * comment, with the score seal at the right.
 */
import { prefab } from '@engine';
import { Column, ListRow, Pic, Rich, Row, Text } from '@kit';
import { CourseItem } from '@script/view/shuCountryLog/CourseItem';

/**
 * The five attribute texts have no names, so they are filled in array order and the array should
 * hold five entries.
 */
export default prefab('prefab/ShuCountryLog/CourseItem', () => (
  <ListRow name="CourseItem" w={626} h={176}>
    <CourseItem />
    <Column gap={8} grow={1}>
      <Row gap={14}>
        <Text name="life" kind="head" size={25} />
        <Text name="titles" kind="value" size={23} />
      </Row>
      <Row name="propertys" gap={12}>
        {[1, 2, 3, 4, 5].map(() => (
          <Text kind="small" size={18} />
        ))}
      </Row>
      <Rich name="comment" size={20} w={490} />
    </Column>
    <Pic name="score" w={84} h={84} />
  </ListRow>
));
/**
 * Attributes arrive here as finished strings with their labels included.
 */
export const sample = {
  life: '第二世',
  titles: '雁回铁壁',
  propertys: ['心情：86', '体魄：74', '魅力：40', '学识：55', '功业：120'],
  comment: '后世评语：<color=#2f6f3a>此后又守二十五年，关在人在，真国之干城。</color>',
  score: 'seal:S:red',
};

/*
 * Explains the bonus for washing all four parts: a crest and a percentage on top, the condition in
 * words, then the three tiers in a framed column.
 */
import { prefab } from '@engine';
import { Column, GOOD, Pic, Row, Tag, type TagLook, Text, Window } from '@kit';
import { PetWashTips } from '@script/view/pet/PetWashTips';

/**
 * The sentence is the same for each tier; just the word, its colour and the gain vary. The steps
 * are 5 points apart: 精良 +5%, 完美 +10%, 无双 +15%.
 */
const Rule = ({ word, gain, look }: { word: string; gain: string; look: TagLook }) => (
  <Row gap={14}>
    <Tag text={word} look={look} w={62} />
    <Text text="四个部位均达到，坐骑属性提升" size={22} grow={1} />
    <Text kind="value" size={26} text={gain} />
  </Row>
);
export default prefab('prefab/pet/PetWashTips', () => (
  <Window name="PetWashTips" title="如虎添翼" w={640} gap={18}>
    <PetWashTips quickClose />
    <Row spread="center" gap={24}>
      <Pic name="quality" w={120} h={120} />
      <Column gap={2} align="center">
        <Text text="坐骑属性提升" size={25} />
        <Text name="bonus" kind="head" size={46} color={GOOD} />
      </Column>
    </Row>
    <Text size={22} wrap text="· 四个部位洗练等级均达到精良以上，可觉醒“如虎添翼“效果，增加额外属性。" />
    <Column frame="inset" pad={[16, 20]} gap={12}>
      <Rule word="精良" gain="+5%" look="violet" />
      <Rule word="完美" gain="+10%" look="gold" />
      <Rule word="无双" gain="+15%" look="red" />
    </Column>
  </Window>
));
/**
 * Matches the middle tier: 10% belongs to 完美, whose tag is gold like this crest.
 */
export const sample = { quality: 'crest:坐骑:gold', bonus: '10%' };

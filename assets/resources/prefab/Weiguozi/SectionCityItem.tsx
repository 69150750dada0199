/*
 * Draws one stage on the chapter map: building, name sign, stars and a crossed-swords medal, with
 * a Button on the root. `stage` builds the data for such a node and is shared with the map page's
 * sample.
 */
import { Button, comp, prefab } from '@engine';
import { FULL, Pic, Row, StarRow, Text } from '@kit';
import { SectionCityItem } from '@script/view/Weiguozi/SectionCityItem';

export default prefab('prefab/Weiguozi/SectionCityItem', () => (
  <node name="SectionCityItem" w={230} h={236}>
    {comp(Button)}
    <SectionCityItem />
    <Pic name="chosen" {...FULL} />
    <Pic name="building" w={196} h={158} x={0} top={6} />
    <Row frame="sign" x={0} bottom={50} h={36} pad={[2, 16]}>
      <Text name="stageName" kind="light" size={20} />
    </Row>
    <StarRow name="stars" of={3} size={28} x={0} bottom={18} />
    <Pic name="mark" frame="medal:red" w={64} h={64} x={0} y={44}>
      <Pic frame="gi:crossed-swords/gold" w={42} h={42} />
    </Pic>
  </node>
));
/**
 * `building` and `chosen` have no frame in the layout, so the data supplies one; `mark` has a
 * fixed frame and needs just a boolean. stage(4, …, 2, true) gives wgz_jz4, 'chosen' and true,
 * whereas leaving out the last argument makes both flags false.
 */
export const stage = (number: number, stageName: string, stars: number, isChosen = false) => ({
  building: `Pve/weiguozi/wgz_jz${number}`,
  chosen: isChosen && 'chosen',
  mark: isChosen,
  stageName,
  stars,
});
export const sample = stage(4, '青龙无声殿', 2, true);

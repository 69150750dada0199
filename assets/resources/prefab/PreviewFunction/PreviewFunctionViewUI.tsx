/*
 * Builds the page that shows which functions open at which rank: a scene with the player's present
 * rank and a button to set out, above a ladder of item_system rows. Each row draws its own piece
 * of the ladder, and together the pieces read as one line.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListView, Page, Pic, Row, Scenery, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { PreviewFunctionViewUI } from '@script/view/preview/PreviewFunctionViewUI';
import item_system, { sample as row } from './item_system';

/**
 * The list gap has to stay 0. The bar in item_system is measured for rows that touch, and a gap
 * would break the line between two medals.
 */
export default prefab('prefab/PreviewFunction/PreviewFunctionViewUI', () => (
  <Page name="PreviewFunctionViewUI" title="前路" help={false} purse={<CurrencyBar />}>
    {comp(PreviewFunctionViewUI)}
    <Scenery view="dawn" h={200}>
      <Column left={32} top={24} gap={12} align="start">
        <Text kind="title" size={54} text="步步登高" />
        <Row frame="pill" pad={[4, 18]}>
          <Text kind="light" size={22} text="如今：" />
          <Text name="lab_lavel" kind="light" size={22} color="#ffd985" />
        </Row>
      </Column>
      <Pic frame="run:主公?sex=man&beard=none&camp=crimson" w={150} h={150} right={250} bottom={6} />
      <Btn name="btn_leaveFor" text="出征历练" look="red" right={28} bottom={28} />
    </Scenery>
    <ListView name="list" cell={item_system} gap={0} />
  </Page>
));
/**
 * At level 10 the marker stands on rung 9, since rung 11 is not reached yet. That row inherits way
 * 0.6 from the base sample, the passed rung has a full bar and the later ones have 0.
 */
export const sample = {
  lab_lavel: '县令（10级）',
  list: [
    { ...row, way: 1, btn_get: { text: '已领取', look: 'wood', gray: true } },
    { ...row, rung: '9', sp_cartoon: true, img_icon: 'banner:红颜:jade', lab_system: '红颜' },
    { ...row, rung: '11', way: 0, img_icon: 'banner:星图:blue', lab_system: '星图秘境' },
    { ...row, rung: '12', way: 0, img_icon: 'banner:矿脉:wood', lab_system: '国家矿脉' },
  ],
};

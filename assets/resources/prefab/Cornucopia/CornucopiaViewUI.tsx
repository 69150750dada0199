/*
 * The growth fund panel: a banner with the offer and its buy button, over a list of level rewards.
 * The price and the VIP level come from the shared rules, so the banner follows when those change.
 * CornucopiaViewUI sits on the root column, and item_task makes the rows.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Row, Scenery, Text } from '@kit';
import { GROWTH_FUND_PRICE, GROWTH_FUND_VIP } from '@script/names/enums/rules';
import { claimFace } from '@script/view/welfare/claimFace';
import { CornucopiaViewUI } from '@script/view/welfare/CornucopiaViewUI';
import item_task from './item_task';

/**
 * The condition has a name of its own so that it can be reached apart from the button below it.
 */
export default prefab('prefab/Cornucopia/CornucopiaViewUI', () => (
  <Column name="CornucopiaViewUI" {...FULL} gap={14}>
    {comp(CornucopiaViewUI)}
    <Scenery view="night:gold" h={330}>
      <Text kind="title" size={56} text="吞金神兽" left={32} top={20} />
      <Row left={32} top={100} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={21} text="投喂一次，宗门每有长进，便有厚报" />
      </Row>
      <Pic frame="mount:lion:whole:5" w={260} h={260} right={30} bottom={10} />
      <Column left={32} bottom={24} gap={8}>
        <Row name="condition" frame="pill" pad={[4, 18]} self="start">
          <Text kind="light" size={21} text={`VIP${GROWTH_FUND_VIP}可购买`} />
        </Row>
        <Btn name="feed" text="投喂" price={GROWTH_FUND_PRICE} coin="icon:仙玉" look="red" w={230} />
      </Column>
    </Scenery>
    <ListView name="list" cell={item_task} />
  </Column>
));
/**
 * Eight rewards for a player at level 11. The levels 5, 8 and 10 pass level <= 11 and the rest do
 * not, so claimFace gives the buttons both faces, its first argument being false throughout. The
 * count grows by 60 a row: 160 for the first, 160 + 60 * 7 = 580 for the last.
 */
export const sample = {
  list: [5, 8, 10, 12, 15, 18, 20, 25].map((level, i) => ({
    desc: `宗门等级达到${level}级`,
    level: `(11/${level})`,
    goods: [{ id: 10002, count: 160 + 60 * i }],
    take: claimFace(false, level <= 11),
  })),
};

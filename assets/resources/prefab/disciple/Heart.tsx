/*
 * Builds the page for studying books for one disciple: head and bookcase button on top, the
 * current book in the middle, and a card with progress, gains and the study action below. UIHeart
 * drives the page. The book is drawn by BookItem as a paged cell, and its sample is reused here.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Cost, GOOD, IconBtn, ListView, Page, Pic, Row, Section, Space, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { GeneralsHead } from '@script/view/disciple/heads';
import { HeartGainsTable } from '@script/view/disciple/HeartGains';
import { UIHeart } from '@script/view/disciple/UIHeart';
import BookItem, { sample as book } from './BookItem';

/**
 * Spreading the string yields one medal per character, five in all. The medals have no names, so
 * code that lights them has to go by their position under progress. The last row holds three
 * alternatives, unlockTip, finish and studyVss; they share one centred line, so those that don't
 * apply must be hidden.
 */
export default prefab('prefab/disciple/Heart', () => (
  <Page name="heart" title="研读兵书" help={false} frame="room:library" purse={<CurrencyBar />}>
    <UIHeart />
    <Row h={176} align="start">
      <GeneralsHead size={132} />
      <Space />
      <Column align="center" gap={2}>
        <IconBtn name="bookrackBtn" icon="gi:bookshelf/gold" text="书架" look="red" />
        <Text name="lbBooks" kind="number" />
      </Column>
    </Row>
    <ListView name="listBook" cell={BookItem} paged frame="" />
    <Card pad={[18, 26, 24, 26]} gap={14}>
      <Row gap={14}>
        <Text kind="head" size={24} text="研读进度" />
        <Row name="progress" grow={1} spread="around">
          {[...'一二三四五'].map(level => (
            <Pic frame="medal:gold" w={58} h={58}>
              <Text kind="number" font="body" size={24} text={level} y={1} />
            </Pic>
          ))}
        </Row>
      </Row>
      <Section text="研读效果" />
      <HeartGainsTable />
      <Row h={84} spread="center">
        <Text name="unlockTip" kind="head" size={24} />
        <Text name="finish" kind="head" size={26} color={GOOD} text="研读完成" />
        <Row name="studyVss" gap={22} spread="center">
          <Text text="消耗：" size={24} />
          <Cost name="cost" size={25} />
          <Btn name="studyBtn" text="研读" look="red" size="big" />
        </Row>
      </Row>
    </Card>
  </Page>
));
/**
 * Shows the state where study is possible: unlockTip and finish are off, and the 86 owned cover
 * the 40 needed. HeartGainsTable has no name here and its data goes under gains, unlike the named
 * tables of BookcaseView.
 */
export const sample = {
  generalsHead: { employeeId: 20201, qualityLevel: 5, star: 7 },
  lbBooks: '+3',
  listBook: [book],
  gains: { attack: 12, intelligence: 9, magic: 6, hp: 10 },
  unlockTip: false,
  finish: false,
  cost: { art: 'icon:悟道残卷', have: 86, need: 40 },
};

/*
 * Lays out the great hall page: a scene, a card with the player's particulars in two columns, and
 * five rows that lead on to other matters. BasilikaView sits on the page root, and the named lines
 * and rows are what it can tell apart. The names manor and yield occur both in playerInfo and in
 * entries, so a node must be sought through its parent.
 */
import { Button, comp, prefab } from '@engine';
import { Card, Column, ListRow, Medal, Page, Pic, Row, Scenery, StatRow, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { BasilikaView } from '@script/view/building/BasilikaView';

/**
 * Called as a plain function rather than used as a tag, which keeps the eight lines of the card
 * short.
 */
const Line = (name: string, text: string) => <StatRow name={name} text={text} />;
/**
 * The Button sits on the row itself, so the whole width takes the tap; the caret at the end is a
 * mere picture. The name tells one way from another, the icon and both texts being fixed.
 */
const Way = (name: string, icon: string, text: string, note: string) => (
  <ListRow name={name} h={112}>
    {comp(Button)}
    <Medal icon={icon} look="red" w={76} />
    <Column gap={4} grow={1}>
      <Text kind="head" size={26} text={text} />
      <Text kind="small" text={note} />
    </Column>
    <Pic frame="caret:wood" w={30} h={30} />
  </ListRow>
);

export default prefab('prefab/Basilika/BasilikaView', () => (
  <Page name="basilika" title="君王殿" purse={<CurrencyBar />}>
    <BasilikaView cache />
    <Scenery view="dawn:bare" grow={1}>
      <Pic frame="building:great-hall:3" w={430} h={320} x={0} bottom={0} />
    </Scenery>
    <Card>
      <Row name="playerInfo" gap={48}>
        <Column grow={1} gap={12}>
          {Line('name', '名称')}
          {Line('group', '联盟')}
          {Line('official', '官职')}
          {Line('manor', '封地')}
        </Column>
        <Column grow={1} gap={12}>
          {Line('id', '编号')}
          {Line('job', '职位')}
          {Line('knighthood', '爵位')}
          {Line('yield', '总产量')}
        </Column>
      </Row>
    </Card>
    <Column name="entries" gap={8}>
      {Way('economy', 'gi:anvil/gold', '经济建设', '工坊、铸币厂、码头与陶坊，铜币之源')}
      {Way('resource', 'gi:wood-pile/gold', '资源建设', '农田、伐木场、采石场与铁矿场')}
      {Way('manor', 'gi:tower-flag/gold', '封地建设', '攻下的大城，皆可建为封地')}
      {Way('officials', 'gi:scroll-quill/gold', '官员委任', '人尽其才，产量自增')}
      {Way('yield', 'gi:abacus/gold', '产量统计', '一分一毫，皆有出处')}
    </Column>
  </Page>
));
/**
 * Six of the eight lines; the sample adds manor and yield.
 */
const LINES = {
  name: '云中鹤',
  id: '101001',
  group: '凌霄盟',
  job: '盟主',
  official: '里正',
  knighthood: '亭侯',
};
/**
 * Nested under playerInfo so that manor and yield reach the card's lines and not the entry rows of
 * the same names.
 */
export const sample = { playerInfo: { ...LINES, manor: '2', yield: '1280/秒' } };

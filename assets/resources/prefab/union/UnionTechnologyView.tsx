/*
 * Lays out the union's arts as a strip with the union level above a list of arts. Cell and example
 * rows both come from unionTechnologyItem, so they stay in step with each other.
 */
import { prefab } from '@engine';
import { ListView, Page, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { UnionTechnologyView } from '@script/view/union/UnionTechnologyView';
import unionTechnologyItem, { art } from './unionTechnologyItem';

export default prefab('prefab/union/UnionTechnologyView', () => (
  <Page
    name="UnionTechnologyView"
    title="联盟技艺"
    frame="room:library"
    purse={<CurrencyBar ids={[CCYID.xmgx, CCYID.JADE]} />}
  >
    <UnionTechnologyView />
    <Row frame="strip" h={50} pad={[0, 26]}>
      <Text name="sociatyLv" kind="light" size={23} />
      <Space />
      <Text kind="light" size={20} text="一人研习，全盟受益" />
    </Row>
    <ListView name="list" cell={unionTechnologyItem} gap={10} frame="" />
  </Page>
));
/**
 * The last argument of art is the bonus of the next level, above the one in the text: 强兵之术 goes
 * from 4% to 5%, 仓廪之术 from 8% to 10%.
 */
export const sample = {
  sociatyLv: '联盟等级:4',
  list: [
    art('强兵之术', 'kj_gongji', '武力加成+4%', 5),
    art('运筹之术', 'kj_baoji', '智力加成+3%', 4),
    art('固阵之术', 'kj_fangyu', '统率加成+3%', 4),
    art('生财之术', 'kj_chanliang', '铜币产量+6%', 8),
    art('仓廪之术', 'kj_caiji', '仓库容量+8%', 10),
  ],
};

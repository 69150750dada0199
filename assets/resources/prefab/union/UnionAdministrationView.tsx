/*
 * Builds the alliance management page from three panels, for information, members and recruitment,
 * switched by one tab strip. The panels carry their own scripts, while the page script sits beside
 * the tabs. Panel gives the three the same place, and the samples at the end open the page on
 * different tabs.
 */
import { comp, prefab, type Child } from '@engine';
import { Btn, Card, Column, HeadRow, ListView, Page, Row, Section, Space, Tabs, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { recruitmentManagement } from '@script/view/union/recruitmentManagement';
import { UnionAdministrationView } from '@script/view/union/UnionAdministrationView';
import { UnionFlag } from '@script/view/union/UnionFlag';
import { UnionInformation } from '@script/view/union/UnionInformation';
import { unionMember } from '@script/view/union/unionMember';
import journalItem from './journalItem';
import memberItem, { member } from './memberItem';
import recruitmentManagementItem, { applicant } from './recruitmentManagementItem';

/**
 * Zero insets stretch the panel over its parent, so the three lie on top of one another and need
 * the tabs to show one at a time. The top inset of 12 keeps a gap below the tab strip.
 */
const Panel = ({ name, children }: { name: string; children?: Child }) => (
  <Column name={name} gap={12} left={0} right={0} top={12} bottom={0}>
    {children}
  </Column>
);
/**
 * One entry makes a whole row: notice gives a text node called notice and a button called
 * change_notice. The order here is also the order on screen.
 */
const TEXTS: [name: string, caption: string][] = [
  ['notice', '联盟公告：'],
  ['qq', '联盟Q群：'],
  ['wx', '盟主微信：'],
];
/** before the name of a text: the button that changes it */
const CHANGE = 'change_';

/**
 * The script receives change_notice, change_qq and change_wx, built from the same list and prefix
 * as the buttons below, so the two sides cannot drift apart. Captions have a fixed width of 112 to
 * make the values start in one column, and long values wrap.
 */
const Information = () => (
  <Panel name="information">
    <UnionInformation changeButton={TEXTS.map(([name]) => CHANGE + name)} />
    <Card gap={14}>
      <Row gap={20}>
        <UnionFlag size={104} />
        <Column gap={6} grow={1}>
          <Row>
            <Text name="theName" kind="head" size={32} />
            <Space />
            <Btn name="rename" text="改名" size="small" look="wood" w={104} />
          </Row>
          <Text name="allyLeader" />
          <Row gap={40}>
            <Text name="lv" />
            <Text name="num" />
          </Row>
        </Column>
      </Row>
      {TEXTS.map(([name, caption]) => (
        <Row gap={4}>
          <Text kind="small" size={21} text={caption} w={112} />
          <Text name={name} size={21} wrap grow={1} />
          <Btn name={CHANGE + name} text="修改" size="small" look="wood" w={104} h={56} />
        </Row>
      ))}
    </Card>
    <Section text="联盟日志" />
    <ListView name="journal" cell={journalItem} gap={2} pad={10} empty="盟中尚无大事" />
    <Btn name="exit" text="退出联盟" look="wood" self="center" />
  </Panel>
);
/**
 * The heading gives 状态 a width of 240, so the status part of memberItem has to line up with it.
 */
const Members = () => (
  <Panel name="members">
    {comp(unionMember)}
    <HeadRow cells={[['成员信息'], ['状态', 240]]} />
    <ListView name="memberList" cell={memberItem} gap={6} />
  </Panel>
);
/**
 * The two buttons stand outside the ListView, so they stay in place while the applicants scroll.
 */
const Recruitment = () => (
  <Panel name="recruitment">
    {comp(recruitmentManagement)}
    <ListView
      name="applicants"
      cell={recruitmentManagementItem}
      gap={6}
      empty="主公，现在暂时 还没有入团申请。"
    />
    <Row spread="around">
      <Btn name="clear" text="清空列表" look="wood" />
      <Btn name="setting" text="招募设置" look="jade" />
    </Row>
  </Panel>
);

/**
 * Tabs match the children of pages by position, counted from zero: 0 is information, 1 members, 2
 * recruitment.
 */
export default prefab('prefab/union/UnionAdministrationView', () => (
  <Page name="UnionAdministrationView" title="联盟管理" help={false} purse={<CurrencyBar />}>
    <UnionAdministrationView />
    <Tabs name="tgTab" items={['联盟信息', '联盟成员', '招募管理']} panels="pages" />
    <node name="pages" grow={1}>
      <Information />
      <Members />
      <Recruitment />
    </node>
  </Page>
));
const log = (MD: string, str: string) => ({ MD, str });
/**
 * The journal runs from newest to oldest: 12:10 and 11:30 on one day, then 20:04 on the day
 * before.
 */
export const sample = {
  flag: { icon: 3, sign: '青' },
  theName: '青云盟',
  allyLeader: '盟主：顾长风',
  lv: '等级：4',
  num: '人数：22/33',
  notice: '戌时议事，首领一关都别落下。新人先去捐献堂认个门。',
  qq: '未填写',
  wx: '未填写',
  journal: [
    log('5月6日', '12:10　<color=#399400>沈清歌</color>进行了<color=#AC8717>中级建设</color>'),
    log('5月6日', '11:30　<color=#399400>裴无咎</color>加入联盟'),
    log('5月5日', '20:04　<color=#399400>柳如初</color>被提拔为<color=#DD5715>副盟主</color>'),
  ],
};
/**
 * Opens on the members, with one row for each of three ranks.
 */
export const people = {
  tgTab: 1,
  memberList: [
    member('顾长风', 1009, { text: '盟主', look: 'red' }, '在线', false),
    member('沈清歌', 1010, { text: '副盟主', look: 'violet' }, '在线', true),
    member('裴无咎', 1003, { text: '成员', look: 'gray' }, '2小时前', false),
  ],
};
/**
 * Index 2 opens the recruitment panel, the one that holds the applicants list.
 */
export const applying = {
  tgTab: 2,
  applicants: [applicant('柳如初', 1004), applicant('上官问天', 1007)],
};

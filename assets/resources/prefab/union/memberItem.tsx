/*
 * One row of the member list, with avatar, name, post and either the combat strength or a menu of
 * actions. The menu shares a column with the strength row and starts inactive, so the two take
 * turns in the same place.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Tag, Text, type TagLook } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { memberItem } from '@script/view/union/memberItem';

export default prefab('prefab/union/memberItem', () => (
  <ListRow name="memberItem" h={126} pad={[8, 16, 12, 20]} gap={20}>
    {comp(memberItem)}
    <PlayerHead name="avatar" size={76} />
    <Column gap={6} grow={1}>
      <Row gap={10}>
        <Text name="playerName" kind="head" size={25} />
        <Tag name="unionPosition" />
      </Row>
      <Row name="strength" gap={6}>
        <Pic frame="gi:crossed-swords/gold" w={26} h={26} />
        <Text name="power" kind="value" size={21} />
      </Row>
      <Row name="menu" gap={8} active={false}>
        <Btn name="handOver" text="转让盟主" size="small" look="gold" w={128} />
        <Btn name="kick" text="踢出联盟" size="small" look="red" w={128} />
        <Btn name="viceLeader" text="任命副盟主" size="small" look="jade" w={142} />
      </Row>
    </Column>
    <Text name="lastOnline" size={21} />
    <Btn name="manageButton" text="管理" size="small" look="wood" w={96} />
  </ListRow>
));
/**
 * menu chooses between two looks: when true, the strength row and the last-online text are false
 * and the action buttons show; when false, it is the other way round. The sample passes 在线 but has
 * its menu open, so that text is dropped.
 */
export const member = (
  playerName: string,
  headId: number,
  unionPosition: { text: string; look: TagLook },
  lastOnline: string,
  menu: boolean,
) => ({
  avatar: { headId, headFrameId: 2001 },
  playerName,
  unionPosition,
  power: '4862310',
  lastOnline: menu ? false : lastOnline,
  strength: !menu,
  menu,
});
export const sample = member('沈清歌', 1010, { text: '副盟主', look: 'violet' }, '在线', true);

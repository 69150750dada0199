/*
 * Draws one open feast in the list: host, kind of feast, mood, head count, time left and a button
 * to join. The exported feast helper produces data under the same names, for this sample and for
 * GoPartyPanel.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Rich, Row, Text, Timer } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { parseMinuteStr } from '@script/utils/durations';
import { GoPartyItem } from '@script/view/feast/GoPartyItem';

export default prefab('prefab/activity/feast/GoPartyItem', () => (
  <ListRow name="GoPartyItem" h={138}>
    <GoPartyItem />
    <PlayerHead name="sp_icon" size={84} />
    <Column grow={1} gap={8} align="start">
      <Row gap={12}>
        <Text name="label_name" kind="head" size={25} />
        <Text name="label_partyName" size={22} color="#a32c16" bold />
      </Row>
      <Row gap={18}>
        <Rich name="label_hold" size={22} color="#5b3a1c" />
        <Row gap={6}>
          <Pic frame="gi:three-friends/wood" w={26} h={26} />
          <Text name="label_people" size={22} />
        </Row>
      </Row>
      <Row gap={6}>
        <Pic frame="gi:sands-of-time/wood" w={24} h={24} />
        <Timer name="label_time" size={21} format={parseMinuteStr} />
      </Row>
    </Column>
    <Btn name="btn_goParty" text="赴宴" look="red" size="small" w={150} />
  </ListRow>
));
/**
 * The portrait is picked from the value so that rows differ: 743 % 7 = 1 gives head 1002, while
 * 504 % 7 = 0 gives 1001. Two values with the same remainder share a head, and the player id is
 * the same for every host.
 */
export const feast = (host: string, party: string, people: string, value: number, time: number) => ({
  label_name: host,
  label_partyName: party,
  label_hold: `人气：<color=#2f8f3a>+${value}</color>`,
  label_people: people,
  label_time: time,
  btn_goParty: '赴宴',
  sp_icon: { id: 100_001, name: host, headId: 1001 + (value % 7) },
});
export const sample = feast('顾长风', '国公宴', '23/50', 743, 754);

/*
 * Lets the player leaf through the official ranks, one OfficialItem per page, by a horizontal
 * paged list with two arrow buttons.
 */
import { comp, List, prefab } from '@engine';
import { FULL, Page, RoundBtn, Turner } from '@kit';
import { GroupOfficialView } from '@script/view/player/GroupOfficialView';
import OfficialItem, { sample as grade } from './OfficialItem';

/**
 * Turner finds its list and buttons through the strings grades, prevBtn and nextBtn, so they must
 * match the node names below it.
 */
export default prefab('prefab/role/GroupOfficial', () => (
  <Page name="GroupOfficial" title="官职" help={false} frame="room:palace">
    <GroupOfficialView />
    <node grow={1}>
      <Turner view="grades" back="prevBtn" next="nextBtn" />
      <node name="grades" {...FULL}>
        {comp(List, { cell: OfficialItem, paged: true, axes: 'x' })}
      </node>
      <RoundBtn name="prevBtn" sign="left" left={-8} />
      <RoundBtn name="nextBtn" sign="right" right={-8} />
    </node>
  </Page>
));
/**
 * Two copies of the item's own sample give the list a second page to turn to.
 */
export const sample = { grades: [grade, grade] };

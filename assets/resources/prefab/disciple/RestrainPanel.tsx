/*
 * Shows which troop type beats which, first as a row of icons joined by carets, then as rich text.
 */
import { prefab } from '@engine';
import { Inset, Pic, Rich, Row, Window } from '@kit';
import { RestrainPanel } from '@script/view/disciple/RestrainPanel';

/** each is stronger than the one to its right, and the last than the first */
const CYCLE = ['bow', 'ride', 'shield', 'bow'];

/**
 * The bow stands at both ends to close the circle. Place 0 yields null instead of a caret, so four
 * icons get three carets between them.
 */
export default prefab('prefab/disciple/RestrainPanel', () => (
  <Window name="RestrainPanel" title="武将克制" w={620}>
    <RestrainPanel quickClose />
    <Row spread="center" gap={14} pad={[14, 0]}>
      {CYCLE.flatMap((arms, place) => [
        place ? <Pic frame="caret:gold" w={34} h={34} /> : null,
        <Pic frame={`Common/${arms}`} w={82} h={82} />,
      ])}
    </Row>
    <Inset pad={[20, 24]}>
      <Rich name="lbRules" size={26} align="center" />
    </Inset>
  </Window>
));
/**
 * The shield icon stands for all infantry, which the last sentence of the text spells out.
 */
export const sample = {
  lbRules:
    '<color=#C8502A>弓兵</c>克骑兵，<color=#C8502A>骑兵</c>克步兵，<color=#C8502A>步兵</c>克弓兵。<br>盾兵、枪兵皆为步兵。',
};

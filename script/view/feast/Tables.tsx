// Those who are at a feast: the host at the head of the hall, his guests at two long tables.
import { Button, comp, Component, type Node, refs, tween } from '@engine';
import { Pic, Row, Text, type Place } from '@kit';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { gather, PlayerFigure } from '../../ui/PlayerFigure';

/** degrees, and seconds from one side to the other */
const SWAY = 2.5,
  BEAT = 1.4;

/** somebody who is merry, and can't sit quite still */
class Guest extends PlayerFigure {
  onLoad() {
    super.onLoad();
    const figure = this.node.find('figure')!,
      // no two beside each other keep the same time
      beat = BEAT + 0.23 * this.node.parent!.children.indexOf(this.node);
    tween(figure)
      .set({ angle: -SWAY })
      .to(beat, { angle: SWAY }, 'sineInOut')
      .to(beat, { angle: -SWAY }, 'sineInOut')
      .forever();
  }
}

/** Places without a guest are empty. `ref(Table)` */
export class Table extends Component {
  private people = refs(Guest);

  set value(guests: readonly PlayerInfoVo[]) {
    gather(this.people, guests);
  }
}

/** what the table hides of him can't be tapped */
const Seat = (props: Place) => (
  <node w={126} h={126} active={false} {...props}>
    {comp(Button)}
    <Pic name="figure" w={188} h={188} x={0} bottom={-64} />
    <Row frame="pill" pad={[1, 12]} x={0} top={-14}>
      <Text name="guestName" kind="number" font="body" size={21} />
    </Row>
    {comp(Guest)}
  </node>
);
export const LongTable = (props: Place) =>
  (
    <node w={680} h={276} {...props}>
      {comp(Table)}
      <Row name="people" left={10} right={10} top={0} h={126} gap={4} spread="center">
        {[1, 2, 3, 4, 5].map(place => (
          <Seat name={`people${place}`} />
        ))}
      </Row>
      <Pic frame="room:feast-table" w={680} h={150} x={0} bottom={0} />
    </node>
  ) as Node;
/** the host, who has risen to greet everybody */
export const HighSeat = (props: Place) =>
  (
    <node w={126} h={126} {...props}>
      {comp(Table)}
      <Row name="people" x={0} y={0}>
        <Seat name="people1" />
      </Row>
    </node>
  ) as Node;

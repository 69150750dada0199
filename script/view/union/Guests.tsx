// Members who are in the hall, and what they say to each other.
import { Button, comp, Component, Node, ref, refs } from '@engine';
import { Bubble, Pic, Row, Text, Words, type Place } from '@kit';
import type { ChatLine } from '../../data/chat/ChatLine';
import { richWords } from '../../data/chat/words';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { gather, PlayerFigure } from '../../ui/PlayerFigure';

/** seconds for which words hang in the air */
const SPEECH = 5;

class Guest extends PlayerFigure {
  private said = ref(Words);

  onLoad() {
    super.onLoad();
    this.said.node.active = false;
  }
  say(words: string) {
    this.said.value = words;
    this.said.node.active = true;
    this.unschedule(this.hush);
    this.once(this.hush, SPEECH);
  }
  private hush() {
    this.said.node.active = false;
  }
}

export class Guests extends Component {
  private guests = refs(Guest);

  /** whoever comes first stands before the throne */
  set value(members: readonly PlayerInfoVo[]) {
    gather(this.guests, members);
  }
  /** false for a line of somebody who isn't here */
  say({ worldPlayer, content }: ChatLine) {
    const guest = this.guests.find(({ node, who }) => node.active && who?.id === worldPlayer?.id);
    guest?.say(richWords(content));
    return !!guest;
  }
}

/** where they stand, from the throne to the door: the nearer, the larger */
const PLACES: [x: number, y: number, size: number][] = [
  [0, 170, 1],
  [-148, 80, 1.1],
  [148, 80, 1.1],
  [-222, -58, 1.24],
  [222, -58, 1.24],
  [-92, -170, 1.38],
  [92, -170, 1.38],
];
/** `ref(Guests)` */
export const HallGuests = (props: Place) =>
  (
    <node name="guests" {...props}>
      {comp(Guests)}
      {PLACES.map(([x, y, scale], place) => (
        <node name={`guest${place}`} x={x} y={y} w={130} h={190} scale={scale} z={place} active={false}>
          {comp(Button)}
          <Pic name="figure" w={150} h={150} x={0} bottom={26} />
          <Row frame="pill" pad={[2, 14]} x={0} bottom={0}>
            <Text name="guestName" kind="number" font="body" size={18} />
          </Row>
          <Bubble
            name="said"
            look="down"
            x={0}
            bottom={168}
            // nothing stands beside the throne, but the notice hangs over it
            {...(place ? { w: 230, lines: 3 } : { w: 400, lines: 2 })}
          />
          {comp(Guest)}
        </node>
      ))}
    </node>
  ) as Node;

// An errand for disciples: whom it asks for, and the seats of those who are sent.
import { bind, Button, comp, Label, Node, ref, refs, Sprite } from '@engine';
import { Column, Each, Pic, Row, RowOf, Text, type Place } from '@kit';
import { conditionsMet } from '../../data/building/dispatch';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { Face } from './DiscipleFace';
import { DispatchSeat } from './DispatchSeat';

/**
 * Both the length of the team and the number of stars that ErrandPanel builds, so no more than
 * five conditions can show a star.
 */
const SEATS = 5;
/** what tables of events say about one */
interface Task {
  emp_content: string;
  emp_num: number;
  emp_conditions: string;
}

/**
 * Holds the team of one errand and redraws it after each choice. begin has to run before anything
 * is drawn, since draw and showConditions read the task that it stores.
 */
export class Errand extends ResKeeper {
  private recommend = ref(Label);
  private degree = ref(Node);
  private stars = refs(Sprite);
  private seats = ref(Each);
  private task!: Task;
  /** always five ids, 0 where nobody sits */
  team: number[] = [];

  onLoad() {
    // The list that a seat opens answers through this event, with the disciple and the seat that
    // was passed to it.
    EventMgr.addEventListener(GameEvent.CHALLENGE_SELECT_DIZI, (_, choice) => this.onSeated(choice), this);
  }
  begin(task: Task) {
    this.task = task;
    // All five places are filled even if the task seats fewer, so the team keeps its length and
    // places beyond emp_num stay 0.
    this.team = Array(SEATS).fill(0);
    this.recommend.text = task.emp_content;
    this.draw();
  }
  /** They set out, and after a while it is told who they were. */
  send(tell: (team: number[]) => void) {
    // onSeated writes into the team in place, so a copy is taken: what is told later is the team
    // as it was when they set out.
    const team = [...this.team];
    uiManager.open(UIID.UILoading, () => tell(team));
  }
  private draw() {
    // The callback is set before the count, so that seats made or redrawn by the count find it.
    this.seats.onChild = (seat, place) => this.drawSeat(seat, place);
    // A task for 3 shows three seats, one for 8 still only five.
    this.seats.count = Math.min(SEATS, this.task.emp_num);
    this.showConditions();
  }
  private drawSeat(seat: Node, place: number) {
    seat.get(DispatchSeat)!.value = this.team[place]!;
    seat.get(Button)!.onTap = () => uiManager.open(UIID.UIChallengeSendDiziList, [this.team, place]);
  }
  private onSeated({ discipleId, idx }: { discipleId: number; idx: number }) {
    this.team[idx] = discipleId;
    this.draw();
  }
  /** a star for each condition, in colour for as many as somebody meets */
  private showConditions() {
    // One entry for each condition, true where it is met. With three conditions of which two are
    // met, count is 2: the first two stars are coloured, the third is off and the last two are
    // hidden. Coloured stars tell how many are met, not which ones.
    const met = conditionsMet(this.task.emp_conditions, this.team),
      count = met.filter(Boolean).length;
    // A task without conditions hides the whole degree, caption included.
    this.degree.active = met.length > 0;
    this.stars.forEach((star, place) => {
      star.node.active = place < met.length;
      star.frame = place < count ? 'star' : 'star:off';
    });
  }
}

const Seat = () => (
  <node name="seat" w={116} h={134}>
    {comp(Button)}
    {comp(DispatchSeat)}
    <Face x={0} y={0} />
    <node name="empty" w={116} h={134} x={0} y={0}>
      <Pic frame="cell:empty" w={104} h={104} top={0} />
      <Pic frame="round:plus" w={54} h={54} top={25} />
      <Text kind="small" text="添加武将" bottom={0} />
    </node>
  </node>
);
/** `ref(Errand)` */
export const ErrandPanel = (place: Place) =>
  bind(
    (
      <Column name="errand" gap={10} align="center" {...place}>
        {comp(Errand)}
        <Row gap={20}>
          <Text name="recommend" />
          <Row name="degree" gap={6}>
            <Text text="完成度:" />
            <Row name="stars" gap={0}>
              {Array.from({ length: SEATS }, () => (
                <Pic frame="star:off" w={30} h={30} />
              ))}
            </Row>
          </Row>
        </Row>
        <RowOf name="seats" gap={8} of={() => bind(Seat() as Node)} />
      </Column>
    ) as Node,
  );

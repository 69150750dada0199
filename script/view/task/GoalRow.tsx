// Something to do, in one line: what it is, how far the player has come, what it brings, and the button that leads
// there or takes the reward. Tasks, carnivals and competitions show their goals like this.
import { Button, comp, type Ctor, Label, type Node, Progress, ref, Sprite } from '@engine';
import { Bar, Btn, Column, effect, Face, ListRow, Pic, play, Row, Tag, Tagged, Text } from '@kit';
import type { FaceData } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { AppConst } from '../../names/AppConst';
import { Phrase, TaskStatus } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { leaveFor } from '../../screens/ways';
import { GoodsRow, TsLayout } from '../../ui/widgets';

const FACES: Record<TaskStatus, FaceData> = {
  [TaskStatus.Ongoing]: { text: '前往', look: 'jade', gray: false, dot: false },
  [TaskStatus.Completed]: { text: '领取', look: 'red', gray: false, dot: true },
  [TaskStatus.Received]: { text: '已领取', look: 'wood', gray: true, dot: false },
  [TaskStatus.Unlocked]: { text: '未解锁', look: 'wood', gray: true, dot: false },
};

const NO_MEDAL = '-1';

/** Brings the player to the function where something is done; what comes with the time has none. */
export function goTo(place: number, from?: UIID) {
  const row = ConfigHelper.getFunctionConfig(place);
  if (row) leaveFor(place, from);
  else tell(Phrase.GoalAhead);
}

interface Goal {
  name: string;
  /** a second line */
  note?: string;
  /** what it brings besides the goods */
  score?: string;
  now: number;
  need: number;
  ids: string;
  nums: string;
  status: TaskStatus;
  /** the function where it is done, if there is one */
  place: number;
}

export abstract class GoalRow extends ResKeeper {
  private icon = ref(Sprite);
  /** the medal where the function has none of its own */
  private plain?: string;
  private task_name = ref(Label);
  private task_desc = ref(Label);
  private lively = ref(Tagged);
  private progr = ref(Progress);
  private rewards = ref(TsLayout);
  btn = ref(Button);
  /** what the button says when the reward waits */
  protected claimWord = FACES[TaskStatus.Completed].text;
  /** the screen that the player leaves on his way to the goal */
  from?: UIID;

  protected show({ name, note = '', score = '', now, need, ids, nums, status, place }: Goal) {
    const row = ConfigHelper.getFunctionConfig(place);
    this.plain ??= this.icon.frame;
    if (row && row.icon !== NO_MEDAL) this.setSprite(AppConst.iconFunctionPath + row.icon, this.icon);
    else this.icon.frame = this.plain;
    this.task_name.text = name;
    this.task_desc.text = note;
    this.task_desc.node.active = !!note;
    this.lively.node.active = !!score;
    this.lively.value = score;
    this.progr.value = [now, need];
    this.rewards.data = getRewards(ids, nums);
    this.btn.enabled = true;
    this.btn.node.get(Face)!.value = this.faceOf(status, place);
    this.btn.onTap = () => this.onBtn(status, place);
  }
  /** A goal that is reached by itself has no way that leads there: its button shows the reward, in gray. */
  private faceOf(status: TaskStatus, place: number): FaceData {
    const isAhead = status === TaskStatus.Ongoing && place < 0;
    if (!isAhead && status !== TaskStatus.Completed) return FACES[status];
    return { ...FACES[TaskStatus.Completed], text: this.claimWord, gray: isAhead, dot: !isAhead };
  }
  protected abstract claim(): Request | undefined;

  private onBtn(status: TaskStatus, place: number) {
    if (status === TaskStatus.Unlocked) TipsMgr.showTips('任务尚未解锁！');
    else if (status === TaskStatus.Completed) this.take();
    else if (status === TaskStatus.Ongoing) this.go(place);
  }
  protected go(place: number) {
    goTo(place, this.from);
  }
  /** the next list draws the row anew */
  private take() {
    const { btn, node } = this,
      revive = () => (btn.enabled = true);
    btn.enabled = false;
    play(node, effect('shine', { w: node.w, h: node.h }));
    if (!this.claim()?.failed(revive)) revive();
  }
}

/** `<GoalLine of={TaskRow} />`. It shows the medal of the function where the goal is reached, or else `icon`. */
export const GoalLine = ({ of, icon = 'crest:任务:wood' }: { of: Ctor<GoalRow>; icon?: string }) =>
  (
    <ListRow>
      {comp(of)}
      <Pic name="icon" frame={icon} w={76} h={76} />
      <Column grow={1} gap={7}>
        <Row gap={8}>
          <Text name="task_name" kind="head" size={23} />
          <Tag name="lively" look="gold" />
        </Row>
        <Text name="task_desc" kind="small" />
        <Bar name="progr" h={21} />
      </Column>
      <GoodsRow name="rewards" size={68} gap={6} />
      <Btn name="btn" size="small" w={116} />
    </ListRow>
  ) as Node;

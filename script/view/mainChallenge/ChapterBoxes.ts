/*
 * Draws one chapter's banner, name, percentage and boxes from the campaign's record, and claims a
 * box that is ready. `follow` takes in the chapter in which the player fights, the arrows step to
 * a neighbour, and both end in `show`, which redraws everything from `chapter`. Filling `lyBox`
 * there leads to `onBoxRender`, and a tap on a box to `onBtnBox`. A claim writes the new state
 * into the record once it is answered, then calls `show` again.
 */
import { Button, Label, type Node, Progress, ref, setGray, Sprite, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { guides } from '../../data/guide/GuideModel';
import { BOX, campaign } from '../../data/mainChallenge/MainChallengeModel';
import { prizeOf } from '../../data/mainChallenge/march';
import { GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { TsLayout } from '../../ui/widgets';

/** `type` of the campaign's chapters */
const CAMPAIGN = 4;

/** A chapter's name and the five boxes along its way. The player may leaf through the chapters reached so far. */
export class ChapterBoxes extends ResKeeper {
  private scroll = ref(Sprite);
  private lbTitle = ref(Label);
  private percent = ref(Label);
  private pbBox = ref(Progress);
  lyBox = ref(TsLayout);
  private nodeLeft = ref(Button);
  private nodeRight = ref(Button);
  /** the chapter that is shown, and the one in which the player fights */
  private chapter = 0;
  /**
   * `MainChallenge.open` sets it back to 0, so the next `follow` sees a change and drops the
   * chapter that was leafed to.
   */
  current = 0;

  onLoad() {
    this.lyBox.renderEvent = (box, state: string, place) => this.onBoxRender(box, state, place);
    this.nodeLeft.onTap = () => this.onBtnLeftRight(-1);
    this.nodeRight.onTap = () => this.onBtnLeftRight(1);
  }
  private get row() {
    return ConfigHelper.getChapterConfig(this.chapter)!;
  }

  /** Where the player has leafed stays open until he comes to another chapter. */
  follow(current: number) {
    // With `current` 7 and `chapter` 5, `follow(7)` redraws 5, while `follow(8)` jumps to 8. The
    // comparison needs the old `current`, which is why it is written afterwards.
    this.show(current === this.current ? this.chapter : current);
    this.current = current;
  }
  private show(chapter: number) {
    this.chapter = chapter;
    const record = campaign().recordOf(chapter);
    this.scroll.frame = `chapter-banner:${chapter}`;
    this.lbTitle.text = this.row.name;
    this.percent.text = `${record.percent}%`;
    this.pbBox.progress = record.percent / 100;
    this.lyBox.data = record.boxInfo;
    this.showArrows();
  }
  private showArrows() {
    const chapters = [...campaign().chapterMap.keys()],
      hasBox = (chapter: number) => {
        const record = campaign().chapterMap.get(chapter);
        return !!record && campaign().hasBox(record);
      };
    this.nodeLeft.node.active = this.chapter !== chapters[0];
    this.nodeRight.node.active = this.chapter !== chapters.at(-1);
    // A neighbour without a record counts as having no box, so its dot stays off.
    this.nodeLeft.node.find('dot')!.active = hasBox(this.chapter - 1);
    this.nodeRight.node.find('dot')!.active = hasBox(this.chapter + 1);
  }
  private onBtnLeftRight(step: number) {
    const chapters = ConfigManager.getConfig('ChapterConfig')!.filter(({ type }) => type === CAMPAIGN),
      next = this.chapter + step;
    // The rows must be in ascending order and their ids without gaps, since the step is simply
    // added to the id.
    if (next >= chapters[0]!.id && next <= chapters.at(-1)!.id) this.show(next);
  }

  private onBoxRender(box: Node, state: string, place: number) {
    const isReady = state === BOX.ready,
      chest = box.find('chest')!;
    box.name = `${place}`;
    if (!place) guides().rgMainBtn(GuideBtnEnums.mainLineGift, box);
    // The handler keeps the state of this rendering, so a changed box behaves differently only
    // once it is rendered again.
    box.get(Button)!.onTap = () => this.onBtnBox(state, place);
    // Places count from 0: the first box reads 20%, the fifth 100%.
    box.find('share')!.get(Label)!.text = `${(place + 1) * 20}%`;
    this.setCommonSprite(
      chest.get(Sprite)!,
      state === BOX.taken ? 'baoxiang_open' : 'baoxiang',
      'MainChallenge',
      'mainHall/',
    );
    setGray(chest, state === BOX.closed, false);
    box.find('light')!.active = box.find('dot')!.active = isReady;
    // The box may still be swinging from an earlier rendering; without the stop and the reset it
    // could stay tilted or swing after it was taken.
    chest.stop();
    chest.angle = 0;
    if (isReady)
      tween(chest).wait(0.9).to(0.08, { angle: 8 }).to(0.16, { angle: -8 }).to(0.08, { angle: 0 }).forever();
  }
  /** A box that is ready is claimed, any other shows what it holds. */
  private onBtnBox(state: string, place: number) {
    // The box's place picks its point from the list: in `11|14|17`, place 1 gives 14.
    const point = Number(this.row.points_ids.split('|')[place]);
    if (state !== BOX.ready) return uiManager.open(UIID.UICommonRewardPreview, prizeOf(this.chapter, point));
    // Kept for the answer, as the player may have leafed on by then: the box is marked in the
    // claimed chapter, while `show` redraws the one in view.
    const { chapter } = this;
    campaign()
      .ReceiveChapterReward(chapter, place)
      ?.answered(() => {
        TipsMgr.showTips('领取成功！');
        campaign().recordOf(chapter).boxInfo[place] = BOX.taken;
        campaign().updateRedPoints();
        this.show(this.chapter);
      }, this);
  }
}

import { Label, Node, ref, RichText, Sprite } from '@engine';
import { effect, play, Stat } from '@kit';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { battle } from '../../data/battle/BattleModel';
import { generalOf } from '../../data/battle/record';
import { bestOf, bossShare, nextFloor, starsOf } from '../../data/battle/result';
import { home } from '../../data/home/HomeModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { isOpenAt } from '../../data/player/functions';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature, FightSceneType, GoodId, Phrase, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { ConsortiaBeginBossFightOkPro } from '../../proto/consortia';
import { ContendChallengeEnemyOkPro } from '../../proto/contend';
import { PointsBeginClimbTowerOkPro, PointsBeginPointsOkPro } from '../../proto/points';
import { G_Audio } from '../../res/G_Audio';
import { popIn } from '../../res/nodes';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { InterfaceJumpNew } from '../../ui/InterfaceJumpNew';
import { TsLayout } from '../../ui/TsLayout';

/** seconds until the campaign, and the tower, go on by themselves */
const TO_NEXT_LEVEL = 5,
  TO_NEXT_FLOOR = 3;
/** the figure's height and what it is wide for that; the room that banner and closing words take */
const FIGURE = 540,
  SMALLEST = 320,
  NARROW = 0.576,
  AROUND = 430,
  /** goods in a line, and the heights of one line and of two; further ones are scrolled to */
  IN_LINE = 5,
  ONE_LINE = 140,
  TWO_LINES = 265;
/** Where a beaten player becomes stronger. What draws there lies below the first of these buttons. */
const ADVICE = [Feature.Recruitment, Feature.Disciples, Feature.MountCare, Feature.Treasures],
  /** What he leaves for that. The modes, which would lie over the tabs of the hall, go first: they hear no outcome then. */
  LEFT_FOR_ADVICE = [UIID.UIPassBeheadingMainView, UIID.UIShuCountryLogView, UIID.UIBattleResult];

/** The outcome of a fight. Whatever follows it begins when this closes. */
export class BattleResultView extends UIView {
  holds = true;
  private banner = ref(Node);
  private nodeWin = ref(Node);
  private nodeLose = ref(Node);
  private panel = ref(Node);
  private best = ref(Sprite);
  private first = ref(Node);
  private bestName = ref(Label);
  private harm = ref(Stat);
  private node_getGoods = ref(Node);
  private view = ref(Node);
  private list = ref(TsLayout);
  private rankingPromote = ref(Label);
  private rankingUnchanged = ref(Label);
  private rankingDecline = ref(Label);
  private buckleBlood = ref(RichText);
  private conditions = ref(RichText);
  private jumps = ref(TsLayout);
  private passBeheadingNode = ref(Node);
  private passBeheadingTime = ref(Label);
  private theNextLevel = ref(Node);
  private countDown = ref(Label);
  private closePrompt = ref(Node);
  private details = ref(Node);
  private record!: BeginFighting;
  private isChallengeNext = false;

  init() {
    this.panel.on('resize', this.fitFigure, this);
    this.taps({
      details: () => uiManager.open(UIID.UIBattleStatistics, { combatData: this.record }),
      ok: () => this.close(),
      nextLevel: () => this.onCilckTheNextLevel(),
      nextFloor: () => this.onChallengeNext(),
    });
    this.jumps.renderEvent = (row, functionId: number) => {
      row.get(InterfaceJumpNew)!.setData(functionId, LEFT_FOR_ADVICE);
    };
  }
  onOpen(_below: UIID | 0, args?: { combatData: BeginFighting }) {
    this.isChallengeNext = false;
    if (args) this.initialize(args.combatData);
  }
  onClose() {
    battle().finish(this.record?.playerWinSign);
    for (const below of [UIID.UIFighting, UIID.UIExpeditionsView])
      if (uiManager.isOpenUI(below)) uiManager.close(below);
  }

  private initialize(record: BeginFighting) {
    const { playerWinSign: hasWon, fightScene } = record,
      isCampaign = fightScene === FightSceneType.MainLine,
      isMine = fightScene === FightSceneType.NationalMine,
      // who has struck a boss is thanked, though he may have lost
      isPaid = !isMine && (hasWon || record instanceof ConsortiaBeginBossFightOkPro);
    this.record = record;
    // the song of the battle is over
    this.whenSeen(() => G_Audio.audio.setPause());
    this.sound(hasWon ? 'main/win/game_win' : 'main/fail/game_failed');
    this.celebrate(isMine);
    this.nodeWin.active = isPaid;
    this.nodeLose.active = !hasWon;
    this.jumps.data = ADVICE.filter(isOpenAt);
    this.theNextLevel.active = isCampaign && hasWon;
    if (isCampaign && hasWon) this.countToNextLevel();
    for (const { node } of [
      this.rankingPromote,
      this.rankingUnchanged,
      this.rankingDecline,
      this.buckleBlood,
    ])
      node.active = false;
    this.passBeheadingNode.active = this.conditions.node.active = false;
    // who was swept did not fight
    this.details.active = record.myFighterStates.length > 0;
    this.showRewards(isPaid);
    if (isMine) return;
    if (record instanceof ContendChallengeEnemyOkPro) this.showRank(record.upRank);
    if (record instanceof ConsortiaBeginBossFightOkPro) this.showBoss(record);
    if (record instanceof PointsBeginClimbTowerOkPro && hasWon) this.countToNextFloor();
    if (isCampaign) this.showCondition();
  }

  /** the figure stands between the banner and the panel, however much that says */
  private fitFigure() {
    const room = this.node.h - this.panel.h - AROUND,
      high = room < SMALLEST ? 0 : Math.min(FIGURE, room);
    this.best.node.resize(high * NARROW, high);
    // without a size a picture has its own
    this.best.node.opacity = high ? 255 : 0;
  }
  private celebrate(isMine: boolean) {
    const { record } = this,
      best = bestOf(record),
      stars = starsOf(record),
      show = record.playerWinSign ? (stars < 3 ? `victory-${stars}` : 'victory') : 'defeat',
      text = isMine ? (record.playerWinSign ? '占领成功' : '占领失败') : '';
    // what has fallen into its place stays there
    play(this.banner, { ...effect(show, { text }), duration: Infinity });
    this.best.node.active = this.first.active = !!best;
    if (!best) return;
    const { name, whole } = generalOf(best.id);
    this.setSprite(whole, this.best);
    popIn(this.best.node, 0.2);
    this.bestName.text = name;
    this.harm.value = { stat: best.harm, bar: best.share };
  }
  private showRewards(isPaid: boolean) {
    const { itemId, itemNum } = this.record,
      rewards = isPaid ? getRewards(itemId.join('|'), itemNum.join('|')) : [];
    const shown = rewards.filter(
      ({ base }) => base.id !== GoodId.StageScore || home().ActivityOnOff.get(Feature.StageReward)?.IsShow,
    );
    this.node_getGoods.active = this.view.active = shown.length > 0;
    const score = shown.find(({ base }) => base.id === GoodId.StageScore);
    if (score && this.record instanceof PointsBeginPointsOkPro) {
      // of the score the total is told, not what has come
      score.count = this.record.stageRewardScore;
      home().setStageScore(score.count);
    }
    this.list.data = shown;
    this.list.node.children.forEach((cell, place) => popIn(cell, 0.5 + 0.1 * place));
    this.view.h = shown.length > IN_LINE ? TWO_LINES : ONE_LINE;
  }
  private showRank(places: number) {
    const line = places > 0 ? this.rankingPromote : places < 0 ? this.rankingDecline : this.rankingUnchanged;
    line.node.active = true;
    if (places) line.text = `${places > 0 ? '排名提升' : '排名下降'}${Math.abs(places)}`;
  }
  private showBoss(record: ConsortiaBeginBossFightOkPro) {
    const share = bossShare(record);
    this.buckleBlood.node.active = share !== undefined;
    this.buckleBlood.text = `<color=#FFFFFF>BOSS血量</color><color=#00FF2A>-${share?.toFixed(2)}%</color>`;
  }
  /** An activity gives a draw for each point on a list: the next one, and whether this fight has earned it. */
  private showCondition() {
    const reward = activityTemplate().curdailyReward?.config;
    this.conditions.node.active = !!reward;
    if (!reward) return;
    // a point may have several challenges
    const ahead = campaign().nextChallenge?.point_id ?? Infinity;
    if (this.record.playerWinSign && ahead > Number(reward.condition_num.split('_')[1])) {
      RedDotControl.interest.redOpew(redDotType.UnlimitedDraw);
      activityTemplate().setCurStart();
    }
    const [good] = getRewards(reward.reward_item_ids, reward.reward_item_num);
    this.conditions.text = phrase(Phrase.VictoryReward, reward.remark, `${good?.base.name}x${good?.count}`);
  }

  private countToNextLevel() {
    this.countDownFrom(TO_NEXT_LEVEL - 1, this.countDown, '秒后', () => this.onCilckTheNextLevel());
  }
  private onCilckTheNextLevel() {
    this.leave();
    EventMgr.raiseEvent(GameEvent.THENEXT_LEVEL);
  }
  private countToNextFloor() {
    if (!nextFloor()) return;
    this.passBeheadingNode.active = true;
    this.closePrompt.active = false;
    this.countDownFrom(TO_NEXT_FLOOR, this.passBeheadingTime, 's后自动进入下一层进行挑战', () =>
      this.onChallengeNext(),
    );
  }
  /** who looks at the details of the fight is not taken away from them */
  private countDownFrom(seconds: number, label: Label, words: string, go: () => void) {
    let left = seconds;
    label.text = '';
    this.schedule(() => {
      if (this.isCovered()) return;
      label.text = left + words;
      if (left-- === 0) go();
    }, 1);
  }
  private onChallengeNext() {
    const floor = nextFloor();
    if (this.isChallengeNext) return;
    this.isChallengeNext = true;
    if (floor) tower().onPassBeheadingChallenge(floor.id);
    this.leave();
  }
}

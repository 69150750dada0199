import {
  Button,
  Label,
  List,
  Node,
  ref,
  refs,
  RichText,
  ScrollView,
  Sprite,
  tween,
  takePlace,
} from '@engine';
import { Face, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood, getReward, getRewards, pictureOf } from '../../data/bag/goods';
import { battle } from '../../data/battle/BattleModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { END, LOG_PICTURES, outcomeOf, TRAITS } from '../../data/shuCountryLog/lives';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { CCYID, Phrase, redDotType, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { Recovery } from '../../ui/Recovery';
import { TsLayout } from '../../ui/TsLayout';
import { CommonCCYPart, PriceTag } from '../../ui/widgets';
import { LifeTraits } from './LifeTraits';
import { SgzEventItem } from './SgzEventItem';
import { SgzLogItem } from './SgzLogItem';

const WINE = 11001,
  SCROLLS = CCYID.ctlg,
  /** seconds that the changes of a year are read */
  READ = 1.5,
  /** for turning to a character, and down to the last year */
  TURN = 0.3,
  /** how old he looks, from which year on */
  AGES: [from: number, look: string][] = [
    [0, 'toddler'],
    [4, 'child'],
    [13, 'youth'],
    [22, 'adult'],
  ],
  GAIN = '#0e9500',
  LOSS = '#E00101';

/** The lives of old: choosing one, and living it year by year. */
export class ShuCountryLogView extends UIView {
  private currencies = ref(CommonCCYPart);
  private frequencyIcon = ref(Sprite);
  private frequency = ref(Label);
  private recover = ref(Recovery);

  private choseNode = ref(Node);
  private select = ref(List);
  private biography = ref(Label);
  private evaluate = ref(Node);
  private score = ref(Sprite);
  private titles = ref(Label);
  private no = ref(Node);
  private condition = ref(RichText);
  private lyReward = ref(TsLayout);
  private startNode = ref(Button);
  private sweep = ref(Button);

  private career = ref(Node);
  private scene = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private generalsQuality = ref(Sprite);
  private lifeName = ref(Words);
  private propertys = ref(LifeTraits);
  private lbBuff = refs(Button);
  private eventList = ref(ScrollView);
  private prePage = ref(Node);
  private nextPage = ref(Node);
  private events = ref(TsLayout);
  private coin = ref(PriceTag);

  init() {
    this.taps({
      startNode: () => this.spendWine(id => lifeStory().challengeCharacter(id)),
      sweep: () => this.spendWine(id => lifeStory().sweepCharacter(id, 1)),
      replenish: () => this.onReplenish(),
      review: () => lifeStory().POINTS_GetCharacterHistoryList(this.shown.id),
      nextAge: () => this.onNextAge(),
      endEarly: () => this.endEarly(),
      prePage: () => this.turnYears(-1),
      nextPage: () => this.turnYears(1),
      help: () => uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.SgzExplain }),
    });
    this.recover.onEnd = () => lifeStory().sendCharacterList();
    this.select.onCell = (cell, i) => (cell.get(SgzLogItem)!.data = lifeStory().characterList[i]!);
    this.select.onTurn = () => this.updateBiography();
    this.events.renderEvent = (row, eventId: number | null, years) =>
      row.get(SgzEventItem)!.show(eventId, years);
    this.eventList.node.on('scroll', this.showArrows, this);
    this.lbBuff.forEach((slot, i) => (slot.onTap = () => this.onClickBuff(i)));
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.GetCharacterList, () => this.initialize(), this);
    EventMgr.addEventListener(GameEvent.SHOW_SGZ_PROPERTY, () => this.showProperty(), this);
    EventMgr.addEventListener(GameEvent.SGZ_FIGHTING, () => this.fight(), this);
    EventMgr.addEventListener(GameEvent.SHOW_SGZ_RESULT, () => presently(UIID.UILifeEvaluationView), this);
    EventMgr.addEventListener(GameEvent.UPDATE_SGZ_COUNT, () => lifeStory().sendCharacterList(), this);
    EventMgr.addEventListener(GameEvent.SHOW_SGZ_HISTORY, () => this.showHistory(), this);
    this.choseNode.active = this.career.active = false;
  }
  ask() {
    lifeStory().sendCharacterList();
  }
  private fight() {
    battle().goBattle(lifeStory().exploreDate!);
    battle().whenOver(hasWon => lifeStory().onBattleResult(hasWon), this);
  }
  /** whose portrait is in front */
  private get shown() {
    return lifeStory().characterList[this.select.page]!;
  }

  private initialize() {
    const isLiving = lifeStory().isExplore();
    if (isLiving) takePlace(this.career, this.choseNode);
    else takePlace(this.choseNode, this.career);
    this.currencies.init([isLiving ? CCYID.DIAMONDS : CCYID.JADE]);
    this.updateWine();
    if (isLiving) this.updateCareer();
    else this.updateChooser();
  }
  private updateWine() {
    const { curOmeWine, maxOmeWine, recoverTime } = lifeStory(),
      isLiving = lifeStory().isExplore();
    this.frequencyIcon.frame = pictureOf(isLiving ? SCROLLS : WINE);
    this.frequency.text = `${curOmeWine}/${maxOmeWine}`;
    this.showOwned();
    this.recover.until = isLiving ? 0 : recoverTime;
    RedDotControl.interest.opeRedDot(redDotType.ShuGuoZhiFrequency, curOmeWine > 0);
    EventMgr.raiseEvent(GameEvent.UPDATE_COPY);
  }

  showOwned() {
    if (lifeStory().isExplore()) this.frequency.text = `${getGood(SCROLLS)}`;
  }

  private updateChooser() {
    const { characterList } = lifeStory(),
      last = characterList.findLastIndex(({ id }) => lifeStory().isStart(id)),
      isNew = this.select.count !== characterList.length;
    this.select.count = characterList.length;
    // whoever sweeps a life may want to do so again
    if (isNew) this.select.turn(Math.max(0, last));
    this.updateBiography();
  }
  private updateBiography() {
    const { id, Introduction, combat, sweep_item_ids, sweep_item_nums } = this.shown,
      grade = lifeStory().getGrandById(id),
      isOpen = lifeStory().isStart(id),
      { name, level } = lifeStory().openCondition(id);
    this.biography.text = Introduction;
    this.evaluate.active = !!grade;
    this.no.active = lifeStory().getEvaluateById(id) < 0;
    if (grade) {
      this.setSprite(LOG_PICTURES + grade.score, this.score);
      this.titles.text = grade.data.titles;
    }
    this.condition.text = isOpen
      ? `实力推荐：${combat}`
      : `解锁条件：<color=#b3200f>${name}传评价达到S；</color><color=#2f6f3a>角色等级达到${level}级</color>`;
    this.lyReward.data = getRewards(sweep_item_ids, sweep_item_nums);
    this.startNode.node.active = isOpen;
    this.sweep.node.active = lifeStory().isSweep(id);
    for (const { node } of [this.startNode, this.sweep])
      node.get(Face)!.value = { dot: lifeStory().curOmeWine > 0 };
  }

  private updateCareer() {
    const { curCharacterId, curEmployee, eventIds, yearCost } = lifeStory(),
      disciple = lifeStory().getEmployeeInFoById(curCharacterId);
    this.generalsIcon.node.active = !!disciple;
    if (disciple) {
      const grown = AGES.findLast(([from]) => from <= eventIds.length)![1];
      this.setSprite(`${LOG_PICTURES}face/${curCharacterId}_${grown}`, this.generalsIcon);
      this.setCommonSprite(this.generalsQuality, `kuang${disciple.quality_level}`);
    }
    this.lifeName.value = curEmployee.name;
    this.coin.value = yearCost;
    this.propertys.value = lifeStory().traits;
    this.showBuffs();
    this.setSprite(`${LOG_PICTURES}scene/${eventIds.at(-1) ?? lifeStory().nextEvent}`, this.scene);
    this.events.data = [null, ...eventIds];
    this.unroll();
  }
  /** the newest year comes into view, and its ink dries */
  private unroll() {
    const newest = this.events.node.children.at(-1)!;
    newest.stop();
    newest.opacity = 0;
    tween(newest).to(TURN, { opacity: 255 }).start();
    this.once(() => this.eventList.scrollTo(Infinity, TURN), 0);
  }
  /** leafs back, or on */
  private turnYears(by: number) {
    const { offset, node } = this.eventList;
    this.eventList.scrollTo(offset.y + by * node.h, TURN);
  }
  private showArrows() {
    const { offset, largest } = this.eventList;
    this.prePage.active = offset.y > 1;
    this.nextPage.active = offset.y < largest.y - 1;
  }
  private showBuffs() {
    const { buffIds } = lifeStory().characterData!;
    this.lbBuff.forEach(({ node }, i) => {
      const row = ConfigHelper.getBuffConfig(buffIds[i] ?? 0);
      node.active = !!row;
      if (row) this.setSprite(AppConst.buffIcon + row.icon, node.below(Sprite)!);
    });
  }
  private onClickBuff(slot: number) {
    uiManager.open(UIID.UIBuffDetailView, [lifeStory().characterData!.buffIds[slot]!]);
  }

  private onNextAge() {
    const { yearCost, nextEvent, isDead } = lifeStory();
    if (isDead) lifeStory().PointsFinishCharacterPro();
    else if (nextEvent === END || lifeStory().nextChoice) this.openEvent();
    else if (hasGood(yearCost.id, yearCost.num)) lifeStory().POINTS_BeginCharacter(0);
  }
  /** the choice or the fight that comes next, if one does */
  private openEvent() {
    const { nextEvent, nextChoice, eventIds } = lifeStory();
    if (nextEvent === END) uiManager.open(UIID.UICareerEventView, { isResult: true });
    else if (nextChoice)
      uiManager.open(UIID.UICareerEventView, { data: nextChoice, age: eventIds.length + 1 });
  }
  private endEarly() {
    const { text } = ConfigHelper.getstringConfig(Phrase.EndLife)!;
    uiManager.open(UIID.TipsUI, [text, () => lifeStory().PointsFinishCharacterPro()]);
  }

  /** a year has passed, and its fight, if any, has been shown */
  private showProperty() {
    const model = lifeStory(),
      { curOptionId, isWin, nextEvent, isDead } = model,
      option = ConfigHelper.getCharacterOptionConfig(curOptionId);
    if (nextEvent === END && isWin === 1) return model.PointsFinishCharacterPro();
    if (!option) return this.openEvent();
    this.tellChanges(outcomeOf(option, isWin !== 0).changes);
    if (model.isShowOption) uiManager.open(UIID.UICareerEventView, { option });
    else if (!isDead) this.openEvent();
    if (isDead) model.PointsFinishCharacterPro();
    this.updateCareer();
    this.updateWine();
  }
  /** side by side, over the scene: below it the player reads what has happened */
  private tellChanges(changes: number[]) {
    const gains = changes.flatMap((change, i) =>
      change
        ? `<color=#FFFFFF >${TRAITS[i]}</color><color=${change > 0 ? `${GAIN}> +` : `${LOSS}> `}${change}</color>`
        : [],
    );
    if (gains.length) TipsMgr.showAllTips([gains.join('　')], READ);
  }
  private showHistory() {
    const { history } = lifeStory();
    if (history?.grands.length) uiManager.open(UIID.UILifeCourseView, { list: history });
    else TipsMgr.showTips('暂无人生历程');
  }

  private spendWine(use: (character: number) => void) {
    if (lifeStory().curOmeWine > 0) use(this.shown.id);
    else lifeStory().TRADE_GetCountInfo()?.answered(this.offerWine, this);
  }
  private onReplenish() {
    if (lifeStory().isExplore()) uiManager.open(UIID.UIUseItemTip, getReward(SCROLLS)!);
    else lifeStory().TRADE_GetCountInfo()?.answered(this.offerWine, this);
  }
  private offerWine(countDate: TradeGetCountInfoOkPro) {
    const levels = ConfigManager.getConfig('VipLevelConfig')!,
      more = levels.find(row => row.max_character_num > countDate.maxCount);
    uiManager.open(UIID.UIBuyCountView, {
      countDate,
      typeStr: '元宝',
      grade: more?.vip_level ?? 0,
      ask: () => lifeStory().TRADE_GetCountInfo(),
      callFunc: ({ itemNum }) => {
        if (hasGood(countDate.itemId, itemNum)) lifeStory().TRADE_BuyCount()?.answered(this.onWine, this);
      },
    });
  }
  private onWine() {
    lifeStory().TRADE_BuyCountOk();
    presently(UIID.UIRewardTip, { reward: [getReward(WINE, 1)!] });
  }
}

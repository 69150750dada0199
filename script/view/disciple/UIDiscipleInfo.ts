/*
 * Pages through owned disciples and gathers what can be done for the one in view. Opening chooses
 * the pages and the starting place; turnedTo then sets this.disciple, fills what belongs to the
 * person and calls refresh for what may change. Updates of disciples, treasures or pets run
 * refresh alone, so numbers grow from their old values. The buttons read this.disciple when tapped
 * and open other screens or send the line-up request.
 */
import { Button, Label, List, Node, ref, Sprite } from '@engine';
import { Each, Face, TabGroup } from '@kit';
import { chat } from '../../data/chat/ChitchatModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { EmployeeVO, OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { numbersIn } from '../../data/disciple/lists';
import type { Entry } from '../../data/disciple/roster';
import { refusalOfQualityUp, refusalOfRebirth } from '../../data/disciple/training';
import { guides } from '../../data/guide/GuideModel';
import { treasures } from '../../data/treasure/TreasureModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { GuideBtnEnums } from '../../names/enums';
import { CampBgImage } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { RollingNumber } from '../../ui/RollingNumber';
import { placesOf } from '../../utils/lists';
import { CommonSkillItem } from './CommonSkillItem';
import { DiscipleInfoItem } from './DiscipleInfoItem';
import { StarSteps } from './DiscipleStars';
import { GeneralsFetterItem } from './GeneralsFetterItem';
import { Attributes } from './info/Attributes';
import { GearSlots } from './info/GearSlots';
import { LevelUp } from './info/LevelUp';
import { Voice } from './info/Voice';

/** the tab of the fetters */
const FETTERS = 1,
  /** the last of three or more skills belongs to those of this quality */
  MASTERS = 5,
  TURN = 0.2;

/**
 * A row without a config or without the player's record cannot be paged to; as a type guard it
 * also spares later code the checks for missing data.
 */
const isOwned = (entry: Entry): entry is OwnedDisciple => !!entry.config && !!entry.data;

interface Args {
  generalsVO: EmployeeVO;
  /** to page through; without it those who stand with him, in the line-up or beside it */
  generalsList?: Entry[] | null;
}

/** One disciple at a time: who he is, what he can do, and every way to make him stronger. */
export class UIDiscipleInfo extends UIView {
  private campBg = ref(Sprite);
  private listPage = ref(List);
  private leftBtn = ref(Button);
  private rightBtn = ref(Button);
  private fight = ref(RollingNumber);
  private generalsStar = ref(StarSteps);
  private tabs = ref(TabGroup);
  private attributes = ref(Attributes);
  private levelUp = ref(LevelUp);
  private gearSlots = ref(GearSlots);
  private lySkill = ref(Each);
  private battleBtn = ref(Button);
  private studyBtn = ref(Button);
  private starBtn = ref(Button);
  private qualityBtn = ref(Button);
  private rebornBtn = ref(Button);
  private shareBtn = ref(Button);
  private restrainBtn = ref(Button);
  private listFetter = ref(List);
  private lbStory = ref(Label);
  private pages: OwnedDisciple[] = [];
  private disciple!: OwnedDisciple;
  private isVoiced = false;
  private voice = new Voice();

  /**
   * The handlers are set once and look up pages and disciple when they run, so turning a page
   * needs no new ones.
   */
  init() {
    this.listPage.onCell = (page, place) => this.showPage(page, this.pages[place]!);
    this.listPage.onTurn = place => this.turnedTo(place);
    this.tabs.onChange = () => this.showFetters();
    this.leftBtn.onTap = () => this.listPage.turn(this.listPage.page - 1, TURN);
    this.rightBtn.onTap = () => this.listPage.turn(this.listPage.page + 1, TURN);
    this.battleBtn.onTap = () => this.onDefendEmployee();
    this.studyBtn.onTap = () => uiManager.open(UIID.UIHeart, { generalsVO: this.disciple });
    this.starBtn.onTap = () => this.onCilckUpStar(1);
    this.qualityBtn.onTap = () => this.onCilckUpStar(2);
    this.rebornBtn.onTap = () => this.openRebirth();
    this.shareBtn.onTap = () => uiManager.open(UIID.UIShareChitView, { id: this.disciple.config.id });
    this.restrainBtn.onTap = () => uiManager.open(UIID.UIRestrainPanel);
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    const { generalsVO, generalsList } = args,
      { discipleUpList, discipleNotUpList } = disciples(),
      around = generalsVO.data?.defend === 1 ? discipleUpList : discipleNotUpList;
    this.pages = (generalsList ?? around).filter(isOwned);
    // The voice button appears when the caller handed over a list of its own.
    this.isVoiced = !!generalsList;
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.refresh, this);
    EventMgr.addEventListener(GameEvent.TREASURE_UPDATE, this.refresh, this);
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.refresh, this);
    this.tabs.value = 0;
    // The search compares object identity. A disciple who is not among the pages gives -1, which
    // becomes 0, the first page.
    const place = Math.max(0, this.pages.indexOf(generalsVO as OwnedDisciple));
    // The count is set before turning, so that the list knows the page it is to turn to.
    this.listPage.count = this.pages.length;
    this.listPage.turn(place);
    this.turnedTo(place);
  }
  ask() {
    // The treasure list is asked for once; after that its model counts as initialised.
    if (!treasures().isInit) treasures().requestTreasureList();
  }
  onClose() {
    this.voice.reset();
  }

  private showPage(page: Node, disciple: OwnedDisciple) {
    const figure = page.get(DiscipleInfoItem)!;
    figure.data = disciple;
    figure.audio.node.active = this.isVoiced;
    figure.audio.onTap = () => this.voice.say();
  }
  /**
   * this.disciple has to change first, since refresh and its helpers read it. The arrows disappear
   * at the ends: with three pages, place 0 hides the left one and place 2 the right one.
   */
  private turnedTo(place: number) {
    const disciple = this.pages[place]!,
      { config, data } = disciple;
    this.disciple = disciple;
    // he may be shared again
    chat().shareWorldItemId = chat().shareSociatyItemId = 0;
    this.leftBtn.node.active = place > 0;
    this.rightBtn.node.active = place < this.pages.length - 1;
    this.setCommonSprite(this.campBg, CampBgImage[config.type]!, AppConst.gameBgPath);
    this.lbStory.text = config.description;
    this.voice.reset(config.voice);
    // another one's numbers are no growth
    this.fight.value = Number(data.combat);
    this.attributes.value = data;
    this.refresh();
  }
  /**
   * For a newly turned page the numbers were just set, so growTo has nothing to add. After an
   * upgrade from 100 to 120 the strength rolls from the one to the other.
   */
  private refresh() {
    const { disciple } = this,
      { data } = disciple;
    this.fight.growTo(Number(data.combat));
    this.attributes.growTo(data);
    this.generalsStar.value = data.star;
    this.levelUp.show(disciple);
    this.gearSlots.show(disciple);
    this.battleBtn.node.get(Face)!.value =
      data.defend === 1 ? { text: '下阵', look: 'wood' } : { text: '上阵', look: 'red' };
    this.showSkills();
    this.showFetters();
    this.showDots();
  }
  private showSkills() {
    const { config, data } = this.disciple,
      skills = numbersIn(data.skillIds);
    // With three skills and quality 4 the last is dropped and two are shown; from quality 5 on all
    // three appear. Two or fewer are left as they are.
    if (data.qualityLevel < MASTERS && skills.length > 2) skills.pop();
    this.lySkill.onChild = (icon, place) => {
      icon.get(CommonSkillItem)!.setData(skills[place]!, 0, config.id);
      // The first skill's icon is registered with the guide, which can then point to it.
      if (!place) guides().rgMainBtn(GuideBtnEnums.skillFirst, icon);
    };
    this.lySkill.count = skills.length;
  }
  /**
   * Rows are built while the fetters' tab is open; a change of tab calls this again, so nothing is
   * missed by leaving early.
   */
  private showFetters() {
    if (this.tabs.value !== FETTERS) return;
    const { config, data } = this.disciple,
      levels = numbersIn(data.relationLevels),
      rows = numbersIn(data.relationIds).map((fetterId, place) => ({
        fetterId,
        fetterLevel: levels[place]!,
        generalsId: config.id,
        isOwn: true,
      }));
    this.listFetter.onCell = (row, place) => (row.get(GeneralsFetterItem)!.data = rows[place]!);
    this.listFetter.count = rows.length;
  }
  /**
   * Owned goods affect skills, fetters and dots here; strength and attributes wait for the events
   * that run refresh.
   */
  showOwned() {
    this.showSkills();
    this.showFetters();
    this.showDots();
  }
  private showDots() {
    const hints = disciples().redDotData.disciple.get(this.disciple.config.id);
    if (!hints) return;
    const { DevilBody, LStar, SkillUp, SpiritAnimal, Treasure, Fetter } = hints,
      canTrain = DevilBody || LStar || SkillUp || SpiritAnimal || Treasure;
    this.studyBtn.node.find('dot')!.active = DevilBody;
    this.starBtn.node.find('dot')!.active = LStar;
    this.tabs.dots = placesOf([canTrain, Fetter]);
  }

  /**
   * The limit applies to joining alone: with the line-up at its maximum a member can still step
   * down. The request carries the new state, 0 to leave and 1 to join, and the screen leaves
   * without waiting for the answer.
   */
  private onDefendEmployee() {
    const { lineUpNum, maxLineUp } = disciples(),
      { employeeId, defend } = this.disciple.data,
      isLeaving = defend === 1;
    if (!isLeaving && lineUpNum >= maxLineUp) return TipsMgr.showTips('当前上阵武将已达上限');
    disciples().onDefendEmployee(employeeId, isLeaving ? 0 : 1);
    this.leave();
  }
  /** 1 for a star, 2 for the next quality */
  private onCilckUpStar(type: 1 | 2) {
    const { data } = this.disciple,
      refusal = type === 2 && refusalOfQualityUp(data);
    if (refusal) TipsMgr.showTips(refusal);
    else uiManager.open(UIID.UIGeneralsUpStarView, { type, generalsId: data.employeeId });
  }
  private openRebirth() {
    // An empty result means that nothing stands against it; otherwise the reason is shown and the
    // screen stays as it is.
    const refusal = refusalOfRebirth(this.disciple.data);
    if (refusal) TipsMgr.showTips(refusal);
    else uiManager.open(UIID.UIReborm, { generalsId: this.disciple.config.id });
  }
}

/*
 * Runs the training screen on top of the martial arts model, which holds the trainer, the trainees
 * and the chosen periods. ask fetches the state, onInfo stores it in the model, and draw rebuilds
 * the display from there; the two game events also lead to draw. Starting, stopping and the end of
 * a one-period training send a request first and call ask again when it is answered, so the screen
 * shows what the server says.
 */
import { Button, Countdown, Label, Node, Progress, ref, RichText, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { disciples } from '../../data/disciple/DiscipleModel';
import { martialArts } from '../../data/martialArts/MartialArtsModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { ArchitectureID, CCYID, redDotType, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { BuildingGetBuildingTrainInfoOkPro } from '../../proto/building';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';
import { Homecoming } from './Homecoming';
import { MartialItemList } from './MartialItemList';

/**
 * Seconds in one period. The time label counts a period as one hour, so two periods read 02:00:00.
 */
const PERIOD = 3600,
  GROUND = ArchitectureID.Martialart;

/** The drill ground: a trainer, up to three disciples, and some hours of practice. */
export class MartialArtsView extends UIView {
  rules = RuleExplain.MartialArtsExplain;
  private seat = ref(Button);
  private trainer = ref(Node);
  private trainerIcon = ref(Sprite);
  private discipleNmae = ref(Label);
  private attributes = ref(Label);
  private addition = ref(Label);
  private skill = ref(Label);
  private changeTrainer = ref(Button);
  private redNode = ref(Node);
  private layoutrVss = ref(MartialItemList);
  private experience = ref(RichText);
  private setNode = ref(Node);
  private frequency = ref(TabGroup);
  private time = ref(Label);
  private coin = ref(PriceTag);
  private trainNum = ref(Label);
  private buyBtn = ref(Button);
  private startTrain = ref(Button);
  private trainingNode = ref(Node);
  private curTarinNum = ref(Label);
  private consumTtime = ref(Countdown);
  private progress = ref(Progress);
  private stopTrain = ref(Button);
  private homecoming = ref(Homecoming);

  init() {
    const model = martialArts();
    this.seat.onTap = this.changeTrainer.onTap = () => this.onCilckDispatch();
    // The list of trainees only reports taps; whom to add is chosen on another screen, and removal
    // is left to the model.
    this.layoutrVss.onChoose = () => this.onChooseGeneral();
    this.layoutrVss.onGoDown = id => model.goDownEmployee(id);
    this.frequency.onChange = place => {
      // Tabs count from 0 and periods from 1, so the first tab is one period. draw turns it back
      // with periods - 1.
      model.periods = place + 1;
      this.draw();
    };
    this.buyBtn.onTap = () => uiManager.open(UIID.UIBuyTrainingTalismanView);
    this.startTrain.onTap = () => this.onStart();
    this.stopTrain.onTap = () => this.onStop();
    this.consumTtime.onEnd = () => this.onTimeUp();
    // Moves the bar once a second between redraws.
    this.schedule(this.showProgress, 1);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.GENERALS_MARTIAL_UPDATE, this.draw, this);
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    martialArts().setSaveList(false);
    this.draw();
  }
  ask() {
    martialArts().onGetMartialArtsList()?.answered(this.onInfo, this);
  }
  private onInfo(info: BuildingGetBuildingTrainInfoOkPro) {
    const model = martialArts();
    model.getMartialArtsOk(info);
    // Set before draw, because showProgress reads the countdown.
    this.consumTtime.until = model.until;
    this.draw();
    this.whenSeen(() => {
      // The report is taken inside the callback, when it can be shown. Taking it hands it over
      // once, so taking it earlier could lose it.
      const report = model.takeReport();
      if (report) this.homecoming.show(report);
    });
  }
  /** The server awaits the end of a training of one period; of a longer one it tells when asked. */
  private onTimeUp() {
    const model = martialArts();
    // A countdown that ends while no training runs has nothing to report.
    if (!model.isTraining) return;
    if (model.periods === 1) model.onTimeUp()?.answered(this.ask, this);
    else this.ask();
  }

  private draw() {
    const model = martialArts(),
      { isTraining, periods, trainNum } = model;
    // Comes before the list is read: showTrainer takes the trainer out of the trainees, and the
    // list below should no longer hold him.
    this.showTrainer();
    const trainees = model.getGeneralsList();
    // Must precede data, whose setter passes this flag on to each place.
    this.layoutrVss.isTraining = isTraining;
    this.layoutrVss.data = trainees;
    this.experience.text =
      '单个武将获得经验' +
      (trainees.length ? `：<color=#2f6f3a><b>${model.getTrainExp()}</b></color>` : ' --');
    this.setNode.active = !isTraining;
    this.trainingNode.active = isTraining;
    this.frequency.value = periods - 1;
    this.time.text = `时间：0${periods}:00:00`;
    // The price covers the whole training: 200 a period makes 600 for three. onStart checks the
    // same product.
    this.coin.value = { id: CCYID.DIAMONDS, num: model.getTrainCostNum() * periods };
    // A maximum of 0 hides the count.
    this.trainNum.text = trainNum[1] ? `次数：${trainNum.join('/')}` : '';
    this.curTarinNum.text = `${model.period}/${periods}`;
    this.showProgress();
  }
  private showProgress() {
    // With 900 seconds left the bar stands at 0.75. More than an hour left is capped at 1, so the
    // bar rests at 0 and does not go below.
    this.progress.value = 1 - Math.min(1, this.consumTtime.value / PERIOD);
  }
  private showTrainer() {
    const model = martialArts(),
      { trainer, isTraining } = model,
      isWanted = !trainer && !isTraining && disciples().getIsBattleGenerals() > 0,
      craft = model.getTrainerSkill();
    if (trainer) model.onDeleteEmployee(trainer.config.id);
    this.seat.enabled = this.trainer.active = !trainer;
    this.trainerIcon.node.active = !!trainer;
    if (trainer) this.setSprite(AppConst.empHalf + trainer.config.id, this.trainerIcon);
    this.discipleNmae.text = trainer?.config.name ?? '委任加成';
    this.attributes.text = trainer
      ? `政治：${trainer.data?.magic ?? trainer.config.magic}`
      : '受政治属性影响';
    this.addition.node.parent!.active = !!trainer;
    this.addition.text = `+${model.getBonusValue()}%`;
    this.skill.node.parent!.active = !!craft;
    this.skill.text = craft;
    this.changeTrainer.node.active = !isTraining;
    this.changeTrainer.node.get(Face)!.value = trainer ? '委任变更' : '委任';
    this.redNode.active = isWanted;
    RedDotControl.interest.opeRedDot(redDotType.YanWuChang, isWanted);
  }

  private onChooseGeneral() {
    if (disciples().alreadyOwnedNum) uiManager.open(UIID.UIGeneralsListView);
    else TipsMgr.showTips('没有武将可添加!');
  }
  private onCilckDispatch() {
    // 0 tells the appointing screen that nobody holds the seat yet.
    const generalsId = martialArts().trainer?.config.id ?? 0;
    if (!disciples().alreadyOwnedNum) TipsMgr.showTips('没有武将可委任!');
    else uiManager.open(UIID.UIAppointView, { generalsId, architectureId: GROUND, index: 0 });
  }
  private onStart() {
    const model = martialArts();
    // The checks run in this order: trainees first, then the price. Only when both hold is the
    // start sent.
    if (!model.getGeneralsList().length) TipsMgr.showTips('请选择练兵的武将!');
    else if (hasGood(CCYID.DIAMONDS, model.getTrainCostNum() * model.periods))
      model.onStart()?.answered(this.ask, this);
  }
  private onStop() {
    const text = '扣除的铜币<color=#F52043>不会返还</color>，是否确认终止练兵？';
    // Nothing is sent until the player confirms; the screen then asks for the new state once the
    // stop is answered.
    uiManager.open(UIID.TipsUI, [text, () => martialArts().onStop()?.answered(this.ask, this)]);
  }
}

/*
 * Sets up the home panel and leads the player from an account into the running game. A player who
 * already has an id enters at once, a new one when the reply to his creation arrives. The login
 * reply then fills the models, after which the head is drawn, the calendar started and the
 * remaining data asked for. Apart from this the panel keeps the city's dots and activity buttons
 * up to date and passes movements on to the map.
 */
import { Button, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { mealTime } from '../../data/activity/MealTimeModel';
import { GuideManager } from '../../data/guide/GuideManager';
import { refreshCityDots } from '../../data/home/cityDots';
import { home } from '../../data/home/HomeModel';
import { loginModel } from '../../data/login/LoginModel';
import { player } from '../../data/player/PlayerInfoModel';
import { tasks } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { receive } from '../../network/talk';
import { AccountCreateRoleActorOkPro, AccountRoleActorLoginOkPro } from '../../proto/account';
import { UIHallBase } from '../../screens/UIHallBase';
import { CityMap } from './CityMap';
import { registerParts } from './guideParts';
import { HeadPart } from './HeadPart';
import { askForTheRest, seedModels } from './roleLogin';
import { Ticker } from './Ticker';

/** seconds between two looks at the calendar of activities */
const CALENDAR = 300,
  /** buttons that the panel never switches */
  FIXED = ['btn_TopUp', 'btn_cbhd'];

/** The home city. With it the player enters the game. */
export class UIHome extends UIHallBase {
  headPart = ref(HeadPart);
  private ticker = ref(Ticker);
  city = ref(CityMap);

  init() {
    home();
    registerParts(this.node);
    tasks().addEvent();
    // Both replies are listened for before enter can run at the end of init, so an answer to
    // entering finds its handler.
    receive(AccountRoleActorLoginOkPro, this.sendRoleActorLoginOk, this);
    receive(AccountCreateRoleActorOkPro, this.onCreated, this);
    // who is free for an office is known a little later
    for (const event of [GameEvent.BUILDING_INFO_UPDATE, GameEvent.EMPLOY_DATA_UPDATE])
      EventMgr.addEventListener(event, refreshCityDots, this);
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.ActivityOpen, this);
    // Without an id nothing is entered yet; onCreated does it later.
    if (player().playerInfo.playerId) this.enter();
  }
  /** who is sent for the city's affairs finds somebody who waits */
  open(page?: unknown) {
    // The activities are brought up to date first, before the dots are worked out and the guide
    // takes its step.
    this.updateTimer();
    refreshCityDots();
    EventMgr.raiseEvent(GameEvent.HIDE_HAND);
    if (page === 'affairs') this.city.onMoveAffair();
    GuideManager.Instance.startStep();
  }

  showOwned() {
    refreshCityDots();
  }

  private enter() {
    loginModel().enterGame();
    this.ticker.greet();
  }
  private onCreated({ playerId: [playerId], playerName: [playerName] }: AccountCreateRoleActorOkPro) {
    // The reply holds lists, of which the first id and name are used. They are put into the player
    // model before entering.
    Object.assign(player().playerInfo, { playerId, playerName });
    this.enter();
  }
  private sendRoleActorLoginOk(record: AccountRoleActorLoginOkPro) {
    // The order matters: updateInfo reads the player model, so the record has to be in it first.
    seedModels(record);
    this.headPart.updateInfo();
    this.updateTimer();
    // The schedule alone would wait 300 seconds for its first look, hence the direct call before
    // it.
    this.schedule(this.updateTimer, CALENDAR);
    askForTheRest();
  }
  private updateTimer() {
    home().ActivityUpdate();
    mealTime().clear();
  }

  /** buttons of the panel that belong to an activity come and go with it */
  private ActivityOpen() {
    for (const { id, nodeName } of ConfigManager.getConfig('FunctionConfig')!) {
      // Comes out empty for a row without an entry or node name, for the fixed buttons, and where
      // the panel has no such button.
      const entry = home().ActivityOnOff.get(id),
        button = entry && nodeName && !FIXED.includes(nodeName) && this.node.find(nodeName)?.get(Button);
      // An activity that is unlocked but not shown leaves its button as it is. One that is shown
      // switches it on, and one that is neither unlocked nor shown switches it off.
      if (!button || (entry.IsUnlock && !entry.IsShow)) continue;
      button.node.active = button.enabled = entry.IsShow;
    }
  }
  /**
   * This and the methods after it hand the call to the city map unchanged, so a caller needs only
   * the panel.
   */
  onMoveArchitecture(id: number) {
    this.city.onMoveArchitecture(id);
  }
  onMoveScroll(x: number, y: number) {
    this.city.onMoveScroll(x, y);
  }
  onOpenGoldUnion(done: () => void) {
    this.city.onOpenGoldUnion(done);
  }
  onGoHome() {
    this.city.onGoHome();
  }
}

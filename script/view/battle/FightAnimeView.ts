import { Label, Node, ref, Skeleton, Sprite, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { battle } from '../../data/battle/BattleModel';
import { fighterOf, generalOf, isArmy } from '../../data/battle/record';
import { getPlayerInformation, type PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { getGeneralsCorps } from '../../utils/names';
import { peopleOn } from './CombatSide';
import { type FightArgs, FIELD } from './FightingUI';

/** where a portrait comes from and where it halts, on either side, and the seconds of its way and of its rest */
const AWAY = 650,
  HERE = 159,
  WAY = 0.7,
  REST = 1;

/** Two armies face each other; then the fight begins. */
export class FightAnimeView extends UIView {
  isPassing = true;
  holds = true;
  private imgBg = ref(Sprite);
  private faces = ref(Node);
  private enemyGenerals = ref(Sprite);
  private oneselfGenerals = ref(Sprite);
  private enemyName = ref(Label);
  private oneselfName = ref(Label);
  private enemyLevelName = ref(Label);
  private oneselfLevelName = ref(Label);
  private enemyFighting = ref(Label);
  private oneselfFighting = ref(Label);
  private enemyVss = ref(Node);
  private oneselfVss = ref(Node);
  private combatBegin = ref(Skeleton);
  private onSeen = () => {};

  onOpen(_below: UIID | 0, opened?: FightArgs & { onShown?: () => void }) {
    if (!opened) return;
    const args = { ...opened, combatData: kept(opened.combatData) };
    battle().isBattle = true;
    this.setCommonSprite(this.imgBg, args.bgName || FIELD, AppConst.gameBgPath);
    this.faces.scale = peopleOn(this.node);
    this.initialize(args);
    this.onSeen = () => {
      opened.onShown?.();
      this.playAnimation(args);
    };
  }
  onOpenAniOver() {
    this.onSeen();
  }
  /** closed before its time, there is no fight */
  onClose() {
    if (!uiManager.isOpenUI(UIID.UIFighting)) battle().battleEnd();
  }

  private initialize({ combatData }: FightArgs) {
    const { playerInfoJson, otherInfoJson, myFighterStates, otherFighterStates } = combatData,
      enemy = getPlayerInformation(otherInfoJson),
      oneself = getPlayerInformation(playerInfoJson);
    this.enemyName.text = enemy?.name ?? '';
    this.enemyLevelName.text = enemy && isArmy(enemy.id) ? corpsOf(otherFighterStates) : gradeOf(enemy);
    this.enemyFighting.text = enemy ? currencyConvert(enemy.combat) : '';
    this.oneselfName.text = oneself?.name ?? '';
    this.oneselfLevelName.text = gradeOf(oneself);
    this.oneselfFighting.text = oneself ? currencyConvert(oneself.combat) : '';
    this.enemyGenerals.node.x = this.enemyVss.x = -AWAY;
    this.oneselfGenerals.node.x = this.oneselfVss.x = AWAY;
    this.showLeader(this.enemyGenerals, otherFighterStates);
    this.showLeader(this.oneselfGenerals, myFighterStates);
  }
  private showLeader(picture: Sprite, [leader]: string[]) {
    // nobody stands in for him who fought last time
    picture.outdated = true;
    this.setSprite(generalOf(fighterOf(leader).id).whole, picture);
  }
  private playAnimation(args: FightArgs) {
    this.combatBegin.play('play');
    this.arrive(this.enemyGenerals.node, this.enemyVss, -1).start();
    this.arrive(this.oneselfGenerals.node, this.oneselfVss, 1)
      .wait(REST)
      .call(() => void this.begin(args))
      .start();
  }
  /** The armies stay until the field is seen: what lies below them would tell how it ends. Who lost his line meanwhile reads at
   *  least that. */
  private async begin(args: FightArgs) {
    const isReady = await battle().prepare();
    if (!uiManager.isOpenUI(UIID.UIFightAnimeView)) return;
    if (isReady) return uiManager.open(UIID.UIFighting, args);
    this.leave();
    tellEnd(args.combatData);
  }
  /** The portrait and its plate come in from one side; what is returned goes on when they are there. */
  private arrive(portrait: Node, plate: Node, side: number) {
    for (const node of [portrait, plate]) node.stop();
    plate.x = portrait.x = side * AWAY;
    tween(plate)
      .to(WAY, { x: side * HERE }, 'backInOut')
      .start();
    return tween(portrait).to(WAY, { x: side * HERE }, 'backInOut');
  }
}
function tellEnd({ playerWinSign, itemId, itemNum }: BeginFighting) {
  TipsMgr.showTips(playerWinSign ? '此战得胜' : '此战落败');
  if (itemId.length) presently(UIID.UIRewardTip, { reward: getRewards(itemId.join('|'), itemNum.join('|')) });
  battle().finish(playerWinSign);
}
/** The next reply of its kind overwrites a message: this one is still needed. */
const kept = (record: BeginFighting) =>
  Object.assign(new (record.constructor as new () => BeginFighting)(), record);
const gradeOf = (who?: PlayerInfoVo) => ConfigHelper.getPlayerLevelConfig(who?.level ?? 0)?.name ?? '';
/** what its leader's men fight with */
const corpsOf = ([leader]: string[]) => getGeneralsCorps(generalOf(fighterOf(leader).id).arms);

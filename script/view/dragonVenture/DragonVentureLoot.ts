/*
 * Shows one place of the mines and offers what the player may do there. Opening and each answer to
 * ask pass through initialize, which stores the place; the side worked out from it decides which
 * panels, buttons and generals appear. The team to be sent is kept apart from the place, so a
 * refresh does not lose the picks. A choice in the picker comes back as an event, and loot sends
 * the filled slots, closes the view on the answer and starts the battle.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { bonusText, helperOf, isPlayer, mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpPlaceInfoOkPro, PvpOccupyPvpPlaceOkPro } from '../../proto/pvp';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { parseTimeStr1 } from '../../utils/durations';
import { WuJiangHeadItem } from './WuJiangHeadItem';

/**
 * What the holder of the place is to the player; Free stands for a holder that is not a player.
 */
enum Side {
  Own,
  Ally,
  Enemy,
  Free,
}
/**
 * Length of the team, and the total shown after the number of helpers.
 */
const SLOTS = 5;

/** A place of the mines: the player sends a team to take it, leaves it, or sees who helps there. */
export class DragonVentureLoot extends UIView {
  private screenTitle = ref(Label);
  private dragonIcon = ref(Sprite);
  private playerName = ref(Label);
  private accumulative = ref(Label);
  private occupy = ref(Label);
  private addition = ref(Label);
  private rivalDiscipleVss = ref(Node);
  private rivalDiscipleAtk = ref(Label);
  private listRivalDisciple = ref(TsLayout);
  private lab_wj = ref(Label);
  private fightIcon = ref(Node);
  private lab_assistZenWarrior = ref(Label);
  private ownDiscipleVss = ref(Node);
  private ownDiscipleAtk = ref(Label);
  private listOwnDisciple = ref(TsLayout);
  private lootConsume = ref(Node);
  private dispatchBtn = ref(Button);
  private lootBtn = ref(Button);
  private finishBtn = ref(Button);
  private btn_ofWar = ref(Button);
  private place!: PvpGetPvpPlaceInfoOkPro;
  /** always five ids, 0 where nobody is sent */
  private team: number[] = Array(SLOTS).fill(0);

  init() {
    // the brush of titles makes a riddle of Latin letters
    this.screenTitle.font = 'body';
    this.dispatchBtn.onTap = () => this.dispatch();
    this.lootBtn.onTap = () => this.loot();
    this.finishBtn.onTap = () => this.finish();
    this.btn_ofWar.onTap = () => this.showHelpers();
    this.listOwnDisciple.renderEvent = (head, id: number, slot) => {
      head.get(WuJiangHeadItem)!.value = id;
      head.get(Button)!.onTap = () => this.choose(slot);
    };
  }
  onOpen(below: UIID | 0, place: PvpGetPvpPlaceInfoOkPro) {
    // The picker opened by choose replies through this event, with the general's id and the slot
    // it is meant for.
    EventMgr.addEventListener(GameEvent.CHALLENGE_SELECT_DIZI, (_, choice) => this.onChosen(choice), this);
    this.initialize(place);
  }
  ask() {
    mines().askForPlace(this.place.placeId)?.answered(this.initialize, this);
  }

  /**
   * Own is tested first, because a player in a union would otherwise count as an ally at a place
   * of his own.
   */
  private get side() {
    const { playerId, consortiaId } = player().playerInfo;
    if (this.place.playerId === playerId) return Side.Own;
    if (!isPlayer(this.place.playerId)) return Side.Free;
    // Without the test for more than 0, two players who have no union would share the id 0 and
    // pass for allies.
    return consortiaId > 0 && this.place.consortiaId === consortiaId ? Side.Ally : Side.Enemy;
  }
  private initialize(place: PvpGetPvpPlaceInfoOkPro) {
    this.place = place;
    const { side } = this,
      { level, mine_pic } = ConfigHelper.getDragonPlaceConfig(place.placeId)!,
      hasFight = side === Side.Enemy || side === Side.Free;
    this.screenTitle.text = `Lv${level} 矿场`;
    this.setCommonSprite(this.dragonIcon, mine_pic, 'Pve', 'dragonVenture/');
    this.playerName.text = side === Side.Free ? '空闲矿场' : place.playerName;
    this.accumulative.text = `${place.receiveNow}`;
    // The income is multiplied by 60 to give the amount for a minute: 2 reads as 120/分钟.
    this.occupy.text = `${60 * place.income}/分钟`;
    this.addition.text = `本矿区联盟收益加成${bonusText(place.consortiaAdd)}`;
    // An own place shows the lower panel alone, an ally's the rival panel alone under another
    // title, and a place that can be fought for shows both.
    this.rivalDiscipleVss.active = side !== Side.Own;
    this.lab_wj.text = side === Side.Ally ? '盟友武将' : '敌方武将';
    this.ownDiscipleVss.active = side !== Side.Ally;
    for (const part of [this.fightIcon, this.lootConsume, this.dispatchBtn.node, this.lootBtn.node])
      part.active = hasFight;
    this.finishBtn.node.active = side === Side.Own;
    this.btn_ofWar.node.active = !hasFight;
    this.showGenerals();
  }
  /** those who hold the place, and those who are to take it */
  private showGenerals() {
    // Empty helper texts are dropped before counting. A free place takes its generals and combat
    // from the garrison in the config; a held one adds the helpers to its own, so 1000 with
    // helpers of 200 and 300 shows 1500.
    const { place, side } = this,
      helpers = place.helperInfos.filter(Boolean),
      help = helpers.reduce((sum, text) => sum + helperOf(text).combat, 0),
      garrison = ConfigHelper.getNpcConfig(ConfigHelper.getDragonPlaceConfig(place.placeId)!.npc_id)!,
      isFree = side === Side.Free,
      generals = isFree ? garrison.employee_ids.split('|').map(Number) : place.employeeIds,
      combat = isFree ? garrison.combat : Number(place.combat) + help;
    this.lab_assistZenWarrior.text = `协战武将：${helpers.length}/${SLOTS}`;
    this.lab_assistZenWarrior.node.active = !isFree;
    // Here the player's own panel shows the holders, so it must return before showTeam would fill
    // that panel with the picked team.
    if (side === Side.Own) {
      this.listOwnDisciple.data = generals;
      this.ownDiscipleAtk.text = `${combat}`;
      return;
    }
    this.listRivalDisciple.data = generals;
    this.rivalDiscipleAtk.text = `${combat}`;
    this.showTeam();
  }
  private showTeam() {
    // An empty slot, or an id the player does not have, counts as 0.
    const { team } = this,
      known = disciples().discipleMap,
      combat = team.reduce((sum, id) => sum + Number(known.get(id)?.data?.combat ?? 0), 0);
    this.listOwnDisciple.data = team;
    this.ownDiscipleAtk.text = `${combat}`;
  }

  private choose(slot: number) {
    // those who hold it already stay
    if (this.side === Side.Own) return;
    const { mining, helping } = mines().busy;
    uiManager.open(UIID.UIChallengeSendDiziList, [[], slot, mining, this.team, undefined, helping]);
  }
  private onChosen({ discipleId, idx }: { discipleId: number; idx: number }) {
    // A general can stand in one slot only. If the team is [11, 12, 0, 0, 0] and 12 is chosen for
    // slot 0, slot 0 becomes 12 and his old slot 1 becomes 0.
    this.team = this.team.map((id, slot) => (slot === idx ? discipleId : id === discipleId ? 0 : id));
    this.showTeam();
  }
  /** the five strongest who are free */
  private dispatch() {
    // Generals who mine or help elsewhere are left out. filter makes a new array, so the sort does
    // not disturb the order in the model.
    const { mining, helping } = mines().busy,
      free = disciples()
        .alreadyOwnedDisciple.filter(({ config }) => ![...mining, ...helping].includes(config.id))
        .sort((one, other) => Number(other.data.combat) - Number(one.data.combat));
    if (!free.length) return TipsMgr.showTips('无可派遣武将!');
    // Replaces whatever was picked by hand and keeps the length: with three free generals the last
    // two slots are 0.
    this.team = Array.from({ length: SLOTS }, (_, slot) => free[slot]?.config.id ?? 0);
    this.showTeam();
  }
  private loot() {
    // The time is checked before the team, so outside the hours the player reads when to come back
    // even if no general is picked. The zeros of empty slots are not sent.
    const { isOccupyMineField, beginningOrEndTime } = mines(),
      team = this.team.filter(id => id > 0);
    if (!isOccupyMineField)
      return TipsMgr.showTips(`国家矿场下次将于${parseTimeStr1(beginningOrEndTime / 1000)}开放抢夺`);
    if (!team.length) return TipsMgr.showTips('请最少派遣一名武将!');
    mines().onOccupyPvpPlace(this.place.placeId, team)?.answered(this.onFought, this);
  }
  private onFought(record: PvpOccupyPvpPlaceOkPro) {
    this.close();
    battle().goBattle(record);
  }

  /**
   * Nothing is sent before the warning is confirmed, and the view waits for the server's answer to
   * close.
   */
  private finish() {
    uiManager.open(UIID.UICommonWarningTip, {
      topTip: '结束占领',
      mainString: '确定要提前结束占领此矿场？',
      callback1: () => mines().onFinishPvpPlace(this.place.placeId)?.answered(this.close, this),
    });
  }
  private showHelpers() {
    const { helperInfos, playerId, consortiaId, placeId, employeeIds: team } = this.place;
    // The place id goes in a list because the same screen also takes the several places where the
    // player's own generals help.
    uiManager.open(UIID.UIAssistZenWarrior, { helperInfos, playerId, consortiaId, placeId: [placeId], team });
  }
}

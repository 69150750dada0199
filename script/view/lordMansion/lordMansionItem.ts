/*
 * Shows who the master is and how near his promotion stands. onLoad binds the buttons once;
 * updateInfo is called from outside and reads everything anew from the models. It passes the grade
 * to showGrade, which fills both bars and hands the same row to NextGrade for the comparison.
 */
import { Button, Label, Node, Progress, ref, Sprite } from '@engine';
import { Face, Tagged, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlayerLevelConfig } from '../../config/rows';
import { bag } from '../../data/bag/BagModel';
import { pictureOfLook } from '../../data/player/decorations';
import {
  hintGrades,
  type Measure,
  myGrade,
  promote,
  promotionGoals,
  shareOf,
} from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { CCYID, redDotType, RedPointCorner, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { Master } from '../player/Master';
import { NextGrade } from './NextGrade';

/** The master at home: who he is, how far the next grade is, and what it gives. */
export class lordMansionItem extends ResKeeper {
  private master = ref(Master);
  private sp_title = ref(Sprite);
  private nOtitle = ref(Node);
  private theName = ref(Label);
  private nickname = ref(Button);
  private vipLv = ref(Tagged);
  private lb_leName = ref(Words);
  private sectName = ref(Label);
  private lb_level = ref(Tagged);
  private btn_bazaar = ref(Button);
  private bar_exp = ref(Progress);
  private btn_exp = ref(Button);
  private bar_income = ref(Progress);
  private btn_income = ref(Button);
  private btn_levlUp = ref(Button);
  private next = ref(NextGrade);

  onLoad() {
    this.btn_bazaar.onTap = () => leadTo(UIID.UIGroupOfficial);
    this.btn_exp.onTap = () => leadTo(UIID.UIUseItemTip, bag().createItemVO(GoodId.Fame));
    this.btn_income.onTap = () => leadTo(UIID.UIUseItemTip, bag().createItemVO(CCYID.PintekJADE));
    this.btn_levlUp.onTap = promote;
    this.nickname.onTap = () => uiManager.open(UIID.UImodifyNicknameView);
    // Belongs here and not in updateInfo, which runs again with each change of the player's data.
    addRedDot(this.btn_levlUp.node, redDotType.Promote, RedPointCorner.RightUp);
  }

  updateInfo() {
    // The title is looked up by id and may be missing; then its picture gives way to the node for
    // having none.
    const { playerName, groupName, playerVipLevel, roleId, playerLevel, titleId } = player().playerInfo,
      title = ConfigHelper.getDecorationConfig(titleId),
      grade = myGrade();
    this.master.value = [roleId, playerLevel];
    this.theName.text = playerName;
    this.sectName.text = groupName;
    this.vipLv.value = `VIP${playerVipLevel}`;
    this.sp_title.node.active = !!title;
    this.nOtitle.active = !title;
    if (title) this.setSprite(pictureOfLook(title), this.sp_title);
    // Without a row for his grade, the bars, the button and the comparison stay as they were.
    if (grade) this.showGrade(grade);
    // Runs on each refresh, with or without a grade.
    hintGrades();
  }
  private showGrade(grade: PlayerLevelConfig) {
    const { exp, income } = promotionGoals(),
      isHighest = grade.id === player().maxLevel;
    // Only the look changes at the highest grade. The tap is still bound to promote, so the
    // refusal has to come from there.
    this.btn_levlUp.node.get(Face)!.value = { text: isHighest ? '已满级' : '突破', gray: isHighest };
    this.lb_leName.value = grade.name;
    this.lb_level.value = `${grade.id}级`;
    show(this.bar_exp, exp);
    show(this.bar_income, income);
    this.next.value = grade;
  }
}

/**
 * The text gives both numbers as they are, uncapped: a fame of 23 where 20 are needed reads 23/20.
 * The bar must have a label of its own, or the second line fails.
 */
function show(bar: Progress, goal: Measure) {
  bar.progress = shareOf(goal);
  bar.text!.text = goal.join('/');
}

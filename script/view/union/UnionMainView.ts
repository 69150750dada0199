/*
 * Draws the union's hall and keeps it current while it is open. ask() only sends requests; draw(),
 * showRank() and onSaid() run on events, and showExp() also runs when the union is updated. Each
 * draw() requests the member list too, and its answer places the guests and then lets the last
 * line of union chat be spoken. Two fields guard against repetition: heard keeps a line from being
 * said twice, and announced keeps an unchanged notice from starting over.
 */
import { Button, clock, Label, Node, Progress, ref, tween, type Tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ChatLine } from '../../data/chat/ChatLine';
import { chat } from '../../data/chat/ChitchatModel';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { RankList, ranks } from '../../data/rank/RankModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import {
  ChatInterfaceType,
  HERE,
  Phrase,
  redDotType,
  RedPointCorner,
  RuleExplain,
  Tunable,
} from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import {
  ConsortiaExitConsortiaOkPro,
  type ConsortiaGetMemberListOkPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '../../proto/consortia';
import { tell } from '../../screens/phrases';
import { opens, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { oneLine } from '../../utils/format';
import { isWrongDoor } from './door';
import { Guests } from './Guests';
import { Flag } from './UnionFlag';

/** a notice of so many letters runs through its window in so many seconds */
const LONG = 25,
  PASSING = 10,
  /** seconds for which words can still be heard */
  FRESH = 120,
  UNION_TAB = { chat: 1, ranking: 4 };

/** The home of a union: who is there, how it stands, and the doors to all that its members do together. */
export class UnionMainView extends UIView {
  rules = RuleExplain.UnionExplain;
  private theName = ref(Label);
  private allyLeader = ref(Label);
  private rank = ref(Label);
  private combat = ref(Label);
  private lv = ref(Label);
  private num = ref(Label);
  private expBar = ref(Progress);
  private flag = ref(Flag);
  private notice = ref(Label);
  private noticeWindow = ref(Node);
  private guests = ref(Guests);
  private doors = ref(Node);
  private announced = '';
  private passing?: Tween;
  private heard?: ChatLine;

  init() {
    const doors: Record<string, [tap: () => void, dot?: redDotType]> = {
      shop: [opens(UIID.UIUnionShopView)],
      technology: [opens(UIID.UIUnionTechnologyView), redDotType.UnionTechnology],
      donate: [opens(UIID.UIUnionDonateView), redDotType.SociatyConstruction],
      administration: [opens(UIID.UIUnionAdministrationView), redDotType.SociatyApplyFor],
      boss: [() => this.onUnionBossBtn(), redDotType.SociatyEctype],
      feast: [() => tell(Phrase.FeastsClosed)],
      chat: [() => leadTo(UIID.UIChitchat, { type: UNION_TAB.chat })],
      ranking: [
        () => leadTo(UIID.UIrankingListMainView, { index: UNION_TAB.ranking }),
        redDotType.RankingList,
      ],
    };
    // Each key has to be the name of a node below doors, and the first child of that node carries
    // the red dot.
    for (const [name, [tap, dot]] of Object.entries(doors)) {
      const door = this.doors.find(name)!,
        [medal] = door.children;
      door.get(Button)!.onTap = tap;
      if (dot) addRedDot(medal, dot, RedPointCorner.RightUp);
    }
  }
  /** Whoever has sent the player here may want to know that he is in. */
  onOpen(below: UIID | 0, welcome?: () => void) {
    // Leaves before the listeners are added and before the welcome is called, so neither happens
    // for a player who may not be here.
    if (isWrongDoor(this, true)) return;
    EventMgr.addEventListener(GameEvent.SOCIATY_INFO_INIT, this.draw, this);
    EventMgr.addEventListener(GameEvent.ALLIANCE_LIST_DATA, this.showRank, this);
    EventMgr.addEventListener(GameEvent.RECEIVE_NOTICE, this.onSaid, this);
    // The message also comes for other members, so only one's own departure closes the hall.
    receive(ConsortiaExitConsortiaOkPro, ({ myself }) => myself && this.onLeft(), this);
    EventMgr.addEventListener(GameEvent.QUIT_SOCIATY, this.onLeft, this);
    // another member has given something
    receive(ConsortiaUpdateConsortiaInfoPro, this.showExp, this);
    // The argument is tested at run time, as a view may also be opened with something else or
    // nothing in its place.
    if (typeof welcome === 'function') welcome();
  }
  ask() {
    this.veilUntil(sociaty().onGetConsortiaInfo(), this.flag);
    sociaty().onGetConsortiaSkillInfo();
    ranks().getConsortiaTopList();
    chat().GetWorldNews(ChatInterfaceType.Sociaty);
  }

  private draw() {
    // The members are requested with every draw, so that the hall follows whoever has come or
    // gone.
    this.callGuests();
    const info = sociaty().consortiaInfo!;
    this.theName.text = info.consortiaName;
    this.allyLeader.text = `盟主：${info.consortiaHeadName}`;
    this.lv.text = `等级：${info.consortiaLevel}`;
    this.num.text = `成员：${info.consortiaCurCount}/${info.consortiaMaxCount}`;
    this.combat.text = info.consortiaCombat;
    this.flag.value = { icon: info.consortiaIcon, sign: info.consortiaSign };
    this.showExp();
    this.announce(info.consortiaNotice || '盟主正在斟酌，今日要说些什么');
  }
  private showExp() {
    // Reads the shared model and not the message that called it; without information the bar
    // stands at 0 on level 1. Rows count from 0 and levels from 1: with 10 rows, level 3 reads row
    // 2, and level 12 is held to the last row, 9.
    const { consortiaLevel = 1, consortiaExp } = sociaty().consortiaInfo ?? {},
      levels = ConfigManager.getConfig('ConsortiaLevel')!;
    this.expBar.value = [
      Number(consortiaExp ?? 0),
      levels[Math.min(consortiaLevel, levels.length) - 1]!.exp_cost,
    ];
  }
  /** A long notice runs through its window again and again. The same one isn't disturbed. */
  private announce(words: string) {
    // draw() runs on each arrival of the union's information, and without this check a running
    // notice would jump back to its start every time.
    if (words === this.announced) return;
    this.announced = words;
    this.notice.text = oneLine(words);
    // The old run never ends by itself and would go on moving the label against the position set
    // below.
    this.passing?.stop();
    // the union may be known before the hall has found its size
    this.node.scene!.arrange();
    const { node } = this.notice,
      start = this.noticeWindow.w + 10;
    // The resting place of every notice, at the left edge of the window. A short one stays there,
    // which also undoes the position left by a long one.
    node.x = -this.noticeWindow.w / 2;
    // 24 letters stand still and 25 run. The time is the same for every length, so a longer notice
    // passes faster.
    if (words.length < LONG) return;
    // For a window 400 wide and a text 600 wide, x goes from 210, just beyond the right edge, to
    // -800, where the text has wholly passed the left one.
    this.passing = tween(node)
      .set({ x: start - this.noticeWindow.w / 2 })
      .to(PASSING, { x: -this.noticeWindow.w / 2 - node.w })
      .forever();
  }
  private showRank(_: string, list: number) {
    // The event serves several rankings, so the list is compared before the label is touched. A
    // missing rank counts as 0 and is shown as unranked.
    const { myRank = 0 } = ranks().allianceRankData ?? {};
    if (list === RankList.Unions) this.rank.text = `联盟排名：${myRank > 0 ? myRank : '未上榜'}`;
  }

  private callGuests() {
    sociaty().onGetMemberList()?.answered(this.showGuests, this);
  }
  /** The leader is always before his throne, the player beside him, and with them whoever is online. */
  private showGuests({ playerInfo, playerOffTime }: ConsortiaGetMemberListOkPro) {
    // The leader is at place 0 and is kept even when away. playerOffTime is parallel to
    // playerInfo, so the filter has to come before flatMap, which drops entries without
    // information and shifts the places.
    const { playerId } = player().playerInfo,
      [leader, ...others] = playerInfo
        .filter((_, place) => !place || playerOffTime[place] === HERE)
        .flatMap(text => getPlayerInformation(text) ?? []);
    // For the player against another the result is 0 - 1 = -1, which puts him first. Two others
    // give 0 and keep their order, since the sort is stable.
    others.sort((one, other) => Number(other.id === playerId) - Number(one.id === playerId));
    this.guests.value = leader ? [leader, ...others] : [];
    // Once the guests stand in their places, a line whose speaker was missing before gets its
    // second chance.
    this.hear();
  }
  /** whoever speaks has come in */
  private onSaid(_: string, { channel }: ChatLine) {
    // hear() fails only when the speaker isn't among the guests. The list is then requested once,
    // and showGuests() ignores a second failure, so no loop can arise.
    if (channel === ChatInterfaceType.Sociaty && !this.hear()) this.callGuests();
  }
  /** What was said last is heard once, unless that was long ago. False when nobody is here who could have said it. */
  private hear() {
    const line = chat().SociatyArr.at(-1);
    if (!line || line === this.heard || clock.now() / 1000 - line.time > FRESH) return true;
    if (!this.guests.say(line)) return false;
    // Marked only after a guest has spoken it, so that a line without its speaker can be tried
    // again.
    this.heard = line;
    return true;
  }

  private onUnionBossBtn() {
    // A level that isn't known yet counts as 0, and the door stays shut for any opening level
    // above that.
    const opensAt = Number(ConfigHelper.getDispersionConfig(Tunable.BossLevel)!.value1);
    if ((sociaty().consortiaInfo?.consortiaLevel ?? 0) < opensAt) tell(Phrase.BossLocked);
    else uiManager.open(UIID.UIUnionBossView);
  }
  private onLeft() {
    tell(Phrase.LeftUnion);
    this.close();
  }
}

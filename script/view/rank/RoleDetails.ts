/*
 * Presents another player in two steps: first from the record that the opener hands over, then
 * from the server's answer, which brings newer numbers, his words and his disciples. The list from
 * which he was opened decides some of the wording. Friendship and blocking are read from the
 * friend model, whose events redraw the buttons. Tapping a disciple or the line-up button first
 * fetches the whole line-up into the rank model and then opens the screen that shows it.
 */
import { Button, Label, List, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getEmployeeInformation, type SharedDisciple } from '../../data/disciple/EmployeeInfoVO';
import { friends } from '../../data/friend/FriendModel';
import { pictureOfLook } from '../../data/player/decorations';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation, type PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { RankList, ranks } from '../../data/rank/RankModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Contact, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { FriendGetFriendStatusOkPro } from '../../proto/friend';
import type { TopGetPlayerInfoByTopOkPro } from '../../proto/top';
import { phrase, tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { playerAvatar } from '../../ui/widgets';
import { GeneralsItem } from '../disciple/GeneralsItem';

/**
 * The act runs when the player confirms the question, not when it is asked.
 */
const ask = (question: Phrase, act: () => void) => uiManager.open(UIID.TipsUI, [phrase(question), act]);

/** Another player: who he is, what he says, and his best disciples. */
export class RoleDetails extends UIView {
  private img_frame = ref(playerAvatar);
  private title = ref(Sprite);
  private lbName = ref(Label);
  private lbFight = ref(Label);
  private lbLevel = ref(Label);
  private lbZm = ref(Label);
  private lbXm = ref(Label);
  private lbZxjd = ref(Label);
  private lab_manifesto = ref(Label);
  private lbGxxy = ref(Label);
  private list = ref(List);
  private node_bs_hl = ref(Node);
  private node_friend = ref(Node);
  private node_black = ref(Node);
  private lineupBtn = ref(Button);
  private data?: PlayerInfoVo;
  private metOn = RankList.Players;
  private arr_employee: SharedDisciple[] = [];

  init() {
    // The buttons to add and to delete share one handler, which decides by the relation at the
    // time of the tap. The pair for blocking works the same way.
    for (const button of this.node_friend.children) button.get(Button)!.onTap = () => this.onAddFriends();
    for (const button of this.node_black.children) button.get(Button)!.onTap = () => this.onPrivateChat();
    this.lineupBtn.onTap = () => this.onViewLineups();
    this.list.onCell = (card, index) => {
      const employeeInfo = this.arr_employee[index]!;
      card.get(GeneralsItem)!.data = { employeeInfo };
      card.get(Button)!.onTap = () => this.askForLineup(employeeInfo.id);
    };
  }
  onOpen(below: UIID | 0, args?: { data?: PlayerInfoVo; metOn?: RankList }) {
    const data = args?.data;
    // The requests and the relation getters take the record for granted, so without one the screen
    // closes at once.
    if (!data) return this.leave();
    this.data = data;
    // Whoever opens the screen without naming a list gets the wording for a ranking of players.
    this.metOn = args.metOn ?? RankList.Players;
    this.hear();
    this.showPlayer(data);
  }
  ask() {
    const { id, serversId, mergeServersId } = this.data!;
    const answer = ranks().GetPlayerInfoByTop(id, serversId, mergeServersId)?.answered(this.setDetails, this);
    this.veilUntil(answer, this.lineupBtn);
    // Both lists are asked for anew, and their arrival redraws the buttons through the events.
    friends().GetFriendList();
    friends().GetContactsList();
  }
  private hear() {
    // he accepts, or ends the friendship
    receive(FriendGetFriendStatusOkPro, () => friends().GetFriendList(), this);
    EventMgr.addEventListener(GameEvent.FRIENDLIST_DATA_SUCCEED, this.showRelation, this);
    for (const event of [GameEvent.BLACKLIST_UPDATE, GameEvent.BLACKLIST_DATA_SUCCEED])
      EventMgr.addEventListener(event, this.showRelation, this);
  }

  private showPlayer(data: PlayerInfoVo) {
    const title = ConfigHelper.getDecorationConfig(data.titleId);
    this.img_frame.data = { playData: data };
    this.img_frame.onStopCilck(false);
    this.title.node.active = !!title;
    if (title) this.setSprite(pictureOfLook(title), this.title);
    // In a ranking of unions the player stands for his union: he is named as its leader, and the
    // caption below speaks of the union's declaration.
    this.lbName.text = this.metOn === RankList.Unions ? `盟主：${data.name}` : data.name;
    this.lab_manifesto.text = this.metOn === RankList.Unions ? '仙盟宣言' : '个性宣言';
    this.showFame(data);
    this.lbXm.text = `宗门：${data.groupName || '无'}`;
    // A union id of 0 means that he is in none, whatever the name says.
    this.lbZm.text = `联盟：${data.consortiaId > 0 ? data.consortiaName : '暂无'}`;
    // until he answers himself
    this.lbZxjd.text = `主线进度：${ConfigHelper.getPointsConfig(data.currPointsId)?.name ?? '1-1'}`;
    this.lbGxxy.text = data.groupName ? '' : '重铸宗门荣光，我辈义不容辞';
    // Drawn at once from the lists the model already has, without waiting for the newer ones.
    this.showRelation();
  }

  private showFame({ combat, level }: PlayerInfoVo) {
    this.lbFight.text = String(combat);
    this.lbLevel.text = `身份：${player().getGroupName(level) ?? '无'}`;
  }
  private setDetails(details: TopGetPlayerInfoByTopOkPro) {
    // The newer record may be missing. Then strength and rank stay as the handed-over record gave
    // them, and the progress falls back to point 0.
    const now = getPlayerInformation(details.playerInfoJson),
      { currPointsId = 0 } = now ?? {};
    if (now) this.showFame(now);
    this.lbZxjd.text =
      this.metOn === RankList.Players
        ? `主线进度：${ConfigHelper.getPointsConfig(currPointsId)?.name ?? '无'}`
        : `区服：${details.areaName}`;
    this.lbGxxy.text = details.message;
    this.showDisciples(getEmployeeInformation(details.employeeInfoJson) ?? []);
  }
  private showDisciples(disciples: SharedDisciple[]) {
    // The disciples must be in place before the count is set, because the cell callback reads them
    // by index.
    this.arr_employee = disciples;
    this.list.count = disciples.length;
    // Shown in place of an empty list.
    this.node_bs_hl.active = !disciples.length;
  }

  private get isFriend() {
    return friends().PlayerIsOnTheFriendlist(this.data!.id);
  }
  private get isDefriend() {
    return friends().PlayerIsOnTheBlacklist(this.data!.id);
  }
  private showRelation() {
    // Of each pair of buttons exactly one is active, so that the buttons tell the relation.
    this.node_friend.find('add')!.active = !this.isFriend;
    this.node_friend.find('delete')!.active = this.isFriend;
    this.node_black.find('lh')!.active = !this.isDefriend;
    this.node_black.find('qxlh')!.active = this.isDefriend;
  }
  private onAddFriends() {
    const { id } = this.data!;
    // The order matters: the player himself is ruled out first, a friend is offered the end of the
    // friendship, and somebody blocked is refused before any request is sent. Just a player who
    // passes all three is asked to become a friend.
    if (id === player().playerInfo.playerId) TipsMgr.showTips('您不能加自己为好友');
    else if (this.isFriend)
      ask(Phrase.EndFriendship, () => friends().DeleteFriend([id])?.answered(this.onDeleted, this));
    else if (this.isDefriend) tell(Phrase.IsBlocked);
    else
      friends()
        .AddFriend([id])
        ?.answered(() => friends().GetFriendList());
  }
  private onDeleted() {
    const model = friends();
    // Taken out of the model's list here, so that the buttons change without another request for
    // the whole list.
    model.arr_friendId = model.arr_friendId.filter(id => id !== this.data!.id);
    this.showRelation();
  }
  private onPrivateChat() {
    const { id } = this.data!;
    if (this.isDefriend) ask(Phrase.Release, () => friends().AddContacts(Contact.Release, id));
    else ask(Phrase.Block, () => friends().AddContacts(Contact.Block, id));
  }

  private onViewLineups() {
    // Without disciples there is no line-up to ask for, so the player is told so instead.
    if (this.arr_employee.length) this.askForLineup();
    else TipsMgr.showTips('未上阵弟子');
  }
  /** to see one of them closer, or all */
  private askForLineup(id = 0) {
    // An id of 0 stands for the whole line-up, any other for one disciple.
    const { id: playerId, mergeServersId } = this.data!;
    ranks()
      .GetPlayerAllEmployeeInfo(playerId, mergeServersId)
      ?.answered(() => this.showDisciple(id), this);
  }
  private showDisciple(id: number) {
    const all = ranks().arr_allPlayerInformation,
      idx = Math.max(0, id ? all.findIndex(({ employeeInfo }) => employeeInfo.id === id) : 0),
      data = all[idx];
    if (!data) TipsMgr.showTips('获取玩家信息失败');
    else if (id) uiManager.open(UIID.UIDisciplePreview, { shareDate: data });
    else uiManager.open(UIID.UIPlayerParticulars, { data, idx });
  }
}

/*
 * Draws one member of the union with rank, strength and last time online, and for the leader a
 * menu to promote, dismiss or hand over to him. The owner of the list calls show() with the
 * server's parallel arrays and a place in them, and says whether this row is the one being
 * managed. The row keeps no such state itself: a tap on the manage button only calls onManage.
 */
import { Button, clock, Label, Node, ref, Sprite } from '@engine';
import { GOOD, groundOfRank, Tagged } from '@kit';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { HERE, Position } from '../../names/enums';
import type { ConsortiaGetMemberListOkPro } from '../../proto/consortia';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';
import { getLeaveTime } from '../../utils/durations';

const AWAY = '#705839',
  TITLES: Record<number, { text: string; look: 'red' | 'violet' | 'gray' }> = {
    [Position.Leader]: { text: '盟主', look: 'red' },
    [Position.Deputy]: { text: '副盟主', look: 'violet' },
    [Position.Member]: { text: '成员', look: 'gray' },
  };

/** A member, and what the leader can do about him. */
export class memberItem extends ResKeeper {
  private avatar = ref(playerAvatar);
  private playerName = ref(Label);
  private unionPosition = ref(Tagged);
  private power = ref(Label);
  private lastOnline = ref(Label);
  private manageButton = ref(Button);
  /** the menu takes the place of the strength */
  private strength = ref(Node);
  private menu = ref(Node);
  private handOver = ref(Button);
  private kick = ref(Button);
  private viceLeader = ref(Button);
  onManage = () => {};

  onLoad() {
    this.manageButton.onTap = () => this.onManage();
  }
  show(members: ConsortiaGetMemberListOkPro, place: number, isManaged: boolean) {
    // playerInfo, position and playerOffTime belong together by place, so one index serves all
    // three.
    const who = getPlayerInformation(members.playerInfo[place]!),
      position = members.position[place]!,
      since = members.playerOffTime[place]!,
      isOnline = since === HERE;
    // If the player's info can't be had, the row is left as it was.
    if (!who) return;
    this.node.get(Sprite)!.frame = groundOfRank(position);
    this.avatar.value = who;
    this.playerName.text = who.name;
    this.power.text = String(who.combat);
    // A position without a title of its own is shown as a plain member.
    this.unionPosition.value = TITLES[position] ?? TITLES[Position.Member]!;
    // The clock runs in milliseconds and the time of leaving is in seconds, hence the division.
    this.lastOnline.text = isOnline ? '在线' : `${getLeaveTime(clock.now() / 1000 - since)}前`;
    this.lastOnline.accent = isOnline ? GOOD : AWAY;
    // Only the leader sees the button, and never on his own row.
    this.manageButton.node.active = sociaty().isLeader && who.id !== player().playerInfo.playerId;
    // Relies on the line above: if the leadership is lost while the menu is open, the button goes
    // and the menu with it.
    this.menu.active = isManaged && this.manageButton.node.active;
    this.strength.active = this.lastOnline.node.active = !this.menu.active;
    this.viceLeader.node.active = position !== Position.Deputy;
    // The three deeds are bound again at each show(), so they act on the member now in the row and
    // not on an earlier one.
    this.handOver.onTap = () => sociaty().onChangeMemberPosition(who.id, Position.Leader);
    this.viceLeader.onTap = () => sociaty().onChangeMemberPosition(who.id, Position.Deputy);
    this.kick.onTap = () => sociaty().onExitConsortia(who.id);
  }
}

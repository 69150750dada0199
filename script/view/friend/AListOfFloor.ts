/*
 * Draws one row of whichever friend list it belongs to and passes its taps on. The page calls show
 * for each cell; it stores the row and its owner, which the handlers from onLoad read when tapped.
 * Most buttons call optional methods of the owner, so a page without such a method ignores the
 * tap, while blocking and releasing go to the friend model after a question.
 */
import { Button, clock, Label, Node, ref } from '@engine';
import { Face, GOOD } from '@kit';
import { friends } from '../../data/friend/FriendModel';
import { ASKED, awayText, type FriendRow, GIFT_OPEN, GIFT_WAITS, IS_FRIEND } from '../../data/friend/rows';
import { player } from '../../data/player/PlayerInfoModel';
import { Contact, FriendType, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { playerAvatar } from '../../ui/widgets';
import type { FriendPage } from './FriendPage';

const AWAY = '#705839',
  GIFTS = ['赠礼', '领取', '已赠'],
  RELATIONS = { [ASKED]: '已申请', [IS_FRIEND]: '已经是好友' } as Record<number, string>;

/** Somebody in one of the lists of the friend screen, with the buttons of that list. */
export class AListOfFloor extends ResKeeper {
  private avatar = ref(playerAvatar);
  private playerName = ref(Label);
  private level = ref(Label);
  private fight = ref(Label);
  private status = ref(Label);
  /** the buttons, by the kind of the list */
  private lists = ref(Node);
  private gift = ref(Button);
  private remove = ref(Button);
  private block = ref(Button);
  private add = ref(Button);
  private relation = ref(Label);
  private accept = ref(Button);
  private refuse = ref(Button);
  private release = ref(Button);
  private row!: FriendRow;
  private owner!: FriendPage;

  onLoad() {
    // Read at the tap and not kept, since show may have put somebody else into this cell.
    const ids = () => [this.row.playerInformation.id];
    this.gift.onTap = () => this.click_get_donate();
    this.remove.onTap = () => this.owner.addPlayerId?.(ids()[0]!);
    // Adding and accepting are the same call; the pages differ in what they do with the answer.
    this.add.onTap = this.accept.onTap = () => this.owner.agreeAddFriend?.(ids());
    this.refuse.onTap = () => this.owner.refuseAddFriend?.(ids());
    this.block.onTap = () => this.contact(Phrase.Block, Contact.Block);
    this.release.onTap = () => this.contact(Phrase.Release, Contact.Release);
  }
  show(row: FriendRow, type: FriendType, owner: FriendPage) {
    // Not every list supplies these statuses, so defaults stand in for them.
    const { playerInformation: who, sendGiftStatus = GIFT_OPEN, friendStatus = -1 } = row,
      isOpen = sendGiftStatus <= GIFT_WAITS;
    this.row = row;
    this.owner = owner;
    this.avatar.value = who;
    this.playerName.text = who.name;
    this.level.text = player().getGroupName(who.level) ?? '';
    this.fight.text = String(who.combat);
    // Types count from 1 and children from 0: type 2 shows children[1] and hides the others.
    this.lists.children.forEach((list, i) => (list.active = i + 1 === type));
    // Applicants show no presence, and neither does a row that shows a relation.
    this.showPresence(type !== FriendType.FriendApplyFor && !(friendStatus in RELATIONS));
    this.gift.node.get(Face)!.value = {
      text: GIFTS[sendGiftStatus] ?? '',
      look: sendGiftStatus === GIFT_WAITS ? 'red' : 'gold',
      dot: sendGiftStatus === GIFT_WAITS,
      gray: !isOpen,
    };
    // A status beyond GIFT_WAITS means that nothing is left to do, so the button is gray and
    // disabled.
    this.gift.enabled = isOpen;
    // Either the add button or the relation is shown, never both.
    this.add.node.active = !(friendStatus in RELATIONS);
    this.relation.text = RELATIONS[friendStatus] ?? '';
    this.relation.node.active = friendStatus in RELATIONS;
  }
  private showPresence(isKnown: boolean) {
    const { online, offTimes } = this.row;
    this.status.node.active = isKnown;
    // The clock runs in milliseconds, offTimes in seconds.
    this.status.text = online ? '在线' : awayText(Math.floor(clock.now() / 1000) - offTimes);
    this.status.accent = online ? GOOD : AWAY;
  }

  private click_get_donate() {
    const { sendGiftStatus, playerInformation } = this.row;
    if (sendGiftStatus === GIFT_WAITS) this.owner.receiveAward?.([playerInformation.id]);
    else this.owner.giveAsAPresent?.([playerInformation.id]);
  }
  private contact(question: Phrase, action: Contact) {
    const { id } = this.row.playerInformation,
      text = phrase(question);
    // Nothing is sent yet; AddContacts runs when the dialog calls the function handed to it.
    uiManager.open(UIID.TipsUI, [text, () => friends().AddContacts(action, id)]);
  }
}

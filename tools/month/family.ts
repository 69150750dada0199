// His beauties and his children: he spends time with them, has them taught, and marries them well.
import { bondsOfBeauty } from '@content/beauties';
import { rowsOf, settings } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { Tunable } from '@script/names/enums/tunables';
import { Life } from '@script/names/enums/wire';
import {
  PartnerAddPartnerPro,
  PartnerAgreeChildrenMarryPro,
  PartnerChangePartnerPositionPro,
  PartnerCommitPartnerEventPro,
  PartnerGetChildrenApplyListOkPro,
  PartnerGetChildrenApplyListPro,
  PartnerGetPartnerInfoPro,
  PartnerGrowChildrenPro,
  PartnerHeartPartnerPro,
  PartnerNameChildrenPro,
  PartnerSelectChildrenLifePro,
  PartnerSendPartnerGiftPro,
  PartnerUpPartnerRelationPro,
  PartnerUseChildrenItemPro,
  PartnerUsePartnerItemPro,
} from '@script/proto/partner';
import { beauties } from '../../server/beauty';
import { bag, idsIn, numbers } from '../../server/frame';
import { childrenOf } from '../../server/nursery';
import type { Hand } from './hand';

/** the highest first */
const POSITIONS = rowsOf('PartnerPositionConfig').sort((one, other) => other.intimacy - one.intimacy),
  GIFTS = numbers(settings(Tunable.BeautyGifts).value1),
  PASTIMES = [72020, 72021, 72022, 72023],
  SCHOOLS = rowsOf('ChildrenLearnConfig').map(({ id }) => id);

function spendTime(hand: Hand) {
  const { player } = hand,
    known = () => idsIn(beauties(player));
  // The beauties he knows are counted again before every row, so the requests end with the first
  // one that brings somebody, and nothing is sent if he knows one already.
  for (const { id } of rowsOf('PartnerConfig'))
    if (!known().length) hand.does(PartnerAddPartnerPro, { partnerId: id });
  hand.does(PartnerGetPartnerInfoPro, { partnerId: [] });
  hand.repeats(PartnerCommitPartnerEventPro, { eventNum: 1 });
  const [first] = known();
  if (!first) return;
  // the first time of the day costs nothing
  for (const partnerId of known()) hand.does(PartnerHeartPartnerPro, { partnerId });
  // Gifts and pastimes go to the first beauty alone. A gift is sent as its whole stack in one
  // request, a pastime by single uses; goods in neither list stay in the bag.
  for (const { id, num } of Object.values(bag(player)))
    if (GIFTS.includes(id)) hand.does(PartnerSendPartnerGiftPro, { partnerId: first, itemId: id, num });
    else if (PASTIMES.includes(id)) hand.repeats(PartnerUsePartnerItemPro, { partnerId: first, itemId: id });
  for (const partnerId of known()) {
    for (const relationId of bondsOfBeauty(partnerId))
      hand.repeats(PartnerUpPartnerRelationPro, { partnerId, relationId });
    // Positions are tried from the highest intimacy down and the search ends at the one she holds,
    // so no lower one is asked for. If she holds the third, at most the first two are requested.
    POSITIONS.some(
      ({ id: position }) =>
        position === beauties(player)[partnerId]!.position ||
        hand.does(PartnerChangePartnerPositionPro, { partnerId, position }),
    );
  }
}
function raise(hand: Hand) {
  for (const { id, child } of childrenOf(hand.player)) {
    if (child.life !== Life.Growing) continue;
    for (const learn of SCHOOLS.toReversed()) hand.does(PartnerNameChildrenPro, { id, name: '小满', learn });
    // Lessons go by fives first and then singly, so that a rest below five can be used too. An
    // accepted candy starts them over; the first refused one ends the round.
    do for (const learnNum of [5, 1]) hand.repeats(PartnerGrowChildrenPro, { id, learnNum });
    while (hand.does(PartnerUseChildrenItemPro, { id, itemId: GoodId.Candy, itemNum: 1 }));
    hand.does(PartnerSelectChildrenLifePro, { id, life: Life.Marriage });
  }
}
/** whoever earns the most may have the child */
function marry(hand: Hand) {
  for (;;) {
    // Without suits Math.max gives -Infinity, indexOf gives -1 and applyId is undefined, which
    // ends the loop. Incomes of 300, 900 and 500 give 900 at index 1, so the second suit is taken;
    // of equal ones, the earlier.
    const suits = hand.hears(PartnerGetChildrenApplyListPro, {}, PartnerGetChildrenApplyListOkPro),
      best = Math.max(...(suits?.otherIncomes ?? [])),
      applyId = suits?.applyIds[suits.otherIncomes.indexOf(best)];
    if (!applyId || !hand.does(PartnerAgreeChildrenMarryPro, { applyId })) return;
  }
}

/**
 * Raising comes before marrying, since it is there that a child is set to Life.Marriage.
 */
export function love(hand: Hand) {
  spendTime(hand);
  raise(hand);
  marry(hand);
}

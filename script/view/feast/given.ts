import type { GvgPartyGiftListOkPro } from '../../proto/gvg';

/** what a guest has brought, or a red envelope */
export interface Given {
  time: number;
  text: string;
  isTaken: boolean;
  gift?: { id: number; from: number };
  envelope?: { index: number; left: number; most: number };
}
/** All that was given at a feast, the oldest first. */
export function givenAt(list: GvgPartyGiftListOkPro): Given[] {
  const gifts = list.giftId.map((id, i) => ({
      time: list.giftTime[i]!,
      text: list.giftMessage[i]!,
      isTaken: list.giftReceive[i]!,
      gift: { id, from: list.playerId[i]! },
    })),
    envelopes = list.redIndex.map((index, i) => ({
      time: list.redTime[i]!,
      text: list.redMessage[i]!,
      isTaken: list.redReceive[i]!,
      envelope: { index, left: list.redNow[i]!, most: list.redMax[i]! },
    }));
  return [...gifts, ...envelopes].sort((one, other) => one.time - other.time);
}

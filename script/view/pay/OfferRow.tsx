import { Button, Label, type List, Node, ref, RichText } from '@engine';
import { Btn, Column, Face, type FaceData, Stamp, Text, Words } from '@kit';
import type { Reward } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

export interface Offer {
  /** what is to be done for it, as rich text */
  title: string;
  /** above the button: the full price, how often it is still sold */
  note?: string;
  goods: Reward[];
  button?: FaceData;
  onTap?: () => void;
  /** it has been bought or taken: says so in place of the button */
  done?: string | false;
}

export function showOffers(list: List, offers: readonly Offer[]) {
  list.idOf = i => offers[i]!.title;
  list.onCell = (cell, i) => (cell.get(OfferRow)!.data = offers[i]!);
  list.count = offers.length;
}

/** Goods, what they are given for, and the button that gets them. */
export class OfferRow extends ResKeeper {
  protected title = ref(RichText);
  private note = ref(Label);
  private goods = ref(TsLayout);
  private get = ref(Button);
  private done = ref(Words);
  /** holds the button and what stands in its place */
  side = ref(Node);

  set data({ title, note = '', goods, button, onTap, done }: Offer) {
    this.title.text = title;
    this.note.text = note;
    this.note.node.active = !!note;
    this.goods.data = goods;
    this.side.active = !!button || !!done;
    this.get.node.active = !done;
    this.get.node.get(Face)!.value = { look: 'red', gray: false, dot: false, ...button };
    this.get.onTap = () => onTap?.();
    this.done.node.active = !!done;
    this.done.value = done || '';
  }
}

/** the button that gets them, what stands above it, and what takes its place */
export const OfferSide = ({ w }: { w: number }) => (
  <Column name="side" w={w} gap={6} align="center">
    <Text name="note" kind="small" align="center" />
    <Btn name="get" text="领取" size="small" w={w} />
    <Stamp name="done" text="已领取" />
  </Column>
);

import { List, Node, ref } from '@engine';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PetalFall } from './PetalFall';
import { summonsItem } from './summonsItem';

/** height of a line of two beauties, and of the list when there are more than three lines */
const LINE = 308,
  MARGIN = 40,
  MOST = 1042,
  LINES = 3;

/** Everybody whom one summons has brought. A tap anywhere closes it. */
export class FastSummonsUI extends UIView {
  holds = true;
  private list = ref(List);
  private frame = ref(Node);
  private petals = ref(PetalFall);

  onOpen(below: UIID | 0) {
    const ids = beauties().partnerIds,
      lines = Math.ceil(ids.length / 2);
    Object.assign(beauties(), { isFast: false, partnerIds: [] });
    this.frame.h = lines > LINES ? MOST : LINE * lines + MARGIN;
    this.list.onCell = (cell, place) => (cell.get(summonsItem)!.data = ids[place]!);
    this.list.count = ids.length;
    this.petals.fall();
    this.sound('main/get/effect_dress_open_one');
  }
  onClose() {
    beauties().isSummons = false;
  }
}

/*
 * Fills a row of the preview from one PrizeRow, as rowsOf makes them, and switches off the title,
 * the disciples or the goods when it has none.
 */
import { Label, Node, ref, refs } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';
import { PrizeListItem } from './PrizeListItem';
import type { PrizeRow } from './prizes';

/** A row of the preview. Above the first one of a kind stands what they are. */
export class PrizeRowItem extends ResKeeper {
  private awardTitle = ref(Node);
  private kind = ref(Label);
  private generalReward = refs(PrizeListItem);
  private propsReward = ref(TsLayout);

  set data({ title, disciples, goods }: PrizeRow) {
    this.awardTitle.active = !!title;
    this.kind.text = title ?? '';
    this.generalReward[0]!.node.parent!.active = disciples.length > 0;
    // Goes over the cells, not the disciples, so that with three disciples the cells left over are
    // switched off.
    this.generalReward.forEach((cell, place) => {
      const disciple = disciples[place];
      cell.node.active = !!disciple;
      if (disciple) cell.data = disciple;
    });
    this.propsReward.node.active = goods.length > 0;
    this.propsReward.data = goods;
  }
}

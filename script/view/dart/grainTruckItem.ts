/*
 * Fills a card for one grade of cart: pictures and the moving carriage follow from the grade's id,
 * the rewards come from the dart model, and a mark shows on the grade that the caller names as
 * current.
 */
import { Node, ref, Skeleton, Sprite } from '@engine';
import type { DefendConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { dart } from '../../data/dart/DartModel';
import { gradeOf } from '../../data/dart/grades';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

/** A grade of cart, and what it brings. */
export class grainTruckItem extends ResKeeper {
  private defend = ref(Sprite);
  private defendBg = ref(Sprite);
  private carriage = ref(Skeleton);
  private lyReward = ref(TsLayout);
  private clcik = ref(Node);

  setData({ id }: DefendConfig, current: number) {
    // Rewards are asked for by id less one: grade 1 asks for 0.
    const { item_ids, item_nums } = dart().getDartItem(id - 1);
    this.setCommonSprite(this.defend, gradeOf(id).sprite, 'Pvp', 'Dart/');
    // The background's number runs three ahead of the id, so grade 1 takes yb4.
    this.setCommonSprite(this.defendBg, `yb${id + 3}`, 'Pvp', 'Dart/');
    this.setCommonSkeleton(`dart/act_mc${id}`, this.carriage, true, 'play');
    this.lyReward.data = getRewards(item_ids, item_nums);
    this.clcik.active = id === current;
  }
}

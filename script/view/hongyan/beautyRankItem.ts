import { Button, Label, List, Node, ref, tween } from '@engine';
import type { PartnerPositionConfig } from '../../config/rows';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyItem } from './beautyItem';

/** the title that everybody may hold */
const LOWEST = 10,
  /** titles that are unfolded although nobody holds them */
  FIRST = 3;
/** height of the holders' row, and seconds of its way */
const HEIGHT = 214,
  WAY = 0.2;

/** A title: what it asks for, what it gives, and those who hold it. */
export class beautyRankItem extends ResKeeper {
  private header = ref(Button);
  private title = ref(Label);
  private needs = ref(Label);
  private effect = ref(Label);
  private arrow = ref(Node);
  private holders = ref(List);
  private shelf = ref(Node);
  private isUnfolded = false;
  /** what the player has made of it */
  private choice?: boolean;

  onLoad() {
    this.header.onTap = () => this.refreshPage();
  }
  set data({ config, idx }: { config: PartnerPositionConfig; idx: number }) {
    const { id, name, intimacy, charm, add_rate, member } = config,
      holders = beauties().getPartnerPosList(id),
      places = id === LOWEST ? holders.length : member;
    this.title.text = `${name}(${holders.length}/${places})`;
    this.needs.text = `解锁条件：${intimacy}亲密度 ${charm}魅力`;
    this.effect.text = `解锁效果：所有子嗣赚速+${add_rate / 10}%`;
    this.holders.onCell = (cell, place) => {
      const item = cell.get(beautyItem)!;
      item.data = { partner: holders[place] };
      item.isClick = !!holders[place];
    };
    this.holders.count = places;
    this.turnTo(this.choice ?? (idx < FIRST || holders.length > 0));
  }
  private turnTo(isUnfolded: boolean) {
    this.isUnfolded = isUnfolded;
    this.arrow.angle = isUnfolded ? 0 : 90;
    this.shelf.stop();
    this.shelf.h = isUnfolded ? HEIGHT : 0;
    this.shelf.active = isUnfolded;
  }
  private refreshPage() {
    const { shelf } = this,
      isUnfolded = !this.isUnfolded;
    this.isUnfolded = this.choice = isUnfolded;
    this.holders.scrollTo(0);
    shelf.active = true;
    shelf.stop();
    tween(this.arrow)
      .to(WAY, { angle: isUnfolded ? 0 : 90 })
      .start();
    tween(shelf)
      .to(WAY, { h: isUnfolded ? HEIGHT : 0 })
      .call(() => (shelf.active = isUnfolded))
      .start();
  }
}

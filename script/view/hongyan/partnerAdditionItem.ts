/*
 * Shows one bond of a beauty in one of three states: locked, open, or open at its last level. The
 * data setter takes the bond by its place and derives texts, colour and button from isOpen and
 * from row.max. A tap runs raise, which either says what is lacking or sends the request.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PartnerRelationConfig } from '../../config/rows';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { Bond, PartnerVO } from '../../data/hongyan/PartnerVO';
import { Phrase } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';

const LOCKED = '#6F300D',
  OPEN = '#2E6F05';

/** One of the bonds of a beauty. */
export class partnerAdditionItem extends ResKeeper {
  private title = ref(Label);
  private effect = ref(Label);
  private next = ref(Label);
  private cost = ref(Label);
  private upgrade = ref(Button);

  set data({ partner, place }: { partner: PartnerVO; place: number }) {
    const bond = partner.bonds[place]!,
      { id, level, row, isOpen, unlock, canRaise } = bond;
    this.node.active = !!row;
    // A bond without a row hides its whole cell and stops here, because everything below reads the
    // row.
    if (!row) {
      console.error(`Id=${id}红颜羁绊配置不存在`);
      return;
    }
    const isLast = row.max === 1;
    this.title.text = isOpen ? `${row.name}（Lv.${level}）` : row.name;
    this.effect.text = (isOpen ? '当前效果：' : '解锁效果：') + effectsOf(row, row);
    this.next.node.active = isOpen && !isLast;
    // At the last level no next row is looked up; the label keeps its old text but is hidden.
    if (!isLast)
      this.next.text = '升级效果：' + effectsOf(row, ConfigHelper.getPartnerRelationConfig(id, level + 1));
    // Hidden only for an open bond at its last level; a locked bond shows its condition here.
    this.cost.node.active = !isOpen || !isLast;
    this.cost.text = isOpen ? `升级所需：${row.exp} 红颜经验` : `解锁条件：亲密度≥${unlock}`;
    this.cost.accent = isOpen ? OPEN : LOCKED;
    this.upgrade.node.active = isOpen;
    this.upgrade.enabled = !isLast;
    this.upgrade.node.get(Face)!.value = { text: isLast ? '已满级' : '升级', gray: isLast, dot: canRaise };
    this.upgrade.onTap = () => this.raise(partner, bond);
  }
  /**
   * A missing friend is named before missing experience. The sound plays only if the request was
   * accepted for sending.
   */
  private raise({ config, hasFriend }: PartnerVO, { id, canRaise }: Bond) {
    if (!hasFriend) tell(Phrase.NoBond);
    else if (!canRaise) TipsMgr.showTips('红颜经验不足');
    else if (beauties().upPartnerRelation(id, config.id)) this.sound('main/get/effect_dress_open_one');
  }
}
/** the effects of a bond with the values of one of its levels */
function effectsOf({ effect_ids }: PartnerRelationConfig, level?: PartnerRelationConfig) {
  // Ids and values are matched by place: ids "3|4" with values "5|10" put 5 into the first remark
  // and 10 into the second. A missing value leaves a blank.
  const values = (level?.effect_nums ?? '').split('|');
  return effect_ids
    .split('|')
    .map((id, place) => ConfigHelper.getEffectConfig(id)!.remark.replace('{0}', values[place] ?? ''))
    .join(' ');
}

/*
 * Fills a sheet about one child with its picture, name, mother, quality, school, lesson cost and
 * rate. All of it is written once in onOpen, from the child's data and its config row, and nothing
 * here listens for later changes.
 */
import { Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { AppConst } from '../../names/AppConst';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { getColor } from '../../utils/names';
import { coins, FREE } from './texts';

/** Who a young child is, and what became of its gifts. */
export class BabyDetailView extends UIView {
  private face = ref(Sprite);
  private childName = ref(Label);
  private mother = ref(Label);
  private quality = ref(Label);
  private school = ref(Label);
  private cost = ref(RichText);
  private effect = ref(Label);

  onOpen(below: UIID | 0, { childrenVO: child }: { childrenVO: ChildrenVO }) {
    const { data, config } = child;
    this.setSprite(AppConst.childrenIcon + child.picture, this.face);
    this.childName.text = data.name || '未赐名';
    this.mother.text = ConfigHelper.getPartnerConfig(data.partnerId)?.name ?? '';
    this.quality.text = config.quality_name;
    this.quality.accent = getColor(config.quality);
    // A learn id without a config row reads as not yet taught.
    this.school.text = ConfigHelper.getChildrenLearnConfig(data.learn)?.name ?? '尚未授学';
    // The coin picture stands even before the word for free, unlike in costText, which drops it.
    this.cost.text = `基础培养：${coins(child.cost ? currencyConvert(child.cost) : FREE)}`;
    // The rate counts tenths of a percent: 125 reads as 12.5%.
    this.effect.text = `${config.alone_rate / 10}%`;
  }
}

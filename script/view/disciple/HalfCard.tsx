// A disciple's half figure on a card: who he is, of which camp and arms. `ref(HalfCard)`
import { Label, ref, Sprite } from '@engine';
import { FULL, Pic, Text } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig } from '../../config/rows';
import { AppConst } from '../../names/AppConst';
import { portraitAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';
import { getGeneralsForce } from '../../utils/names';

/**
 * Quality is handed to show apart from the config, since a disciple's present quality may differ
 * from the one his config starts with.
 */
export class HalfCard extends ResKeeper {
  private bg = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private generalsForce = ref(Sprite);
  private lbForce = ref(Label);
  private generalsCorps = ref(Sprite);
  private generalsName = ref(Label);

  /**
   * Shows him at his config's own quality. An unknown id changes nothing, so the card keeps its
   * former content.
   */
  set value(id: number) {
    const config = ConfigHelper.getEmployeeConfig(id);
    if (config) this.show(config, config.quality_level);
  }
  /**
   * The picture names are put together from numbers: quality 3 takes the frame bgKuang3 and the
   * camp seal wj_zy_red3, and arms 2 takes wj_bz2. Those pictures must exist for whatever quality
   * and arms are passed.
   */
  show({ id, name, type, arms }: EmployeeConfig, quality: number) {
    this.generalsIcon.frame = portraitAt(AppConst.empHalf + id, quality);
    this.setCommonSprite(this.bg, 'bgKuang' + quality);
    this.setCommonSprite(this.generalsForce, 'wj_zy_red' + quality);
    this.setCommonSprite(this.generalsCorps, 'wj_bz' + arms);
    this.lbForce.text = getGeneralsForce(type);
    this.generalsName.text = name;
  }
}

/**
 * The node names repeat the field names of HalfCard; renaming one means renaming the other.
 */
export const HalfFigure = () => (
  <node name="figure" {...FULL}>
    <HalfCard />
    <Pic name="generalsIcon" left={5} right={5} top={5} bottom={5} />
    <Pic name="bg" {...FULL} />
    <Pic name="generalsForce" w={42} h={42} left={10} top={10}>
      <Text name="lbForce" kind="number" font="body" size={24} y={1} />
    </Pic>
    <Pic name="generalsCorps" w={46} h={46} right={9} top={9} />
    <Text name="generalsName" kind="number" font="body" size={26} bottom={38} />
  </node>
);

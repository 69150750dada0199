/*
 * Draws one disciple as a framed portrait with his force, stars and name. Face builds the nodes
 * and puts DiscipleFace on their root; whoever places it then sets value to an id, and the setter
 * fills those nodes from the config and from the player's own disciples.
 */
import { comp, Component, Label, ref, Sprite, type Node } from '@engine';
import { Column, Pic, qualityColor, sealed, Tag, Tagged, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { disciples } from '../../data/disciple/DiscipleModel';
import { EmployeeVO } from '../../data/disciple/EmployeeVO';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';
import { getGeneralsForce } from '../../utils/names';
import { DiscipleStars, StarSteps } from '../disciple/DiscipleStars';

/** A disciple who holds an office, or could: his value is his id. */
export class DiscipleFace extends Component {
  private frame = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private generalsForce = ref(Tagged);
  private generalsStar = ref(StarSteps);
  private generalsName = ref(Label);

  set value(id: number) {
    const row = ConfigHelper.getEmployeeConfig(id);
    // An id without a config row changes nothing, so the face drawn before stays and hiding it is
    // up to the caller.
    if (!row) return;
    // A disciple in discipleMap shows his own quality and stars; for one who is not there a new
    // EmployeeVO is made from the row.
    const { config, quality, star } = disciples().discipleMap.get(id) ?? new EmployeeVO(row);
    this.frame.frame = `Common/kuang${quality}`;
    this.generalsIcon.frame = pictureAt(AppConst.empIcon + id);
    this.generalsForce.value = getGeneralsForce(config.type);
    this.generalsStar.value = star;
    this.generalsName.text = config.name;
    // Frames go by the quality itself, colours by one less: quality 3 takes kuang3 above and
    // colour 2 here.
    this.generalsName.accent = qualityColor(quality - 1);
  }
}

/** `ref(DiscipleFace)` */
export function Face(props: Place): Node {
  return sealed(
    <Column name="face" w={116} gap={2} align="center" {...props}>
      {comp(DiscipleFace)}
      <Pic name="frame" frame="Common/kuang1" w={104} h={104}>
        <Pic name="generalsIcon" w={94} h={94} />
        <Tag name="generalsForce" look="red" left={-6} top={-4} />
        <DiscipleStars size={19} x={0} bottom={3} />
      </Pic>
      <Text name="generalsName" size={20} bold />
    </Column>,
  );
}

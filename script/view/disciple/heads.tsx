// A disciple's head in its frame, wherever one is listed: `ref(GeneralsHeadItem)` and `ref(DiziHeadItem)`.
import { Label, Node, ref, setGray, Sprite } from '@engine';
import { FULL, Pic, sealed, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig } from '../../config/rows';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import { AppConst } from '../../names/AppConst';
import { portraitAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';
import { getColor, getGeneralsForce } from '../../utils/names';
import { DiscipleStars, StarSteps } from './DiscipleStars';

/** Grey and without stars is a disciple whom the player does not own. */
export class GeneralsHeadItem extends ResKeeper {
  private generalsIcon = ref(Sprite);
  private generalsQuality = ref(Sprite);
  private generalsForce = ref(Sprite);
  private lbForce = ref(Label);
  private generalsCorps = ref(Sprite);
  private generalsStar = ref(StarSteps);
  private generalsName = ref(Label);

  /**
   * Takes an owned record, a bare id, or both, in which case the record's employeeId wins. If no
   * config is found for that number nothing is drawn, and the head keeps what it showed before.
   */
  set data({ generalsVO, generalsId }: { generalsVO?: DiscipleDataInfo; generalsId: number }) {
    const config = ConfigHelper.getEmployeeConfig(generalsVO?.employeeId ?? generalsId);
    if (config) this.show(config, generalsVO);
  }
  /** somebody whom the player owns */
  set value(generalsVO: DiscipleDataInfo) {
    this.data = { generalsVO, generalsId: generalsVO.employeeId };
  }
  private show({ id, name, type, arms, quality_level }: EmployeeConfig, record?: DiscipleDataInfo) {
    // An owned disciple's quality may differ from his config row, and then his own one counts.
    // With a record of quality 5 and a row of 3 the frame is 'kuang5' and the name takes
    // getColor(5); without a record the frame is 'kuang3'.
    const quality = record?.qualityLevel ?? quality_level;
    this.generalsIcon.frame = portraitAt(AppConst.empIcon + id, quality);
    this.setCommonSprite(this.generalsQuality, 'kuang' + quality);
    this.setCommonSprite(this.generalsForce, 'wj_zy_red' + quality);
    this.setCommonSprite(this.generalsCorps, 'wj_bz' + arms);
    this.lbForce.text = getGeneralsForce(type);
    // Stars, name colour and grey are set both ways, so a head that is filled again carries
    // nothing over from the disciple before.
    this.generalsStar.node.active = !!record;
    this.generalsStar.value = record?.star ?? 0;
    this.generalsName.text = name;
    this.generalsName.accent = record ? getColor(quality) : '#d5d5d5';
    setGray(this.node, !record);
  }
}

/** A place to which somebody may be sent. */
export class DiziHeadItem extends ResKeeper {
  private haveVss = ref(GeneralsHeadItem);
  private emptyVss = ref(Node);
  private plusBtn = ref(Node);
  private lockIcon = ref(Node);
  private unlockLevel = ref(Label);

  /** the disciple who stands there, 0 for nobody; and what opens a place that is still locked */
  setDiziId(id: number, lock = '') {
    // A place is taken only if the id has a record in the model and there is no lock text; a lock
    // hides even a disciple who is set there.
    const generalsVO = disciples().discipleMap.get(id)?.data,
      isTaken = !!generalsVO && !lock;
    this.haveVss.node.active = isTaken;
    this.emptyVss.active = !isTaken;
    if (isTaken) this.haveVss.data = { generalsVO, generalsId: id };
    // Plus and padlock lie inside emptyVss, so a taken place hides both with it. Otherwise exactly
    // one of them is seen: with lock '30级' it is the padlock, and the text below reads 30级.
    this.plusBtn.active = !lock;
    this.lockIcon.active = !!lock;
    this.unlockLevel.text = lock || '添加武将';
  }
}

type HeadProps = Place & { size?: number };

export function GeneralsHead(props: HeadProps): Node {
  // Measures are meant for a head of 128 and scaled by k. At size 96, k is 0.75: the inset of 6
  // becomes 4.5, but the texts stop at their floors, 18 instead of 15 and 20 instead of 16.5.
  const [place, { size = 128 }] = split(props),
    k = size / 128;
  // The 34 added to the height hold the name bar of 30 and a gap of 4 below the picture.
  return sealed(
    <node name="generalsHead" w={size} h={size + 34} {...place}>
      <GeneralsHeadItem />
      <Pic name="generalsQuality" w={size} h={size} top={0}>
        <Pic name="generalsIcon" left={6 * k} right={6 * k} top={6 * k} bottom={6 * k} />
        <Pic name="generalsForce" w={34 * k} h={34 * k} left={4 * k} top={4 * k}>
          <Text name="lbForce" kind="number" font="body" size={Math.max(18, 20 * k)} y={1} />
        </Pic>
        <Pic name="generalsCorps" w={38 * k} h={38 * k} right={3 * k} top={3 * k} />
        <DiscipleStars size={20 * k} x={0} bottom={5 * k} />
      </Pic>
      <Pic frame="pill" h={30} left={0} right={0} bottom={0}>
        <Text name="generalsName" kind="light" size={Math.max(20, 22 * k)} y={1} />
      </Pic>
    </node>,
  );
}

export function DiziHead(props: HeadProps): Node {
  const [place, { size = 128 }] = split(props);
  // The head and the empty cell share one node as high as a GeneralsHead, and setDiziId shows one
  // or the other.
  return sealed(
    <node name="diziHead" w={size} h={size + 34} {...place}>
      <DiziHeadItem />
      <GeneralsHead name="haveVss" size={size} x={0} y={0} />
      <node name="emptyVss" {...FULL}>
        <Pic frame="cell:empty" w={size} h={size} top={0}>
          <Pic name="plusBtn" frame="round:plus" w={size * 0.42} h={size * 0.42} />
          <Pic name="lockIcon" frame="gi:padlock/gold" w={size * 0.42} h={size * 0.42} />
        </Pic>
        <Text name="unlockLevel" kind="number" font="body" size={20} bottom={0} />
      </node>
    </node>,
  );
}

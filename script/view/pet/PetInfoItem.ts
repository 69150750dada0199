/*
 * Draws one of the player's mounts as a card, in one of two modes. In the usual one it may show
 * who rides it; while mounts are being let go it shows a check mark instead. What a tap does is
 * left to the caller, who passes it in with the mount.
 */
import { Button, Component, Label, Node, ref, Sprite } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { PetVo } from '../../data/pet/PetVo';
import { currencyConvert } from '../../utils/format';
import { MountFace } from './MountFace';

/** One of the player's mounts in the mount room. */
export class PetInfoItem extends Component {
  face = ref(MountFace);
  private level = ref(Label);
  private combat = ref(Label);
  private rider = ref(Node);
  private riderName = ref(Label);
  private pick = ref(Sprite);

  /** `isPicked` is missing unless mounts are chosen to be let go */
  show(mount: PetVo, isPicked: boolean | undefined, onTap: () => void) {
    // `false` still means choosing, with this one not picked; only undefined is the usual mode.
    const isReleasing = isPicked !== undefined;
    this.face.value = mount.petId;
    this.level.text = `${mount.level}级`;
    this.combat.text = `战力:${currencyConvert(mount.combat)}`;
    this.rider.active = mount.isRidden && !isReleasing;
    // A mount without a rider finds no disciple in the map and gets an empty name.
    this.riderName.text = disciples().discipleMap.get(mount.employeeId)?.config.name ?? '';
    this.pick.node.active = isReleasing;
    this.pick.frame = isPicked ? 'check:on' : 'check:off';
    this.node.get(Button)!.onTap = onTap;
  }
}

/*
 * Fills one row for a kind of mount: how many the player has, whether one can be bred now and
 * whether the row is chosen. Tapping the row runs the caller's handler, while the examine button
 * opens a preview.
 */
import { Button, Component, Label, Node, ref } from '@engine';
import type { PetConfig } from '../../config/rows';
import { mostBred } from '../../data/pet/breeding';
import { pets } from '../../data/pet/PetModel';
import { UIID } from '../../names/UIID';
import { leadTo } from '../../screens/ways';
import { MountFace } from './MountFace';

/** A kind of mount that can be bred. */
export class PetUpGradeItem extends Component {
  private face = ref(MountFace);
  private owned = ref(Label);
  private canBreed = ref(Node);
  private chosen = ref(Node);
  private examine = ref(Button);

  show(kind: PetConfig, isChosen: boolean, onTap: () => void) {
    const mounts = pets().getAllPetList();
    this.face.value = kind.id;
    // Counts the kind itself, whereas canBreed depends on the mounts it is bred from.
    this.owned.text = `拥有：${mounts.filter(({ petId }) => petId === kind.id).length}`;
    this.canBreed.active = mostBred(kind, mounts) > 0;
    this.chosen.active = isChosen;
    this.examine.onTap = () => leadTo(UIID.UIMountPreView, { mountId: kind.id });
    this.node.get(Button)!.onTap = onTap;
  }
}

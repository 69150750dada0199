/*
 * Draws one place of the building tree, or hides it if there is no building for it. show does all
 * the work and keeps nothing between calls, so it has to be called again when the building or the
 * choice changes.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { hasWork } from '../../data/building/manor';
import { ResKeeper } from '../../res/ResKeeper';

/** A building in the tree of what comes next. */
export class ManorSlot extends ResKeeper {
  private icon = ref(Sprite);
  private title = ref(Label);
  private level = ref(Label);
  private mask = ref(Node);
  private kjz = ref(Node);
  private wj_suo = ref(Node);
  private red_dian = ref(Node);
  private chosen = ref(Node);

  show(id: number | undefined, isChosen: boolean, onTap: (id: number) => void) {
    this.node.active = !!id;
    // An empty place stops here, before the config is asked for an id that isn't there.
    if (!id) return;
    const { name, upIcon, max_level } = ConfigHelper.getBuildingConfig(id)!,
      isBuilt = buildings().hasBuilt(id),
      canBuild = buildings().isBuild(id);
    this.setSprite('images/map/upMap/' + upIcon, this.icon);
    this.title.text = name;
    // A building that isn't built counts as level 0, for example 0/30.
    this.level.text = `${isBuilt ? buildings().levelOf(id) : 0}/${max_level}`;
    this.icon.gray = this.mask.active = !isBuilt;
    this.kjz.active = canBuild;
    this.wj_suo.active = !canBuild;
    this.red_dian.active = hasWork(id);
    this.chosen.active = isChosen;
    // Set anew with each call, so a slot that is used for another building reports the new id.
    this.node.get(Button)!.onTap = () => onTap(id);
  }
}

/*
 * Shows the picture and name that belong to a VIP level. The level's row gives a kind and an id,
 * lookOf() turns them into a picture path and a config entry, and the data setter sizes and fills
 * the nodes. Independently of that, fit() scales the figure to the node's height, on load and at
 * each resize.
 */
import { Node, ref, Sprite } from '@engine';
import { Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { vipRow } from '../../data/pay/VipPayModel';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/**
 * A kind that is not listed here is treated as a weapon by lookOf().
 */
enum Kind {
  Disciple = 1,
  Mount = 2,
  Beauty = 4,
}
const PERSON = { w: 346, h: 600 },
  THING = { w: 420, h: 420 },
  /** of a person, with some air */
  HIGH = 620;

/** Who, or what, stands for a VIP level. */
export class Item_hua extends ResKeeper {
  private figure = ref(Node);
  private light = ref(Node);
  private picture = ref(Sprite);
  private title = ref(Words);

  onLoad() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    // Shrinks but never enlarges: a node 310 high gives 0.5, one 800 high gives 1.
    this.figure.scale = Math.min(1, this.node.h / HIGH);
  }
  set data(level: number) {
    const { leixing, picture } = vipRow(level)!,
      kind = Number(leixing),
      [path, unit] = lookOf(kind, Number(picture)),
      { w, h } = kind === Kind.Disciple || kind === Kind.Beauty ? PERSON : THING;
    this.picture.node.resize(w, h);
    // Half the picture's height: 300 for a person, 210 for a thing.
    this.light.y = h / 2;
    this.setSprite(path, this.picture);
    this.title.value = unit?.name ?? '';
  }
}

function lookOf(kind: number, id: number): [path: string, unit?: { name: string }] {
  if (kind === Kind.Disciple) {
    const disciple = ConfigHelper.getEmployeeConfig(id);
    // Without an entry or an icon the id itself names the picture; without an entry the title
    // stays empty as well.
    return [AppConst.empWhole + (disciple?.icon ?? id), disciple];
  }
  if (kind === Kind.Mount) {
    const mount = ConfigHelper.getPetConfig(id);
    return [AppConst.petWhole + (mount?.icon ?? id), mount];
  }
  if (kind === Kind.Beauty) return [AppConst.partnerpWhole + id, ConfigHelper.getPartnerConfig(id)];
  return [AppConst.weaponArtist + id, ConfigHelper.getWeaponConfig(id)];
}

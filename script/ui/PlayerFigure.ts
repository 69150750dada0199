import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import type { PlayerInfoVo } from '../data/player/PlayerInfoVo';
import { AppConst } from '../names/AppConst';
import { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { leadTo } from '../screens/ways';

/** A player on his feet, under his name, in a place where players meet. A tap tells more about him. */
export class PlayerFigure extends ResKeeper {
  private figure = ref(Sprite);
  private guestName = ref(Label);
  who?: PlayerInfoVo;

  onLoad() {
    this.node.get(Button)!.onTap = () => leadTo(UIID.UIRoleDetails, { data: this.who });
  }
  set value(who: PlayerInfoVo) {
    const look = ConfigHelper.getDecorationConfig(who.headId)?.image;
    this.who = who;
    this.guestName.text = who.name;
    if (look) this.setSprite(AppConst.headWhole + look, this.figure);
  }
}

/** Each of the people takes a place; those left over are empty. */
export const gather = (places: PlayerFigure[], people: readonly PlayerInfoVo[]) =>
  places.forEach((place, i) => {
    const who = people[i];
    place.node.active = !!who;
    if (who) place.value = who;
  });

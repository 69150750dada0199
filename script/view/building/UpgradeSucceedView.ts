/*
 * Tells the player that a building has reached a new level. The opening arguments name the
 * building and the level reached, the config supplies its icon, name and tip, and a short
 * celebration of sound, light and a growing icon follows. Opened without arguments, it fills in
 * nothing and celebrates nothing.
 */
import { Label, Node, ref, RichText, Sprite, tween } from '@engine';
import { Change, effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** A building has grown: light, and what that brings. */
export class UpgradeSucceedView extends UIView {
  isPassing = true;
  private light = ref(Node);
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private levels = ref(Change);
  private result = ref(RichText);

  onOpen(below: UIID | 0, args?: { architectureId: number; upLevel: number }) {
    if (!args) return;
    const { architectureId, upLevel } = args,
      { name, icon } = ConfigHelper.getBuildingConfig(architectureId)!;
    this.setSprite('images/map/upMap/' + icon, this.jzIcon);
    this.jzName.text = name;
    this.levels.value = [`Lv${upLevel - 1}`, `Lv${upLevel}`];
    // upLevel is the level just reached, so the tip comes from the row of the level before it: for
    // upLevel 3, the row of level 2. Where no row or tip is found, the text is emptied.
    this.result.text = ConfigHelper.getBuildingLevelConfig(architectureId, upLevel - 1)?.upLevelTip ?? '';
    this.celebrate();
  }
  private celebrate() {
    this.sound('main/get/effect_dress_open_one');
    play(this.light, effect('gift-light')).scale = 2.4;
    play(this.light, effect('gift-burst')).scale = 1.6;
    // The icon is set to half size first, so that the tween has something to grow from.
    this.jzIcon.node.scale = 0.5;
    tween(this.jzIcon.node).to(0.35, { scale: 1 }, 'backOut').start();
  }
}

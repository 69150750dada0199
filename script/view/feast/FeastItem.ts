/*
 * Fills one card for a kind of feast from its party config: picture, name, number of guests,
 * duration and price in jade. The tap handler is replaced together with the texts, so a card that
 * is filled again acts for the kind it shows last.
 */
import { Button, Label, ref, RichText, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { feasts } from '../../data/activity/FeastModel';
import { pictureOf } from '../../data/bag/goods';
import { AppConst } from '../../names/AppConst';
import { CCYID } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';

/**
 * In the order of the kinds, which count from 1: kind 1 takes the first picture, kind 3 the last.
 */
const PICTURES = ['hmsy_xgy', 'hmsy_jgy', 'hmsy_ggy'];

/** One of the three kinds of feast that a player may hold. */
export class FeastItem extends ResKeeper {
  private sp_icon = ref(Sprite);
  private label_name = ref(Label);
  private label_desc1 = ref(Label);
  private label_time = ref(RichText);
  private btn_juban = ref(Button);

  setInfo(kind: number) {
    const { name, max_player, time, cost } = ConfigHelper.getPartyConfig(kind)!;
    this.setSprite(AppConst.activityPath + PICTURES[kind - 1], this.sp_icon);
    this.label_name.text = name;
    this.label_desc1.text = `可宴请${max_player}人`;
    this.label_time.text = `<color=#FFFFFF>持续时间：</c><color=#24ED49>${time}分钟</color>`;
    this.btn_juban.node.get(Face)!.value = { price: cost, coin: pictureOf(CCYID.JADE) };
    this.btn_juban.onTap = () => feasts().createParty(kind);
  }
}

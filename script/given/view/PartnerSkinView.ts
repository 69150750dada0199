import { Button, Label, List, ref, Sprite } from '@engine';
import { Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { numbersIn } from '../../data/disciple/lists';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { MetPartner } from '../../data/hongyan/PartnerVO';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { GameEvent } from '../EventConst';
import { partnerSkinItem } from './partnerSkinItem';

const CHOSEN = 1.1;

/** The wardrobe of a beauty. */
export class PartnerSkinView extends UIView {
  rules = RuleExplain.Partner;
  private ground = ref(Sprite);
  private half = ref(Sprite);
  private skinName = ref(Words);
  private title = ref(Label);
  private effect = ref(Label);
  private road = ref(Label);
  private owned = ref(Label);
  private list = ref(List);
  private use = ref(Button);
  private partner!: MetPartner;
  /** the skin that is shown, and its place */
  private skin = 0;
  private place = 0;

  init() {
    this.list.onCell = (cell, posIdx) => {
      const config = this.skins[posIdx]!;
      cell.get(partnerSkinItem)!.data = { config, posIdx };
      cell.scale = config.id === this.skin ? CHOSEN : 1;
    };
    this.use.onTap = () => beauties().changePartnerDecoration(this.partner.config.id, this.skin);
  }
  onOpen(below: UIID | 0, { data }: { data: MetPartner }) {
    this.partner = data;
    this.skin = data.data.wear;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.fill, this);
    EventMgr.addEventListener(GameEvent.PARTNER_SKIN_UPDATE, this.changeDecoration, this);
    this.fill();
  }
  private get skins() {
    return beauties().getDecorationList(this.partner.config.id);
  }
  private changeDecoration(_event: string, place: number) {
    this.skin = this.skins[place]!.id;
    this.fill();
  }
  private fill() {
    const { skins, partner } = this,
      owned = numbersIn(partner.data.decoration),
      place = skins.findIndex(({ id }) => id === this.skin);
    if (place >= 0) this.place = place;
    this.owned.text = `拥有皮肤数：${owned.length}/${skins.length}`;
    this.list.count = skins.length;
    this.list.scrollToIndex(this.place);
    this.updateView();
    const canWear = owned.includes(this.skin) && this.skin !== partner.data.wear;
    this.use.enabled = canWear;
    this.use.gray = !canWear;
  }
  private updateView() {
    const skin = this.skins[this.place]!,
      { name } = this.partner.config,
      road = ConfigHelper.getFunctionConfig(skin.sourse);
    this.setSprite(AppConst.partnerHalf + skin.renwu, this.half);
    this.setSprite(AppConst.partnerHalf + skin.renwu_bg, this.ground);
    this.skinName.value = skin.name;
    this.title.text = name;
    this.effect.text = road
      ? `使用后获得${name}【${skin.name}】皮肤\n并增加${skin.intimacy}亲密度、${skin.charm}魅力`
      : '无';
    this.road.text = road ? `${road.name}获取` : '默认皮肤';
  }
}

import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { PartnerVO } from '../../data/hongyan/PartnerVO';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

/** A beauty in her frame, or a frame that waits for one. */
export class beautyItem extends ResKeeper {
  private half = ref(Sprite);
  private rim = ref(Sprite);
  private nobody = ref(Node);
  private plate = ref(Node);
  private title = ref(Label);
  private partner?: PartnerVO;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.partnerDatil();
  }
  set data({ partner }: { partner?: PartnerVO }) {
    this.partner = partner;
    this.nobody.active = !partner;
    this.plate.active = this.half.node.active = !!partner;
    this.rim.frame = `rim:${(partner?.config.quality_level ?? 1) - 1}`;
    if (!partner) return;
    this.showPicture(partner.half);
    this.title.text = partner.config.name;
  }
  /** a beauty as she comes, by her id */
  set value(id: number) {
    this.data = { partner: new PartnerVO(ConfigHelper.getPartnerConfig(id)!) };
  }
  /** Another picture of hers. A skin that the tables don't know has none. */
  showPicture(name?: string) {
    if (name) this.setSprite(AppConst.partnerHalf + name, this.half);
    else this.half.frame = '';
  }
  /** stands on the plate in place of her name */
  set words(text: string) {
    this.title.text = text;
  }
  /** counts until the next data */
  set isShowName(isShown: boolean) {
    this.plate.active = isShown && !!this.partner;
  }
  set isClick(isClickable: boolean) {
    this.node.get(Button)!.enabled = isClickable;
  }
  private partnerDatil() {
    const { partner } = this;
    if (partner?.lockState) uiManager.open(UIID.UIPartnerDatilView, { partner });
  }
}

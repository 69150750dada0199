import { Button, ref, setGray, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { disciples } from '../../data/disciple/DiscipleModel';
import { AppConst } from '../../names/AppConst';
import { QualityLevel } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';

/** A member of a fetter. Whoever is not yet in the sect is gray, and a tap tells how to win him. */
export class FettersItem extends ResKeeper {
  private head = ref(Sprite);

  set data(generalsId: number) {
    const row = ConfigHelper.getEmployeeConfig(generalsId),
      frame = this.node.get(Sprite)!,
      button = this.node.get(Button)!,
      isOwn = !!disciples().discipleMap.get(generalsId)?.data;
    if (!row) return;
    this.setCommonSprite(frame, QualityLevel[row.aptitude]!);
    this.setSprite(AppConst.empIcon + row.icon, this.head);
    setGray(this.node, !isOwn);
    button.enabled = !isOwn;
    button.onTap = () => leadTo(UIID.UINotHave, { generalsId });
  }
}

/*
 * Lets the leader change the name, sign and icon of the union for jade. onOpen() fills the form
 * from the union's info, which must have been loaded by then. A tap takes the form, has mayName()
 * check VIP level and jade, and sends the new flag.
 */
import { Button, ref } from '@engine';
import { Face } from '@kit';
import { pictureOf } from '../../data/bag/goods';
import { sociaty } from '../../data/consortia/SociatyModel';
import { CCYID, UNION_NAME_PRICE, UNION_NAME_VIP } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { mayName } from './createUnion';
import { FlagForm } from './FlagForm';

/** The leader gives his union another name or flag. */
export class modifyName extends UIView {
  private flagForm = ref(FlagForm);
  private confirm = ref(Button);

  onOpen(below: UIID | 0) {
    const { consortiaName: name, consortiaSign: sign, consortiaIcon: icon } = sociaty().consortiaInfo!;
    this.flagForm.value = { name, sign, icon };
    this.confirm.node.get(Face)!.value = { price: UNION_NAME_PRICE, coin: pictureOf(CCYID.JADE) };
    this.confirm.onTap = () => {
      const flag = this.flagForm.take();
      if (flag && mayName(UNION_NAME_PRICE, UNION_NAME_VIP))
        sociaty()
          .onRenameConsortia(...flag)
          ?.answered(this.onRenamed, this);
    };
  }
  private onRenamed() {
    // The info is fetched again so that the model learns the new name; the view closes without
    // waiting for it.
    sociaty().onGetConsortiaInfo();
    this.close();
  }
}

import type { EditBox } from '@engine';
import { send } from '../../network/talk';
import { AdminReceiveActiveCodePro } from '../../proto/admin';
import { TipsMgr } from '../../screens/TipsMgr';

/** Sends a gift code as it was typed. The rewards show by themselves when they come. */
export function redeem(field: EditBox) {
  const activeCode = field.text;
  if (!activeCode) return TipsMgr.showTips('请输入兑换码');
  if (send(AdminReceiveActiveCodePro, { activeCode })) field.text = '';
  else TipsMgr.showTips('发送失败，请稍后再试');
}

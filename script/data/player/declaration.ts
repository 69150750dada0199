// What the player says of himself to others.
import { send } from '../../network/talk';
import { PlayerUpdatePlayerMessagePro } from '../../proto/player';
import { TipsMgr } from '../../screens/TipsMgr';

const LONGEST = 25;

/** Asks for new words, or says what is wrong with them. `before` are those that he is known by. */
export function declare(message: string, before: string) {
  const refuse = (text: string) => TipsMgr.showTips(text);
  if (message === before) refuse('和之前的宣言不能相同');
  else if (!message) refuse('请输入宣言！');
  else if (message.length > LONGEST) refuse('不能超过二十五个字');
  else if (/[a-z0-9]/i.test(message)) refuse('非法字符！');
  else return send(PlayerUpdatePlayerMessagePro, { message });
}

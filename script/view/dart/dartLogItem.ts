/*
 * Turns one escort event into a row of the log: when it happened, a badge for the outcome, and a
 * sentence built from the kind of event. The setter writes the three nodes anew from its argument,
 * and nothing is kept between calls.
 */
import { escape, Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { gradeOf } from '../../data/dart/grades';
import { EscortLog } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { zeroFill } from '../../utils/format';
import { parseTimeToYMDHMS } from '../../utils/moments';

export interface EscortEvent {
  logType: number;
  /** the other lord */
  otherName: string;
  /** the cart's grade */
  defend: number;
  /** whether the interception succeeded */
  result: boolean;
  createTime: number;
}
export class dartLogItem extends ResKeeper {
  private time = ref(Label);
  private state = ref(Sprite);
  private text = ref(RichText);

  set data({ logType, otherName, defend, result, createTime }: EscortEvent) {
    // Clock parts are padded to two digits, month and day are not: 9, 5, 7 gives 09:05:07. The
    // other lord's name is escaped because it lands inside rich text, where its own brackets would
    // be read as tags.
    const { year, month, day, hour, min, sec } = parseTimeToYMDHMS(createTime),
      clock = [hour, min, sec].map(part => zeroFill(part, 2)).join(':'),
      cart = `<color=${gradeOf(defend).color}><u>${ConfigHelper.getDefendConfig(defend)?.name}</u></color>`,
      other = `<color=#18FF00><u>${escape(otherName)}</u></color>`;
    this.time.text = `${year}-${month}-${day}  ${clock}`;
    // A start has no outcome yet, so the badge is hidden then, though its picture is still set
    // below.
    this.state.node.active = logType !== EscortLog.Start;
    this.setCommonSprite(this.state, result ? 'cg' : 'sb', 'Pvp', 'Dart/');
    // Whatever is neither a start nor an interception by the player is told as an interception of
    // his own cart.
    if (logType === EscortLog.Start) this.text.text = `开始护送${cart}`;
    else if (logType === EscortLog.Intercept) this.text.text = `我拦截了${other}的${cart}`;
    else this.text.text = `${other}拦截了我的${cart}`;
  }
}

/*
 * Turns one entry of the donation log into a line of rich text, with the amounts taken from the
 * donation table.
 */
import { escape, Label, ref, RichText } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { ResKeeper } from '../../res/ResKeeper';
import { secToYMDHMS } from '../../utils/moments';

/**
 * In the order of the rows of the donation table, since one index serves both.
 */
const KINDS = ['铜币捐献', '元宝捐献', '土豪捐献'];

/** Who has donated what, and when. */
export class UnionDonateItem extends ResKeeper {
  private time = ref(Label);
  private theName = ref(RichText);
  private content = ref(RichText);

  /** the entry names the kind and the donor */
  show(entry: string, time: number) {
    // Kinds count from 1: "2|name" reads row 1 and the second title. A kind without a row leaves
    // the content blank, though donor and time are still shown.
    const [kind, name = ''] = entry.split('|'),
      row = ConfigManager.getConfig('ConsortiaDonate')![Number(kind) - 1];
    this.time.text = secToYMDHMS(time);
    // The name is escaped because a player's own signs could otherwise be read as tags.
    this.theName.text = `主公：<color=#2f7d1f>${escape(name)}</color>`;
    this.content.text = row
      ? `进行了<color=#d22a10>${KINDS[Number(kind) - 1]}</color>，增加了${row.progress}点捐献进度，` +
        `${row.exp}联盟经验，${row.contribute}联盟贡献`
      : '';
  }
}

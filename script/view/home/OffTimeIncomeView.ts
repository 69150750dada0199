import { Button, Label, ref } from '@engine';
import type { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { PlayerReceiveOffTimeIncomePro, type PlayerSendOffTimeIncomePro } from '../../proto/player';
import { UIView } from '../../screens/UIView';
import { getFormatBySecond } from '../../utils/durations';
import { currencyConvert } from '../../utils/format';

/** What the city has earned while its master was away. It stays until he takes it. */
export class OffTimeIncomeView extends UIView {
  private timeLab = ref(Label);
  private receiveNow = ref(Label);
  private confirm = ref(Button);

  init() {
    this.confirm.onTap = () => {
      send(PlayerReceiveOffTimeIncomePro);
      this.close();
    };
    this.ways = [this.confirm];
  }
  onOpen(below: UIID | 0, { data }: { data: PlayerSendOffTimeIncomePro }) {
    this.timeLab.text = `已经${getFormatBySecond(data.offTime)}没有见到主公啦！`;
    this.receiveNow.text = currencyConvert(data.receiveNow);
  }
  /** he was away once more before he took it */
  onOpenAgain(news: { data: PlayerSendOffTimeIncomePro }) {
    this.onOpen(0, news);
  }
}

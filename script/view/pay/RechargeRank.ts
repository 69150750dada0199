/*
 * Shows one of two rankings, by money paid in or by yuanbao spent, with the same code for both.
 * The type given on opening picks the wording, the activity and its end from RACES; ask then
 * requests the list for that type, and show joins the answer with the prize rows of the config.
 * The number of places comes from the config, so a place that nobody holds is listed too.
 */
import { Button, Countdown, Label, List, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { races } from '../../data/activity/RaceModel';
import { home } from '../../data/home/HomeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { ActId, Phrase, RankType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { CenterGetCenterTopListOkPro } from '../../proto/center';
import { pageOf, type Page } from '../../screens/pageOf';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { type Place, RechargeRankListItem } from './RechargeRankListItem';

/** by ranking: its activity, the phrases that explain it, and how amounts are worded */
const RACES = {
  [RankType.recharge]: {
    activity: ActId.RechargeRank,
    title: '充值排行',
    texts: [Phrase.TopUpRace, Phrase.TopUpPrizes],
    own: (amount: string) => `我的充值金额:${amount}元`,
    amount: (amount: string | number) => `累计充值${amount}元`,
  },
  [RankType.buy]: {
    activity: ActId.BuyRank,
    title: '消费排行',
    texts: [Phrase.SpendingRace, Phrase.SpendingPrizes],
    own: (amount: string) => `消费元宝:${amount}`,
    amount: (amount: string | number) => `累计消费${amount}元宝`,
  },
} as const;

/** Who has topped up, or spent, the most. It is opened with the type of the ranking. */
export class RechargeRank extends UIView {
  private screenTitle = ref(Label);
  private about = ref(Label);
  private left = ref(Countdown);
  private myRank = ref(Label);
  private myValue = ref(Label);
  private servers = ref(Button);
  private list = ref(List);
  private note = ref(Label);
  /**
   * Both ask and show go by this, so onOpen has to set it before the list is requested.
   */
  private type: keyof typeof RACES = RankType.recharge;

  init() {
    this.servers.onTap = () => uiManager.open(UIID.UIRechargeRankServer);
  }
  onOpen(below: UIID | 0, page: Page) {
    this.type = pageOf(page) as keyof typeof RACES;
    const { activity, title, texts } = RACES[this.type],
      [about, note] = texts.map(id => phrase(id));
    this.screenTitle.text = title;
    this.about.text = about!;
    this.note.text = note!;
    // Seconds from the model, milliseconds for the countdown.
    this.left.until = home().getActEndShowTime(activity) * 1000;
    this.activity = activity;
  }
  ask() {
    const isRecharge = this.type === RankType.recharge;
    (isRecharge ? races().sendRechargeRankData() : races().sendBuyRankData())?.answered(this.show, this);
  }

  private show({ myRank, myValue, playerJsonInfo, topValue }: CenterGetCenterTopListOkPro) {
    // Wording and prize rows are both looked up by type, so a new ranking needs an entry in RACES
    // as well as rows in the config.
    const { own, amount } = RACES[this.type],
      { playerId } = player().playerInfo,
      rows = ConfigManager.getConfigListByType('RankRewardConfig', this.type),
      places = rows.map((prize, i): Place => {
        // Players and their amounts are matched to the prizes by index. Past the end of the answer
        // there is no player, and the place counts as free.
        const who = playerJsonInfo[i] ? getPlayerInformation(playerJsonInfo[i]) : undefined,
          // what others have paid is their own affair
          isHidden = who && who.id !== playerId && this.type === RankType.recharge;
        // The last row is the prize for everyone else and gets rank 0: of 11 rows, the first ten
        // are ranks 1 to 10. A free place shows the score it takes in place of an amount.
        return {
          prize,
          who,
          rank: i < rows.length - 1 ? i + 1 : 0,
          amount: isHidden ? '？？？？？' : amount(who ? topValue[i]! : prize.score),
        };
      });
    // A rank of 0 or less means that the player is not on the list.
    this.myRank.text = `我的排名：${myRank > 0 ? myRank : '未上榜'}`;
    this.myValue.text = own(myValue);
    this.list.onCell = (cell, i) => (cell.get(RechargeRankListItem)!.data = places[i]!);
    this.list.count = places.length;
  }
}

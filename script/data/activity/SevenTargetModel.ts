import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesContentConfig } from '../../config/rows';
import { ActId, gressReward, MarketEnum, TaskStatus } from '../../names/enums';
import { messageOf, send } from '../../network/talk';
import {
  ActivitiesGetActivitiesTemplateTaskOkPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  ActivitiesGetSevenActivitiesContentOkPro,
  ActivitiesGetSevenActivitiesContentPro,
  ActivitiesReceiveActivitiesContentPro,
} from '../../proto/activities';
import { byStock, entriesOf, type ShopEntry } from '../shop/entries';
import { shop } from '../shop/ShopModel';
import { tasks } from '../task/TaskModel';

/** the two activities of this kind, each with a shop, boxes and messages of its own */
const VARIANTS = {
  [ActId.SevenTarge]: {
    market: MarketEnum.qrmb,
    receiveType: gressReward.seven,
    Ask: ActivitiesGetSevenActivitiesContentPro,
    Answer: ActivitiesGetSevenActivitiesContentOkPro,
  },
  [ActId.qdhd]: {
    market: MarketEnum.qdhd,
    receiveType: gressReward.qdhd,
    Ask: ActivitiesGetActivitiesTemplateTaskPro,
    Answer: ActivitiesGetActivitiesTemplateTaskOkPro,
  },
};
const OTHER = { ...VARIANTS[ActId.qdhd], Ask: undefined };
/** what can be claimed stands first */
const ORDER = [TaskStatus.Completed, TaskStatus.Ongoing, TaskStatus.Received];

export interface DayGoal {
  cfg: ActivitiesContentConfig;
  status: TaskStatus;
  now: number;
  need: number;
}

/** Seven days of goals, each with a shop that opens with it, and boxes for the score. Days and tabs count from 0. */
export class SevenTargetModel {
  private goods?: ShopEntry[];

  /** of one of the two activities */
  constructor(public type: keyof typeof VARIANTS = ActId.SevenTarge) {}

  /** any other activity has no goals of this kind */
  private get variant() {
    return VARIANTS[this.type] ?? OTHER;
  }
  /** what the server told last */
  get sevenTargetVo() {
    return messageOf(this.variant.Answer);
  }

  upSevenTarge(type = this.type) {
    this.type = type;
    const { Ask } = this.variant;
    return Ask && send(Ask);
  }
  upSevenTargeShop() {
    return shop()
      .onGetItemList(this.variant.market, false)
      ?.answered(list => (this.goods = entriesOf(list)));
  }
  getTaskReward(contentId: number) {
    return send(ActivitiesReceiveActivitiesContentPro, { contentId });
  }
  upSevenTargeBox(sort: number) {
    return tasks().receiveTask(this.variant.receiveType, sort);
  }

  getListForDayAndTab(day: number, tab: number) {
    return this.getListForDay(day + 1).filter(({ cfg }) => cfg.tab_sort === tab + 1);
  }
  /** days count from 1 here */
  getListForDay(day: number): DayGoal[] {
    const { contentId, status, now, need } = this.sevenTargetVo,
      goals = ConfigManager.getConfig('ActivitiesContentConfig')!
        .filter(row => row.activities_id === this.type && row.stage === day)
        .map(cfg => ({ cfg, place: contentId.indexOf(cfg.id) }))
        .filter(({ place }) => place >= 0)
        .map(({ cfg, place }) => ({
          cfg,
          status: status[place]!,
          now: Number(now[place]),
          need: Number(need[place]),
        }))
        .sort((one, other) => one.cfg.id - other.cfg.id);
    return ORDER.flatMap(status => goals.filter(goal => goal.status === status));
  }
  /** whether something of that day and tab can be claimed */
  datSeven(day: number, tab: number) {
    return this.getListForDayAndTab(day, tab).some(({ status }) => status === TaskStatus.Completed);
  }
  /** nothing before the server has told of them */
  getShopListForDay(day: number) {
    return this.goods?.filter(({ page }) => page === day + 1).sort(byStock);
  }

  /** the boxes that the score opens, in their order */
  proGressCfgs() {
    const { boxScore, boxReceive } = this.sevenTargetVo;
    return ConfigManager.getConfigListByType('TaskRewardConfig', this.variant.receiveType).map((cfg, i) => ({
      cfg,
      isTaken: !!boxReceive[i],
      isReady: !boxReceive[i] && cfg.score <= boxScore,
    }));
  }
}

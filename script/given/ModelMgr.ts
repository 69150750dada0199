import { getCount, isCCYEnoughToBuy, isItemEnough } from '../data/bag/goods';
import { battle } from '../data/battle/BattleModel';
import { instanceOf } from '../data/modelOf';
import { plots } from '../data/plot/PlotModel';
import './events';
import './guide';
import './methods';
import './offers';
import './screens';
import './taps';
import './trials';
import { ModelEnum } from './ConfigModel';

type Classes = Record<string, new () => object>;
const classes: Classes = Object.assign(
  {},
  ...Object.values(
    import.meta.glob<Classes>(['../data/**/*Model.ts', './models/*.ts', '!./models/*.test.ts'], {
      eager: true,
    }),
  ),
);
/** models whose class has another name than their id */
const OTHER_NAMES: Partial<Record<ModelEnum, string>> = {
  [ModelEnum.Building]: 'BuildingModel',
  [ModelEnum.TopUpActivitiesModel]: 'TopUpActivityModel',
};

/** All models by their ids. Who needs a certain one takes its accessor, and so loads no others. */
export class ModelManager {
  static getInstance = () => ModelMgr;

  getModel(id: ModelEnum) {
    const Type = classes[OTHER_NAMES[id] ?? ModelEnum[id]];
    if (!Type) throw new Error(`no model ${ModelEnum[id]}`);
    return instanceOf(Type);
  }
  triggerPlot(plotId: number) {
    plots().setPlotData(plotId);
  }

  getCount = getCount;
  isItemEnough = isItemEnough;
  isCCYEnoughToBuy = isCCYEnoughToBuy;

  // a fight has been shown: offers that waited for its end come now
  addPetsCache = () => battle().battleEnd();
  addInterface = this.addPetsCache;
}

export const ModelMgr = new ModelManager();

// Red dots of the city: what can be built, raised or given to somebody.
import { ConfigManager } from '../../config/ConfigManager';
import { ArchitectureID, redDotType } from '../../names/enums';
import { buildings } from '../building/BuildingModel';
import { disciples } from '../disciple/DiscipleModel';
import { RedDotControl } from '../redDot/RedDotControl';

const { Kuaiji, Niaochao, Basilika, Gongfang, Ironmine2, Jishi, Martialart } = ArchitectureID;
/** fiefs, industry and fields */
const isEstate = (id: number) => (id >= Kuaiji && id <= Niaochao) || (id >= Gongfang && id <= Ironmine2);

export function refreshCityDots() {
  const city = buildings(),
    rows = ConfigManager.getConfig('BuildingConfig')!,
    dots = RedDotControl.interest,
    isReady = (id: number) => (city.hasBuilt(id) ? city.isUpLevel(id) : city.isBuild(id)),
    waiting = rows
      .filter(({ id, weiren }) => weiren > 0 && city.hasBuilt(id) && city.gethasFreeSeatNum(id) > 0)
      // nobody is appointed there meanwhile
      .filter(({ id }) => !city.isTraining(id))
      .map(({ id }) => id),
    free = disciples().getIsBattleGenerals() > 0 ? waiting : [];
  dots.opeRedDot(
    redDotType.Resource,
    rows.some(({ id }) => isEstate(id) && isReady(id)),
  );
  dots.opeRedDot(redDotType.OfficialAppointment, free.length > 0);
  dots.opeRedDot(redDotType.MarketAppoint, free.includes(Jishi));
  dots.opeRedDot(redDotType.YanWuChang, free.includes(Martialart));
  dots.opeRedDot(redDotType.JunWangDianLeUp, city.isUpLevel(Basilika));
}

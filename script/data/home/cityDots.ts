// Red dots of the city: what can be built, raised or given to somebody.
import { ConfigManager } from '../../config/ConfigManager';
import { ArchitectureID, redDotType } from '../../names/enums';
import { buildings } from '../building/BuildingModel';
import { buildingGroups, hasWork } from '../building/manor';
import { needsOfficial } from '../building/offices';
import { RedDotControl } from '../redDot/RedDotControl';

const { Basilika, Jishi, Martialart } = ArchitectureID;

/**
 * Each dot is set on every call, with false as well as true, so that one whose cause is gone is
 * told so too. The ids in waiting serve three dots: whenever the one for Jishi or Martialart gets
 * true, the general appointment dot gets it as well.
 */
export function refreshCityDots() {
  const dots = RedDotControl.interest,
    waiting = ConfigManager.getConfig('BuildingConfig')!
      .map(({ id }) => id)
      .filter(needsOfficial);
  dots.opeRedDot(redDotType.Resource, buildingGroups().flat().some(hasWork));
  dots.opeRedDot(redDotType.OfficialAppointment, waiting.length > 0);
  dots.opeRedDot(redDotType.MarketAppoint, waiting.includes(Jishi));
  dots.opeRedDot(redDotType.YanWuChang, waiting.includes(Martialart));
  dots.opeRedDot(redDotType.JunWangDianLeUp, buildings().isUpLevel(Basilika));
}

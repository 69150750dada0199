// Where the player finds what a building asks for.
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings, isPoint } from '../../data/building/BuildingModel';
import { ArchitectureID, Feature, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ask } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { leadTo, leaveFor } from '../../screens/ways';

/** to the next step of a building, which may be the first */
function toStep(type: ArchitectureID) {
  if (buildings().levelOf(type) >= ConfigHelper.getBuildingConfig(type)!.max_level)
    return TipsMgr.showTips('建筑已经满级了!');
  leadTo(buildings().hasBuilt(type) ? UIID.UIArchitectureUpView : UIID.UIBuildView, { type });
}
/** where there is room for more materials */
const toWarehouse = () => toStep(ArchitectureID.Changku);
/** More comes than the warehouse holds: the player takes it all the same, or enlarges that first. */
export const askToOverfill = (take: () => void) =>
  ask(Phrase.WarehouseFull, { left: take, right: toWarehouse });
/** to the level by which a building's next step is measured: the sect's for the King hall, the King hall's for all others */
export const toGate = (id: number) =>
  id === ArchitectureID.Basilika
    ? leaveFor(Feature.Mansion, UIID.UIArchitectureUpView)
    : toStep(ArchitectureID.Basilika);
/** to what opens a building that is not there yet */
export const toUnlock = (id: number) =>
  isPoint(ConfigHelper.getBuildingConfig(id)!.open_level) ? leaveFor(Feature.Campaign) : toGate(id);
export const toMaterials = (wanted: number) => leaveFor(Feature.Materials, UIID.UIArchitectureUpView, wanted);

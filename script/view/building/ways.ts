// Where the player finds what a building asks for.
import { ConfigHelper } from '../../config/ConfigHelper';
import { isPoint } from '../../data/building/BuildingModel';
import { ArchitectureID } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { leaveFor } from '../../ui/DetectionOpen';
import { uiManager } from '../../ui/UIManager';

/** FunctionConfig rows */
const CAMPAIGN = 3,
  MANSION = 4,
  MATERIALS = 98;

/** to the level by which a building's next step is measured: the sect's for the King hall, the King hall's for all others */
export function toGate(id: number) {
  if (id === ArchitectureID.Basilika) return leaveFor(MANSION, UIID.UIArchitectureUpView);
  uiManager.close(UIID.UIArchitectureUpView);
  uiManager.open(UIID.UIArchitectureUpView, { type: ArchitectureID.Basilika });
}
/** to what opens a building that is not there yet */
export function toUnlock(id: number) {
  if (!isPoint(ConfigHelper.getBuildingConfig(id)!.open_level)) return toGate(id);
  uiManager.close(UIID.UIBuildView);
  uiManager.close(UIID.UIBasilikaManorView);
  leaveFor(CAMPAIGN, UIID.UIBasilika);
}
export function toMaterials() {
  leaveFor(MATERIALS, UIID.UIArchitectureUpView);
}

import { ConfigHelper } from '../config/ConfigHelper';
import type { FunctionConfig } from '../config/rows';
import { AppConst } from '../misc/AppConst';
import { HallUIID } from '../misc/enums';
import { UIID } from '../misc/UIID';
import { dataContrast, dataMatching, interfaceWhetherCanOpen } from './gate';
import { hall } from './hall';
import { uiManager } from './UIManager';

export { interfaceWhetherCanOpen };

/** the function that shows the palace, whose row names the building */
const PALACE = 164,
  BUILDINGS = { first: 101, last: 117 };

/** Brings the player to where a function lives, and closes the screen that he comes from. */
export function leaveFor(functionId: number, from?: UIID) {
  const row = ConfigHelper.getFunctionConfig(functionId);
  if (!row || row.ui_id === '0') return;
  if (from && uiManager.isOpenUI(from)) uiManager.close(from);
  const tab = HallUIID[row.ui_id as keyof typeof HallUIID];
  if (functionId === PALACE) showBuilding(Number(row.arguments));
  else if (tab === undefined) showScreen(UIID[row.ui_id as keyof typeof UIID], row);
  else if (hall()?.interfaceIsCanOpenThe(tab)) uiManager.closeToUI(UIID.UIHall, tab);
}

/** what a row says about the page of its screen */
export const pageOf = (row: FunctionConfig) =>
  row.arguments === '' ? undefined : { type: Number(row.arguments) };

function showScreen(screen: UIID | undefined, row: FunctionConfig) {
  if (!screen || !interfaceWhetherCanOpen(screen, row.id)) return;
  const page = pageOf(row);
  if (page) AppConst.taskOpen = true;
  if (page && page.type >= BUILDINGS.first && page.type <= BUILDINGS.last) showBuilding(page.type);
  else if (uiManager.isOpenUI(screen)) uiManager.closeToUI(screen, page);
  else uiManager.open(screen, page, undefined, row.id);
}
function showBuilding(building: number) {
  hall()?.setPanelNode(HallUIID.Group, 0);
  hall()?.onMoveArchitecture(building);
}

const detection = { interfaceWhetherCanOpen, dataMatching, dataContrast, leaveFor };
/** the same in one piece */
export const DetectionOpen = { interest: () => detection };

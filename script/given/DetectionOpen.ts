import { dataContrast, dataMatching, interfaceWhetherCanOpen } from '../screens/gate';
import { leaveFor } from '../screens/ways';

const detection = { interfaceWhetherCanOpen, dataMatching, dataContrast, leaveFor };
/** what is open to the player, and the ways there, in one piece */
export const DetectionOpen = { interest: () => detection };

/*
 * Calls the imported `judgeScreens` once, while the module loads, with fixed arguments.
 */
import { judgeScreens } from './screens';

judgeScreens(3, 4);

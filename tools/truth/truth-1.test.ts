/*
 * Judges the screens at positions 0, 4, 8 and so on.
 */
import { judgeScreens } from './screens';

judgeScreens(0, 4);

/*
 * Judges positions 2, 6, 10 and so on, sharing no screen with parts 0 and 1.
 */
import { judgeScreens } from './screens';

judgeScreens(2, 4);

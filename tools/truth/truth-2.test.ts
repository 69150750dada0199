/*
 * Judges the screens whose position leaves 1 when divided by 4.
 */
import { judgeScreens } from './screens';

judgeScreens(1, 4);

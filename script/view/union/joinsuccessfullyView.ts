import { UIView } from '../../screens/UIView';

/** A verse for whoever has just joined a union. */
export class joinsuccessfullyView extends UIView {}

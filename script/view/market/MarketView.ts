import { UIView } from '../../screens/UIView';

/** The street of the merchants: there is nothing to do but to look. */
export class MarketView extends UIView {}

// The shops of the union and of the official posts ask as all others do.
import BuyItemTip, { sample } from '../market/BuyItemTip';

export default BuyItemTip;
export { sample };

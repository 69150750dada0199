import { Request } from '../network/Request';
import { AbstractData } from '../proto/Base/AbstractData';

/** For what a tap begins, and the server hears of only after a blow, a storm or a wait. It is meant now, as any other deed, or
 *  the tap ends here. */
export const decide = (deed: string) => Request.ifMeant?.(AbstractData, deed);

import * as messages from './admin';
import { AbstractData, ItemData, request } from './Base/AbstractData';
import { STRING } from './Base/fields';
import { register } from './Base/ProtocolMap';

/** the player's words to the makers of the game */
export class AdminReactionMessagePro extends request<AdminReactionMessageOkPro>().of({ message: STRING }) {}
export class AdminReactionMessageOkPro extends AbstractData.of({ message: STRING }) {}
/** redeems a gift code */
export class AdminReceiveActiveCodePro extends request<AdminReceiveActiveCodeOkPro>().of({ activeCode: STRING }) {}
export class AdminReceiveActiveCodeOkPro extends ItemData {}

register('ADMIN', messages);

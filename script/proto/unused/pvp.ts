/*
 * Declares two requests of the PVP group with their answers, and registers the module's own
 * exports under that name.
 */
import { AbstractData, ItemData, request } from '../Base/AbstractData';
import { BOOLEAN, BYTE, INT, INTS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './pvp';

// The server knows no ids for these: they never travel.
export class PvpBeginPvpRobPlaceOkPro extends ItemData.of({ fightSign: BOOLEAN, result: BOOLEAN }) {}
export class PvpBeginPvpRobPlacePro extends request<PvpBeginPvpRobPlaceOkPro>().of({ playerId: INT, placeId: INT, employeeIds: INTS }) {}
export class PvpGetPvpDefendRobInfoOkPro extends AbstractData.of({ defend: INT }) {}
/**
 * The string given to `request` is the name of this message's own field, so both have to be
 * renamed together.
 */
export class PvpGetPvpDefendRobInfoPro extends request<PvpGetPvpDefendRobInfoOkPro>('operation').of({ operation: BYTE }) {}

register('PVP', messages);

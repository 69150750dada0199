import type { BufferWriter } from './BufferWriter';
import { BOOLEAN, BYTE, INT, INTS, type Kind, STRING, STRINGS, blankOf } from './fields';

type Fields = Record<string, Kind>;
type Values<Own extends Fields> = {
  [Name in keyof Own]: Own[Name] extends Kind<infer Value> ? Value : never;
};
/** a class's own members, without the way it is constructed */
type Members<Class> = { [Key in keyof Class as Exclude<Key, 'prototype'>]: Class[Key] };

export type MessageId = `${number}_${number}`;

/** One message of the game server: what its packet's head says, and its own fields. */
export class AbstractData {
  /** main and sub id joined by "_": the name under which the message is registered and announced */
  static get id(): MessageId {
    throw new Error(
      `${this.name} has no number: its service has a list of them in proto/Base/ProtocolPro.ts`,
    );
  }
  /** set where a message does not travel under its own service's number */
  static main?: number;
  /** of a request: the message that answers it */
  static answer?: typeof AbstractData;
  /** it only asks how things stand, and changes nothing */
  static isQuestion = false;
  /** of a deed: each of several quick taps counts */
  static isStep = false;
  /** of a deed: the game does it by itself, and nobody waits for what comes of it */
  static isNote = false;
  /** a message that does something only when this field is set, or with a `!` when it isn't; else it is a question */
  static actsIf = '';
  /** names and kinds in wire order, those of the base first */
  static fields: readonly (readonly [name: string, kind: Kind])[] = [];

  declare readonly type: number;
  declare readonly subType: number;
  declare readonly ClsName: string;
  /** only a type: the message that answers this one */
  declare readonly answer?: AbstractData;
  sessionId = 0;
  serialNum = 0;
  pNumber = 0;
  flag = 0;
  len = 0;
  check = 0;

  /** whether it is a question, with these fields */
  static asks(fields: object = {}) {
    const isSet = (name: string) => Boolean((fields as Record<string, unknown>)[name]);
    if (!this.actsIf) return this.isQuestion;
    return this.actsIf.startsWith('!') ? isSet(this.actsIf.slice(1)) : !isSet(this.actsIf);
  }

  /** the base of a message that has these fields behind those of this class */
  static of<Base extends typeof AbstractData, Own extends Fields>(this: Base, own: Own) {
    const Message = class extends (this as typeof AbstractData) {};
    Message.fields = [...this.fields, ...Object.entries(own)];
    return Message as unknown as Members<Base> & (new () => InstanceType<Base> & Values<Own>);
  }

  constructor() {
    const values = this as unknown as Record<string, unknown>;
    for (const [name, kind] of new.target.fields) values[name] = blankOf(kind);
  }

  writeToBuffer(buffer: BufferWriter) {
    const { fields } = this.constructor as typeof AbstractData,
      values = this as unknown as Record<string, unknown>;
    for (const [name, kind] of fields) buffer.writeField(kind, values[name]);
  }

  /** The fields change when all of them have been read: a broken packet leaves the message as it was. */
  readFromBuffer(buffer: BufferWriter) {
    const { fields } = this.constructor as typeof AbstractData,
      values = this as unknown as Record<string, unknown>;
    for (let index = 0; index < fields.length; index++) justRead[index] = buffer.readField(fields[index]![1]);
    for (let index = 0; index < fields.length; index++) values[fields[index]![0]] = justRead[index];
  }
}
const justRead: unknown[] = [];

class Question extends AbstractData {
  static isQuestion = true;
}
class Step extends AbstractData {
  static isStep = true;
}
class Note extends AbstractData {
  static isNote = true;
}
/** a base for requests, with the type of their answer */
const asked =
  (Base: typeof AbstractData) =>
  <Answer extends AbstractData>(actsIf = '') => {
    const Kind = actsIf ? class extends Base {} : Base;
    if (actsIf) Kind.actsIf = actsIf;
    return Kind as unknown as Members<typeof AbstractData> & {
      prototype: AbstractData;
      new (): AbstractData & { readonly answer?: Answer };
    };
  };
/** What asks how things stand: after a lost line it is asked again. */
export const question = asked(Question),
  /** What does something: it is done once, however often it is tapped. Where the message may also only ask, the field is
   *  named that makes a deed of it: `request<Answer>('refresh')`, or `('!show')`. */
  request = asked(AbstractData),
  /** a deed that is done as often as it is tapped */
  step = asked(Step),
  /** what the game notes by itself: that a letter was read, how far the guide has come */
  note = asked(Note);

/** A reply that grants items: goods and amounts side by side. */
export class ItemData extends AbstractData.of({
  playerItemId: INTS,
  itemCount: INTS,
  itemId: INTS,
  itemFrom: INTS,
  itemCurrLevel: INTS,
  itemNum: STRINGS,
  extraJson: STRINGS,
}) {
  /** set by who hears it and shows what was granted himself */
  isShowDrug = false;
}

/** A rank list: the player's own place and value, then the places and records of the others. */
export class TopData extends AbstractData.of({
  myRank: INT,
  myValue: STRING,
  playerRank: INTS,
  playerJsonInfo: STRINGS,
}) {}

export class SingleItemData extends AbstractData.of({
  itemId: INT,
  itemCurrLevel: INT,
  hideEffectId: STRING,
  itemRank: INT,
  itemMain: INT,
}) {}

/** A fight that the server has decided, to be replayed, and the items that it won. */
export class BeginFighting extends AbstractData.of({
  /** kind of battle; -1 when there is none to replay */
  fightScene: BYTE,
  fightType: BYTE,
  playerInfoJson: STRING,
  otherInfoJson: STRING,
  /** one text a fighter: seven fields joined by "|" */
  myFighterStates: STRINGS,
  otherFighterStates: STRINGS,
  myReportRecords: STRINGS,
  otherReportRecords: STRINGS,
  playerWinSign: BOOLEAN,
  /** the steps of the fight: type, parameters joined by "|", states */
  activeTypes: INTS,
  params: STRINGS,
  fightStates: STRINGS,
  process: STRINGS,
  playerItemId: INTS,
  itemCount: INTS,
  itemId: INTS,
  itemFrom: INTS,
  itemCurrLevel: INTS,
  itemNum: STRINGS,
  extraJson: STRINGS,
}) {}

import { BufferWriter as Buffer } from '../proto/Base/BufferWriter';
import { NetTypeConst } from '../proto/Base/fields';

const FIELDS = ['Byte', 'Boolean', 'Short', 'Int', 'String'] as const;
type Name = (typeof FIELDS)[number];
type Methods = Record<`writePro${Name | `${Name}s`}`, (value: unknown) => void> &
  Record<`readPro${Name | `${Name}s`}`, () => unknown>;

/** The buffer with a method for each kind of field that writes one, and one that reads it. */
export const BufferWriter = Buffer as new () => Buffer & Methods;

for (const name of FIELDS.flatMap(one => [one, `${one}s`])) {
  const kind: number = Reflect.get(NetTypeConst, `PACK_DATA_TYPE_${name.toUpperCase()}`);
  Object.assign(Buffer.prototype, {
    [`writePro${name}`](this: Buffer, value: unknown) {
      this.writeField(kind, value);
    },
    [`readPro${name}`](this: Buffer) {
      return this.readField(kind);
    },
  });
}

import { Unzlib } from 'fflate';
import { compression } from './packet';

const STEP = 4096;

/** Inflates a zlib stream piece by piece, so that one that grows without end is given up early. */
compression.inflate = (packed, most) => {
  const parts: Uint8Array[] = [];
  let size = 0;
  const stream = new Unzlib(part => {
    size += part.length;
    if (size > most) throw new RangeError(`a stream inflates to more than ${most} bytes`);
    parts.push(part);
  });
  for (let at = 0; at < packed.length; at += STEP)
    stream.push(packed.subarray(at, at + STEP), at + STEP >= packed.length);

  const whole = new Uint8Array(size);
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
};

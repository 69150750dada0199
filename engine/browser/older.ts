// What ES2023 has and Safari 15 hasn't, limits of time, and a look at an address: many a phone never gets a later one.
const lists = {
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  toSorted(this: unknown[], order?: (one: unknown, other: unknown) => number) {
    return [...this].sort(order);
  },
  toSpliced(this: unknown[], ...change: [number, number]) {
    const list = [...this];
    list.splice(...change);
    return list;
  },
  with(this: unknown[], place: number, value: unknown) {
    const list = [...this];
    list[place < 0 ? place + list.length : place] = value;
    return list;
  },
};
for (const [name, value] of Object.entries(lists))
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value });

AbortSignal.timeout ??= milliseconds => {
  const control = new AbortController();
  setTimeout(() => control.abort(new DOMException('', 'TimeoutError')), milliseconds);
  return control.signal;
};

URL.canParse ??= (address, base) => {
  try {
    return !!new URL(address, base);
  } catch {
    return false;
  }
};

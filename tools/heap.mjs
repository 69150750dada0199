// What a program keeps, by a snapshot of its memory: its own objects, lists and texts. What the machine has compiled and noted for
// itself grows for some twenty rounds more, up to a bound, and would hide a small leak.
const OWN = [
  'object',
  'array',
  'closure',
  'string',
  'concatenated string',
  'sliced string',
  'number',
  'regexp',
];

/** in megabytes */
export function keptIn(snapshot) {
  const { snapshot: about, nodes } = JSON.parse(snapshot),
    { node_fields: fields, node_types: types } = about.meta,
    [type, size] = ['type', 'self_size'].map(name => fields.indexOf(name)),
    own = new Set(OWN.map(name => types[type].indexOf(name)));
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length)
    if (own.has(nodes[at + type])) bytes += nodes[at + size];
  return bytes / 1e6;
}

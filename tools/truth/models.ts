// What the models know, as text: two looks at the same are the same.
import { Component, Node } from '@engine';
import { ConfigManager } from '@script/config/ConfigManager';
import { models } from '@script/data/modelOf';

/** of a message, which says nothing about the game */
const HEAD = ['serialNum', 'sessionId'],
  /** What changes by itself: coins grow, others talk, and the guide's buttons belong to whatever was made last. */
  RESTLESS = [
    'CCYModel.counts',
    'ChitchatModel.SociatyArr',
    'ChitchatModel.WorldArr',
    'GuideModel.buttons',
    'MartialArtsModel.until',
  ];

/** of the tables, which stay as they are */
let rows = new Set<unknown>();

/** by the names of the models and their fields */
export function lookAtModels() {
  if (!rows.size) rows = new Set(Object.values(ConfigManager.instance['config']).flat());
  const own = new Set(models.values()),
    look = new Map<string, string>();
  for (const [{ name }, model] of models)
    for (const [field, value] of Object.entries(model)) look.set(`${name}.${field}`, textOf(value));
  for (const field of RESTLESS) look.delete(field);
  return look;

  function textOf(value: unknown) {
    const known = new Set<unknown>();
    return JSON.stringify(value, (key, part) => {
      if (HEAD.includes(key)) return undefined;
      if (typeof part === 'bigint') return String(part);
      if (typeof part !== 'object' || !part) return part;
      const isElsewhere =
        part instanceof Node || part instanceof Component || rows.has(part) || own.has(part);
      if (isElsewhere || known.has(part)) return key;
      known.add(part);
      return part instanceof Map || part instanceof Set ? [...part] : part;
    });
  }
}

/** Notes each field that others write, also if it says the same afterwards, until it is asked which. What a model is told for
 *  the first time doesn't count. */
export function watchModels() {
  const writes = new Set<string>(),
    own = [...models];
  for (const [Type, model] of own)
    models.set(
      Type,
      new Proxy(model, {
        set(target, field, value) {
          if (Reflect.get(target, field) !== undefined) writes.add(`${Type.name}.${String(field)}`);
          return Reflect.set(target, field, value);
        },
      }),
    );
  return () => {
    for (const [Type, model] of own) models.set(Type, model);
    return [...writes];
  };
}

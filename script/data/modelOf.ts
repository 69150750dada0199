type ModelClass<Model> = new () => Model;
export const models = new Map<ModelClass<object>, object>();

/** The one instance of a model, made when it is first asked for. */
export function instanceOf<Model extends object>(Type: ModelClass<Model>) {
  const known = models.get(Type);
  if (known) return known as Model;
  const model = new Type();
  models.set(Type, model);
  return model;
}

/** The accessor by which everybody reaches a model. */
export const modelOf =
  <Model extends object>(Type: ModelClass<Model>) =>
  () =>
    instanceOf(Type);

/** The accessor by which everybody reaches a model: it makes the one instance when it is first called. */
export function modelOf<Model>(Type: new () => Model) {
  let model: Model | undefined;
  return () => (model ??= new Type());
}

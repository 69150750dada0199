/** Adds to a model what others are promised of it. Who takes a model by its id finds it there. */
export const promise = <Model extends object, Given extends object>(
  Type: abstract new () => Model,
  given: Given & ThisType<Model & Given>,
) => Object.defineProperties(Type.prototype, Object.getOwnPropertyDescriptors(given));

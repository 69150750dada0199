/** The files of all prefabs, each at the path by which it is loaded: those in `given/` as if they stood in `resources/`. */
export const files = Object.fromEntries(
  Object.entries(import.meta.glob('./**/*.tsx')).map(([path, load]) => [
    path.replace('./given/', './resources/'),
    load,
  ]),
);

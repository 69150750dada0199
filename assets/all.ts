/** The files of all prefabs. */
export const files = import.meta.glob('./**/*.tsx');

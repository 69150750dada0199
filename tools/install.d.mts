/** the project's folder, with a slash at its end */
export const root: string;
/** a new folder for what a tool builds */
export function scratch(name: string): string;

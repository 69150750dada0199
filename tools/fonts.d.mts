/**
 * Gives the folder of cut fonts, without exact the newest one there.
 */
export function cutFonts(options: { exact: boolean }): Promise<string>;

/** The page on which a screen opens: a button of the home screen hands over the number as its table has it, a jump { type }. */
export type Page = string | number | { type: number };
export const pageOf = (page: Page) => Number(typeof page === 'object' ? page.type : page);

/** Lists in records and tables are texts joined by "|". */
export const numbersIn = (list: string) => (list ? list.split('|').map(Number) : []);

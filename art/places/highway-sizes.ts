/** the three lanes fill the lower part of a page: `foot` lies below them, and `road` is the middle of each lane's
 *  road, measured from the lane's lower edge */
export const HIGHWAY = { foot: 116, lane: 236, road: 44 } as const;

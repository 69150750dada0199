/** Numbers of play that no table holds. */
export const PlayerConst = {
  /** the bag shows at least so many cells */
  bagPreNum: 40,
  drugPreNum: 20,
  discipleItemListRow: 3,
  /** levels of heart study on one page of the book */
  generalsBookLevel: 5,
  marketItemListRow: 3,
  upGodItemListRow: 3,
  petUpLevelItemId: 70009,
  petWashItemId: 70008,
  petWashMaxScore: 30,
  petPartMaxAdd: '25%',
  pointChallengeCount: 5,
};

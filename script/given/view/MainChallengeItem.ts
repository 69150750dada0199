import { ResKeeper } from '../../res/ResKeeper';

/** A row beside the campaign's map, which has nothing to show. */
export class MainChallengeItem extends ResKeeper {
  setState() {}
  setFootprints() {}
  updateVo() {}
}

import { StandingLine } from '../../ui/StandingLine';

/** How much somebody has hurt the boss. */
export class UnionBossRankItem extends StandingLine {}

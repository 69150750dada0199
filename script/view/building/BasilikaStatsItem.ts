import { Component, Label, Progress, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { IncomMaxConfig } from '../../config/rows';
import { basilika } from '../../data/building/BasilikaModel';
import { player } from '../../data/player/PlayerInfoModel';

/** the most that a building's parts can reach at the player's level, in the order in which they are told */
export function capsOf(building: number) {
  const row: Partial<IncomMaxConfig> =
    ConfigHelper.getIncomMaxConfig(player().playerInfo.playerLevel, building) ?? {};
  return [row.base_num, row.worker_num, row.emp_num, row.king_num, row.extra_num].map(cap => cap ?? 0);
}

/** A building's output, and how much of what is possible that is. */
export class BasilikaStatsItem extends Component {
  private buildName = ref(Label);
  private output = ref(Label);
  private progress = ref(Progress);

  show(building: number, isChosen: boolean) {
    const count = basilika().getBuildMineAddition(building)?.countOutput,
      most = capsOf(building).reduce((sum, cap) => sum + cap, 0);
    this.buildName.text = `${ConfigHelper.getBuildingConfig(building)!.name}产量：`;
    this.output.value = count ?? '';
    if (count !== undefined) this.progress.value = most ? Math.min(1, count / most) : 0;
    this.node.get(Sprite)!.frame = isChosen ? 'row:own' : 'row:plain';
  }
}

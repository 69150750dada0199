import { ConfigManager } from '../../config/ConfigManager';
import type { ConsortiaSkillLevelConfig } from '../../config/rows';

/** The arts of the union, and how far it has come with them. */
export class SociatySkillData {
  readonly skillCfgs = ConfigManager.getConfig('ConsortiaSkillConfig') ?? [];
  /** by the art's id, then by level */
  readonly skillLvCfgMap = new Map<number, Map<number, ConsortiaSkillLevelConfig>>();
  readonly skillLv = new Map<number, number>();

  constructor() {
    for (const row of ConfigManager.getConfig('ConsortiaSkillLevelConfig') ?? []) {
      const steps = this.skillLvCfgMap.get(row.consortia_skill_id) ?? new Map();
      this.skillLvCfgMap.set(row.consortia_skill_id, steps.set(row.level, row));
    }
  }
  /** an art that isn't named stays as it was */
  setData(ids: number[], levels: number[]) {
    ids.forEach((id, i) => this.skillLv.set(id, levels[i]!));
  }
  /** what an art does now, and at the next level unless it is at its highest */
  stepsOf(id: number) {
    const steps = this.skillLvCfgMap.get(id),
      level = this.skillLv.get(id) ?? 0;
    return { level, present: steps?.get(level), next: steps?.get(level + 1) };
  }
}

/*
 * Shows a shared disciple from the record it is given, without consulting the player's own
 * disciples, and hides itself when the id has no config.
 */
import { Component, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { SharedDisciple } from '../../data/disciple/EmployeeInfoVO';
import { StarSteps } from './DiscipleStars';
import { HalfCard } from './HalfCard';

/** Another player's disciple. */
export class GeneralsItem extends Component {
  private figure = ref(HalfCard);
  private generalsStarLevel = ref(Label);
  private generalsStar = ref(StarSteps);

  set data({ employeeInfo }: { employeeInfo: SharedDisciple }) {
    const config = ConfigHelper.getEmployeeConfig(employeeInfo.id);
    this.node.active = !!config;
    if (!config) return;
    // A quality of 0 or a missing one falls back to the quality the config gives him.
    this.figure.show(config, employeeInfo.quality || config.quality_level);
    this.generalsStarLevel.text = String(employeeInfo.starLevel);
    this.generalsStar.value = employeeInfo.starLevel;
  }
}

import { List, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { player } from '../../data/player/PlayerInfoModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { OfficialItem } from './OfficialItem';

/** grades that are shown beyond the player's own */
const AHEAD = 5;

/** All grades up to the player's, and those that are next: a page for each. */
export class GroupOfficialView extends UIView {
  private grades = ref(List);

  onOpen(below: UIID | 0) {
    const { playerLevel } = player().playerInfo,
      rows = (ConfigManager.getConfig('PlayerLevelConfig') ?? []).filter(
        ({ id }) => id <= playerLevel + AHEAD,
      );
    this.grades.onCell = (page, index) => (page.get(OfficialItem)!.data = rows[index]!);
    this.grades.count = rows.length;
    this.grades.scrollToIndex(rows.findIndex(({ id }) => id === playerLevel));
  }
}

import { Label, Sprite, Toggle, ToggleGroup } from '@engine';

/** the round picture of a tab, and the colour of its name */
const LOOKS = {
  on: { frame: 'medal:red', scale: 1.22, y: 26, color: '#ffe9b0' },
  off: { frame: 'medal:wood', scale: 1, y: 14, color: '#ecd9b0' },
};

/** One tab of the hall. The chosen one is larger and rises above the bar. */
export class HallTab extends Toggle {
  _updateCheckMark() {
    const { frame, scale, y, color } = this.checked ? LOOKS.on : LOOKS.off,
      medal = this.node.find('medal')!;
    medal.get(Sprite)!.frame = frame;
    Object.assign(medal, { scale, y });
    this.node.find('name')!.get(Label)!.color = color;
  }
}
export class HallTabs extends ToggleGroup {}

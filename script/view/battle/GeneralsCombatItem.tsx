// The head of a general in his side's row: who fights, who waits, who has fallen.
import { bind, Label, Node, ref, Sprite } from '@engine';
import { FULL, Pic, Text } from '@kit';
import { fighterOf, generalOf } from '../../data/battle/record';
import { ResKeeper } from '../../res/ResKeeper';
import { getColor } from '../../utils/names';

interface HeadData {
  /** his state as the record writes it */
  generalsData: string;
  /** places in the row: of the one who fights, and his own */
  selectedId: number;
  idx: number;
}
export class GeneralsCombatItem extends ResKeeper {
  private bg = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private lbLevel = ref(Label);
  private generalsName = ref(Label);
  private selected = ref(Node);
  private idx = 0;

  set data(data: HeadData | undefined) {
    if (!data) return;
    const { id, quality, level } = fighterOf(data.generalsData),
      { name, half } = generalOf(id);
    this.idx = data.idx;
    this.selected.active = data.idx === data.selectedId;
    this.setCommonSprite(this.bg, 'bgKuang' + quality);
    this.setSprite(half, this.generalsIcon);
    this.lbLevel.text = 'Lv.' + level;
    this.generalsName.text = name;
    this.generalsName.accent = getColor(quality);
  }
  /** those before the one who fights have fallen */
  updateSelectedFrame(current: number) {
    this.selected.active = this.idx === current;
    this.generalsIcon.gray = this.idx < current;
  }
}

const WIDE = 84,
  HIGH = 104;
export const CombatHead = () =>
  bind(
    (
      <node name="head" w={WIDE} h={HIGH} x={0} y={0}>
        <GeneralsCombatItem />
        <Pic name="selected" frame="chosen" left={-7} right={-7} top={-7} bottom={-7} />
        <Pic name="generalsIcon" left={3} right={3} top={3} bottom={3} />
        <Pic name="bg" {...FULL} />
        <Text name="lbLevel" kind="number" size={18} top={4} x={0} />
        <Text name="generalsName" kind="number" font="body" size={19} bottom={6} x={0} />
      </node>
    ) as Node,
  );

/*
 * Shows a report of finished training: one child for each returned disciple, with his head, his
 * level and a number that climbs to the experience gained. The panel hides itself on load and
 * waits for show, and a tap hides it again.
 */
import { Button, Component, Label, Node, ref } from '@engine';
import { Each, effect, play } from '@kit';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { Report } from '../../data/martialArts/MartialArtsModel';
import { G_Audio } from '../../res/G_Audio';
import { RollingNumber } from '../../ui/RollingNumber';
import { GeneralsHeadItem } from '../disciple/heads';

/** Tells what the disciples have learned since the player was here. A tap puts it away. */
export class Homecoming extends Component {
  private light = ref(Node);
  private returned = ref(Each);

  onLoad() {
    this.node.get(Button)!.onTap = () => (this.node.active = false);
    this.node.active = false;
  }
  show({ employeeIds, exp }: Report) {
    this.node.active = true;
    G_Audio.audio.playEffect('main/get/effect_dress_open_one');
    play(this.light, effect('gift-light')).scale = 2.4;
    this.returned.onChild = (child, place) => {
      // A disciple missing from the map still gets his row, with the bare id for the head and
      // level 1.
      const generalsId = employeeIds[place]!,
        generalsVO = disciples().discipleMap.get(generalsId)?.data,
        learned = child.find('exp')!.get(RollingNumber)!;
      child.find('generalsHead')!.get(GeneralsHeadItem)!.data = { generalsVO, generalsId };
      child.find('level')!.get(Label)!.text = `${generalsVO?.level ?? 1}级`;
      learned.format = value => `经验 +${value}`;
      // The number starts from 0, so that a child used for an earlier report does not climb from
      // its old value.
      learned.value = 0;
      learned.growTo(exp);
    };
    this.returned.count = employeeIds.length;
  }
}

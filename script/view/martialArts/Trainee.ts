import { Button, Label, Node, ref, Skeleton, tween } from '@engine';
import { effect, play } from '@kit';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { ResKeeper } from '../../res/ResKeeper';
import { StarSteps } from '../disciple/DiscipleStars';

/** seconds from one stroke to the next */
const STROKE = 1.7,
  LEAP = 34;

/** A place on the drill ground: free, or with a disciple who stands there, or who practises his strokes. */
export class Trainee extends ResKeeper {
  chooseBtn = ref(Button);
  private figure = ref(Skeleton);
  private plate = ref(Node);
  private generalsName = ref(Label);
  private generalsLevel = ref(Label);
  private generalsStar = ref(StarSteps);
  goDownBtn = ref(Button);
  private moment = ref(Node);
  private id = 0;

  show(disciple: OwnedDisciple | undefined, place: number, isTraining: boolean) {
    this.chooseBtn.node.active = !disciple && !isTraining;
    this.figure.node.active = this.plate.active = !!disciple;
    this.goDownBtn.node.active = !!disciple && !isTraining;
    this.practise(!!disciple && isTraining, place);
    if (!disciple) return;
    const { config, data } = disciple;
    // who stands there already goes on breathing
    if (this.id !== config.id) this.setSkeleton(config.id, this.figure);
    this.id = config.id;
    this.generalsName.text = config.name;
    this.generalsLevel.text = `${data.level}级`;
    this.generalsStar.value = data.star;
  }

  private practise(isTraining: boolean, place: number) {
    if (isTraining) this.schedule(this.strike, STROKE, Infinity, 0.4 + 0.5 * place);
    else this.unschedule(this.strike);
  }
  private strike() {
    tween(this.figure.node).jump(0.45, { x: 0, y: 0 }, LEAP).start();
    play(this.moment, effect('slash'));
  }
}

import { DESIGN, Label, Node, Progress, ref, RichText, Skeleton, Sprite, tween } from '@engine';
import { battle } from '../../data/battle/BattleModel';
import { fighterOf, generalOf, type Touched } from '../../data/battle/record';
import { GeneralsEffect } from '../../names/looks';
import { ResKeeper } from '../../res/ResKeeper';
import { oneOf } from '../../utils/chance';
import { Dogface } from './Dogface';
import { CombatHead, GeneralsCombatItem } from './GeneralsCombatItem';

/** distance between two heads */
const HEAD = 95,
  CURRENT = 50,
  FALLEN = '#FF0000',
  STRUCK = '#FF9A80',
  BARE = '#FFFFFF';
/** Where things stand, from the edge of the screen at which the side has its base, and the way to the foe. Who is away is
 *  wholly out of sight. */
const PLACES = {
  enemy: { away: 400, front: -300, harm: -370, row: 1, step: { x: 112, y: -126 } },
  own: { away: -440, front: 380, harm: 280, row: -1, step: { x: -112, y: 126 } },
};
const RISE = 200,
  LARGEST = 1.25;
/** how large people are: a tall screen has room for tall ones */
export const peopleOn = (screen: Node) => Math.min(LARGEST, screen.h / DESIGN.h);

/** One side of the field: the general who fights, his soldiers, and the row of heads. */
export class CombatSide extends ResKeeper {
  isEnemy = false;
  private field = ref(Node);
  private headVss = ref(Node);
  private userName = ref(Label);
  private battleNum = ref(Label);
  private attackBar = ref(Progress);
  private commandBar = ref(Progress);
  private dogface = ref(Dogface);
  private generals = ref(Node);
  private generalsIcon = ref(Sprite);
  private generalsEffect = ref(Skeleton);
  private generalsTalk = ref(Node);
  private harmVss = ref(Node);
  private mishap = ref(Label);

  /** the states of his generals in the order in which they fight; the record's own list, kept current */
  fighters: string[] = [];
  /** whose turn it is */
  index = 0;
  private get places() {
    return PLACES[this.isEnemy ? 'enemy' : 'own'];
  }
  get current() {
    return fighterOf(this.fighters[this.index]);
  }
  get isBeaten() {
    return this.index >= this.fighters.length;
  }

  onLoad() {
    tween(this.generalsIcon.node)
      .to(1.1, { sy: 1.014 }, 'sineInOut')
      .to(1.1, { sy: 1 }, 'sineInOut')
      .forever();
  }
  begin(fighters: string[], name?: string) {
    this.field.scale = peopleOn(this.node);
    this.fighters = fighters;
    this.index = 0;
    if (name) this.userName.text = name;
    for (const head of [...this.headVss.children]) head.destroy();
    fighters.forEach((generalsData, idx) => {
      const head = CombatHead();
      head.name = `${idx}`;
      head.x = this.places.row * HEAD * idx;
      head.scale = idx ? 1 : 1.2;
      head.z = CURRENT - idx;
      this.headVss.add(head);
      head.get(GeneralsCombatItem)!.data = { generalsData, selectedId: 0, idx };
    });
    this.dataInit();
  }

  /** The general whose turn it is comes forward and says a word; then the fight goes on, if it waits for him. */
  playedGenerals(goOn?: () => void) {
    const k = battle().combatSpeed,
      { desc } = generalOf(this.current.id);
    this.dataInit();
    this.moveHeads(0.8 * k);
    const soldiers = tween(this.dogface.node);
    if (this.isEnemy) soldiers.to(0.8 * k, { scale: 1 }, 'backInOut');
    else soldiers.to(0.8 * k, { y: 217 }, 'backInOut');
    soldiers.call(() => this.dogface.pose('idle')).start();
    tween(this.generals)
      .wait(0.8 * k)
      .to(0.8 * k, { y: this.places.front })
      .call(() => {
        this.dogface.cheer();
        this.say(desc, [1, 2, 1], goOn);
      })
      .start();
  }
  private dataInit() {
    const { id, attack, command, most } = this.current,
      { dogface, generals, generalsTalk, harmVss } = this;
    for (const node of [dogface.node, generals, generalsTalk, harmVss]) node.stop();
    if (this.isEnemy) dogface.node.scale = 0;
    else dogface.node.y = -80;
    generals.y = this.places.away;
    generals.x = generals.angle = 0;
    generals.scale = 1;
    generalsTalk.sx = 0;
    harmVss.active = false;
    this.battleNum.text = `上阵武将：${this.fighters.length - this.index}/${this.fighters.length}`;
    this.attackBar.progress = 1;
    this.attackBar.text!.text = `${attack}`;
    this.progressBarChange(command, most);
    dogface.value = generalOf(id);
    dogface.thin(command / most);
    this.showFigure(id);
  }
  private showFigure(id: number) {
    const isMoving = GeneralsEffect.includes(id);
    this.generalsEffect.node.active = isMoving;
    this.generalsIcon.node.active = !isMoving;
    this.generalsIcon.color = BARE;
    this.generalsIcon.gray = false;
    this.generalsIcon.outdated = true;
    this.setSprite(generalOf(id).whole, this.generalsIcon);
    if (isMoving) this.setSkeleton(id, this.generalsEffect);
  }
  /** a moving figure that is beaten moves no more */
  private halt() {
    this.generalsEffect.node.active = false;
    this.generalsIcon.node.active = true;
  }
  /** the heads of the fallen leave on one side, the next ones come from the other */
  private moveHeads(seconds: number) {
    this.headVss.children.forEach((head, place) => {
      const ahead = place - this.index;
      head.z = CURRENT - (ahead < 0 ? this.fighters.length - place : ahead);
      tween(head)
        .to(seconds, { x: this.places.row * HEAD * ahead, y: 0, scale: ahead ? 1 : 1.2 })
        .call(() => head.get(GeneralsCombatItem)!.updateSelectedFrame(this.index))
        .start();
    });
  }
  /** a bubble opens, stays and closes, each for so many beats */
  private say(lines: string, [open, stay, close]: [number, number, number], then?: () => void) {
    const k = battle().combatSpeed;
    this.generalsTalk.below(RichText)!.text = oneOf(lines.split('|')) ?? '';
    tween(this.generalsTalk)
      .to(open * k, { sx: 1 }, 'backInOut')
      .wait(stay * k)
      .to(close * k, { sx: 0 })
      .call(() => then?.())
      .start();
  }

  /** Writes down how a step leaves one of this side. Answers by how much his troops have changed. */
  take({ id, attack, command, most }: Touched) {
    const place = this.fighters.findIndex(text => fighterOf(text).id === id);
    if (place < 0) return;
    const fields = this.fighters[place]!.split('|'),
      before = fighterOf(this.fighters[place]);
    fields.splice(1, 3, attack, command, most);
    this.fighters[place] = fields.join('|');
    return { change: Number(command) - before.command, quality: before.quality };
  }
  /** The bars follow the general who fights; so do the ranks of his soldiers. */
  refresh() {
    const { attack, command, most } = this.current;
    this.attackBar.text!.text = `${attack}`;
    this.progressBarChange(command, most);
    this.dogface.thin(command / most);
  }
  private progressBarChange(value: number, most: number) {
    const { commandBar } = this;
    commandBar.text!.text = `${value}`;
    commandBar.node.stop();
    tween(commandBar)
      .to(0.5 * battle().combatSpeed, { progress: Math.min(1, value / most) })
      .start();
  }

  /** a leap at the foe and back, with all his men */
  strike(seconds: number) {
    const { step, front } = this.places,
      /** so far on the way, and leaning forward */
      at = (share: number, lean: number) => ({
        x: share * step.x,
        y: front + share * step.y,
        angle: -Math.sign(step.x) * lean,
      });
    this.dogface.charge(seconds);
    tween(this.generals)
      .to(0.12 * seconds, at(-0.2, -5))
      .to(0.14 * seconds, at(1, 11), 'quadIn')
      .wait(0.12 * seconds)
      .to(0.26 * seconds, at(-0.16, -4))
      .to(0.2 * seconds, at(0, 0), 'sineInOut')
      .start();
  }
  /** the number of the men whom a blow has cost; after its way up it stays for some seconds */
  suffer({ lost, isFatal }: { lost: number; isFatal: boolean }, stays: number) {
    if (isFatal) this.fall();
    else this.flinch();
    const { harmVss } = this,
      { harm } = this.places;
    harmVss.below(Label)!.text = `-${lost}`;
    harmVss.stop();
    harmVss.active = true;
    harmVss.y = harm;
    harmVss.scale = 1.9;
    tween(harmVss).to(0.14, { scale: 1 }, 'backOut').start();
    tween(harmVss)
      .wait(1)
      .to(0.8 * battle().combatSpeed, { y: harm + RISE }, 'backInOut')
      .wait(stays)
      .call(() => (harmVss.active = false))
      .start();
  }
  private flinch() {
    this.generalsIcon.color = STRUCK;
    this.once(() => (this.generalsIcon.color = BARE), 0.12);
    tween(this.generals).to(0.05, { sx: 0.86, sy: 1.05 }).to(0.22, { sx: 1, sy: 1 }, 'backOut').start();
  }
  /** He is hit for the last time: his picture turns red and trembles. */
  private fall() {
    const { generals, generalsIcon } = this,
      { front } = this.places;
    generals.stop();
    generals.x = generals.angle = 0;
    generals.scale = 1;
    this.halt();
    generalsIcon.color = FALLEN;
    const shake = tween(generals);
    for (let time = 0; time < 2; time++) shake.to(0.2, { x: 2, y: front + 4 }).to(0.2, { x: 0, y: front });
    shake.call(() => (generalsIcon.color = BARE)).start();
  }
  /** His last words, and he leaves the field. */
  secede(then: () => void) {
    const k = battle().combatSpeed,
      { generals, generalsIcon, dogface } = this,
      { away } = this.places;
    this.halt();
    generalsIcon.gray = true;
    dogface.pose('run');
    this.say(generalOf(this.current.id).desc_die, [0.5, 2, 0.5], () => {
      const soldiers = tween(dogface.node);
      if (this.isEnemy) soldiers.to(0.8 * k, { scale: 0 }).start();
      else soldiers.to(0.8 * k, { y: -80 }).start();
      tween(generals)
        .to(0.8 * k, { y: away })
        .call(then)
        .start();
    });
  }
  /** his foe has fallen */
  triumph() {
    this.dogface.cheer();
  }
  /** a word that tells what befell him, such as a critical blow */
  shout(word: string) {
    const { node } = this.mishap;
    this.mishap.text = word;
    node.stop();
    Object.assign(node, { scale: 2.2, opacity: 255 });
    tween(node).to(0.16, { scale: 1 }, 'quadIn').wait(0.6).to(0.25, { opacity: 0 }).start();
  }
  /** the field is empty behind the result */
  clear() {
    tween(this.node).to(0.3, { opacity: 0 }).start();
  }
  /** the figures' animations end with the screen */
  endFigures() {
    this.generalsEffect.stop();
  }
}

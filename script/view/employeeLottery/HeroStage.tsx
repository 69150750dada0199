// The famous whom recruitment may bring: they step forward one after the other, and a tap tells more about who stands
// in front.
import { Button, type Child, comp, Label, Node, ref, Skeleton, Sprite, tween } from '@engine';
import { Pic, Row, split, Text, type Place } from '@kit';
import { ConfigManager } from '../../config/ConfigManager';
import type { EmployeeConfig } from '../../config/rows';
import { CampIcon, QualityIcon } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';

/** height of a figure's picture, and how much larger it may become */
const FIGURE = 660,
  LARGEST = 1.2,
  /** room for the name below the feet */
  GROUND = 70,
  FAMOUS = 5,
  /** seconds for which somebody stands in front, and of a step */
  STAY = 5,
  STEP = 0.6,
  LEFT = { x: -195, scale: 0.72 },
  FRONT = { x: 0, scale: 1 },
  RIGHT = { x: 195, scale: 0.72 };

interface Cast {
  actor: Node;
  hero: EmployeeConfig;
}

/** who steps forward next; those who stood there when the hall was left begin the next time */
let waiting: EmployeeConfig[] = [];

export class HeroStage extends ResKeeper {
  private actors = ref(Node);
  private heroName = ref(Label);
  private heroQuality = ref(Sprite);
  private heroForce = ref(Sprite);
  /** from left to right */
  private shown!: [left: Cast, front: Cast, right: Cast];

  onLoad() {
    if (!waiting.length)
      waiting = ConfigManager.getConfig('EmployeeConfig')!
        .filter(({ quality_level }) => quality_level >= FAMOUS)
        .sort(() => Math.random() - 0.5);
    this.shown = this.actors.children.map(actor => this.cast(actor)) as typeof this.shown;
    this.node.get(Button)!.onTap = () => leadTo(UIID.UINotHave, { generalsId: this.star.id });
    this.node.on('resize', this.fit, this);
    this.fit();
    this.introduce();
    this.schedule(this.step, STAY);
  }
  override onDestroy() {
    const last = this.shown.map(({ hero }) => hero);
    waiting = [...last, ...waiting.filter(hero => !last.includes(hero))];
    super.onDestroy();
  }
  private fit() {
    this.actors.scale = Math.min(LARGEST, (this.node.h - GROUND) / FIGURE);
  }
  private get star() {
    return this.shown[1].hero;
  }
  private introduce() {
    const { name, quality_level, type } = this.star;
    this.heroName.text = name;
    this.setCommonSprite(this.heroQuality, QualityIcon[quality_level]!, 'Disciple');
    this.setCommonSprite(this.heroForce, CampIcon[type - 1]!, 'Disciple');
  }
  /** gives a place on the stage to who has waited longest */
  private cast(actor: Node): Cast {
    const hero = waiting.shift()!;
    waiting.push(hero);
    this.setSkeleton(hero.id, actor.below(Skeleton)!);
    return { actor, hero };
  }

  /** everybody moves on to the left, and who was there leaves */
  private step() {
    const [{ actor: leaving }, star, next] = this.shown;
    tween(leaving)
      .to(STEP / 2, { opacity: 0 })
      .call(() => (this.shown = [star, next, this.cast(leaving)]))
      .set(RIGHT)
      .to(STEP / 2, { opacity: 255 })
      .start();
    next.actor.z = 1;
    star.actor.z = 0;
    tween(star.actor).to(STEP, LEFT, 'sineInOut').start();
    tween(next.actor).to(STEP, FRONT, 'sineInOut').start();
    this.once(this.introduce, STEP);
  }
}

const Actor = (place: Place) => (
  <node {...place} y={0}>
    <node x={0} y={FIGURE / 2}>
      {comp(Skeleton)}
    </node>
  </node>
);
export function Heroes(props: Place & { children?: Child }) {
  const [place, { children }] = split(props);
  return (
    <node name="heroes" {...place}>
      {comp(Button)}
      <HeroStage />
      <Pic frame="fx:rays:gold" w={900} h={900} x={0} y={60} opacity={70} />
      <node name="actors" x={0} bottom={GROUND}>
        <Actor {...LEFT} />
        <Actor {...FRONT} z={1} />
        <Actor {...RIGHT} />
      </node>
      <Row frame="plaque" x={0} bottom={0} w={400} h={88} spread="center" gap={12}>
        <Pic name="heroForce" w={50} h={50} />
        <Text name="heroName" kind="title" size={42} />
        <Pic name="heroQuality" w={86} h={40} />
      </Row>
      {children}
    </node>
  );
}

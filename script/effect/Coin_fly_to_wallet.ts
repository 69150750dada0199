// What the player gains flies over all screens to where it is kept.
import { assets, comp, Node, Sprite, tween, type Tween } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import { CCYID, UILayer } from '../names/enums';
import { G_Audio } from '../res/G_Audio';
import { getNodePosInTargetNode } from '../res/nodes';
import { pictureAt } from '../res/pictures';
import { canvas } from '../screens/canvas';
import { between } from '../utils/chance';

interface Point {
  x: number;
  y: number;
}
/** a place on the canvas, or a node of any screen, which bounces when it is reached */
export type Place = Point | Node;

/** seconds of a coin's way out of the hand and into the purse, and from one coin to the next */
const BURST = 0.3,
  FLIGHT = 0.5,
  NEXT = 0.01;

/** Coins burst out of a place and stream to another, the nearest first. */
export function playCoinFlyAnim(count: number, icon: string, from: Place, to: Place, radius = 130) {
  const end = pointOf(to),
    way = ({ x, y }: Point) => Math.hypot(end.x - x, end.y - y),
    points = getCirclePoints(radius, pointOf(from), count).sort((one, other) => way(one) - way(other));
  points.forEach((point, i) => {
    const coin = put(
      new Node({ w: 50, h: 50, scale: 0.3 }).with(comp(Sprite, { frame: picture(icon) })),
      from,
    );
    tween(coin)
      .to(BURST, { ...point, scale: 1 }, 'backOut')
      .wait(NEXT * i)
      .parallel(...arc(coin, end, FLIGHT), tween(coin).to(FLIGHT, { scale: 0.7 }, 'quadIn'))
      .call(() => {
        coin.destroy();
        if (!i) G_Audio.audio.playEffect('main/get/coins');
        bounce(to);
      })
      .start();
  });
}
/** points around a centre, a little out of line */
export function getCirclePoints(radius: number, centre: Point, count: number, jitter = 60) {
  const step = (Math.PI / 180) * Math.round(360 / count);
  return Array.from({ length: count }, (_, i) => ({
    x: centre.x + radius * Math.sin(step * i) + between(0, jitter),
    y: centre.y + radius * Math.cos(step * i) + between(0, jitter),
  }));
}

/** A single thing flies, and grows smaller on its way. */
export function playItemFlyAnim(path: string, from: Place, to: Place, seconds: number) {
  const frame = pictureAt(path),
    item = put(new Node({ w: 100, h: 100 }).with(comp(Sprite, { frame })), from);
  tween(item)
    .parallel(...arc(item, pointOf(to), seconds), tween(item).to(seconds, { scale: 0.5 }))
    .call(() => {
      item.destroy();
      bounce(to);
    })
    .start();
}
/** A good flies in a streak of light. */
export async function showLiuGuang(good: number, from: Place, to: Place, seconds: number) {
  const streak = put((await assets.load('prefabDir/common/liuguang')).data(), from),
    light = streak.find('bg')!,
    { x, y } = pointOf(to);
  light.angle = (Math.atan2(y - streak.y, x - streak.x) * 180) / Math.PI;
  light.get(Sprite)!.frame = good === CCYID.DIAMONDS ? 'fx:comet:jade' : 'fx:comet:gold';
  streak.find('icon')!.get(Sprite)!.frame = picture(ConfigHelper.getShopItemConfig(good)!.icon);
  tween(streak)
    .to(seconds, { x, y }, 'quadIn')
    .call(() => {
      streak.destroy();
      bounce(to);
    })
    .start();
}

const picture = (icon: string) => pictureAt(AppConst.iconItemPath + icon);
const pointOf = (place: Place): Point =>
  place instanceof Node ? getNodePosInTargetNode(place, canvas) : place;
/** over all pages, and over the pop-up from which it comes: what opens meanwhile covers it */
function put(thing: Node, from: Place) {
  const screen = from instanceof Node && canvas.children.find(kid => from.within(kid)),
    z = Math.max(UILayer.Add - 1, screen ? screen.z : 0);
  canvas.add(Object.assign(thing, pointOf(from), { z }));
  return thing;
}
/** a way that first leads aside, then up */
const arc = (thing: Node, { x, y }: Point, seconds: number): Tween[] => [
  tween(thing).to(seconds, { x }, 'quadOut'),
  tween(thing).to(seconds, { y }, 'quadIn'),
];
/** what is reached by many at once bounces once */
function bounce(place: Place) {
  if (!(place instanceof Node) || place.tweens.length) return;
  tween(place).by(0.07, { scale: 0.25 }).by(0.14, { scale: -0.25 }, 'backOut').start();
}

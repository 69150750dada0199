import { Body, type Node } from '@engine';

const MONSTER = 'monster';

/** For developers: tells whom a body meets, by the names of their nodes. Monsters do not survive it. */
export class CrashDetection extends Body {
  onMeet = (other: Node) => {
    if (other.name !== MONSTER) return console.log('----------' + other.name);
    console.log('进行了碰撞:', other.name);
    other.remove();
  };
}

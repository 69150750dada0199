// The client keeps copies of what the server knows: it is told all of it when the player enters, and later what changed.
import type { Answer, Frame } from './answer';
import type { Player } from './player';

interface Mirror {
  values: (player: Player) => object;
  tell: (player: Player, changed: any[], isEntering: boolean) => Answer;
}
const mirrors: Mirror[] = [];

/**
 * Whoever changes these values, the client hears of it ahead of the reply:
 * `mirror(disciples, (player, ids) => reply(…))`. When the player enters, all of them count as changed.
 */
export function mirror<Key extends string | number>(
  values: (player: Player) => { [K in Key]?: unknown },
  tell: (player: Player, changed: Key[], isEntering: boolean) => Answer,
) {
  mirrors.push({ values, tell });
}

const keyOf = (key: string) => (/^\d+$/.test(key) ? Number(key) : key);

/** what one client has been told, as JSON */
export class Told {
  private readonly known = new Map<Mirror, string>();

  /** the messages that bring the client up to date */
  news(player: Player): Frame[] {
    return mirrors.flatMap(mirror => {
      try {
        return this.newsOf(mirror, player) ?? [];
      } catch (error) {
        // the change itself has been made, and the other news are no worse for it
        console.error('a client misses news:', error);
        return [];
      }
    });
  }
  private newsOf(mirror: Mirror, player: Player) {
    const told = this.known.get(mirror),
      text = JSON.stringify(mirror.values(player));
    if (told === text) return;
    this.known.set(mirror, text);
    const before = JSON.parse(told ?? '{}'),
      present = JSON.parse(text),
      changed = Object.keys({ ...before, ...present }).filter(
        key => JSON.stringify(before[key]) !== JSON.stringify(present[key]),
      );
    return mirror.tell(player, changed.map(keyOf), !told);
  }
}

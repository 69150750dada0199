// The union's log, as players read it.
import { escape } from '@engine';
import { LogId, Position } from '../../names/enums';
import type { ConsortiaGetConsortiaLogListOkPro } from '../../proto/consortia';
import { getMD, secToYMDHMS } from '../../utils/moments';

export interface LogLine {
  day: string;
  /** rich text */
  text: string;
}
const coloured = (colour: string) => (words: string) => `<color=${colour}>${words}</c>`,
  red = coloured('#E91C3E'),
  green = coloured('#399400'),
  WORKS = [coloured('#1895B1')('初级建设'), coloured('#AC8717')('中级建设'), coloured('#D71E3C')('高级建设')];

/** What an entry says, in one line or two: none for what isn't told. */
function wordsOf(id: number, param: string): string[] {
  // The names are escaped before tags are put round them, so that characters in a name aren't read
  // as markup. Missing offices stay undefined, become NaN and match no position.
  const [first = '', second = '', ours, theirs] = param.split('|'),
    [one, other] = [first, second].map(name => green(escape(name))) as [string, string];
  switch (id) {
    case LogId.Joined:
      return [`${one}加入联盟`];
    case LogId.Left:
      return [`${one}${red('离开')}联盟`];
    case LogId.Removed:
      return [`${other}${red('被踢出')}联盟`];
    case LogId.Promoted:
      // Leader checks come first, so that an entry which also gives the second player a lower
      // office is told as a change of leader: '沈清歌|顾长风|1|4' makes the first player leader, in two
      // lines.
      if (Number(theirs) === Position.Leader) return [`${other}成为了${red('盟主')}`, `${one}降职为成员`];
      if (Number(ours) === Position.Leader) return [`${one}成为了${red('盟主')}`, `${other}被弹劾为成员`];
      if (Number(theirs) === Position.Deputy) return [`${other}被提拔为${coloured('#DD5715')('副盟主')}`];
      return Number(theirs) === Position.Member ? [`${other}被降职为成员`] : [];
    case LogId.Donated: {
      // Here the first part is a number from 1 to 3, not a name; 4 finds no work and gives no
      // line.
      const work = WORKS[Number(first) - 1];
      return work ? [`${other}进行了${work}`] : [];
    }
    default:
      return [];
  }
}
/**
 * Ids, parameters and times share one index. The slice cuts '00:30' out of a text ending in
 * '00:30:00'.
 */
export const linesOf = ({ logId, param, logTime }: ConsortiaGetConsortiaLogListOkPro): LogLine[] =>
  logId.flatMap((id, i) =>
    wordsOf(id, param[i] ?? '').map(words => ({
      day: getMD(logTime[i]),
      text: `${secToYMDHMS(logTime[i]).slice(-8, -3)}　${words}`,
    })),
  );

// Heart methods: books of five levels each, which a disciple studies one level at a time.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { EmployeeHeartConfig } from '../../config/rows';
import { PlayerConst } from '../../names/PlayerConst';
import type { DiscipleDataInfo, OwnedDisciple } from './EmployeeVO';

const { generalsBookLevel: BOOK } = PlayerConst;

export interface Gains {
  attack: number;
  intelligence: number;
  magic: number;
  hp: number;
}
/** what some levels add together; what they seem to take away does not count */
export function gainsOf(levels: (EmployeeHeartConfig | undefined)[]): Gains {
  const sum = (name: keyof Gains) =>
    levels.reduce((total, level) => total + Math.max(0, level?.[name] ?? 0), 0);
  return { attack: sum('attack'), intelligence: sum('intelligence'), magic: sum('magic'), hp: sum('hp') };
}

export const booksRead = ({ heartLevel }: DiscipleDataInfo) => Math.floor(heartLevel / BOOK);
/** those he has read, and the one that he reads now */
export function booksOf({ config, data: { heartLevel } }: OwnedDisciple) {
  return Math.ceil((heartLevel < config.max_heart_level ? heartLevel + 1 : heartLevel) / BOOK);
}

/** a book of a disciple, counted from 0 */
export function bookAt({ qualityLevel, heartLevel }: DiscipleDataInfo, place: number) {
  const levelAt = (level: number) => ConfigHelper.getEmployeeHeartConfig(qualityLevel, level),
    first = BOOK * place + 1,
    levels = Array.from({ length: BOOK }, (_, i) => first + i),
    isRead = heartLevel >= levels.at(-1)!;
  return {
    book: ConfigHelper.getEmployeeHeartBookConfig(levelAt(levels.at(-1)!)?.book_id ?? 0),
    /** of each of its levels, whether he has mastered it */
    mastered: levels.map(level => heartLevel >= level),
    isRead,
    /** of the whole book, or else of the next level */
    gains: gainsOf(isRead ? levels.map(levelAt) : [levelAt(heartLevel + 1)]),
  };
}
/** what the next level asks for */
export const studyStep = ({ qualityLevel, heartLevel }: DiscipleDataInfo) =>
  ConfigHelper.getEmployeeHeartConfig(qualityLevel, heartLevel);

/** the levels of a quality, up to the highest that a disciple can reach */
export const heartLevels = (quality: number, top = Infinity) =>
  (ConfigManager.getConfig('EmployeeHeartConfig') ?? []).filter(
    row => row.quality_level === quality && row.heart_level <= top,
  );

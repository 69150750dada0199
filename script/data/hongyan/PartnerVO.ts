import { ConfigHelper } from '../../config/ConfigHelper';
import type { PartnerConfig, PartnerRelationConfig } from '../../config/rows';
import { disciples } from '../disciple/DiscipleModel';
import { numbersIn } from '../disciple/lists';

/** What the server knows of a beauty whom the player has met. Lists are texts joined by "|". */
export interface PartnerInfo {
  partnerId: number;
  intimacy: number;
  charm: number;
  /** pays for her bonds */
  exp: number;
  /** her bonds and their levels */
  relation: string;
  relationLevel: string;
  /** the title that she holds */
  position: number;
  /** the skin that she wears, or 0 */
  wear: number;
  /** the skins that she owns */
  decoration: string;
  children: number;
  /** how often she was doted on, which sets the price */
  heartNum: number;
}

export interface Bond {
  id: number;
  level: number;
  /** missing where the tables don't know the bond */
  row?: PartnerRelationConfig;
  /** intimacy from which on it can be raised */
  unlock: number;
  isOpen: boolean;
  /** open, not at its last level, with somebody whom it strengthens, and she has experience enough */
  canRaise: boolean;
}

/** A beauty of the game, whether or not the player has met her. */
export class PartnerVO {
  /** 1 when the player has met her */
  lockState = 0;
  /** Only of those whom he has met. It stays the same record, whatever changes in it. */
  data?: PartnerInfo;

  constructor(readonly config: PartnerConfig) {}

  // what has become of her, or how she is when she comes
  get intimacy() {
    return (this.data ?? this.config).intimacy;
  }
  get charm() {
    return (this.data ?? this.config).charm;
  }
  get position() {
    return (this.data ?? this.config).position;
  }
  /** name of her picture in the skin that she wears; missing where the tables don't know the skin */
  get half() {
    const wear = this.data?.wear;
    return wear ? ConfigHelper.getPartnerDecorationConfig(wear)?.renwu : `${this.config.id}`;
  }
  /** she may hold a title with these needs */
  isWorthy(title: { intimacy: number; charm: number }) {
    return this.intimacy >= title.intimacy && this.charm >= title.charm;
  }

  /** Her bonds strengthen a whole camp, or certain disciples, of whom one is there. */
  get hasFriend() {
    const friends = numbersIn(this.config.act_emp);
    return !friends.length || friends.some(id => !!disciples().discipleMap.get(id)?.data);
  }
  get bonds(): Bond[] {
    if (!this.data) return [];
    const { intimacy, exp, relation, relationLevel } = this.data,
      levels = numbersIn(relationLevel),
      unlocks = numbersIn(this.config.relation_unlocks);
    return numbersIn(relation).map((id, place) => {
      const level = levels[place]!,
        unlock = unlocks[place]!,
        row = ConfigHelper.getPartnerRelationConfig(id, level),
        isOpen = intimacy >= unlock,
        canRaise = isOpen && !!row && !row.max && exp >= row.exp && this.hasFriend;
      return { id, level, row, unlock, isOpen, canRaise };
    });
  }
}
export type MetPartner = PartnerVO & { data: PartnerInfo };

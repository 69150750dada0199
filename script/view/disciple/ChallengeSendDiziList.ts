import { List, ref } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { SelectDiziItem } from './SelectDiziItem';

type Args = [
  /** ids to leave out: whoever has a place already */
  leftOut: number[],
  /** the place that is to be filled, handed back with the choice */
  idx: number,
  /** ids of those who are busy, and of those who help elsewhere */
  mining?: number[],
  _own?: number[],
  _?: unknown,
  helping?: number[],
  /** hears the chosen id; else CHALLENGE_SELECT_DIZI tells it */
  choose?: (discipleId: number) => void,
];

/** Lets the player choose one of his disciples for a task of any kind. */
export class ChallengeSendDiziList extends UIView {
  private discipleList = ref(List);
  private args!: Args;

  onOpen(below: UIID | 0, args: Args) {
    this.args = args;
    this.showOwned();
  }
  showOwned() {
    const { args } = this,
      [, idx, mining = [], , , helping = [], choose] = args,
      candidates = candidatesFor(args);
    this.discipleList.onCell = (row, place) =>
      row.get(SelectDiziItem)!.setData(candidates[place]!, mining, helping);
    this.discipleList.onSelect = place => {
      const discipleId = candidates[place]!.config.id;
      if (mining.includes(discipleId)) return TipsMgr.showTips('武将已被派遣!');
      if (helping.includes(discipleId)) return TipsMgr.showTips('武将正在协战中!');
      if (choose) choose(discipleId);
      else EventMgr.raiseEvent(GameEvent.CHALLENGE_SELECT_DIZI, { discipleId, idx });
      this.close();
    };
    this.discipleList.count = candidates.length;
  }
}

/** The strongest first; those who are busy stand at the end, in the order of their list. */
function candidatesFor([leftOut, , mining = []]: Args) {
  const place = ({ config }: OwnedDisciple) => mining.indexOf(config.id),
    combat = ({ data }: OwnedDisciple) => Number(data.combat);
  return disciples()
    .alreadyOwnedDisciple.filter(({ config }) => !leftOut.includes(config.id))
    .sort((one, other) => place(one) - place(other) || combat(other) - combat(one));
}

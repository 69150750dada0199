import { Label, Node, ref, refs, Sprite, Toggle } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import { type RosterRow, Section } from '../../data/disciple/roster';
import { guides } from '../../data/guide/GuideModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { DiscipleItem } from './DiscipleItem';

const TITLES = { [Section.LineUp]: 'wj_szwj', [Section.Owned]: 'wj_yhdwj', [Section.NotOwned]: 'wj_xssy' };
/** what the guide calls the first card of a section */
const FIRST = {
  [Section.LineUp]: GuideBtnEnums.friSelDizi,
  [Section.Owned]: GuideBtnEnums.firstgoIntoBattle,
  [Section.NotOwned]: GuideBtnEnums.firstNotActivated,
};

/** height of the cards, and of a row where nobody stands yet */
const TALL = 300,
  LOW = 168;

/** A row of the roster: up to three cards, and above the first ones the head of their section. */
export class DiscipleItemList extends ResKeeper {
  private layoutrVss = refs(DiscipleItem);
  private tips = ref(Node);
  private lineUpDiscipleLbl = ref(Sprite);
  private lbCount = ref(Label);
  private showNode = ref(Toggle);

  onLoad() {
    this.showNode.onChange = isShown => this.onShowDisciple(isShown);
  }
  set data({ generalsVO, generalsList, type, isTip }: RosterRow) {
    this.tips.active = isTip;
    if (isTip) {
      this.showHead(type);
      guides().rgMainBtn(FIRST[type], this.layoutrVss[0]);
    }
    const h = generalsVO.some(({ config }) => config) ? TALL : LOW;
    this.layoutrVss[0]!.node.parent!.h = h;
    this.layoutrVss.forEach((card, place) => {
      const entry = generalsVO[place];
      card.node.h = h;
      card.node.opacity = entry ? 255 : 0;
      card.node.active = !!entry;
      if (entry) card.data = { generalsVO: entry, generalsList };
    });
  }
  private showHead(type: Section) {
    const { lineUpNum, maxLineUp, alreadyOwnedNum, generalsNum } = disciples(),
      counts = {
        [Section.LineUp]: `${lineUpNum}/${maxLineUp}`,
        [Section.Owned]: `${alreadyOwnedNum - lineUpNum}`,
        [Section.NotOwned]: `${generalsNum - alreadyOwnedNum}`,
      };
    this.setCommonSprite(this.lineUpDiscipleLbl, TITLES[type], 'Disciple');
    this.lbCount.text = counts[type];
    this.showNode.node.active = type === Section.NotOwned;
    this.showNode.value = disciples().getShowNotDiscip();
  }

  /** shows everybody who is still to come, or only those of whom there are pieces */
  private onShowDisciple(isShown: boolean) {
    disciples().saveShowNotDiscip(isShown);
    EventMgr.raiseEvent(GameEvent.EMPLOY_DATA_UPDATE);
  }
}

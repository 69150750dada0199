/*
 * Draws a disciple's card in any of its states: owned, recruitable, still in pieces, an empty
 * place to fill, or the next place to be unlocked. The roster hands over an entry with its
 * section, which are kept for the tap; a card that is only looked at is drawn the same way, then
 * silenced. The lock state picks which parts show and where a tap leads. The player's own data
 * decides the red dot, the building and the pieces.
 */
import { Button, Label, Node, Progress, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { type EmployeeVO, LockState } from '../../data/disciple/EmployeeVO';
import { piecesFor } from '../../data/disciple/hints';
import { type Entry, isWanted } from '../../data/disciple/roster';
import { player } from '../../data/player/PlayerInfoModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { portraitAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { leadTo } from '../../screens/ways';
import { StarSteps } from './DiscipleStars';
import { showSeals } from './seals';

/** A disciple's card. Rows use cards again: each entry sets everything. */
export class DiscipleItem extends ResKeeper {
  private bg = ref(Sprite);
  private generalsVss = ref(Button);
  private generalsIcon = ref(Sprite);
  private generalsQuality = ref(Sprite);
  private generalsForce = ref(Sprite);
  private generalsCorps = ref(Sprite);
  private generalsName = ref(Label);
  private generalsStarLevel = ref(Sprite);
  private lbLevel = ref(Label);
  private generalsStar = ref(StarSteps);
  private appoint = ref(Node);
  private lbBuilding = ref(Label);
  private noGetVss = ref(Node);
  private pieceBadge = ref(Sprite);
  private progress = ref(Progress);
  private battleBtn = ref(Button);
  private noUnlockVss = ref(Node);
  private lbUnlock = ref(Label);
  private red = ref(Node);
  private entry?: Entry;
  /**
   * Passed on when the card is tapped, so that the next screen gets the neighbours too.
   */
  private section: Entry[] = [];

  onLoad() {
    // Set once, and the entry is read at the moment of the tap, so a card that is used again acts
    // for whoever it shows now.
    this.generalsVss.onTap = () => this.onCilckOpenDiscipleInfo();
    this.battleBtn.onTap = () => onCilckOpenBattle();
  }

  /** in the roster; the list is the section to which the card belongs */
  set data({ generalsVO, generalsList }: { generalsVO: Entry; generalsList: Entry[] }) {
    this.entry = generalsVO;
    this.section = generalsList;
    this.show(generalsVO);
  }
  /** only to be looked at */
  set picture(disciple: EmployeeVO) {
    // Drawing comes first, because it may light the red dot and the building tag that are put out
    // below. The entry for taps is not set here, hence the disabled button.
    this.show(disciple);
    this.generalsVss.enabled = false;
    this.red.active = this.appoint.active = false;
  }

  private show(entry: Entry) {
    const { lockState, config } = entry;
    // An entry without a config is a place where nobody stands, so the disciple's part is hidden.
    this.generalsVss.node.active = !!config;
    this.battleBtn.node.active = lockState === LockState.FreeSlot;
    this.noUnlockVss.active = lockState === LockState.NextSlot;
    // Cleared first, since an entry without a config never reaches the code that sets it, and the
    // dot of the card's former entry would stay.
    this.red.active = false;
    if (config) this.showDisciple(entry);
    if (lockState === LockState.NextSlot) this.setNextLevelOpen();
  }
  private showDisciple(disciple: EmployeeVO) {
    const { config, data, lockState, quality } = disciple;
    this.generalsIcon.frame = portraitAt(AppConst.empHalf + config.id, quality);
    this.setCommonSprite(this.bg, 'bgKuang' + quality);
    this.setCommonSprite(this.generalsStarLevel, 'wj_djdb_' + quality);
    showSeals(config, this.generalsQuality, this.generalsForce, this.generalsCorps);
    this.generalsName.text = config.name;
    this.lbLevel.text = String(disciple.level);
    this.generalsStar.node.active = !!data;
    this.generalsStar.value = disciple.star;
    // Grey means neither owned nor ready to be recruited.
    this.generalsIcon.gray = !data && lockState !== LockState.Recruitable;
    const building = ConfigHelper.getBuildingConfig(data?.buildingId ?? 0);
    this.appoint.active = !!building;
    this.lbBuilding.text = building?.name ?? '';
    // One hint that is set is enough for the dot. For a disciple who is not owned, the pieces
    // decide afterwards and overwrite this.
    const hints = disciples().redDotData.disciple.get(config.id);
    this.red.active = !!hints && Object.values(hints).some(Boolean);
    this.noGetVss.active = !data;
    if (!data) this.showPieces(disciple);
  }
  private showPieces(disciple: EmployeeVO) {
    // With 30 pieces held of 50, the bar shows 30 of 50, the badge is wj_wzm and the dot is off.
    // At 50 the badge turns to wj_kzm and the dot lights.
    const held = getGood(disciple.config.piece_item),
      need = piecesFor(disciple),
      isEnough = held >= need;
    this.setCommonSprite(this.pieceBadge, isEnough ? 'wj_kzm' : 'wj_wzm', 'Disciple');
    // Without a single piece the bar is hidden.
    this.progress.node.active = held > 0;
    this.progress.value = [held, need];
    this.red.active = isEnough;
  }
  /** the level of the sect that makes room for one more */
  private setNextLevelOpen() {
    // Takes the first row above the player's level that has more room than now. At level 10 with 4
    // places, a row 11 with 4 is passed over and a row 12 with 5 is taken.
    const { playerLevel } = player().playerInfo,
      { maxLineUp } = disciples(),
      next = ConfigManager.getConfig('PlayerLevelConfig')!.find(
        ({ id, emp_num }) => id > playerLevel && emp_num > maxLineUp,
      );
    if (next) this.lbUnlock.text = `主公 等级${next.id}\n开启`;
  }

  private onCilckOpenDiscipleInfo() {
    const { lockState, config } = this.entry!;
    if (!config) return;
    // A recruitable disciple is added at once, without another screen. Owned ones open their page
    // together with their section; the remaining states lead to the page for those not owned.
    if (lockState === LockState.Recruitable) disciples().onAddEmployee(config.id);
    else if (lockState === LockState.Owned || lockState === LockState.InLineUp)
      leadTo(UIID.UIDiscipleInfo, {
        generalsVO: this.entry as EmployeeVO,
        generalsList: this.section,
      });
    else leadTo(UIID.UINotHave, { generalsId: config.id });
  }
}

/** Who could fill a free place is shown, one after the other. */
function onCilckOpenBattle() {
  // The first candidate is opened and the whole list goes along. An empty list leaves nobody to
  // open, so a tip is shown instead.
  const generalsList = disciples().discipleNotUpList.filter(isWanted),
    [generalsVO] = generalsList;
  if (generalsVO) leadTo(UIID.UIDiscipleInfo, { generalsVO, generalsList });
  else TipsMgr.showTips('暂无武将可上阵');
}

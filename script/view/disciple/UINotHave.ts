/*
 * Presents a disciple from his config alone: figure, attributes, skills, story and fetters, with a
 * count of the pieces owned towards him. onOpen builds the entry that the other methods read, and
 * ends with showOwned, which draws just the piece count. The fetter list is filled when its tab is
 * chosen, and the button opens the tip for the piece item.
 */
import { Button, Label, List, Progress, ref, Sprite } from '@engine';
import { Each, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../../data/bag/goods';
import { EmployeeVO } from '../../data/disciple/EmployeeVO';
import { piecesFor } from '../../data/disciple/hints';
import { numbersIn } from '../../data/disciple/lists';
import { AppConst } from '../../names/AppConst';
import { CampBgImage } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { getGeneralsCorps, getGeneralsForce, getGeneralsWill } from '../../utils/names';
import { CommonSkillItem } from './CommonSkillItem';
import { DiscipleInfoItem } from './DiscipleInfoItem';
import { GeneralsFetterItem } from './GeneralsFetterItem';
import { Attributes } from './info/Attributes';

/** the tab of the fetters */
const FETTERS = 1;

/** A disciple as he would come to the sect, and where his pieces are found. */
export class UINotHave extends UIView {
  private campBg = ref(Sprite);
  private figure = ref(DiscipleInfoItem);
  private tabs = ref(TabGroup);
  private attributes = ref(Attributes);
  private lbKind = ref(Label);
  private lySkill = ref(Each);
  private listFetter = ref(List);
  private lbStory = ref(Label);
  private pieces = ref(Progress);
  private getBtn = ref(Button);
  private disciple!: EmployeeVO;

  init() {
    this.tabs.onChange = () => this.showFetters();
    this.getBtn.onTap = () => this.getBtnClick();
  }
  /** the id may come as text */
  onOpen(below: UIID | 0, args?: { generalsId: number | string }) {
    const config = args && ConfigHelper.getEmployeeConfig(args.generalsId);
    // Missing args and an id without a config both end here, before anything is drawn.
    if (!config) return;
    this.disciple = new EmployeeVO(config);
    // Each opening starts on the first tab; the fetters are then built from this opening's
    // disciple once their tab is chosen.
    this.tabs.value = 0;
    this.setCommonSprite(this.campBg, CampBgImage[config.type]!, AppConst.gameBgPath);
    this.figure.data = this.disciple;
    this.figure.audio.node.active = false;
    // The config calls the field intelligence while the attributes read intelligences, so the
    // value is handed over under both names.
    this.attributes.value = { ...config, intelligences: config.intelligence };
    // An empty name is dropped together with its separator. The middle part holds at least '兵', so
    // it stays in any case.
    this.lbKind.text = [
      getGeneralsForce(config.type),
      getGeneralsCorps(config.arms) + '兵',
      getGeneralsWill(config.quality_level),
    ]
      .filter(Boolean)
      .join(' · ');
    const skills = numbersIn(config.skills);
    // Set before the count, so that children made for the new count are filled from this opening's
    // skills.
    this.lySkill.onChild = (icon, place) => icon.get(CommonSkillItem)!.setData(skills[place]!);
    this.lySkill.count = skills.length;
    this.lbStory.text = config.description;
    this.showOwned();
  }
  showOwned() {
    const { config } = this.disciple;
    this.pieces.value = [getGood(config.piece_item), piecesFor(this.disciple)];
  }

  private showFetters() {
    if (this.tabs.value !== FETTERS) return;
    const { id: generalsId, relation } = this.disciple.config,
      fetters = numbersIn(relation);
    // Level -1 marks a fetter that is not activated yet, as 0 is already the first active level.
    this.listFetter.onCell = (row, place) =>
      (row.get(GeneralsFetterItem)!.data = {
        fetterId: fetters[place]!,
        fetterLevel: -1,
        generalsId,
        isOwn: false,
      });
    this.listFetter.count = fetters.length;
  }
  private getBtnClick() {
    const { piece_item } = this.disciple.config,
      base = ConfigHelper.getShopItemConfig(piece_item)!;
    uiManager.open(UIID.UIUseItemTip, { base, count: getGood(piece_item) });
  }
}

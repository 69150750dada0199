/*
 * Shows the chosen bag entry and offers the actions that suit it. Setting `data` fills the parts
 * common to all entries, then branches: a treasure gets its attributes, cultivating and
 * decomposing, while an item gets using or merging. Both branches set up the two buttons through
 * offer(), and the third button appears when neither of them does. The functions at the end carry
 * out the taps and work out the amounts.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face, qualityColor, Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { BagType } from '../../data/bag/cells';
import { BoxType, ItemVO } from '../../data/bag/ItemVO';
import { useItem } from '../../data/bag/useItem';
import { guides } from '../../data/guide/GuideModel';
import { askToPart, Parting } from '../../data/treasure/parting';
import { treasures } from '../../data/treasure/TreasureModel';
import { TreasureVo } from '../../data/treasure/TreasureVo';
import { GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { GridItem } from '../../ui/widgets';

/** what the two buttons say in each tab */
const WORDS = {
    [BagType.Prop]: ['单个使用', '批量使用'],
    [BagType.Chip]: ['单个使用', '批量使用'],
    [BagType.Weapon]: ['培养', '分解'],
    [BagType.WeaponChip]: ['合成单个', '全部合成'],
  } as const,
  /** treasures that are made of chips at once */
  MOST_MERGED = 50;

/** What is chosen in the bag, and what can be done with it. */
export class BagUseItem extends ResKeeper {
  private lyReward = ref(GridItem);
  private paopName = ref(Label);
  private lab_wearer = ref(Label);
  private paopDetails = ref(Label);
  private node_weapon = ref(Node);
  private lab_hp = ref(Label);
  private lab_atk = ref(Label);
  private lab_intelligence = ref(Label);
  private lab_speed = ref(Label);
  private lay_star = ref(Stars);
  private singleBtn = ref(Button);
  private allBtn = ref(Button);
  /** leads to where there is more of what can't be used here */
  private moreBtn = ref(Button);

  onLoad() {
    guides().rgMainBtn(GuideBtnEnums.singleBtn, this.singleBtn);
  }
  /**
   * Without a prop the whole panel is hidden, and its old contents stay untouched.
   */
  set data({ type, prop }: { type: BagType; prop?: ItemVO | TreasureVo }) {
    this.node.active = !!prop;
    if (!prop) return;
    const { name, quality_type, remark } = prop.base,
      treasure = prop instanceof TreasureVo ? prop : undefined;
    this.lyReward.data = prop;
    // This is the function at the end of the file, which opens a window; the method of the same
    // name fills this panel.
    this.lyReward.isFunction = treasure ? () => showTreasure(treasure) : null;
    this.paopName.text = name;
    // Qualities count from 1, the colours from 0.
    this.paopName.accent = qualityColor(quality_type - 1);
    this.paopDetails.text = remark;
    this.paopDetails.node.active = !treasure;
    this.node_weapon.active = !!treasure;
    // One label serves two purposes: it names the wearer of a treasure, or says that an item is
    // used up.
    this.lab_wearer.node.active = treasure ? treasure.employeeId > 0 : !prop.count;
    if (prop instanceof TreasureVo) this.showTreasure(prop);
    else this.showItem(type, prop);
    for (const { node } of [this.singleBtn, this.allBtn]) node.get(Face)!.gray = !prop.count;
    // Has to come after showItem or showTreasure, which decide whether the two buttons are active.
    this.moreBtn.node.active = !this.singleBtn.node.active && !this.allBtn.node.active;
    this.moreBtn.onTap = () => leadTo(UIID.UIUseItemTip, prop);
  }

  private showItem(type: BagType, item: ItemVO) {
    // is_uses holds a flag for each button, and is_use must be 1 for either to count. With is_use
    // 1, '1|0' offers single use only; with is_use 0 both are off, and the button that leads
    // elsewhere takes their place.
    const { is_use, is_uses } = item.base,
      [one, many] = is_uses.split('|').map(flag => is_use === 1 && flag === '1'),
      isTimed = item.isBox(BoxType.Timed),
      isFull = item.isBox() && item.count > 0,
      [useOne, useMany] = type === BagType.WeaponChip ? [mergeOne, mergeMany] : [useSingle, useBatch];
    this.lab_wearer.text = '(已用完)';
    // A full box puts a dot on the button, but a timed one doesn't, and it is never offered in
    // bulk.
    this.offer(this.singleBtn, WORDS[type][0], !!one, () => useOne(item), isFull && !isTimed);
    this.offer(this.allBtn, WORDS[type][1], !!many && !isTimed, () => useMany(item), isFull);
  }
  private showTreasure(treasure: TreasureVo) {
    const { hp, attack, intelligence, speed, star, employeeId } = treasure,
      [cultivate, decompose] = WORDS[BagType.Weapon];
    this.lab_hp.text = `统率：${hp}`;
    this.lab_atk.text = `武力：${attack}`;
    this.lab_intelligence.text = `智力：${intelligence}`;
    this.lab_speed.text = `速度：${speed}`;
    this.lay_star.value = star;
    // employeeId is 0 for a treasure nobody wears; the label is hidden then, so its old text
    // doesn't matter.
    if (employeeId) this.lab_wearer.text = `(已被${ConfigHelper.getEmployeeConfig(employeeId)?.name}装备)`;
    this.offer(this.singleBtn, cultivate, true, () => click_cultivate(treasure));
    // A worn treasure can't be decomposed from here, as the button is missing.
    this.offer(this.allBtn, decompose, !employeeId, () => askToPart(Parting.Decompose, [treasure]));
  }
  /**
   * `dot` defaults to false, so a treasure chosen after a full box clears the dot that the box
   * left on the button.
   */
  private offer(button: Button, text: string, isShown: boolean, onTap: () => void, dot = false) {
    button.node.active = isShown;
    button.node.get(Face)!.value = { text, dot };
    button.onTap = onTap;
  }
}

/**
 * With none left the amount is 0, not 1.
 */
const useSingle = (item: ItemVO) => useItem(item, Math.min(1, item.count));
/** Boxes open all at once; of other things the player says how many. */
function useBatch(item: ItemVO) {
  // An empty item also goes straight to useItem, with its count, instead of opening the window
  // that asks for an amount.
  if (item.isBox(BoxType.Choice, BoxType.ByLevel, BoxType.ByVip) || item.count <= 0)
    useItem(item, item.count);
  else uiManager.open(UIID.UIUseGridItem, item);
}

const mergeOne = (chips: ItemVO) => merge(chips, 1);
const mergeMany = (chips: ItemVO) => merge(chips, MOST_MERGED);
/**
 * With 130 chips at 20 apiece, floor(6.5) = 6 treasures are possible: mergeOne asks for min(1, 6)
 * = 1 and mergeMany for min(50, 6) = 6. With 1200 chips 60 are possible, but one request stops at
 * 50. Below one whole treasure nothing is sent, and the player is told that chips are lacking.
 */
function merge({ base, count }: ItemVO, most: number) {
  const possible = Math.floor(count / ConfigHelper.getWeaponConfig(base.target_item_id)!.piece_num);
  if (possible < 1) TipsMgr.showTips('碎片数量不足');
  else treasures().requestMergeChip(Math.min(most, possible), base.target_item_id);
}

const showTreasure = (treasureVo: TreasureVo) =>
  uiManager.open(UIID.UIWaponDecompose, { treasureVo, status: 0, type: 0 });
const click_cultivate = ({ id }: TreasureVo) => leadTo(UIID.UITreasureRoom, { treasureId: id });

/*
 * Shows one union from the list of those that can be joined, and guards its button. The list holds
 * parallel columns, so one place picks the same union out of each. The model's checks of level,
 * combat and room decide both the colours and what a tap does.
 */
import { Button, Label, ref, RichText } from '@engine';
import { Face } from '@kit';
import { sociaty } from '../../data/consortia/SociatyModel';
import type { ConsortiaGetConsortiaListOkPro } from '../../proto/consortia';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { oneLine } from '../../utils/format';
import { Flag } from './UnionFlag';

const MET = '#3c7a24',
  UNMET = '#c22a44';

/** A union to join. */
export class UnionItem extends ResKeeper {
  private flag = ref(Flag);
  private unionName = ref(Label);
  private unionLevel = ref(Label);
  private unionCurCount = ref(RichText);
  private declaration = ref(Label);
  private allowLevel = ref(Label);
  private allowCombat = ref(Label);
  private apply = ref(Button);

  onApply = () => {};

  show(list: ConsortiaGetConsortiaListOkPro, place: number) {
    // The checks are made when the row is shown and kept by the tap handler, so show() has to run
    // again for newer ones.
    const { level, combat, room } = sociaty().checksOf(list, place),
      count = list.consortiaCurCount[place]!,
      most = list.consortiaMaxCount[place]!,
      isAsked = !!list.approvalStatus[place];
    this.flag.value = { icon: list.consortiaIcon[place]!, sign: list.consortiaSign[place]! };
    this.unionName.text = list.consortiaName[place]!;
    this.unionLevel.text = `[${list.consortiaLevel[place]}级]`;
    // With room, only the count is coloured, as in 12 of 30; in a full union both numbers take the
    // colour of a failed condition.
    this.unionCurCount.text = room
      ? `人数：<color=${MET}>${count}</color>/${most}`
      : `人数：<color=${UNMET}>${count}/${most}</color>`;
    this.declaration.text = `宣言：${oneLine(list.declaration[place]!)}`;
    this.allowLevel.text = `申请等级${list.allowLevel[place]}`;
    this.allowLevel.accent = level ? MET : UNMET;
    this.allowCombat.text = `申请战力${list.allowCombat[place]}`;
    this.allowCombat.accent = combat ? MET : UNMET;
    this.apply.node.get(Face)!.value = { text: isAsked ? '已申请' : '申请加入', gray: isAsked };
    this.apply.onTap = () => {
      // The player's own conditions come first: if he is too weak and the union is full, he hears
      // only of the former. onApply is reached when all three hold.
      if (!level || !combat) TipsMgr.showTips('您当前不满足加入该联盟条件');
      else if (!room) TipsMgr.showTips('当前联盟人数已达到上限，不可加入');
      else this.onApply();
    };
  }
}

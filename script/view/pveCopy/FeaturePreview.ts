/*
 * Fills a popup for one way to play, found by its copyId: pictures, description, remark, and a
 * line of the conditions still unmet. The conditions are checked against the row of the way's
 * function, or against the way itself if it has none.
 */
import { Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { missingFor } from './ways';

/** What a way to play will be like, and what the player lacks for it. */
export class FeaturePreview extends UIView {
  private bg = ref(Sprite);
  private wayName = ref(Sprite);
  private desc = ref(Label);
  private remark = ref(RichText);
  private unlock = ref(RichText);

  onOpen(below: UIID | 0, { copyId }: { copyId: number }) {
    const way = ConfigHelper.getplayWayConfig(copyId)!,
      { level, vip, point } = missingFor(ConfigHelper.getFunctionConfig(way.function_id) ?? way),
      stage = ConfigHelper.getPointsConfig(way.point_id)?.name ?? way.point_id;
    this.setCommonSprite(this.bg, way.bg, 'Pve');
    this.setCommonSprite(this.wayName, way.icon, 'Pve');
    this.desc.text = way.desc;
    this.remark.text = way.remark;
    const missing = [
      level && `玩家等级达到${way.player_level}级 `,
      vip && `vip等级达到${way.vip_level}级 `,
      point && `主线章节进度到达${stage}关 `,
    ];
    // Conditions already met are falsy and drop out. If only the level is lacking, the red part
    // holds that one phrase.
    this.unlock.text = `<color=#FFFFFF>解锁条件：</c><color=#FF1D1D>${missing.filter(Boolean).join('')}</color>`;
  }
}

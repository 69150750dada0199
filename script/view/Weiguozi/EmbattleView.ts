/*
 * Gathers a line-up for one stage and starts the battle. Opening stores the stage and empties the
 * places; afterwards a tap on a place or the quick button changes the line-up, and each change is
 * painted by showLineUp. The places read the chapter from the star chart, so its data must be
 * there before this view opens.
 */
import { Button, Label, ref, refs, Sprite } from '@engine';
import { Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { starChart } from '../../data/Weiguozi/WuiguoziModel';
import { UIID } from '../../names/UIID';
import type { PointsBeginTowerPointsOkPro } from '../../proto/points';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { BattlePlace } from './BattlePlace';
import { type Choice, strongestFirst } from './candidates';
import { EnemyHead } from './EnemyHead';

const PLACES = 5;

/** Who is sent against a stage of the star chart. */
export class EmbattleView extends UIView {
  private building = ref(Sprite);
  private stageName = ref(Label);
  private desc = ref(Label);
  private enemies = ref(TsLayout);
  private enemyCombat = ref(Words);
  private places = refs(BattlePlace);
  private ownCombat = ref(Words);
  private quickBtn = ref(Button);
  private attackBtn = ref(Button);
  /**
   * The index is the place and the value the disciple's id, 0 for nobody.
   */
  private lineUp: number[] = [];
  private levelId = 0;

  init() {
    this.enemies.renderEvent = (cell, id: number) => (cell.get(EnemyHead)!.data = id);
    // The line-up is read at the tap and not in init, because opening and the quick button put a
    // new array in its place.
    this.places.forEach(
      ({ node }, index) =>
        (node.get(Button)!.onTap = () =>
          uiManager.open(UIID.UIDispatchGeneralView, {
            index,
            battleGeneralsData: this.lineUp,
            choose: choice => this.take(choice),
          })),
    );
    this.quickBtn.onTap = () => this.sendStrongest();
    this.attackBtn.onTap = () => this.attack();
  }
  onOpen(below: UIID | 0, { levelId }: { levelId: number }) {
    this.levelId = levelId;
    this.lineUp = Array(PLACES).fill(0);
    this.showStage();
    this.showLineUp();
  }

  private showStage() {
    const { name, desc, icon, npc_id } = ConfigHelper.getPointsConfig(this.levelId)!,
      enemy = ConfigHelper.getNpcConfig(npc_id)!;
    this.setCommonSprite(this.building, `wgz_jz${icon}`, 'Pve', 'weiguozi/');
    this.stageName.text = name;
    this.desc.text = desc;
    this.enemies.data = enemy.employee_ids.split('|').map(Number);
    this.enemyCombat.value = `${enemy.combat}`;
  }
  private showLineUp() {
    // An empty place or an id that is not in the map adds 0 to the sum.
    const combatOf = (id: number) => Number(disciples().discipleMap.get(id)?.data?.combat ?? 0);
    this.places.forEach((place, i) => (place.data = this.lineUp[i]!));
    this.ownCombat.value = `${Math.floor(this.lineUp.reduce((sum, id) => sum + combatOf(id), 0))}`;
  }

  private take({ index, generalsId, isUnload }: Choice) {
    // Who leaves is sought by his id, not by the tapped place: if place 0 was tapped and the
    // disciple of place 3 is called back, place 3 becomes empty and place 0 stays as it was.
    if (isUnload) this.lineUp[this.lineUp.indexOf(generalsId)] = 0;
    else this.lineUp[index] = generalsId;
    this.showLineUp();
  }
  private sendStrongest() {
    const candidates = strongestFirst();
    // Mapping over the old line-up keeps its length: with three disciples owned, the last two of
    // five places get 0.
    this.lineUp = this.lineUp.map((_, place) => candidates[place]?.config.id ?? 0);
    this.showLineUp();
  }
  private attack() {
    if (this.lineUp.some(Boolean))
      starChart().onBeginTowerPoints(this.lineUp, this.levelId)?.answered(this.onBattle, this);
    else TipsMgr.showTips('请派遣武将!');
  }
  /**
   * Runs only when the server has answered, so the view stays open with its line-up until the
   * battle can begin.
   */
  private onBattle(record: PointsBeginTowerPointsOkPro) {
    battle().goBattle(record);
    this.close();
  }
}

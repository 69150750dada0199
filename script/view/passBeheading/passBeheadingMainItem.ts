import { Button, Label, Node, ref, RichText, Sprite, tween } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointsConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { opens } from '../../screens/UIManager';
import { TsLayout } from '../../ui/TsLayout';

/** where the middles of the two door leaves are while they are closed */
const CLOSED = 188.25,
  /** seconds until the doors of the player's floor open, and in which they do */
  REST = 0.5,
  OPENING = 0.8;

/** A storey of the tower. The doors stand open on the floor that waits for the player. */
export class passBeheadingMainItem extends ResKeeper {
  private floorName = ref(Label);
  private combat = ref(RichText);
  private boss = ref(Sprite);
  private open = ref(Node);
  private heading = ref(Label);
  private rewards = ref(TsLayout);
  private challenge = ref(Button);
  private reset = ref(Button);
  private doors = ref(Node);
  private left = ref(Node);
  private right = ref(Node);
  private cleared = ref(Node);
  /** the way down from the highest floor, above which none waits for him */
  private again = ref(Button);
  /** he has fought here, or swept it */
  onCleared = () => {};
  private floor!: PointsConfig;
  /** what it shows now */
  private look = '';

  onLoad() {
    this.challenge.onTap = () =>
      tower().onPassBeheadingChallenge(this.floor.id)?.answered(this.onCleared, this);
    this.reset.onTap = this.again.onTap = opens(UIID.UIPassBeheadingMoppingUp);
    EventMgr.addEventListener(GameEvent.SHOW_BG_PASS, this.close, this);
  }

  /** the floor, its number from 0, and how many lie below the player */
  set data({ data, index, myLayers }: { data: PointsConfig; index: number; myLayers: number }) {
    const isHere = index === myLayers,
      look = [data.id, myLayers, tower().data?.sweep].join();
    // a fight that was lost changes nothing here
    if (look === this.look) return;
    this.floor = data;
    this.close();
    this.look = look;
    this.floorName.text = data.name;
    this.combat.text = `<color=#FFFFFF>推荐战力:</c><color=#00FF2A>${data.combat}</color>`;
    this.cleared.active = index < myLayers;
    this.again.node.active = index === myLayers - 1 && myLayers === tower().floors.length;
    this.open.active = isHere;
    this.showBoss();
    if (isHere) this.invite(myLayers);
  }
  private showBoss() {
    const [leader = 0] = ConfigHelper.getNpcConfig(this.floor.npc_id)?.employee_ids.split('|') ?? [],
      boss = ConfigHelper.getNpcEmployeeConfig(leader);
    this.boss.outdated = true;
    if (boss) this.setSprite(AppConst.npcempWhole + boss.whole_icon, this.boss);
  }
  private invite(myLayers: number) {
    const { first_item_ids, first_item_nums } = this.floor,
      isSweeping = !!tower().data?.sweep,
      { floors, goods } = tower().spoils;
    this.heading.text = isSweeping ? `${floors}层奖励` : '本关奖励';
    this.rewards.data = isSweeping ? goods : getRewards(first_item_ids, first_item_nums);
    this.reset.node.active = !isSweeping && myLayers > 0;
    this.challenge.node.get(Face)!.value = isSweeping ? '扫荡' : '挑战';
    this.once(this.openDoors, REST);
  }

  private close() {
    this.look = '';
    this.unschedule(this.openDoors);
    for (const leaf of [this.left, this.right]) leaf.tweens.forEach(tween => tween.stop());
    this.left.x = -CLOSED;
    this.right.x = CLOSED;
    this.doors.active = true;
    this.cleared.active = this.again.node.active = false;
  }
  private openDoors() {
    const { left, right } = this;
    tween(left).by(OPENING, { x: -left.w }, 'sineInOut').start();
    tween(right)
      .by(OPENING, { x: right.w }, 'sineInOut')
      .call(() => (this.doors.active = false))
      .start();
  }
}

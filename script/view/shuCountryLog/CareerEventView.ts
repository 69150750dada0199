import { Button, Label, Node, ref, refs, Sprite } from '@engine';
import { Face, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { CharacterEventConfig, CharacterOptionConfig } from '../../config/rows';
import { getReward } from '../../data/bag/goods';
import { FIGHT, LEAVE, LOG_PICTURES, outcomeOf } from '../../data/shuCountryLog/lives';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import { AppConst } from '../../names/AppConst';
import type { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { PriceTag } from '../../ui/widgets';

interface Args {
  /** the choice that was made, and what came of it */
  option?: CharacterOptionConfig;
  /** or a choice that is to be made, at that age */
  data?: CharacterEventConfig;
  age?: number;
  /** or the last fight */
  isResult?: boolean;
}

/** A turn in a life: a choice, its outcome, or the nemesis at the end. */
export class CareerEventView extends UIView {
  holds = true;
  private screenTitle = ref(Label);
  private scene = ref(Sprite);
  private choice = ref(Node);
  private year = ref(Label);
  private story = ref(Label);
  private options = refs(Button);
  private cost = ref(PriceTag);
  private outcome = ref(Node);
  private tale = ref(Label);
  private gains = ref(Node);
  private lyReward = ref(TsLayout);
  private duel = ref(Node);
  private boss = ref(Sprite);
  private bossName = ref(Words);
  private bossQuality = ref(Sprite);
  private bossType = ref(Label);
  private combat = ref(Label);
  private drops = ref(TsLayout);

  init() {
    this.node.find('confirm')!.get(Button)!.onTap = () => this.close();
    this.node.find('fight')!.get(Button)!.onTap = () => {
      lifeStory().POINTS_BeginCharacter(0);
      this.leave();
    };
  }
  onOpen(below: UIID | 0, { option, data, age = 0 }: Args) {
    this.outcome.active = !!option;
    this.choice.active = !option && !!data;
    this.duel.active = !option && !data;
    this.scene.node.active = !this.duel.active;
    if (option) this.showOutcome(option);
    else if (data) this.showChoice(data, age);
    else this.showDuel();
  }

  private showChoice(event: CharacterEventConfig, age: number) {
    this.screenTitle.text = event.name;
    this.setScene(event.id);
    this.year.text = `【公元${lifeStory().curEmployee.born + age}年】`;
    this.story.text = event.text;
    this.cost.value = lifeStory().yearCost;
    const ids = event.options.split('|');
    this.options.forEach((button, i) => {
      const option = ConfigHelper.getCharacterOptionConfig(parseInt(ids[i] ?? ''));
      button.node.active = !!option;
      if (!option) return;
      button.node.get(Face)!.value = { text: option.name, look: option.type === FIGHT ? 'red' : 'jade' };
      button.onTap = () => this.choose(option, i);
    });
  }
  private choose({ type }: CharacterOptionConfig, place: number) {
    const { id, num } = lifeStory().yearCost;
    if (type === FIGHT) lifeStory().POINTS_BeginCharacter(place);
    else if (type !== LEAVE && hasGood(id, num)) lifeStory().POINTS_BeginCharacter(place, true);
    // at once: the outcome opens in the same window
    this.leave();
  }

  private showOutcome(option: CharacterOptionConfig) {
    const { title, text, rewards } = outcomeOf(option, lifeStory().isWin !== 0);
    lifeStory().isShowOption = false;
    this.screenTitle.text = title;
    this.setScene(lifeStory().eventIds.at(-1)!);
    this.tale.text = text;
    this.gains.active = rewards.length > 0;
    this.lyReward.data = rewards;
  }

  private showDuel() {
    const { curEmployee, bossDate } = lifeStory(),
      { boss_name, boss_type, boss_id, sweep_item_ids } = curEmployee;
    this.screenTitle.text = '宿敌对决';
    if (bossDate) {
      this.setSprite(AppConst.empWhole + bossDate.whole_icon.split('_')[0], this.boss);
      this.setCommonSprite(this.bossQuality, `wj_zy_red${bossDate.quality}`);
    }
    this.bossName.value = boss_name;
    this.bossType.text = boss_type;
    this.combat.value = ConfigHelper.getNpcConfig(boss_id)!.combat;
    this.drops.data = sweep_item_ids.split('|').map(id => getReward(id, 1));
  }
  private setScene(eventId: number) {
    this.setSprite(`${LOG_PICTURES}scene/${eventId}`, this.scene);
  }
}

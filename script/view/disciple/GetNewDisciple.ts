import { Button, Label, Node, ref, Skeleton, Sprite, tween } from '@engine';
import { Each, effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig } from '../../config/rows';
import { disciples } from '../../data/disciple/DiscipleModel';
import { numbersIn } from '../../data/disciple/lists';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { CampBgImage } from '../../names/looks';
import { currencyConvert } from '../../utils/format';
import { Newcomers } from '../common/Newcomers';
import { CommonSkillItem } from './CommonSkillItem';
import { Attributes } from './info/Attributes';
import { showSeals } from './seals';

/** height of a figure's picture, how much larger it may become, and how far it keeps from name and abilities */
const FIGURE = 660,
  LARGEST = 1.4,
  SPACE = 12,
  /** seconds in which the light opens before he stands in it */
  LIGHT = 0.35;

/** Presents new disciples, one after the other. A tap first completes an entrance, and then leads on. */
export class GetNewDisciple extends Newcomers {
  private generalsBg = ref(Sprite);
  private generalsEffect = ref(Skeleton);
  private anim = ref(Node);
  private rays = ref(Node);
  private nameVss = ref(Node);
  private generalsName = ref(Label);
  private generalsQuality = ref(Sprite);
  private generalsForce = ref(Sprite);
  private generalsCorps = ref(Sprite);
  private fightValue = ref(Label);
  private lbWords = ref(Label);
  private info = ref(Node);
  private attributes = ref(Attributes);
  private lySkill = ref(Each);
  private lbNext = ref(Label);
  private isArriving = false;
  private size = 1;

  init() {
    super.init();
    play(this.rays, effect('gift-light')).scale = 3.4;
  }
  /** he stands between his name and his abilities, as large as there is room */
  private fit() {
    for (const { layout } of [this.nameVss, this.info]) layout!.now();
    const foot = this.info.boxIn(this.node).top + SPACE,
      room = this.nameVss.boxIn(this.node).bottom - SPACE - foot;
    this.size = Math.min(LARGEST, room / FIGURE);
    this.generalsEffect.node.y = this.rays.y = foot + (FIGURE * this.size) / 2;
  }
  onClose() {
    super.onClose();
    EventMgr.raiseEvent(GameEvent.SHOW_LOTTERY_AWARD);
  }

  protected present(id: number) {
    const config = ConfigHelper.getEmployeeConfig(id);
    if (!config) return this.leave();
    this.show(config);
    this.fit();
    this.arrive();
    const [voice] = config.voice.split('|');
    if (voice) this.sound('mainHero/' + voice);
  }
  private show(config: EmployeeConfig) {
    const { id, name, type, desc } = config,
      skills = numbersIn(config.skills);
    this.setCommonSprite(this.generalsBg, CampBgImage[type]!, AppConst.gameBgPath);
    this.setSkeleton(id, this.generalsEffect);
    this.generalsName.text = name;
    showSeals(config, this.generalsQuality, this.generalsForce, this.generalsCorps);
    this.fightValue.text = currencyConvert(disciples().discipleMap.get(id)?.data?.combat);
    this.lbWords.text = `“${desc}”`;
    this.attributes.value = { ...config, intelligences: config.intelligence };
    this.lySkill.onChild = (icon, place) => {
      icon.get(CommonSkillItem)!.setData(skills[place]!);
      // no other screen would be seen in front of this one
      icon.get(Button)!.enabled = false;
    };
    this.lySkill.count = skills.length;
  }

  /** light, then the figure, then the name like a stamp, then all the rest */
  private arrive() {
    const figure = this.generalsEffect.node,
      { nameVss, info, anim } = this;
    this.isArriving = true;
    this.sound('main/get/effect_dress_open_one');
    play(anim, effect('newcomer')).scale = 1.7;
    figure.scale = nameVss.opacity = info.opacity = 0;
    nameVss.scale = 2;
    tween(figure).wait(LIGHT).to(0.2, { scale: this.size }, 'backOut').start();
    tween(nameVss)
      .wait(LIGHT + 0.2)
      .to(0.1, { opacity: 255 })
      .wait(0.2)
      .to(0.3, { scale: 1 })
      .start();
    tween(info)
      .wait(LIGHT + 0.7)
      .to(0.3, { opacity: 255 })
      .call(() => (this.isArriving = false))
      .start();
  }
  private stand() {
    const figure = this.generalsEffect.node,
      { nameVss, info, anim } = this;
    this.isArriving = false;
    for (const node of [figure, nameVss, info]) node.stop();
    for (const light of anim.children) light.destroy();
    figure.scale = this.size;
    nameVss.scale = 1;
    nameVss.opacity = info.opacity = 255;
  }
  protected next() {
    if (this.isArriving) this.stand();
    else super.next();
  }
  protected tellOfOthers(areThere: boolean) {
    super.tellOfOthers(areThere);
    this.lbNext.text = areThere ? '点击屏幕，迎下一位' : '点击任意空白区域关闭界面';
  }
}

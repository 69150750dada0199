import { Button, Component, Label, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { type Talent, TALENT_TOP } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { opens } from '../../screens/UIManager';
import { talents } from '../models/TalentModel';

const WORDS = { attack: '武力', hp: '统率', intelligence: '智力' } as const;
/** what so many levels add */
const gainsAt = ({ gains }: Talent, level: number) =>
  Object.entries(gains)
    .map(([name, gain]) => `${WORDS[name as keyof typeof WORDS]}+${gain * level}`)
    .join('　');

/** A talent, how far the sect has come with it, and the way to its next level. */
export class TalentItem extends Component {
  private icon = ref(Sprite);
  private title = ref(Label);
  private level = ref(Label);
  private gain = ref(Label);
  private details = ref(Button);
  private raise = ref(Button);

  set data(talent: Talent) {
    const { id, name, icon, story } = talent,
      state = talents().talents,
      level = state.levelOf(id),
      isFull = level >= TALENT_TOP,
      canRaise = !isFull && state.geniusNum > 0,
      next = `每级：${gainsAt(talent, 1)}`;
    this.icon.frame = icon;
    this.title.text = name;
    this.level.text = `${level}/${TALENT_TOP}`;
    this.gain.text = level ? gainsAt(talent, level) : next;
    this.details.onTap = opens(UIID.UITalentDetails, [icon, name, `${story}<br>${next}`]);
    this.raise.enabled = canRaise;
    this.raise.node.get(Face)!.value = { text: isFull ? '已满级' : '提升', gray: !canRaise };
    this.raise.onTap = () => talents().PlayerUpPlayerGeniusLevelPro([`${id}`], ['1']);
  }
}

import { Label, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { outcomeOf } from '../../data/shuCountryLog/lives';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import { ResKeeper } from '../../res/ResKeeper';
import { numberConvertToUppercase } from '../../utils/format';

const CHOICE = '#8a3a1c',
  OUTCOME = '#2f6f3a';

/** A year of a life: what happened, what was chosen, and what came of it. */
export class SgzEventItem extends ResKeeper {
  private age = ref(Label);
  private content = ref(RichText);

  /** the year of birth is the row before all events */
  show(eventId: number | null, years: number) {
    const { born, beginning } = lifeStory().curEmployee;
    this.age.text = `【公元${born + years}年】${numberConvertToUppercase(years)}岁`;
    this.content.text = eventId ? this.tale(eventId, years) : beginning;
  }
  private tale(eventId: number, years: number) {
    const { name, text } = ConfigHelper.getCharacterEventConfig(eventId)!,
      [option, hasWon = '1'] = lifeStory().characterData!.params[years - 1]!.split('|'),
      row = ConfigHelper.getCharacterOptionConfig(Number(option)),
      outcome = row && outcomeOf(row, hasWon !== '0').text,
      story = `[${name}]${text}`;
    return outcome
      ? `${story}<br/><color=${CHOICE}>${row.name}</color><br/><color=${OUTCOME}>${outcome}</color>`
      : story;
  }
}

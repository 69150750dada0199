import { Button, EditBox, ref } from '@engine';
import { sociaty } from '../../data/consortia/SociatyModel';
import { LONGEST_UNION_CONTACT, LONGEST_UNION_NOTICE } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** what can be written of a union, from 1: its notice, the number of its group, how to reach its leader */
const TEXTS = ['consortiaNotice', 'consortiaQQ', 'consortiaWX'] as const,
  LONGEST = [LONGEST_UNION_NOTICE, LONGEST_UNION_CONTACT, LONGEST_UNION_CONTACT];

/** Writes one of the union's texts anew. */
export class InputBox extends UIView {
  private wordEditBox = ref(EditBox);
  private confirm = ref(Button);

  onOpen(below: UIID | 0, kind: number) {
    const info = sociaty().consortiaInfo!,
      texts = TEXTS.map(name => info[name]) as [string, string, string];
    this.wordEditBox.max = LONGEST[kind - 1]!;
    this.wordEditBox.text = texts[kind - 1]!;
    this.confirm.onTap = () => {
      texts[kind - 1] = this.wordEditBox.text;
      sociaty()
        .onConsortiaChangeConsortiaSetting(...texts)
        ?.answered(this.onChanged, this);
    };
  }
  private onChanged() {
    sociaty().onGetConsortiaInfo();
    this.close();
  }
}

// The name and the flag of a union, as its founder or its leader writes them.
import { Button, comp, Component, EditBox, ref, refs, type Node } from '@engine';
import { Column, Field, Pic, Row, Text } from '@kit';
import { Phrase } from '../../names/enums';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { Flag, FLAGS, UnionFlag } from './UnionFlag';

/**
 * One match anywhere is enough to refuse a text. The pattern has no g flag, so test() keeps no
 * position between calls and both checks can share it.
 */
const LATIN = /[A-Za-z0-9]/;

/** What is wrong with a name of a union, or with its flag word. Lengths count as the server counts them. */
function faultOfName(name: string, refused = '名字有非法字符') {
  // Lengths from 2 to 7 pass, both ends included. Length is tested first, so "A" is reported as a
  // wrong format and "AB" as a wrong character.
  if (name.length < 2 || name.length > 7) return '您的联盟名称格式错误';
  return LATIN.test(name) ? refused : undefined;
}
function faultOfWord(word: string) {
  if (word.length !== 1) return '您的旗号格式错误';
  return LATIN.test(word) ? '旗号有非法字符' : undefined;
}

/**
 * Only the colour is kept in a field; the name and the word stay in their edit boxes and are read
 * when needed. An owner fills the form through value and collects the result through take().
 */
export class FlagForm extends Component {
  private nameEditBox = ref(EditBox);
  private wordEditBox = ref(EditBox);
  private preview = ref(Flag);
  private colours = refs(Button);
  private icon = 1;

  onLoad() {
    // Silent when there is no fault, so the handlers can pass the result of a check straight in.
    const tell = (fault?: string) => void (fault && TipsMgr.showTips(fault));
    this.nameEditBox.onDone = name => tell(faultOfName(name, phrase(Phrase.BadSign)));
    this.wordEditBox.onDone = word => {
      tell(faultOfWord(word));
      // Drawn even after a fault, so that a refused word also leaves the preview.
      this.draw();
    };
    // Places count from 0 and colours from 1: the third button chooses colour 3.
    this.colours.forEach((button, place) => (button.onTap = () => this.choose(place + 1)));
  }
  set value({ name, sign, icon }: { name: string; sign: string; icon: number }) {
    this.nameEditBox.text = name;
    this.wordEditBox.text = sign;
    // Comes after the texts, because choose() redraws the preview from the word box.
    this.choose(icon);
  }
  private choose(icon: number) {
    this.icon = icon;
    // At most one frame is lit; a number beyond the buttons lights none.
    this.colours.forEach(({ node }, place) => (node.find('chosen')!.active = place + 1 === icon));
    this.draw();
  }
  private draw() {
    const { text } = this.wordEditBox;
    // A word that fails its check is shown as a bare cloth.
    this.preview.value = { icon: this.icon, sign: faultOfWord(text) ? '' : text };
  }

  /** what is written, or nothing after the player has been told what is wrong */
  take(): [name: string, icon: number, sign: string] | undefined {
    // The word is checked only once the name has passed, so the player is told of one fault at a
    // time.
    const name = this.nameEditBox.text,
      sign = this.wordEditBox.text,
      fault = faultOfName(name) ?? faultOfWord(sign);
    if (!fault) return [name, this.icon, sign];
    TipsMgr.showTips(fault);
    return undefined;
  }
}

const Line = ({ text, children }: { text: string; children: Node }) => (
  <Row gap={10}>
    <Text text={text} w={130} />
    {children}
  </Row>
);
/** `ref(FlagForm)` */
export const FlagFields = () =>
  (
    <Column name="flagForm" gap={16}>
      <Row gap={22}>
        <UnionFlag name="preview" size={150} />
        <Column gap={14} grow={1}>
          <Line text="联盟名称：">
            <Field name="nameEditBox" hint="请输入联盟名称..." max={7} />
          </Line>
          <Line text="联盟旗号：">
            <Field name="wordEditBox" hint="请输入联盟旗号..." max={1} />
          </Line>
          <Text kind="small" text="（旗号只能使用一个汉字）" />
        </Column>
      </Row>
      <Row gap={12}>
        <Text text="选择旗帜颜色：" />
        <Row name="colours" gap={14} grow={1}>
          {FLAGS.map(flag => (
            <Pic frame={flag} w={62} h={78}>
              {comp(Button)}
              <Pic name="chosen" frame="chosen" left={-8} right={-8} top={-8} bottom={-8} active={false} />
            </Pic>
          ))}
        </Row>
      </Row>
      {comp(FlagForm)}
    </Column>
  ) as Node;

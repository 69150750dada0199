// One of the two pools: what it promises, its draws, and how many tokens there are for them.
import { Button, comp, Label, Node, ref, RichText, Sprite, Toggle } from '@engine';
import { Btn, Check, Column, Rich, Row, split, Tag, Text, type Look, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, pictureOf } from '../../data/bag/goods';
import { RecruitProps } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { currencyConvert } from '../../utils/format';

/**
 * Colours of the token count: SOME from 1 upwards, NONE at 0.
 */
const SOME = '#FFFFFF',
  NONE = '#FF0000';

/**
 * The fields go by the names of the nodes that Pool builds, so rename both together. The public
 * ones are there for the owner of the pool, who also decides when countTokens and isFree are due.
 */
export class RecruitPool extends ResKeeper {
  /**
   * A default; Pool hands in the real token through comp. It has to be in place before onLoad,
   * which takes the name and the icons from it once.
   */
  token = RecruitProps.normal;
  oneBtn = ref(Button);
  tenBtn = ref(Button);
  autoBtn = ref(Button);
  previewBtn = ref(Button);
  skip = ref(Toggle);
  promise = ref(RichText);
  private tokenName = ref(Label);
  private owned = ref(Label);
  private free = ref(Node);

  onLoad() {
    this.tokenName.text = `拥有${ConfigHelper.getShopItemConfig(this.token)?.name}：`;
    for (const { node } of [this.oneBtn, this.tenBtn])
      node.find('icon')!.get(Sprite)!.frame = pictureOf(this.token);
  }
  /**
   * Nothing in this class calls it, so the owner has to do so whenever the number in the bag may
   * have changed.
   */
  countTokens() {
    const count = getGood(this.token);
    this.owned.text = currencyConvert(count);
    this.owned.accent = count > 0 ? SOME : NONE;
  }
  /** A single draw takes no token just now; undefined before that is known. */
  set isFree(isFree: boolean | undefined) {
    // Three cases: true shows the sign and hides the token icon, false does the reverse, and
    // undefined hides both, so that neither a free draw nor a price is promised too early.
    this.free.active = isFree === true;
    this.oneBtn.node.find('icon')!.active = isFree === false;
  }
}

interface PoolProps extends Place {
  token: RecruitProps;
  title: string;
  look: Look;
}
/** `ref(RecruitPool)` */
export function Pool(props: PoolProps) {
  // The placement is spread last on the column, so a caller's value wins over defaults such as
  // grow.
  const [place, { token, title, look }] = split(props);
  return (
    <Column frame="tooltip" grow={1} pad={[12, 12, 14, 12]} gap={8} {...place}>
      {comp(RecruitPool, { token })}
      <Text kind="title" size={40} text={title} self="center" />
      <Row h={32} spread="center">
        <Rich name="promise" size={21} light />
      </Row>
      <node h={82}>
        <Btn name="oneBtn" text="招募1次" look="jade" size="big" w={306} icon="currency:token" x={0} y={0} />
        <Tag name="free" text="免费" look="red" left={2} top={-8} active={false} />
      </node>
      <Btn name="tenBtn" text="招募10次" look={look} size="big" w={306} icon="currency:token" self="center" />
      <Row spread="center" gap={2} h={34}>
        <Text name="tokenName" kind="light" size={21} />
        <Text name="owned" kind="number" size={22} />
      </Row>
      <Row spread="around">
        <Btn name="previewBtn" text="奖池预览" look="wood" size="small" w={148} />
        <Btn name="autoBtn" text="连续招募" look="wood" size="small" w={148} />
      </Row>
      <Check name="skip" text="跳过抽奖展示" light self="center" />
    </Column>
  );
}

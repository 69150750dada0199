// The functions that a grade opens, with their medals.
import { comp, Label, type Node, ref, Sprite } from '@engine';
import { Column, Pic, ready, Row, split, Text, type Place } from '@kit';
import type { FunctionConfig } from '../../config/rows';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';

/**
 * A medal takes its content by assigning a FunctionConfig row to value. The fields icon and title
 * bear the same names as the parts inside medal, so a rename has to touch both places.
 */
class Unlocked extends ResKeeper {
  private icon = ref(Sprite);
  private title = ref(Label);
  set value({ icon, name }: FunctionConfig) {
    this.setSprite(AppConst.iconFunctionPath + icon, this.icon);
    this.title.text = name;
  }
}
const medal = (light?: boolean) =>
  ready(
    <Row gap={8}>
      {comp(Unlocked)}
      <Pic name="icon" w={62} h={62} />
      <Column gap={0} align="start">
        <Text kind={light ? 'light' : 'small'} size={18} text="解锁" />
        <Text name="title" kind={light ? 'light' : 'body'} bold />
      </Column>
    </Row>,
    Unlocked,
  );
/** `ref(TsLayout)`, whose `data` takes FunctionConfig rows */
export function Unlocks(props: Place & { light?: boolean }): Node {
  const [place, { light }] = split(props);
  // The place is spread last, so a name or gap given by the caller replaces the defaults here. The
  // medal is passed as a function, which keeps light for the medals built later.
  return Row({ name: '(unlocks)', gap: 18, ...place }).with(comp(TsLayout, { of: () => medal(light) }));
}

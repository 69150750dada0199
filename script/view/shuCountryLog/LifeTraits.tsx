// The five traits of a life.
import { Component, comp, type Node, Progress } from '@engine';
import { Bar, Column, ready, Row, split, Text, type Place } from '@kit';
import { TRAITS } from '../../data/shuCountryLog/lives';

const MOST = 200,
  LOOKS = ['red', 'jade', 'violet', 'blue', 'gold'] as const;

export class LifeTraits extends Component {
  set value(traits: readonly number[]) {
    this.node.children.forEach((child, i) => {
      const bar = child.below(Progress)!,
        trait = traits[i] ?? 0;
      bar.progress = trait / MOST;
      bar.text!.text = `${trait}`;
    });
  }
}

/** side by side, each with its bar: `ref(LifeTraits)` */
export function Traits(props: Place & { light?: boolean }): Node {
  const [place, { light }] = split(props);
  return ready(
    <Row name="(traits)" gap={10} {...place}>
      {comp(LifeTraits)}
      {TRAITS.map((name, i) => (
        <Column grow={1} gap={3}>
          <Text kind={light ? 'light' : 'small'} size={20} text={name} align="center" />
          <Bar look={LOOKS[i]} h={24} />
        </Column>
      ))}
    </Row>,
    LifeTraits,
  );
}

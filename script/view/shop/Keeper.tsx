import type { Child, Node } from '@engine';
import { Bubble, Pic, Rim, Scenery } from '@kit';

/** Who keeps a shop, and what he says: `who` is a name with its looks. */
export const Keeper = (props: { who: string; view: string; text: string; children?: Child }) =>
  (
    <Scenery view={props.view} h={210}>
      <Pic frame={`half:${props.who}&quality=4`} w={132} h={176} left={20} bottom={16}>
        <Rim quality={4} />
      </Pic>
      <Bubble text={props.text} left={170} top={26} w={450} />
      {props.children}
    </Scenery>
  ) as Node;

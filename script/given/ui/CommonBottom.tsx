import { comp, Component, type Child } from '@engine';
import { RoundBtn, Row, split, type Place } from '@kit';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

/** The bar at the foot of a screen: its button leads back at once, without any effect. */
export class CommonBottom extends Component {
  onReturn() {
    const screen = this.node.parent?.get(UIView);
    if (screen) uiManager.close(screen);
  }
}
/** the same as a tag, with room for more buttons */
export function BottomBar(props: Place & { children?: Child }) {
  const [place, { children }] = split(props),
    part = comp(CommonBottom);
  return (
    <Row
      name="(bottom)"
      frame="footer"
      left={0}
      right={0}
      bottom={0}
      h={116}
      pad={[10, 24, 6, 24]}
      {...place}
    >
      {part}
      <RoundBtn name="btnBaCK" sign="back" onTap={() => part.onReturn()} />
      {children}
    </Row>
  );
}

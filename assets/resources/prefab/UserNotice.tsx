/*
 * Shows the user agreement and the privacy policy as two tabs in one window, with a button to
 * agree and one to refuse. Both scrolls are created empty; neither the layout nor the sample gives
 * them any text.
 */
import { prefab } from '@engine';
import { Btn, Column, FULL, Inset, Row, Scroll, Tabs, Window } from '@kit';
import { UserNotice } from '@script/view/login/UserNotice';

/**
 * `panels` names the node that holds the tab contents, so the two must be renamed together. The
 * order of the mapped names has to follow the tab labels: agreement first, privacy second.
 */
export default prefab('prefab/UserNotice', () => (
  <Window name="agreement" title="用户协议" h={1120}>
    <UserNotice quickClose />
    <Column grow={1} gap={8}>
      <Tabs name="tabs" items={['用户协议', '隐私政策']} panels="pages" />
      <Inset grow={1} pad={0}>
        <node name="pages" grow={1}>
          {['userAgreementNode', 'privacyNode'].map(name => (
            <Scroll name={name} pad={[18, 22, 24, 22]} gap={2} {...FULL} />
          ))}
        </node>
      </Inset>
    </Column>
    <Row spread="center" gap={36}>
      <Btn name="ok" text="同 意" look="red" />
      <Btn name="no" text="不同意" look="wood" />
    </Row>
  </Window>
));
export const sample = {};

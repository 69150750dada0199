/*
 * Lays out the announcement window: rich text that scrolls inside a growing inset, with a check
 * box and a confirm button kept in view below it. The check box's name is also passed to the
 * Notice script as bgNode, so both must match.
 */
import { prefab } from '@engine';
import { Btn, Check, Inset, Rich, Scroll, Section, Window } from '@kit';
import { Notice } from '@script/view/login/Notice';

export default prefab('hall/Notice', () => (
  <Window name="notice" title="游戏公告" h={1000} gap={16}>
    {/* a tap anywhere else closes it */}
    <Notice quickClose bgNode="isPopUp" />
    <Section text="更新公告" />
    <Inset grow={1} pad={[6, 8]}>
      <Scroll grow={1} pad={[16, 18]}>
        <Rich name="noticeItem" size={23} leading={1.55} />
      </Scroll>
    </Inset>
    <Check name="isPopUp" text="朕已阅，下次不再弹" self="center" />
    <Btn name="confirm" text="确认" look="red" self="center" />
  </Window>
));
export const sample = {
  noticeItem:
    '<color=#C8502A><size=30>山门初开 · 广迎同道</size></color>\n\n诸位道友：\n\n尘封的山门再次推开。',
};

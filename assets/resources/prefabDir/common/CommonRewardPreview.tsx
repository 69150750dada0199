/*
 * Previews rewards in a window of fixed height. The inset and the scroll both grow into the space
 * that the button leaves, and the goods wrap, so more of them lengthen the scrolled part and not
 * the window.
 */
import { prefab } from '@engine';
import { Btn, Inset, Scroll, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { CommonRewardPreview } from '@script/view/common/CommonRewardPreview';

export default prefab('prefabDir/common/CommonRewardPreview', () => (
  <Window name="preview" title="奖励预览" h={640} gap={20}>
    <CommonRewardPreview quickClose />
    <Inset grow={1} pad={[6, 6]}>
      <Scroll grow={1} pad={[12, 0]}>
        <GoodsRow name="goods" wrap spread="center" gap={14} size={108} named />
      </Scroll>
    </Inset>
    <Btn name="ok" text="确定" look="jade" self="center" />
  </Window>
));
/**
 * An entry may lack a count, as 20201 does.
 */
export const sample = {
  goods: [
    { id: 10001, count: 12800 },
    { id: 10002, count: 60 },
    { id: 10003, count: 2 },
    { id: 10004, count: 40 },
    { id: 20201 },
    { id: 70006, count: 3 },
  ],
};

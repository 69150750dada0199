import { prefab } from '@engine';
import { Btn, Inset, ItemCell, RowOf, Scroll, Window } from '@kit';
import { CommonRewardPreview } from '@script/view/common/CommonRewardPreview';

export default prefab('prefabDir/common/CommonRewardPreview', () => (
  <Window name="preview" title="奖励预览" h={640} gap={20}>
    <CommonRewardPreview quickClose />
    <Inset grow={1} pad={[6, 6]}>
      <Scroll grow={1} pad={[12, 0]}>
        <RowOf name="goods" wrap spread="center" gap={14} of={() => <ItemCell size={108} named />} />
      </Scroll>
    </Inset>
    <Btn name="ok" text="确定" look="jade" self="center" />
  </Window>
));
export const sample = {
  goods: [
    { name: '灵石', quality: 2, count: 12800 },
    { name: '仙玉', quality: 4, count: 60 },
    { name: '招募令', quality: 4, count: 2 },
    { name: '玄铁', quality: 3, count: 40 },
    { name: '仙丹', quality: 5 },
    { name: '剑诀', quality: 3 },
    { name: '回气丹', quality: 1, count: 8 },
  ],
};

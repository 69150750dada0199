/*
 * Asks for confirmation before a decompose, listing the goods that come back above the two
 * buttons.
 */
import { prefab } from '@engine';
import { BAD, Btn, Inset, Row, Scroll, Text, Window } from '@kit';
import { GoodsRow, Price } from '@script/ui/widgets';
import { DecomposeAffirm } from '@script/view/treasure/DecomposeAffirm';

/**
 * The goods wrap inside a scrolling inset fixed at 196 high, so a long list scrolls and does not
 * push the buttons down.
 */
export default prefab('prefab/treasure/DecomposeAffirm', () => (
  <Window name="DecomposeAffirm" title="提示" w={640} gap={18}>
    <DecomposeAffirm quickClose />
    <Text name="words" kind="head" size={24} self="center" />
    <Text name="loss" color={BAD} self="center" />
    <Inset h={196} pad={[6, 6]}>
      <Scroll grow={1} pad={[12, 0]}>
        <GoodsRow name="returned" wrap spread="center" gap={14} size={104} named />
      </Scroll>
    </Inset>
    <Price name="price" text="重铸消耗" self="center" />
    <Row spread="center" gap={36}>
      <Btn name="affirm" text="分解" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * loss and price hold false in place of a value: the plain case, without a warning line or a cost.
 */
export const sample = {
  words: '分解将返回部分神器精炼材料',
  returned: [
    { id: 70011, count: 32 },
    { id: 10001, count: 12800 },
  ],
  loss: false,
  price: false,
};

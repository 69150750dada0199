/*
 * Lays out the window for doting on a beauty: jade held and free child places on top, a list of
 * pastime goods, then a priced question with confirm and cancel buttons. The rows come from
 * petBeautyItem, and each has a use button of its own, apart from the priced choice below.
 */
import { prefab } from '@engine';
import { Btn, Column, ListView, Pic, Row, Space, Text, Window } from '@kit';
import { Price } from '@script/ui/Price';
import { PetBeautyView } from '@script/view/hongyan/PetBeautyView';
import petBeautyItem, { sample as pastime } from './item/petBeautyItem';

export default prefab('prefab/hongyan/PetBeautyView', () => (
  <Window name="PetBeautyView" title="宠爱红颜" h={930}>
    <PetBeautyView quickClose />
    <Row gap={6}>
      <Pic frame="currency:jade" w={38} h={38} />
      <Text name="jade" kind="value" size={24} />
      <Space />
      <Text name="places" size={21} />
    </Row>
    <ListView name="list" cell={petBeautyItem} />
    <Column frame="inset" pad={[14, 20, 16, 20]}>
      <Row spread="center" gap={6}>
        <Price name="cost" text="是否消耗" size={25} />
        <Text text="宠爱红颜？" size={25} />
      </Row>
    </Column>
    <Row spread="center" gap={44}>
      <Btn name="ok" text="确定" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * Price and Goods take different shapes: cost gives its amount as num, while each good in the list
 * gives it as count. places is a finished phrase, label included.
 */
export const sample = {
  jade: 3260,
  places: '剩余子嗣席位：2',
  cost: { id: 10002, num: 40 },
  list: [
    pastime,
    { good: { id: 72021, count: 5 }, title: '诗笺', remark: '亲手写下的诗句，亲密渐增。' },
    { good: { id: 72022, count: 2 }, title: '画舫游湖', remark: '泛舟湖上，共赏月色，亲密大增。' },
    { good: { id: 72023, count: 1 }, title: '烟火盛会', remark: '为她燃放满城烟火，亲密猛增。' },
  ],
};

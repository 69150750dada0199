/*
 * Asks for confirmation before a mount is reset, showing the goods that come back, a remark and
 * two buttons.
 */
import { prefab } from '@engine';
import { Btn, Row, Text, Window } from '@kit';
import { Goods } from '@script/ui/widgets';
import { PetRebornUI } from '@script/view/pet/PetRebornUI';

export default prefab('prefab/pet/PetReborn', () => (
  <Window name="PetReborn" title="提示" w={620} gap={22}>
    <PetRebornUI quickClose />
    <Goods name="returned" size={124} named self="center" />
    <Text name="remark" size={24} wrap align="center" />
    <Row spread="center" gap={36}>
      <Btn name="sureBtn" text="重塑" look="red" />
      <Btn name="cancelBtn" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * The remark has to spell out the split: levelling materials come back in full, washing materials
 * do not.
 */
export const sample = {
  returned: { id: 70009, count: 1280 },
  remark: '重塑坐骑返还100%升级消耗资源，坐骑洗炼消耗资源不会返还，是否确认重塑',
};

/*
 * One row of the arts list: icon, name, level and effect, with the cost above the upgrade button.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Rich, Row, Text } from '@kit';
import { Price } from '@script/ui/Price';
import { unionTechnologyItem } from '@script/view/union/unionTechnologyItem';

/**
 * burst is a small node at the middle of the icon and, as its child, moves with it. The name
 * skillIocn is spelt the same way as a key in art; change both or neither.
 */
export default prefab('prefab/union/unionTechnologyItem', () => (
  <ListRow name="unionTechnologyItem" h={148} pad={[12, 20, 16, 20]} gap={18}>
    {comp(unionTechnologyItem)}
    <Pic name="skillIocn" w={96} h={96}>
      <node name="burst" w={10} h={10} x={0} y={0} />
    </Pic>
    <Column gap={8} grow={1}>
      <Row gap={14}>
        <Text name="skillName" kind="head" size={27} />
        <Rich name="unLockLab" size={20} color="#705839" grow={1} />
      </Row>
      <Rich name="lbLevel" size={22} color="#4d3824" />
    </Column>
    <Column gap={6} align="center" w={150}>
      <Price name="cost" size={22} />
      <Btn name="upBtn" text="升 级" size="small" look="jade" w={140} />
    </Column>
  </ListRow>
));
/**
 * effect is a finished text, next only a number: '武力加成+4%' and 5 read as 武力加成+4% followed by
 * 下一级+5% in green. The level 4/20 and the cost are the same for each art.
 */
export const art = (skillName: string, icon: string, effect: string, next: number) => ({
  skillName,
  skillIocn: `Union/${icon}`,
  unLockLab: '<color=#B5760A>等级4/20</c>',
  lbLevel: `${effect}<color=#3FA300>（下一级+${next}%)</color>`,
  cost: { id: 10006, num: 1100 },
});
export const sample = art('强兵之术', 'kj_gongji', '武力加成+4%', 5);

import { prefab } from '@engine';
import { Check, Column, Row, Text } from '@kit';
import { node_Sizer as Sizer } from '@script/view/disciple/node_Sizer';

const GROUPS: [name: string, title: string, choices: [number: number, label: string][]][] = [
  [
    'QualityFilter',
    '品质',
    [
      [6, '帝将'],
      [5, '名将'],
      [4, '良将'],
      [3, '勇将'],
      [2, '偏将'],
      [1, '士卒'],
    ],
  ],
  [
    'CorpsFilter',
    '兵种',
    [
      [4, '枪兵'],
      [3, '弓兵'],
      [2, '盾兵'],
      [1, '骑兵'],
    ],
  ],
  [
    'CampFilter',
    '阵营',
    [
      [4, '群'],
      [3, '吴'],
      [2, '蜀'],
      [1, '魏'],
    ],
  ],
  [
    'GainFilter',
    '是否获得',
    [
      [1, '已获得'],
      [2, '未获得'],
    ],
  ],
];

export default prefab('prefab/disciple/node_Sizer', () => (
  <Column name="node_Sizer" frame="tooltip" w={700} pad={[18, 26, 26, 26]} gap={4}>
    <Sizer />
    {GROUPS.map(([name, title, choices]) => (
      <Row gap={10}>
        <Text kind="light" bold size={23} text={title} w={104} />
        <Row name={name} wrap gap={6} grow={1}>
          {choices.map(([number, label]) => (
            <Check name={String(number)} text={label} light checked w={128} />
          ))}
        </Row>
      </Row>
    ))}
  </Column>
));
export const sample = {};

// The pointing hand of the first tasks: task | screen | path of nodes to the target | what is special.
// Every task ends with the strip on the home screen, where its reward is claimed.
import type { TaskGuideConfig } from '@script/config/rows';
import type { Content } from './tables';
import { table } from './text-table';

const STEPS = `
1101 | UIHall | building_102 | -
1101 | UIBuildView | lvUpBtn | -
1102 | UIHall | building_102 | hired
1102 | UIHall | building_102,recruitBtn | hired
1102 | UIRecruitLaborView | recruitBtn | hired afford
1103 | UIHall | tavernBtn | -
1103 | UIEmployeeLotteryView | highRecruit,tenBtn | tokens
1104 | UIHall | lyBottom,2 | -
1104 | UIHall | btn_youli | free24
1105 | UIHall | lyBottom,1 | free26
1106 | UIHall | building_102 | -
1106 | UIHall | building_102,upgradeBtn | -
1106 | UIArchitectureUpView | lvUpBtn | -
1107 | UIHall | headPart | -
1107 | UIlordMansionMainView | salaryBtn | -
1108 | UIHall | headPart | -
1108 | UIlordMansionMainView | btn_levlUp | -
1201 | UIHall | building_106 | -
1201 | UIBuildView | lvUpBtn | -
`;
const SPECIAL: Record<string, Partial<TaskGuideConfig>> = {
  hired: { skipFunc: 'skipFunc38', arg2: 1 },
  afford: { checkFunc: 'check38' },
  tokens: { checkFunc: 'check3' },
  // after the tap the player is on his own; by these numbers the guide comes back when a task is done
  free24: { id: 24, type: 2, checkFunc: 'checkFalse' },
  free26: { id: 26, type: 2, checkFunc: 'checkFalse' },
};

const steps = table('task screen path special', STEPS).map(
  ({ task, screen, path, special }, i): TaskGuideConfig => ({
    id: 100 + i,
    taskId: +task,
    uiName: screen,
    uiComponent: path.replaceAll(',', '|'),
    offset: '0|0',
    skipFunc: '',
    arg2: 0,
    checkFunc: '',
    arg1: '',
    type: 1,
    ...Object.assign({}, ...special.split(' ').map(word => SPECIAL[word])),
  }),
);

const claims = [...new Set(steps.map(({ taskId }) => taskId))].map((taskId): TaskGuideConfig => ({
  ...steps[0]!,
  id: taskId,
  taskId,
  uiName: 'UIHall',
  uiComponent: 'btn_task',
}));

export const guideTables = {
  TaskGuideConfig: [...steps, ...claims].sort((a, b) => a.taskId - b.taskId),
  /** a scene while a task of the main line is under way */
  GuideConfig: [{ id: 1, cpId: 0, openCon: '1|1101#2|11', operate_ids: '', desc: '初入山门' }],
  GuideStepConfig: [],
} satisfies Content;

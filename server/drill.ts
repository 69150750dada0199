// The drill ground: disciples train there for hours, whether or not their master watches.
import { LEVELS, cultivation } from '@content/disciple-growth';
import { insight, minutes } from '@content/economy';
import { MOST_TRAINEES, TALISMANS_A_DAY } from '@script/names/enums/rules';
import { ArchitectureID, TiliType } from '@script/names/enums/world';
import {
  BuildingBeginBuildingTrainOkPro,
  BuildingBeginBuildingTrainPro,
  BuildingGetBuildingTrainInfoOkPro,
  BuildingGetBuildingTrainInfoPro,
} from '@script/proto/building';
import { addedBy, city, EXTRAS, seatsOf } from './building';
import { sells } from './counts';
import { discipleOf, personOf } from './disciple';
import { COINS, type Player, now, on, onEnter, part, profile, refuse, reply } from './frame';
import { gradeOf } from './grades';

const { Martialart: GROUND } = ArchitectureID,
  PERIOD = 3600,
  MOST_PERIODS = 3,
  /** a client's clock may be that many seconds ahead when it reports the end */
  HASTE = 5;

const drill = part('drill', () => ({
    trainees: [] as number[],
    since: 0,
    /** of the training that is going on, and how many of them have borne fruit */
    periods: 0,
    over: 0,
    /** what a period teaches all of them together */
    lesson: 0,
    /** what a disciple has learned towards his next level */
    learned: {} as Record<number, number>,
    /** talismans beyond those of the day */
    kept: 0,
  })),
  daily = part('talismans', () => ({ left: TALISMANS_A_DAY }), 'daily');

/** as much as half a step of the campaign, and more on a good ground under a good trainer */
function lessonOf(player: Player) {
  const percent = player.figure('building', GROUND) + addedBy(player, GROUND) / 10;
  return Math.round((insight(player.level) / 2) * (1 + percent / 100));
}

function teach(player: Player, id: number, lesson: number) {
  const disciple = discipleOf(player, id),
    { learned } = drill(player),
    top = Math.min(LEVELS, gradeOf(player).emp_level);
  let known = (learned[id] ?? 0) + lesson;
  for (let need; disciple.level < top; known -= need, disciple.level++) {
    need = cultivation(disciple.quality, disciple.level);
    if (known < need) break;
  }
  learned[id] = known;
}
/** gives the disciples what they have learned by now */
function settle(player: Player, time = now()) {
  const training = drill(player),
    { trainees, since, periods, lesson } = training,
    over = Math.min(periods, Math.floor((time - since) / PERIOD));
  for (; training.over < over; training.over++)
    for (const id of trainees) teach(player, id, lesson / trainees.length);
  if (training.over === periods) training.periods = training.over = 0;
}
onEnter(settle);

EXTRAS[GROUND] = player => {
  settle(player);
  return `${drill(player).periods}`;
};

on(BuildingGetBuildingTrainInfoPro, player => {
  settle(player);
  const { trainees, since, periods, over, lesson, kept } = drill(player);
  return reply(BuildingGetBuildingTrainInfoOkPro, {
    trainNum: [daily(player).left + kept, TALISMANS_A_DAY],
    nowNum: periods ? [over + 1, periods, since + (over + 1) * PERIOD - now()] : [0, 0, -1],
    employeeIds: periods ? trainees : [],
    trainExp: periods ? lesson : lessonOf(player),
  });
});

/** no periods at all end the training */
on(BuildingBeginBuildingTrainPro, (player, { trainNum, employeeIds }) => {
  if (trainNum < 0) stop(player);
  else start(player, trainNum, employeeIds);
  return reply(BuildingBeginBuildingTrainOkPro);
});
function start(player: Player, periods: number, trainees: number[]) {
  settle(player);
  const training = drill(player);
  if (!city(player)[GROUND]!.level) refuse('演武场尚未建成');
  if (training.periods) refuse('弟子正在练兵');
  if (periods < 1 || periods > MOST_PERIODS) refuse('练兵次数有误');
  if (!trainees.length || trainees.length > MOST_TRAINEES || new Set(trainees).size < trainees.length)
    refuse('请选择练兵的武将!');
  for (const id of trainees) {
    discipleOf(player, id);
    if (seatsOf(player, GROUND).includes(id)) refuse(`${personOf(id).name}是练兵使，不能同时练兵`);
  }
  const today = daily(player);
  if (today.left + training.kept < periods) refuse('练兵符不足');
  player.pay(COINS, gradeOf(player).build_train_cost_num, periods);
  training.kept -= Math.max(0, periods - today.left);
  today.left = Math.max(0, today.left - periods);
  Object.assign(training, { trainees, periods, over: 0, since: now(), lesson: lessonOf(player) });
  player.did('drill', periods);
}
/** What is half learned is lost, and so are the coins; talismans of periods that had not begun come back. */
function stop(player: Player) {
  settle(player, now() + HASTE);
  const training = drill(player);
  if (training.periods) training.kept += training.periods - training.over - 1;
  training.periods = training.over = 0;
}

sells(TiliType.Liquor, {
  coin: COINS,
  price: (player, bought) => minutes(5 * (bought + 1), player.level),
  most: player => 3 + profile(player).vip,
  add: (player, count) => void (drill(player).kept += count),
});

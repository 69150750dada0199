// The disciples as the game reads them, and the generals who can be visited with gifts.
import type { EmployeeConfig, EmployeeGiftConfig, EmployeeGiftFavorConfig } from '@script/config/rows';
import { fettersOf } from './disciple-bonds';
import { HEARTS, STARS, base } from './disciple-growth';
import { DISCIPLES, discipleChip, type Person } from './disciple-list';
import { taleOf } from './disciple-tales';
import { range } from './economy';
import { goodId } from './goods';
import { roleOf, skillsOf, type Role } from './skills';
import type { Content } from './tables';
import { table } from './text-table';

/** shares of force, intelligence, politics and command; the speed; and the kind of growth */
const NATURES: Record<
  Role,
  [attack: number, intelligence: number, magic: number, hp: number, speed: number, type: number]
> = {
  骑: [1.2, 0.8, 0.8, 1.1, 120, 1],
  盾: [0.9, 0.8, 0.9, 1.4, 70, 3],
  弓: [1.25, 0.95, 0.8, 0.9, 105, 1],
  枪: [1.3, 0.8, 0.8, 1, 95, 1],
  谋: [0.7, 1.3, 1.3, 0.8, 85, 2],
  医: [0.7, 1.2, 1.1, 1.1, 80, 3],
  仙: [0.95, 1.35, 0.9, 0.9, 100, 2],
};
/** pieces that recruit a disciple, by quality */
const PIECES = [10, 20, 30, 50, 80, 120];

function disciple(person: Person): EmployeeConfig {
  const { id, name, quality } = person,
    [attack, intelligence, magic, hp, speed, growing] = NATURES[roleOf(person)],
    skills = skillsOf(person);
  // no two of a kind are quite alike
  const own = (share: number, place: number) =>
    Math.round(base(quality) * share * (0.94 + ((id * (place + 3)) % 13) / 100));
  return {
    id,
    name,
    type: person.camp,
    arms: person.arms,
    quality_level: quality,
    sex: person.sex === 'man' ? 1 : 2,
    level: 1,
    star: 0,
    piece_item: discipleChip(id),
    piece_count: `${PIECES[quality - 1]}`,
    aptitude: quality,
    max_star_level: STARS,
    max_quality_level: 6,
    property_type: growing,
    skills: skills.join('|'),
    limit_star: [0, 0, 3, 5].slice(0, skills.length).join('|'),
    limit_quality: [1, 1, 3, 5].slice(0, skills.length).join('|'),
    relation: fettersOf(name).join('|'),
    icon: `${id}`,
    consume: 100 * quality,
    attack: own(attack, 1),
    intelligence: own(intelligence, 2),
    magic: own(magic, 3),
    hp: own(hp, 4),
    speed: speed + (id % 7) * 2,
    voice: `${id}_1|${id}_2`,
    description: `${person.story}\n${taleOf(person.name)}`,
    desc: person.words,
    desc_die: person.lastWords,
    max_heart_level: HEARTS[quality - 1]!,
  };
}

/** regions: 1 the wild south, 2 the river lands, 3 the western valleys, 4 the central plains */
const HOSTS: EmployeeGiftConfig[] = table(
  'map name level beginning1 beginning2',
  `
1 | 乌兰珠 | 5 | 中原人，你的马太瘦了。|喝得了三碗马奶酒，再来说话。 | 上回那一架打得痛快！|草原记得你的名字。
1 | 铁头陀 | 5 | 洒家这儿只有素斋。|施主头硬不硬？ | 洒家头还嗡嗡响呢。|再来一回，洒家请你吃斋。
1 | 凤栖梧 | 30 | 脚步放轻些，鸟儿在睡。|梧桐叶落，便知有客来。 | 百鸟都在问，你何时再来。|这片叶子，送你作曲。
2 | 江小渔 | 8 | 锅里有鱼汤，坐呀！|你是来买鱼的吗？ | 我把锅底又加厚了一层！|今天的鱼特别鲜。
2 | 宋晚照 | 14 | 画舫今夜不接客，只迎知音。|公子看舞，还是看剑？ | 上次那一曲，还欠你半阕。|灯影里，我认得你的脚步。
2 | 闻人雪 | 35 | 江南没有雪，只有我。|箭在弦上，话请长些说。 | 你来时，院里的梅开了。|再比一箭，可好？
3 | 杜青峰 | 10 | 访客请先登记姓名。|时辰未到，恕不切磋。 | 你迟到了半刻，我记着呢。|弟子今日又练了三千剑。
3 | 白芷 | 16 | 哪儿不舒服？没有就别挡着药材。|先把这碗药喝了。 | 伤口让我看看，手别缩。|你脸色比上回好多了。
3 | 江暮白 | 40 | 有酒么？没有便请回。|此处风景，一人独看可惜。 | 上回的诗，我补上了最后一句。|琴已调好，只等你。
4 | 裴昭 | 12 | 校场重地，来者通名。|将军府不收礼，只收战书。 | 你那一招，我想了三天。|盾上又添了新痕，拜你所赐。
4 | 秦远山 | 20 | 年轻人，陪老夫守一夜关如何？|雁回关的风，吹得惯么？ | 老夫这把骨头，还能与你过几招。|关上的雁，又飞回来了。
4 | 叶知秋 | 45 | 茶刚沏好，你便到了，不早不晚。|这盘残局，你执黑还是执白？ | 我算到你会来，却没算到你带了礼。|再下一局？这次让你先手。
`,
).map(({ map, name, level, beginning1, beginning2 }) => ({
  id: goodId(name),
  name,
  map: +map,
  level: +level,
  beginning1,
  beginning2,
}));
const favour = ({ id }: EmployeeGiftConfig): EmployeeGiftFavorConfig[] =>
  range(5).map(level => ({
    employee_id: id,
    level,
    favor: [100, 300, 600, 1000, 1500][level - 1]!,
    gift: 4 + level,
  }));

export const discipleTables = {
  EmployeeConfig: DISCIPLES.map(disciple),
  EmployeeGiftConfig: HOSTS,
  EmployeeGiftFavorConfig: HOSTS.flatMap(favour),
  EmployeeJobConfig: [],
} satisfies Content;

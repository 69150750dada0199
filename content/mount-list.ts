// The mounts. Three of a kind breed the one of the next quality that names them as its parents.
import { table } from './text-table';

/**
 * The number after the quality is the id of the mount that breeds this one, or 0 where none does:
 * 50304 enters at quality 3 that way. A parent may stand in one row at most, because
 * content/mounts.ts takes the first match as its target_id.
 */
const LIST = `
50101 | 黄骠马 | yellow-horse | 1 | 0 | 跟着老兵走过半座江山，认得每一处水井。
50102 | 青牛 | ox | 1 | 0 | 性子慢，心也宽，背上能放下一整个午后。
50103 | 獠牙豕 | boar | 1 | 0 | 见路便冲，见墙也冲，从不拐弯。
50201 | 白龙驹 | white-horse | 2 | 50101 | 通体雪白，月夜里像一匹走失的云。
50202 | 沙洲驼 | camel | 2 | 50102 | 驮过丝绸，也驮过诗人，从不迷路。
50203 | 苍狼 | wolf | 2 | 50103 | 认准一位主人，便追随到雪线尽头。
50301 | 踏雪乌骓 | black-horse | 3 | 50201 | 四蹄踏雪，日行千里，夜行八百。
50302 | 白尾灵鹿 | deer | 3 | 50202 | 角上开着小花，走过处草木先绿三分。
50303 | 黑罴 | bear | 3 | 50203 | 一掌拍断古松，最爱的却是蜂蜜。
50304 | 玄甲龟 | tortoise | 3 | 0 | 背负古碑，碑文记着三千年的雨水。
50401 | 赤焰驹 | red-horse | 4 | 50301 | 奔跑时鬃毛如火，踏过的草却不曾焦。
50402 | 九尾灵狐 | white-fox | 4 | 50302 | 每条尾巴藏着一个故事，从不轻易讲完。
50403 | 金毛狮 | lion | 4 | 50303 | 一声长吼，百兽低头，群山回响。
50404 | 六牙白象 | elephant | 4 | 50304 | 步步生莲，踏平崎岖，驮得起一座小庙。
50501 | 碧海龙马 | dragon-horse | 5 | 50401 | 生于东海浪尖，踏水如踏平川。
50502 | 云中仙鹤 | crane | 5 | 50402 | 一翅掠过三山，羽上还沾着昆仑的雪。
50503 | 斑斓山君 | tiger | 5 | 50403 | 山中之王，肯低头让人骑乘，只因敬重。
50504 | 监兵白虎 | white-tiger | 5 | 50404 | 西天星宿所化，一啸而风起，再啸而云散。
50601 | 太平麒麟 | qilin | 6 | 50501 | 不踏生草，不食生灵，它来之处便是盛世。
50602 | 九天彩凤 | phoenix | 6 | 50502 | 浴火百回，羽色一回比一回更亮。
`;
/**
 * The three columns become numbers because content/mounts.ts compares parents with id by === and
 * adds to the quality; with text, 1 + quality would join digits.
 */
export const MOUNTS = table('id name art quality parents description', LIST).map(mount => ({
  ...mount,
  id: +mount.id,
  quality: +mount.quality,
  parents: +mount.parents,
}));
export type Mount = (typeof MOUNTS)[number];

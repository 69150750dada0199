// The rows of the configuration tables. Lists travel as text joined by '|'.

/** The contents of one choice box, from which the player picks; every ShopItemConfig row of type 8 with sub_type 2 needs a row here. */
export interface SelectShopItemConfig {
  /** item id of the box (a ShopItemConfig row of type 8, sub_type 2) */
  id: number;
  /** box name shown by the choice dialog */
  name: string;
  /** item ids of the choices, joined by | */
  select_id: string;
  /** amount that one pick of each choice gives, joined by |; as many entries as select_id, in the same order */
  select_num: string;
}

/** A post of disciples; loaded but never read, so a table with its header alone is enough. */
export interface EmployeeJobConfig {
  /** row id */
  id: number;
}

/** One chapter, either of the main-line campaign (type 4, ids consecutive from 1, rows in id order) or of the point tower (another type, ids consecutive from 1001). */
export interface ChapterConfig {
  /** chapter id; the browse arrows step by 1, so no gaps */
  id: number;
  /** PointsConfig ids in order, joined by |; main line exactly five, one per box; point tower the stages of the chapter, all chapters alike in number, because the map has a fixed set of places */
  points_ids: string;
  /** main line: background picture of the chapter's battles, in the bundle GameBg; else empty */
  banner: string;
  /** following chapter; 0 on the last one */
  next_id: number;
  /** point tower: combat bonus in percent for generals of camps 1 to 4 (魏, 蜀, 吴, 群), exactly four whole numbers joined by |, negative allowed; main line: 0|0|0|0 */
  effect_content: string;
  /** chapter title */
  name: string;
  /** 4 = main line; point-tower chapters take any other value */
  type: number;
  /** main line: city where the chapter lies, a CityConfig id 1 to 36, never falling from chapter to chapter; else 0 */
  mapid: number;
  /** main line: rewards of the five boxes, five entries joined by |, several item ids of one box joined by _ */
  item_ids: string;
  /** counts in exactly the same nesting as item_ids */
  item_nums: string;
  /** point tower: star total that opens this chapter; 0 on the first chapter and on the main line */
  next_star: number;
}

/** One point: a place of the main-line campaign (type 4), a floor of the tower (type 2) or a stage of the point tower. Give the three kinds id ranges of their own; within each the ids rise in table order. */
export interface PointsConfig {
  /** Point id. Main line: 1001 or more and rising with the campaign, since unlock tests compare ids with the player's progress (smaller numbers in the same columns mean building levels). */
  id: number;
  /** 4 campaign point, 2 tower floor, 3 point-tower stage (the code knows only 4 and 2; a stage takes any other number). */
  type: number;
  /** Name. Campaign points short, such as 1-5: it stands in 完成主线任务第1-5章后解锁! */
  name: string;
  /** Point tower: introduction of the stage; empty otherwise. */
  desc: string;
  /** Point tower: number of the building picture, frames wgz_jz<icon> and wgz_jzk<icon> of the bundle Pve; 0 otherwise. */
  icon: number;
  /** Enemy team (NpcConfig id), whose first general gives the boss picture; campaign points may do without, as 0. */
  npc_id: number;
  /** Its chapter (ChapterConfig id), which lists the point in its points_ids: exactly five campaign points per chapter; point-tower chapters have ids from 1001. 0 for tower floors. */
  chapter_id: number;
  /** Campaign points: plot (PlotConfig id) played before the march; 0 = none. */
  plot_id: number;
  /** Point tower: exactly three star conditions joined by |; empty otherwise. */
  condition_content: string;
  /** Tower and point tower: reward of a sweep, and of a stage that already has a star, item ids joined by |. */
  item_ids: string;
  /** Their amounts joined by |, as many as item_ids. */
  item_nums: string;
  /** Tower and point tower: reward of the first clear, item ids joined by |. */
  first_item_ids: string;
  /** Their amounts joined by |, as many as first_item_ids. */
  first_item_nums: string;
  /** Campaign points: background of the march, a picture of the bundle GameBg that can repeat side by side. */
  scene: string;
  /** Campaign points: stem of the two city-wall pictures <wall>_1 and <wall>_2 of the bundle GameBg. */
  wall: string;
  /** Tower: recommended combat power, shown as it stands (never shortened to 万). */
  combat: number;
}

/** One challenge of the main-line campaign. The challenges of a campaign point stand together, in their order; next_id chains the whole campaign. */
export interface PointChallengeConfig {
  /** Challenge id, above 0; the player's progress is the id of the last cleared one. */
  id: number;
  /** Campaign point to which it belongs (PointsConfig id of type 4), never falling along the campaign. Must be a JSON number. */
  point_id: number;
  /** The challenge that follows; 0 on the last one, which ends the campaign. */
  next_id: number;
  /** Its place among the challenges of its point: 1, 2, 3 and so on. */
  point_order: number;
  /** 1 combat, 2 treasure box, 3 choice, 4 dispatch of disciples. */
  type: number;
  /** Marching steps before it: 0 or more for type 1, at least 1 for the types 2 to 4. */
  move_nums: number;
  /** Spirit stones (10001) for one step and for the siege; the price is 30 to 200 percent of it, by the ratio of strength. */
  cost: number;
  /** Strength of the place, compared with the player's combat power. */
  combat: number;
  /** Types 2 to 4: the story, a ChapterEventConfig id; 0 for type 1. */
  eventId: number;
  /** Type 2: reward items joined by |; empty text otherwise. Prestige (12007) among them makes an icon fly. */
  item_ids: string;
  /** Their amounts joined by |, as many as item_ids. */
  item_nums: string;
  /** Type 4: text that recommends whom to send; empty otherwise. */
  emp_content: string;
  /** Type 4: number of disciples that can be sent, 1 to 5; 0 otherwise. */
  emp_num: number;
  /** Type 4: five numbers joined by |, 0 = no condition: camp (1 to 4), troop kind (1 to 4), quality, sex, least combat power. The conditions in use must fill the first places without a gap. */
  emp_conditions: string;
}

/** One text of the game; besides the rows below, several rows of strType 5 must exist (lines of the campaign commander, one is picked at random). */
export interface StringConfig {
  /** text id */
  id: number;
  /** the text; toasts are plain, dialogs and rows marked so may hold colour tags. Each placeholder {0}, {1}, {2} stands once, since only its first occurrence is replaced */
  text: string;
  /** word of the left button; filled for dialogs, empty for all others */
  lbyes: string;
  /** word of the right button; filled for dialogs, empty for all others */
  lbno: string;
  /** kind of text: 1 toast, 5 line of the campaign commander, 0 any other */
  strType: number;
}

/** One kind of mount (坐骑). Its id is also the id of its ShopItemConfig row (type 5). Each quality 2 to 6 needs at least one row with upgrade_id above 0, else its breeding tab has nothing to draw. */
export interface PetConfig {
  /** Mount id = ShopItemConfig id; also the file name of its half picture images/mount/mountHalf/<id> and, on the breeding tab, of its whole picture images/mount/mountWhole/<id>. */
  id: number;
  /** Quality 1 to 6 (2 良品, 3 精品, 4 珍品, 5 传说, 6 绝世), equal to quality_type of the ShopItemConfig row. Must be a JSON number, or the group is not found. From 5 on the wash tab shows and a release asks first. */
  quality_level: number;
  /** Name. */
  name: string;
  /** Level of an untrained mount, the level in which the server hands it out. On a breeding target it is also the level that every material mount must have, so use the same value in all rows. */
  level: number;
  /** Highest level, above level. */
  max_level: number;
  /** Whole picture under images/mount/mountWhole/; equal to the id, since one screen uses the id there. */
  icon: string;
  /** Description. */
  description: string;
  /** Aptitude; a newly won mount of 4 or more is announced by a pop-up. */
  aptitude: number;
  /** Force (武力), shown by the preview, there also as the fight value. */
  attack: number;
  /** Intelligence (智力) shown by the preview, and the gain per level shown on the level tab. */
  intelligence: number;
  /** Politics (政治) shown by the preview, and the gain per level shown on the level tab. */
  magic: number;
  /** Command (统率) shown by the preview. */
  hp: number;
  /** Speed (速度) shown by the preview. */
  speed: number;
  /** Material kind that breeding this mount consumes (PetConfig id), usually of the quality below; 0 = cannot be bred. The preview's left arrow leads to it. */
  upgrade_id: number;
  /** Mount shown by the preview's right arrow (PetConfig id), usually the one bred from this kind; 0 for none. */
  target_id: number;
  /** Health gained per level, shown on the level tab. */
  level_hp: number;
  /** Speed gained per level, shown on the level tab. */
  level_speed: number;
  /** Mount level that unlocks washing: above 0 for the qualities 5 and 6; 0 = can never be washed. */
  random_level: number;
  /** Wash items (70008) for one manual wash. Use 100: the automatic wash always counts 100. */
  random_count: number;
  /** Material mounts for one bred mount; the screen's text says 3. Above 0 on every row, also where upgrade_id is 0, or the breeding red dot stays lit. */
  upgrade_num: number;
  /** Read from the MATERIAL's row: ShopItemConfig id of the currency that breeding costs. Not to be confused with upgrade_id. */
  upgrade_ids: number;
  /** Read from the material's row: amount of that currency for one bred mount, above 0. */
  upgrade_nums: number;
  /** Read from the material's row: one extra item id as a text; empty or 0 = none. */
  upgrade_item_ids: string;
  /** Read from the material's row: amount of the extra item for one bred mount, as a text; 0 with no extra item. */
  upgrade_item_nums: string;
}

/** What a wash score of one mount part means; exactly one row for each score from 0 to 30. */
export interface PetRandomConfig {
  /** Wash score: 0 (unwashed) to 30 (full). */
  score: number;
  /** Equal to the score. */
  id: number;
  /** Text shown for a part with this score; the log of the automatic wash writes the score right behind it. */
  name: string;
  /** Quality 1 to 6, never falling with the score (4 精良, 5 完美, 6 无双); below 4 at score 0, and each of 4, 5 and 6 must occur, since they are the targets of the automatic wash. */
  quality: number;
  /** Attribute bonus of the part in hundredths of a percent: 1250 = 12.5%. */
  hp_percent: number;
}

/** A star level of a mount quality; loaded with the other tables, but no code reads a row. The two key values are joined without a separator: use one digit for quality. */
export interface PetStarConfig {
  /** Quality 1 to 6. */
  quality: number;
  /** Number of stars. */
  star: number;
}

/** One step of the online-time rewards; steps are claimed one after the other, in the order of sort. */
export interface OnlineRewardConfig {
  /** Step id, above 0 (0 means no step). */
  id: number;
  /** Place of the step: 1, 2, 3 and so on without gaps. The server's claimed flags follow this order. */
  sort: number;
  /** Seconds online at which the step is reached; rises with sort. */
  time: number;
  /** The one item given (a single ShopItemConfig id, used as a number). One of the steps should give a disciple (item type 2): a button of the screen shows that disciple. */
  item_ids: number;
  /** Its amount, above 0. */
  item_nums: number;
}

/** One city of the campaign map, in campaign order; ids 1 to 36 must all exist, without gaps. */
export interface CityConfig {
  /** city number, 1 to 36; cities below the player's current one count as conquered */
  id: number;
  /** city name */
  name: string;
  /** region and faction badge, 1 to 4, never falling from city to city; regions 2 to 4 lie under clouds until reached */
  type: number;
  /** fief building of a large city, a BuildingConfig id 1 to 10, each named by exactly one city; 0 = small city without fief */
  buildId: number;
  /** picture once conquered */
  icon: string;
  /** picture while not conquered */
  unlockIcon: string;
  /** item shown as reward preview, a ShopItemConfig id */
  reward_icon: number;
  /** description */
  miaoshu: string;
  /** name of the owning faction */
  force: string;
  /** defence power; shown with 万 or 亿 from 100000 on */
  zhanli: number;
  /** rewards: item ids joined by | */
  daoju: string;
  /** counts joined by |, as many as daoju */
  num: string;
  /** place on the map: x and y joined by |, whole numbers */
  point: string;
}

/** A mail template; loaded but never read, so a table with its header alone is enough. */
export interface MailConfig {
  /** row id */
  id: number;
}

/** A lucky date; loaded but never read, so a table with its header alone is enough. */
export interface LuckDateConfig {
  /** row id */
  id: number;
}

/** One paid pack that the server offers for a limited time. */
export interface TimePackConfig {
  /** pack id; a new pack of 1001 to 1006 is held back while a battle is shown, one of 1101 to 1104 always until a battle ends, all others are announced at once */
  id: number;
  /** name on the pack's tab */
  name: string;
  /** blurb, rich text */
  desc: string;
  /** RechargeConfig id of the product that buys the pack; must be the one that the server sends with it */
  recharge_id: number;
  /** number of the rebate badge: picture images/activity/xslb_wz followed by it */
  rebate: number;
  /** item ids of the contents joined by | */
  item_ids: string;
  /** their amounts joined by |; as many entries as item_ids, in the same order */
  item_nums: string;
}

/** One level of one battle pass. The rows of an activity stand together in ascending level, from 0 to the top level, without gaps; each pair of activity_id and level occurs once. Code walks all rows of an activity in table order. */
export interface BattlePassConfig {
  /** row id */
  id: number;
  /** battle-pass activity, 107 to 110 */
  activity_id: number;
  /** pass level; 0 is the starting level and gives no reward, the last row is the top level */
  level: number;
  /** experience from this level to the next; above 0 on every row */
  score: number;
  /** jade price of the step from this level to the next; not used on the top level */
  cost: number;
  /** free reward of this level: one item id */
  reward1_ids: number;
  /** its count, above 0 */
  reward1_nums: number;
  /** premium rewards of this level: item ids joined by |; keep to two, a level row has few cells */
  reward2_ids: string;
  /** counts joined by |, as many as reward2_ids */
  reward2_nums: string;
}

/** One text template for records and bulletins. */
export interface SystemBulletinConfig {
  /** row id */
  id: number;
  /** rich text with the placeholders {0} and {1}, each replaced once */
  content: string;
}

/** One step of a guide, a pointer at a control of a screen; no feature opens a step, so a table with its header alone is enough. */
export interface GuideStepConfig {
  /** step id, named by operate_ids of GuideConfig */
  id: number;
  /** screen and target: the screen's name in UIID and a property of its view, joined by |; the property bg makes a plain tap without dimming */
  complete_param: string;
  /** 1: the step waits for a plot */
  plot: number;
  /** only for bg steps: 2 ends the step on press, other values on release */
  clickType: number;
  /** shift of mask, tip and ring: x and y joined by |, or empty */
  guideXY: string;
  /** tip text */
  tip_param: string;
  /** position of the tip picture: x and y joined by |, or empty */
  tipXY: string;
  /** how far the target's list is scrolled: one or two fractions from 0 to 1 (across, down) joined by |, or empty for none */
  scoll: string;
}

/** One guide of the table-driven guide; what it does in play is to start a plot while a given main-line task is under way. */
export interface GuideConfig {
  /** guide id, above 0 */
  id: number;
  /** step after which the guide is recorded as done: one of operate_ids, or 0 */
  cpId: number;
  /** conditions joined by #, each type|value, tested in order: 1|<TaskConfig id> holds while that main-line task is ongoing, 2|<PlotConfig id> starts that plot. End with a type-2 entry: a guide of type-1 entries alone shows nothing and holds back all others. Empty: never opens */
  openCon: string;
  /** its steps: GuideStepConfig ids joined by , (a comma); may be empty in a guide that only starts a plot */
  operate_ids: string;
  /** description for the log */
  desc: string;
}

/** Text of one kind of bonus; a row for every effect id that treasure skills, beauty bonds and union technologies name. */
export interface EffectConfig {
  /** effect id, named by effect_ids of SkillConfig and PartnerRelationConfig and by effect_id of ConsortiaSkillConfig */
  id: number;
  /** the text, with {0} exactly once where the value goes (a number, or two like 110(19)); end it with % */
  remark: string;
}

/** One draw of the lucky lottery, in the order in which a player makes them; 8 rows: the screen promises 5 draws and up to 3 more, one per 6 yuan recharged. */
export interface LuckRewardConfig {
  /** number of the draw, from 1 without gaps and in table order */
  id: number;
  /** recharge total in yuan that unlocks the draw; never falling: 0, 0, 0, 0, 0, 6, 12, 18 */
  recharge: number;
  /** jade price of the draw */
  cost: number;
  /** most jade that the draw can pay, 9999999 at most (seven digit wheels) */
  max_diamond: number;
}

/** One prize pool of the god lottery; the server offers one at a time. */
export interface GodLotteryPoolConfig {
  /** pool id, 1 to 127 (sent as one byte) */
  id: number;
  /** key item that a draw takes; 70022, which the key confirmation counts whatever stands here */
  cost_id: number;
  /** keys that one draw takes, 1 or more */
  cost_num: number;
  /** prizes shown: the DropCellConfig rows of this drop_id; several rows */
  drop_id: number;
  /** path of the pool's picture, without file ending */
  iconPath: string;
  /** jade price of one missing key in the key confirmation */
  cost_diamond_num: number;
}

/** One function that is announced before it opens and rewarded once it is reached. Rows in ascending player_level, each level at most once: claim flags are paired by place in the table. */
export interface PlayPreviewConfig {
  /** Preview id, above 0. */
  id: number;
  /** Sect level (PlayerLevelConfig id) at which the function opens and the reward can be claimed. */
  player_level: number;
  /** Reward items joined by |. */
  item_ids: string;
  /** Their amounts joined by |, as many as item_ids. */
  item_nums: string;
  /** Picture under images/icon/function/. */
  icon: string;
  /** Name of the function. */
  name: string;
  /** What the function does. */
  describe: string;
  /** Picture of the row in the preview screen: a sprite frame of the common bundle. */
  banner: string;
  /** FunctionConfig id that the go button leads to; its row needs a target screen or tab. */
  function_id: number;
  /** Button of the hall's bottom bar that the icon flies to: 0 home city, 1 disciples, 2 campaign, 3 copies, 4 bag (column name spelled so). */
  postion_id: number;
  /** Plot (PlotConfig id) played when the unlock pop-up closes; 0 = none. */
  plot_id: number;
}

/** One play mode; the copy hub lists the rows of type 1 in table order. */
export interface PlayWayConfig {
  /** Mode id; 1 to 5 are known to the code. */
  id: number;
  /** 1 = listed in the copy hub. Must be a JSON number. */
  type: number;
  /** Preview of the locked mode: background, a frame of the bundle Pve. */
  bg: string;
  /** Preview of the locked mode: title picture, a frame of the bundle Pve. */
  icon: string;
  /** Preview of the locked mode: title text. */
  desc: string;
  /** Preview of the locked mode: description, rich text. */
  remark: string;
  /** FunctionConfig row that unlocks the mode and says which screen a tap opens (its ui_id, see rows). */
  function_id: number;
  /** Sect level used by the hub's red dot and shown in the preview's unlock line. Keep it equal to the FunctionConfig row, which decides the lock. */
  player_level: number;
  /** VIP level, likewise equal to the FunctionConfig row. All three thresholds must be met, so normally 0. */
  vip_level: number;
  /** Campaign progress (PointsConfig id, 0 = none), likewise equal to the FunctionConfig row. */
  point_id: number;
  /** 1 = the entry reacts to taps, 0 = it does nothing (column name spelled so). */
  isCilck: number;
  /** Stamina kind of the mode, as the server's stamina list names it; 0 = none. */
  mobility_id: number;
  /** Banner of the unlocked entry: a frame of the bundle Pve. */
  banner: string;
  /** Banner of the locked entry: a frame of the bundle Pve. */
  unopenedBanner: string;
  /** Line of text on the unlocked entry. */
  title: string;
}

/** One good: item, currency, disciple, mount or treasure share one id space. Every id used anywhere as reward, price or good, also in DispersionConfig, needs a row; every EmployeeConfig id a row of type 2, every PetConfig id one of type 5, every WeaponConfig id one of type 6, and every gift id of DispersionConfig row 36 one with a gift use_effect. */
export interface ShopItemConfig {
  /** good id; a disciple, mount or treasure has the same id in its own table (disciples 20000 to 29999). The fixed ids follow a pattern that suits the others too: the first digit is the type (1 currency, 2 disciple, 3 chip, 4 pill, 5 mount, 6 treasure, 7 other, 8 box) */
  id: number;
  /** shown name, coloured by quality_type; short, since cells show it under the picture */
  name: string;
  /** kind: 1 currency (counted with the currencies, not in the bag), 2 disciple, 3 chip, 4 pill, 5 mount, 6 treasure, 7 other, 8 box, 9 herb, 10 pill book, 11 to 13 without rules */
  type: number;
  /** kind within the type. Type 3: 1 disciple chip, 2 treasure chip, 3 never shown in the bag (no other value). Type 4: 2 break-through pill. Type 7: 6 offered for quick use when gained, 7 the same and expiring, 10 child vitality item. Type 8: 2 choice box (needs a SelectShopItemConfig row), 3 and 4 boxes with a condition in use_effect, 5 timed box, other values plain box. 4 on any type adds the privilege badge to the cell; 0 where nothing applies */
  sub_type: number;
  /** quality 1 white, 2 green, 3 blue, 4 purple, 5 orange, 6 red: frame and name colour; from 4 on an animated border, and a new disciple is revealed in the recruitment result. Mounts: equal to quality_level of their PetConfig row */
  quality_type: number;
  /** picture name under images/icon/item/, for treasures also under images/weapon/; always the id as text, since many screens load the picture by the id itself */
  icon: string;
  /** description in the bag, the item tip and the use dialogs */
  remark: string;
  /** where the item can be got (column name spelled so): FunctionConfig ids joined by |, each a jump button of the item tip; 0 = none, never empty */
  sourse: string;
  /** what a use needs or does. Type 8 with sub_type 3 or 4: useLevel=30 (player level) or useVipLevel=3, anything else is never met. Items 70006 and 70007: time=3600 (seconds of income). Gifts for beauties: type=1|num=10, where the first value is 1 for intimacy and 2 for charm and the second the amount. Empty for all others */
  use_effect: string;
  /** box badge, read for type 8: 0 none, 1 random box, 2 box with free choice */
  mark: number;
  /** treasure chips (type 3, sub_type 2): the WeaponConfig id that the chips merge into; 0 for others */
  target_item_id: number;
  /** 1 = can be used from the bag window, 0 = not */
  is_use: number;
  /** two flags joined by |: single use allowed, batch use allowed; only count when is_use is 1 */
  is_uses: string;
  /** largest amount that one bag cell shows: -1 for any amount, else above 0 (0 must not be used) */
  max_stacking: number;
  /** mounts: amount of good 10008 that a released mount gives; 0 for others */
  recycle_price: number;
}

/** One disciple that can be recruited; each also needs a ShopItemConfig row of type 2 with the same id. */
export interface EmployeeConfig {
  /** disciple id, 20000 to 29999; also its item id and the file name of its pictures (images/disciple/empIcon, empHalf and empWhole) and of its animated figure (discipleEffect/act_<id>) */
  id: number;
  /** name; unique, since the life story finds the portrait of a character by the same name */
  name: string;
  /** camp: 1 魏, 2 蜀, 3 吴, 4 群; have disciples of all four */
  type: number;
  /** troop kind: 1 骑, 2 盾, 3 弓, 4 枪 */
  arms: number;
  /** quality at the start, 1 to 6 (2 偏将, 3 勇将, 4 良将, 5 名将, 6 帝将); from 2 on a newly won disciple is announced; 6 needs an animated figure */
  quality_level: number;
  /** 1 man, 2 woman; compared with the conditions of dispatches */
  sex: number;
  /** level shown while not owned */
  level: number;
  /** stars shown while not owned */
  star: number;
  /** item id of its pieces: a ShopItemConfig row of type 3, sub_type 1, outside 20000 to 29999 */
  piece_item: number;
  /** piece counts joined by |; the first is the number that recruits the disciple */
  piece_count: string;
  /** 1 to 6, the same as quality_level: key of the breakthrough and stage-name rows */
  aptitude: number;
  /** highest star, 15 at most */
  max_star_level: number;
  /** highest quality, 6 at most and not below quality_level */
  max_quality_level: number;
  /** which rows of EmployeeQualityConfig (column type) its quality steps use */
  property_type: number;
  /** SkillConfig ids in slot order, joined by |; at least one; with three or more the last is not shown below quality 5 */
  skills: string;
  /** per skill the star that unlocks it, joined by |, as long as skills; 0 = from the start */
  limit_star: string;
  /** per skill the quality that unlocks it, joined by |, as long as skills */
  limit_quality: string;
  /** fetters it belongs to: EmployeeRelationConfig ids joined by |; empty when none */
  relation: string;
  /** head picture under images/disciple/empIcon/; the id as text, since other screens load the picture by id */
  icon: string;
  /** jade price of a rebirth */
  consume: number;
  /** force 武力 at the start */
  attack: number;
  /** intelligence 智力 at the start */
  intelligence: number;
  /** politics 政治 at the start; as market officer the disciple adds magic / 100 to the trade ratio */
  magic: number;
  /** command 统率 at the start */
  hp: number;
  /** speed 速度 at the start */
  speed: number;
  /** voice clips joined by |, each a file under audio/mainHero/, played in turn; may be empty */
  voice: string;
  /** biography */
  description: string;
  /** lines spoken when entering a battle, joined by |, one picked at random; at least one */
  desc: string;
  /** last words in battle, joined by |, one picked at random; at least one */
  desc_die: string;
  /** highest heart-method level; a multiple of 5 */
  max_heart_level: number;
}

/** One fetter, a bond between a fixed group of disciples. */
export interface EmployeeRelationConfig {
  /** fetter id, named by relation of EmployeeConfig */
  id: number;
  /** name */
  name: string;
  /** its members in display order: EmployeeConfig ids joined by |, two or more; each member names the fetter in its relation */
  employee_ids: string;
  /** highest level; 5, since the screens hold five stars */
  max_level: number;
  /** max_level + 2 texts joined by |: first the bonus for fielding the members together, then one text for level 0 (activated) and for each further level */
  desc: string;
}

/** Cost of raising a fetter from one level to the next; one row per fetter and level from 0 to max_level - 1. */
export interface EmployeeRelationLevelConfig {
  /** EmployeeRelationConfig id */
  relation_id: number;
  /** current level, from 0; one digit, since the key is both numbers written together */
  level: number;
  /** item or currency it costs, one id */
  cost_id: number;
  /** amount */
  cost_num: number;
}

/** One breakthrough stage at one disciple aptitude; rows for aptitudes 1 to 6 and stages 0 to 10; read only by the breakthrough screens, which nothing opens. */
export interface EmployeeUpgradeConfig {
  /** the disciple's aptitude, 1 to 6 */
  quality_level: number;
  /** stage, 0 to 10 */
  upgrade: number;
  /** force added by the stage */
  attack: number;
  /** command added */
  hp: number;
  /** politics added */
  magic: number;
  /** percent added to the success rate per failed attempt at the stage */
  fail_percent: number;
  /** success rate in percent before that */
  percent: number;
}

/** One heart-method level at one disciple quality; rows for qualities 1 to 6 and heart levels 0 to the highest max_heart_level. */
export interface EmployeeHeartConfig {
  /** current quality of the disciple, 1 to 6 */
  quality_level: number;
  /** heart level, from 0 (row 0 is required: it holds the first step's cost and no gains) */
  heart_level: number;
  /** book of the level, an EmployeeHeartBookConfig id: levels 5n-4 to 5n belong to book n, level 0 to book 1 */
  book_id: number;
  /** disciple level needed to study from this heart level to the next */
  level: number;
  /** study scrolls (item 10007) that this step costs */
  heart: number;
  /** force gained on reaching this heart level; 0 or less adds nothing and is hidden */
  attack: number;
  /** intelligence gained, as attack */
  intelligence: number;
  /** command gained, as attack */
  hp: number;
  /** politics gained, as attack */
  magic: number;
}

/** One heart-method book; a book covers five heart levels, so max_heart_level / 5 rows are needed. */
export interface EmployeeHeartBookConfig {
  /** book number, from 1 without gaps */
  id: number;
  /** title */
  name: string;
  /** description */
  dec: string;
}

/** One general who can be visited with gifts; the four regions each need at least one. */
export interface EmployeeGiftConfig {
  /** the general: an EmployeeConfig id */
  id: number;
  /** name on the followed list and in toasts; the same as in EmployeeConfig */
  name: string;
  /** region: 1 蛮夷地区, 2 江南地区, 3 巴蜀地区, 4 中原地区 */
  map: number;
  /** player level named in the toast while the general cannot be chosen yet */
  level: number;
  /** greetings before the first duel, joined by |, one picked at random; at least one */
  beginning1: string;
  /** greetings after a duel, joined by |, one picked at random; at least one */
  beginning2: string;
}

/** One favour level of a visited general; exactly five rows per general, in table order with rising level. */
export interface EmployeeGiftFavorConfig {
  /** the general, an EmployeeGiftConfig id; always a number, as it is also the grouping column */
  employee_id: number;
  /** favour level, 1 to 5; every level that the server reports needs its row */
  level: number;
  /** favour total at which the next level begins; rising, e.g. 100, 300, 600, 1000, 1500 */
  favor: number;
  /** gifts the general takes a day at this level */
  gift: number;
}

/** One star level at one disciple quality; rows for qualities 1 to 6 and stars 0 to 15. */
export interface EmployeeStarConfig {
  /** current quality of the disciple, 1 to 6 */
  quality_level: number;
  /** star, 0 to 15 */
  star: number;
  /** pieces (piece_item) for the step from this star to the next; row 15 is read too, any number */
  debris: number;
  /** force gained on reaching this star; 0 in row 0 */
  attack: number;
  /** intelligence gained */
  intelligence: number;
  /** command gained */
  hp: number;
  /** politics gained */
  magic: number;
  /** whole percentage, shown with % in a star-up panel */
  hp_percent: number;
  /** whole percentage, shown with % in a star-up panel */
  attack_percent: number;
}

/** One quality step of disciples: cost and gains of the step from this quality to the next. */
export interface EmployeeQualityConfig {
  /** the property_type of the disciples that use the row */
  type: number;
  /** quality the step starts from, 1 to 5; one row for each per type */
  quality: number;
  /** force gained */
  attack: number;
  /** intelligence gained */
  intelligence: number;
  /** command gained */
  hp: number;
  /** politics gained */
  magic: number;
  /** pieces of the disciple (piece_item) needed */
  piece_num: number;
  /** further materials, ids joined by |; at least one */
  item_ids: string;
  /** their amounts joined by |, as long as item_ids */
  item_nums: string;
}

/** One disciple level at one quality; rows for qualities 1 to 6 and every level from 1 to one above the highest that a player level allows (500 at most). */
export interface EmployeeLevelConfig {
  /** current quality of the disciple, 1 to 6 */
  quality_level: number;
  /** disciple level, 1 to 500 */
  level: number;
  /** display name of the level, shown in place of the number */
  name: string;
  /** cultivation experience (item 10004) that the next level costs */
  exp: number;
  /** 1 hides the level-up button until a breakthrough; keep 0, since no screen opens the breakthrough and the disciple would be stuck */
  upgrade: number;
}

/** One kind of treasure; the ShopItemConfig row of type 6 with the same id holds its picture. The catalogue lists all rows by aptitude, in table order. */
export interface WeaponConfig {
  /** kind id, also the item id and the name of the full picture images/weapon/<id>; all ids of equal length, since WeaponStarConfig joins id and star without a separator */
  id: number;
  /** name */
  name: string;
  /** grade 1 to 6: colour of the name, first key of WeaponLevelConfig and WeaponUpgradeConfig, row of the batch decomposition; from 4 on a new kind is announced and a warning comes before decomposing or recasting */
  aptitude: number;
  /** 1 to 5: frame of the catalogue cell and colour of the name there */
  quality: number;
  /** description */
  description: string;
  /** who activates the bond skills: 0 every disciple, 1 to 5 the disciples of one element (金, 木, 水, 火, 土), any other value the EmployeeConfig id of one disciple */
  type: number;
  /** SkillConfig ids of the bond skills joined by |, empty = none */
  skills: string;
  /** highest strengthen level, best at most 300, since the five-level button stops there */
  max_level: number;
  /** highest refine grade, 1 to 6 */
  max_upgrade: number;
  /** refine step at which the highest grade counts as fully refined, at most 10 */
  max_upgrade_level: number;
  /** jade that a recast costs */
  destroy_cost: number;
  /** chips that make one treasure, above 0 */
  piece_num: number;
  /** jade given once for obtaining the kind, 0 = none */
  reward: number;
  /** command at strengthen level 0 */
  hp: number;
  /** force at strengthen level 0 */
  attack: number;
  /** intelligence at strengthen level 0 */
  intelligence: number;
  /** speed at strengthen level 0 */
  speed: number;
}

/** One refine state of the treasures of one aptitude: 6 aptitudes, each with grades 1 to 6 and steps 0 to 10, 396 rows without gaps, ordered by grade within an aptitude. The wash columns are found by aptitude and level alone, which gives the last such row in table order, so the rows of grade 6 must hold them; no screen offers the wash yet. */
export interface WeaponUpgradeConfig {
  /** aptitude of the treasure, 1 to 6 */
  aptitude: number;
  /** refine step inside the grade, 0 to 10; for the wash its rank */
  level: number;
  /** refine grade, 1 to 6 */
  upgrade: number;
  /** strengthen level that the next refine or break-through needs, not above max_level of the kinds */
  limit: number;
  /** materials of the next refine step joined by |, used at steps 0 to 9 */
  item_ids: string;
  /** their amounts joined by |; as many entries as item_ids, in the same order */
  item_nums: string;
  /** materials of the break-through to the next grade joined by |, used at step 10 */
  upgrade_item_ids: string;
  /** their amounts joined by |; as many entries as upgrade_item_ids, in the same order */
  upgrade_item_nums: string;
  /** command that this state gives in all; the next action adds the difference of the two rows (for the wash: vitality that a rank-up adds) */
  hp: number;
  /** force in all, as hp (for the wash: attack that a rank-up adds) */
  attack: number;
  /** intelligence in all, as hp */
  intelligence: number;
  /** speed in all, as hp */
  speed: number;
  /** wash: cap of the washed vitality at this rank, above 0 */
  max_hp: number;
  /** wash: cap of the washed attack at this rank, above 0 */
  max_attack: number;
  /** wash: number of item 70011 for one wash */
  cost_num: number;
  /** wash: strengthen level that the rank-up needs */
  level_limit: number;
  /** wash: number of item 70011 for a rank-up */
  upgrade_cost: number;
}

/** One suit of treasures that gives a bonus once all members are owned and it is activated; the whole table is listed in table order. */
export interface WeaponRelationConfig {
  /** suit id, the same as the server's */
  id: number;
  /** name of the suit */
  name: string;
  /** WeaponConfig ids of the members joined by | */
  weapon_ids: string;
  /** attack bonus in whole percent */
  attack_percent: number;
  /** hit-point bonus in whole percent */
  hp_percent: number;
}

/** One strengthen level of the treasures of one aptitude: what reaching it costs and adds. For each aptitude from level 1 without gaps to 4 above the highest max_level of its kinds (the five-level cost reads that far). */
export interface WeaponLevelConfig {
  /** aptitude of the treasure, 1 to 6 */
  aptitude: number;
  /** level reached, from 1 */
  level: number;
  /** growth that this level adds: a stat is floor(base + the sum of rate * base over all levels reached) */
  rate: number;
  /** material, a text with one id; a currency (type 1), since the red dots count currencies only */
  item_ids: string;
  /** its amount, a text with one number, shown as it stands on the one-level button */
  item_nums: string;
}

/** One star level of one treasure kind; a kind has either 6 rows, stars 0 to 5, or none (its room then shows neither skills nor the star tab). */
export interface WeaponStarConfig {
  /** WeaponConfig id; all of equal length, since the two keys are joined without a separator */
  weapon_id: number;
  /** star level, 0 to 5 */
  star: number;
  /** untouched treasures of the same kind that leaving this star consumes; 0 at star 5 */
  cost_num: number;
  /** command that this star gives in all; the step to the next star adds the difference of the two rows */
  hp: number;
  /** force in all, as hp */
  attack: number;
  /** intelligence in all, as hp */
  intelligence: number;
  /** speed in all, as hp */
  speed: number;
  /** SkillConfig ids joined by |, at most 2, empty = none */
  skill_ids: string;
  /** their levels joined by |, as many entries as skill_ids; 0 = shown as locked */
  skill_levels: string;
}

/** One VIP level; the rows stand in order without gaps, VIP n at position n from 0 with the id n + 1, one for every level that the server lists, and the last row is the highest level. */
export interface VipLevelConfig {
  /** VIP level + 1 */
  id: number;
  /** the VIP level: 0, 1, 2 and so on */
  vip_level: number;
  /** privileges of the level, rich text of several lines */
  miaoshu: string;
  /** stamina purchases a day for the life story; rising with the level, since a short player is pointed to a row with more */
  max_character_num: number;
  /** ShopConfig id (type 3) of the level's one-off gift, sold for jade */
  shop_id: number;
  /** ShopConfig id (type 3) of the level's daily discount pack, sold for jade */
  day_shop_id: number;
  /** item ids of the free daily welfare joined by | */
  item_ids: string;
  /** their amounts joined by |; as many entries as item_ids, in the same order */
  item_nums: string;
  /** missed sign-in days that can be made up; rising with the level */
  repair_sign_num: number;
  /** paid refreshes a day of the mount market */
  item_refresh_shop5: number;
  /** cap of the energy for beauty summons */
  partner_event_num: number;
  /** kind of the unit shown with the level: 1 disciple, 2 mount, 4 beauty, 3 treasure */
  leixing: number;
  /** id of that unit in EmployeeConfig, PetConfig, PartnerConfig or WeaponConfig */
  picture: number;
}

/** The most that each part of a building's output can reach at a player level; one row per player level and building 102 to 105 and 1 to 10. */
export interface IncomMaxConfig {
  /** player level; the key is both numbers written together, so levels from 110 on would meet others (110 with 2 and 1 with 102) */
  level: number;
  /** BuildingConfig id: 102 to 105 (industry) or 1 to 10 (fiefs) */
  build_id: number;
  /** cap of the base output, above 0 (0 shows an empty axis) */
  base_num: number;
  /** cap of the workers' part, above 0 */
  worker_num: number;
  /** cap of the appointed disciples' part, above 0 */
  emp_num: number;
  /** cap of the King hall's part, above 0 */
  king_num: number;
  /** cap of the extra part, above 0 */
  extra_num: number;
}

/** One head portrait, head frame, title or chat bubble that a player can wear. */
export interface DecorationConfig {
  /** decoration id, above 0 (0 = none worn) */
  id: number;
  /** picture name under images/icon/, in head/, headframe/, title/ or chatBubble/ by type. Some screens build the name from the id: name a head portrait <id>_1 and a head frame <id> */
  image: string;
  /** display name */
  name: string;
  /** 1 head portrait, 2 head frame, 3 title, 4 chat bubble */
  type: number;
  /** item spent on activation, a ShopItemConfig id; 0 = none */
  active_item: number;
  /** how many of it, above 0; -1 = cannot be activated with items (always -1 when active_item is 0) */
  active_item_num: number;
  /** true = available from the start and never offered for activation (the server must list it as owned); false = to be activated */
  default_active: number;
  /** effect text */
  description: string;
  /** how to obtain it */
  desc: string;
  /** life bonus for all disciples once activated; 0 = none */
  hp: number;
  /** attack bonus for all disciples; 0 = none */
  attack: number;
  /** spirit-power bonus for all disciples; 0 = none */
  magic: number;
  /** how long it lasts after activation, in seconds, whole days (604800 = 7 days); -1 = for ever */
  duration: number;
}

/** Recovery of one kind of stamina. */
export interface MobilityConfig {
  /** kind of stamina */
  id: number;
  /** minutes until one point comes back, above 0 */
  recovery: number;
}

/** One option of a life-story event. A fight (type 1) carries two sets of rewards and property changes, after a win and after a loss, joined by _; every other option carries one set. */
export interface CharacterOptionConfig {
  /** option id, above 0 */
  id: number;
  /** caption of the button */
  name: string;
  /** 1 = fight, -1 = leave (closes the dialog and sends nothing), any other value, e.g. 2 = ordinary choice that costs the year's spirit stones */
  type: number;
  /** outcome; for a fight the text after a win; may be empty */
  content: string;
  /** for a fight the text after a loss; else empty */
  content2: string;
  /** rewards: item ids joined by |; for a fight two such lists joined by _, win first, e.g. 10001|10002_10001; empty = none (for a fight a lone _) */
  item_ids: string;
  /** counts in exactly the same form as item_ids */
  item_nums: string;
  /** changes of mood, physique, charm, knowledge and merit: exactly five whole numbers joined by |, negative allowed; for a fight two such lists joined by _, win first, e.g. 5|0|0|0|10_-5|-20|0|0|0 */
  property: string;
}

/** One grade that a finished life of one character can earn. Every character needs an S grade with next 1, which the unlock text names as the condition of the next character. */
export interface CharacterGrandConfig {
  /** grade id, above 0 */
  id: number;
  /** CharacterConfig id */
  character_id: number;
  /** the character's name followed by the grade letter (S, A, B, C); the letter names the picture images/sgzlog/<letter> */
  name: string;
  /** verdict of later ages; shown inside a rich text, so without tags */
  comment: string;
  /** title earned */
  titles: string;
  /** 1 = opens the next character, 0 = not */
  next: number;
  /** 1 = the character may be swept, 0 = not */
  sweep: number;
  /** rewards of the grade: item ids joined by |; may be empty */
  item_ids: string;
  /** counts joined by |, as many as item_ids */
  item_nums: string;
}

/** One historical character whose life can be lived. The rows form one chain through next_id; the first row of the table is its start and must be open to a new player. */
export interface CharacterConfig {
  /** character id, above 0; all ids of the same number of digits (they are joined with the age to look up a year); also the picture images/sgzlog/<id> */
  id: number;
  /** name; every grade name of the character starts with it, and the EmployeeConfig row of the same name gives the portrait */
  name: string;
  /** year of birth */
  born: number;
  /** character that follows in the chain; 0 on the last */
  next_id: number;
  /** weights of mood, physique, charm, knowledge and merit in the score of a past life: exactly five numbers joined by |, sum above 0 */
  weights: string;
  /** player level needed to start; 1 on the first row */
  level: number;
  /** base cost of one year in spirit stones (10001) */
  cost_num: number;
  /** NpcConfig id of the nemesis; an NpcEmployeeConfig row must bear the same name as that NpcConfig row */
  boss_id: number;
  /** name of the nemesis as shown */
  boss_name: string;
  /** camp of the nemesis as shown: 魏, 蜀, 吴 or 群 */
  boss_type: string;
  /** rewards preview and drops of the nemesis: item ids joined by | */
  sweep_item_ids: string;
  /** biography; the column name has a capital I */
  Introduction: string;
  /** recommended strength, shown as it stands */
  combat: string;
  /** counts joined by |, as many as sweep_item_ids */
  sweep_item_nums: string;
  /** story of the birth, first line of the life */
  beginning: string;
}

/** Cost factor of one year in the life of one character. Wanted for every character and every age from 1 to the end of the longest life, without gaps. The key columns are joined without a separator, so CharacterConfig ids all have the same number of digits. */
export interface CharacterLifeConfig {
  /** CharacterConfig id */
  character_id: number;
  /** number of events lived so far, at least 1; keep lives below 100 years */
  age: number;
  /** factor of the character's cost_num in thousandths: 1000 = the full cost */
  cost_percent: number;
}

/** One year's event in a life story. */
export interface CharacterEventConfig {
  /** event id, above 0 (-1 means that no event follows) */
  id: number;
  /** 1 text, 2 choice between options, 3 fight, 4 result; only 2 opens the choice dialog, the others go on with the first option */
  type: number;
  /** title */
  name: string;
  /** story */
  text: string;
  /** CharacterOptionConfig ids joined by |: one to three for type 2, exactly one for the others; never empty */
  options: string;
}

/** One shop kind: how its offer renews and what a paid refresh costs; one row per value of ShopConfig type. */
export interface ShopTypeConfig {
  /** shop kind, the value of ShopConfig type */
  id: number;
  /** how the offer renews: 1 never (goods show 终生限购：), 2 daily at 0:00 (每日0点刷新), 3 at the time that the server sends (countdown); with 2 and 3 goods show 每日限购： */
  reset_type: number;
  /** item id that a paid refresh costs */
  reset_cost_item: number;
  /** how many of it one paid refresh costs, above 0 */
  reset_cost_num: number;
  /** place in the ordered list of shop kinds: unique numbers from 1, 0 = not listed */
  shopSort: number;
}

/** One good that a shop sells; also the VIP gifts, the daily VIP packs and the discount goods of the level packs. The seven-day shops list the rows of one type and sub_type (the day) in table order. */
export interface ShopConfig {
  /** shop entry id, above 0, the shopId of the list and purchase messages; entries of types 9 and 13 stay below 5000 (their order is computed from the id) */
  id: number;
  /** name of the entry; shown for type 11, for the discount goods of level packs and in the count dialog of types 1, 2, 4, 6 and 7 */
  name: string;
  /** shop kind, sent as one byte with a purchase: 1 union shop and first tab of the stage shop, 2 second tab of the stage shop, 3 VIP gifts and daily VIP packs, 4 mount market, 5 honour shop of the official posts, 6 point-tower shop, 7 national-mine shop, 8 tower shop, 9 shop of the seven-day targets, 10 jade shop, 11 bargain shop, 12 escort shop, 13 shop of activity 101, 14 feast shop, 17 lucky-stone exchange; 15 and 16 are not used. The second tab of the stage shop also lists a second guide-card kind that has no fixed number: 18 is free for it */
  type: number;
  /** page inside the shop: types 1 and 5 tab 1 or 2; types 9 and 13 the day 1 to 7; type 17 tab 1 generals, 2 mounts, 3 beauties; other types do not use it */
  sub_type: number;
  /** item ids that one purchase gives, joined by |; always a text, since the purchase message sends it as it stands. Several ids only for types 3, 9, 11 and 13; all other types and the discount goods of level packs hold exactly one, since code shows only the first or reads the text as one number */
  shop_item_id: string;
  /** their amounts, joined by |; as many entries as shop_item_id, in the same order */
  shop_item_num: string;
  /** item id of the currency paid (a ShopItemConfig row whose icon equals its id, since several shops load the picture by this id). The screens show the held amount of these: type 1 10006, types 3 and 12 10002, type 4 10008 or 10002, type 5 10012, types 10 and 11 10001 or 10002, type 14 10009, type 17 70036 */
  coin_item_id: number;
  /** price of one purchase, above 0 (the count editor divides by it); this value is checked before a purchase is sent, so it must equal the price that the server sends */
  price_num: number;
  /** full price before the discount, shown as 原价; above 0 and at least price_num (level packs show floor(price_num / predict_price * 100) / 10 折) */
  predict_price: number;
  /** purchases allowed per period, -1 = no limit */
  daily_count: number;
  /** text shown while the purchase condition is not met; placed inside a colour tag, so without tags of its own */
  condition_des: string;
  /** 1 = recommended mark in the mount market, 0 = none */
  recommend: number;
}

/** Texts of one event: a city affair, an adventure on the campaign march, or a cheer of the home city's buildings (eventType 7; at least one such row must exist, one is picked at random). */
export interface ChapterEventConfig {
  /** event id, named by event_id of AffairsConfig and eventId of PointChallengeConfig */
  id: number;
  /** 7 = cheer; any other value for affairs and adventures */
  eventType: number;
  /** cheers: picture name in the folder emoji/ of the bundle Chat; else empty */
  res: string;
  /** the story, or the text of the cheer */
  eventDesc: string;
  /** title */
  eventname: string;
  /** first option of a choice; else empty */
  option1Desc: string;
  /** second option of a choice; else empty */
  option2Desc: string;
  /** outcome of option one, or of a successful dispatch or mini-game */
  result1Desc: string;
  /** outcome of option two, or of a failed dispatch or mini-game */
  result2Desc: string;
}

/** One reward step or reward box of a feature, grouped by type. Fixed counts: type 3 exactly 5 rows, types 6 and 16 exactly 4 each, types 12 and 13 one each, types 24, 25 and 26 up to 3 each. */
export interface TaskRewardConfig {
  /** row id, unique; within a type it rises with sort, in table order */
  id: number;
  /** feature, a number, never a text (rows are grouped by the exact value): 1 boxes of the seven-day targets, 2 achievement boxes, 3 daily boxes, 4 weekly boxes (not read), 5 level fund, 6 union donation boxes, 10 sign-in boxes (not shown), 11 share rewards, 12 collect reward, 13 subscribe reward, 14 boxes of activity 101, 16 union boss chests, 17 union boss damage rewards, 18 tower progress, 19 login fund, 20 campaign fund, 22 tower fund, 23 recharge days, 24 to 26 boxes of the feast kinds 1 to 3 (PartyConfig id + 23). Each task_reward_type of RankTypeConfig needs rows under a number of its own, none of these */
  type: number;
  /** number of the step within its type: 1, 2, 3 without gaps, in table order, at most 127 (sent as one byte); the claimed flags of the server follow the same order */
  sort: number;
  /** value that makes the step due, above 0 and rising with sort. Types 1, 2, 3, 14: score; type 3 in equal fifths of the last row; 5 player level; 6 donation progress of the day; 11 shares of the day; 16 bosses defeated; 17 damage; 18 and 22 tower floors; 19 login days; 20 PointsConfig id; 23 recharge days, best 1, 2, 3; 24 to 26 atmosphere; rank competitions: the ranked value. The last row's score is the full bar */
  score: number;
  /** reward item ids joined by |; types 1 and 14 exactly one id (read as one number) */
  item_ids: string;
  /** their amounts joined by |; as many entries as item_ids, in the same order */
  item_nums: string;
  /** shown for the funds (5, 19, 20, 22; counts follow it), the union boss chests (16, a short label) and the rank competitions; empty for others */
  task_desc: string;
}

/** One task; every task id that the server sends needs a row. A chapter of the main line is one row of type 1 and several steps of type 0, and the step whose id is value1 of DispersionConfig row 42 must be of type 0 with a plot_id above 0 (its plot waits until the first top-up screen has closed). */
export interface TaskConfig {
  /** task id, above 0; ids of the main line rise along the line, since the guide takes a higher id for a later task */
  id: number;
  /** kind: 0 step of the current main-line chapter, 1 the chapter itself, 2 achievement, 3 daily task; 4 must not be used (the task model drops it) */
  type: number;
  /** chapters: chapter label and chapter name joined by |; achievements: the name, shown whole; not shown for the others */
  name: string;
  /** what to do, shown before the counts; placed inside colour tags, so without tags of its own */
  task_desc: string;
  /** FunctionConfig id that the go button leads to */
  goto_window: number;
  /** reward item ids joined by |; daily tasks exactly one id (read as one number); the task window shows only the first of an achievement */
  item_ids: string;
  /** their amounts joined by |; as many entries as item_ids, in the same order */
  item_nums: string;
  /** PlotConfig id of the plot played when a main-line task is claimed, 0 = none */
  plot_id: number;
  /** score added when claimed: activity points for daily tasks, achievement points for achievements, 0 for the main line */
  lively: number;
}

/** The reward of one sign-in day on one track; each track and round has 30 rows in the order of day (the i-th row belongs to the i-th flag of the server), for every round that the server can send. */
export interface SignRewardConfig {
  /** row id, unique */
  id: number;
  /** track: 1 free, 2 first paid, 3 second paid; rows are picked from the whole table by type and round */
  type: number;
  /** number of the 30-day cycle, from 1 */
  round: number;
  /** day of the cycle, 1 to 30 */
  day: number;
  /** reward item; a text that code splits at |, with one id, since only the first is shown */
  item_id: string;
  /** its amount; a text with one number */
  item_num: string;
  /** VIP level from which the day is marked as doubled, 0 = plain day */
  vip_level: number;
}

/** One kind of ranking. The ranking screen needs the rows 1, 2, 3, 4, 6, 8, 9 and 13, the rank competitions need 101 to 105; no code reads the others. */
export interface RankTypeConfig {
  /** Kind of ranking, see rows. */
  id: number;
  /** 101 to 105: type of the TaskRewardConfig rows with the competition's score rewards, a type that nothing else uses and that has rows (e.g. the same number as the id); 0 otherwise. */
  task_reward_type: number;
  /** Heading of the name column. */
  desc: string;
  /** Heading of the value column: a text in spite of its name; a competition also shows it as what is ranked. */
  desc_id: string;
  /** 101 to 105: background picture, a frame of the bundle activity, folder openServiceCompetition/; empty otherwise. */
  bg: string;
  /** Item given for worshipping this ranking. */
  item_id: number;
  /** Its amount. */
  item_num: number;
}

/** One reward band of a ranking. The bands of a type stand in table order, best ranks first. */
export interface RankRewardConfig {
  /** Row id. */
  id: number;
  /** Which ranking; must be a JSON number. 6 national mine, reward of the union's leader, 7 the same for its members: as many rows with the same bands in both, ranks 1, 2 and 3 singly first. 101 to 105 rank competitions. 206 recharge, 207 spending: one row per place, in the order of the places; the last row is the participation reward. Further types are those named by rank_reward of PartyConfig (e.g. 301 to 303): the last row also serves all lower ranks. */
  type: number;
  /** First rank of the band, from 1. */
  begin: number;
  /** Last rank of the band; equal to begin for a single rank, rising in table order. */
  end: number;
  /** Rewards, item ids joined by |. The first row of a competition is also its advertisement. */
  item_ids: string;
  /** Their amounts joined by |, as many as item_ids. */
  item_nums: string;
  /** Types 206 and 207: amount that the place requires (yuan or jade), shown while the place is empty; 0 otherwise. */
  score: number;
}

/** A group of rankings; loaded with the other tables, but no code reads a row. */
export interface RankGroupConfig {
  /** Row id. */
  id: number;
}

/** One team of non-player generals: the enemy of a stage, the garrison of a mine, a boss or a nemesis. */
export interface NpcConfig {
  /** Team id. It also stands as the opponent's player id in battle records, so keep it from 1 to 99999 (real players are above 100000). */
  id: number;
  /** NpcEmployeeConfig ids joined by |, in display order, the leader first: exactly one id for a union boss, up to five otherwise. Always a text, also with one id. */
  employee_ids: string;
  /** Combat power of the team, shown as it stands (never shortened to 万). */
  combat: number;
  /** Name of the team or its leader. The nemesis of a life story must bear exactly the name of one NpcEmployeeConfig row, whose picture and quality are shown. */
  name: string;
  /** Feast bosses only: whole-figure picture under images/disciple/empWhole/; empty otherwise. */
  head_id: string;
}

/** One non-player general. */
export interface NpcEmployeeConfig {
  /** General id, 100000 or more: smaller ids are the player's own kind of disciple. */
  id: number;
  /** Name. Keep it unique: the nemesis of a life story is found by name and the last row of that name wins. */
  name: string;
  /** Whole-figure picture under images/disciple/empWhole/. One picture name without an underscore: one screen cuts the text at the first _, the others use all of it. */
  whole_icon: string;
  /** Head picture under images/disciple/empIcon/. */
  icon: string;
  /** Quality 1 to 6, picks the frame; it is also the shown grade 2 偏将, 3 勇将, 4 良将, 5 名将, 6 帝将 (1 has no grade name, so no union boss with 1). */
  quality: number;
  /** Camp: 1 魏, 2 蜀, 3 吴, 4 群. */
  type: number;
  /** Troop kind: 1 骑, 2 盾, 3 弓, 4 枪. */
  arms: number;
  /** Lines joined by |, at least one; one is picked at random when the general enters a battle. */
  desc: string;
  /** Last words joined by |, at least one; one is picked at random when the general falls. */
  desc_die: string;
  /** Health, above 0. The full hit points of a union boss are 10 times this value, which is also the divisor of its bar. */
  hp: number;
  /** Half-length picture under images/disciple/empHalf/. */
  half_icon: string;
}

/** Parts of random names; names come from the server and no code reads a row or a column, so the table may stay empty. */
export type RandomNameConfig = Record<string, never>;

/** A module entry; loaded but never read, so a table with its header alone is enough. */
export interface ModuleConfig {
  /** module id */
  module_id: number;
  /** key within the module */
  module_key: number;
}

/** One general tunable, read by its fixed row id; every row in `rows` must exist. */
export interface DispersionConfig {
  /** fixed row id */
  id: number;
  /** what the row tunes; only shown in row 27, where it is a line of dialogue */
  name: string;
  /** always a text, also for a single number (code splits it or converts it); empty when the row does not use it; lists joined by |; meaning per row */
  value1: string;
  /** as value1 */
  value2: string;
  /** as value1 */
  value3: string;
  /** as value1 */
  value4: string;
  /** as value1 */
  value5: string;
}

/** One pack of the zero-price purchase: paid in jade that comes back days later; exactly the rows 1, 2, 3 in this order, which is also the order of the server's bought flags. */
export interface FreeBuyConfig {
  /** pack id */
  id: number;
  /** name */
  name: string;
  /** price in jade (10002) */
  cost_item_num: number;
  /** days until the jade comes back */
  return_day: number;
  /** amount that comes back */
  return_num: number;
  /** contents, item ids joined by |; the first is the showpiece of packs 1 and 2 */
  item_id: string;
  /** their counts joined by |, as long as item_id */
  item_num: string;
}

/** One position in a union. No row 0, which means that the player is in no union. */
export interface ConsortiaPosition {
  /** position number: 1, 2 and 4 are in use */
  id: number;
  /** name of the position */
  name: string;
  /** 1 = may manage recruitment (the recruitment tab exists), 0 = not */
  member: number;
}

/** One union level. Rows stand in the order 1, 2, 3 … without gaps, since level n is read from the n-th row; above the last row the last one counts. */
export interface ConsortiaLevel {
  /** union level, from 1 */
  level: number;
  /** union experience that fills the bar at this level, above 0 */
  exp_cost: number;
}

/** One union technology, listed in table order. */
export interface ConsortiaSkillConfig {
  /** technology id, above 0 */
  id: number;
  /** name of the technology */
  name: string;
  /** 1 = the icon lies under images/map/upMap/ and is drawn smaller; any other value = the icon lies in the bundle Union */
  type: number;
  /** picture name, see type */
  icon: string;
  /** level cap as shown; the last level that ConsortiaSkillLevelConfig has for the technology */
  max_level: number;
  /** EffectConfig row whose remark, with a {0} for the value, is the effect text; must exist */
  effect_id: number;
}

/** One level of one union technology. Wanted for every level from the lowest one that the server reports (0 for an unlearnt technology) to the top, without gaps; each pair of consortia_skill_id and level occurs once, and a missing next level means that the top is reached. */
export interface ConsortiaSkillLevelConfig {
  /** row id */
  id: number;
  /** ConsortiaSkillConfig id */
  consortia_skill_id: number;
  /** level of the technology */
  level: number;
  /** union level needed to go from this level to the next */
  consortia_level: number;
  /** price of the next level in union currency (10006), above 0 */
  level_cost: number;
  /** effect at this level in tenths: 350 reads 35 */
  effect_num: number;
}

/** A union point. No code reads a row; the table must exist and may be empty. */
export interface ConsortiaPointConfig {
  /** row id */
  id: number;
}

/** One kind of union donation; exactly three rows, ids 1 to 3 in this order, since the first row is taken as kind 1, the second as kind 2, the third as kind 3. */
export interface ConsortiaDonate {
  /** donation kind, 1 to 3 */
  id: number;
  /** item paid, a ShopItemConfig id; its picture images/icon/item/<id> must exist under the id itself */
  cost_id: number;
  /** amount paid; kind 1 shows consortia_donate_cost_num of the player's PlayerLevelConfig row instead */
  cost_num: number;
  /** union experience gained per donation */
  exp: number;
  /** donation progress of the day gained per donation */
  progress: number;
  /** union contribution gained by the donor per donation */
  contribute: number;
  /** donations of this kind allowed a day, above 0 */
  donate_num: number;
}

/** One stage boss of the unions. Ids run from 1 without gaps and rise with the stage; the battle result also looks up the row before the named boss. */
export interface ConsortiaBossConfig {
  /** stage number, from 1 */
  id: number;
  /** NpcConfig id of an army with a single general */
  boss_id: number;
  /** stage name in the list, short */
  name: string;
  /** challenge reward: item ids joined by | */
  fight_item_ids: string;
  /** counts joined by |, as many as fight_item_ids */
  fight_item_nums: string;
  /** kill reward: item ids joined by | */
  last_item_ids: string;
  /** counts joined by |, as many as last_item_ids */
  last_item_nums: string;
}

/** One emoji of the chat; the picker shows all rows in table order. */
export interface EmojiConfig {
  /** 1, 2, 3 … without gaps and in table order: row n shows the sprite emoji_<n> (bundle Chat, folder emoji/) and is looked up by id n */
  id: number;
  /** token put into the message; in square brackets, or it is never turned into a picture; unique and short (a message holds 30 characters) */
  name: string;
  /** picture name inside a chat bubble, drawn 48 by 48; a sprite of the bubble text's own atlas */
  icon: string;
}

/** One mine place of the national mines; an area has seven places, and the server says which ones. */
export interface DragonPlaceConfig {
  /** place id, above 0 (0 and less stand for a free or locked team slot); e.g. area x 100 + 1 to 7 */
  id: number;
  /** level of the mine, shown as <level>级 */
  level: number;
  /** sprite of the mine in bundle Pve, folder dragonVenture/; not kc_wjs1 or kc_wjs2, which mark empty slots */
  mine_pic: string;
  /** NpcConfig id of the garrison that holds the place while no player does */
  npc_id: number;
}

/** One area of the national mines; open areas stand before all others in the table, and the first row has id 1. */
export interface DragonMapConfig {
  /** area id, sent to the server and shown as 矿区<id>; 1, 2, 3 … */
  id: number;
  /** 1 open; any other value hides the area */
  status: number;
  /** sprite of the area in bundle Pve, folder dragonVenture/ */
  icon: string;
  /** grade of the area, a number despite the column's name: 1 to 5, shown as the badge kc_dj, kc_pt, kc_zj, kc_gj or kc_jp */
  name: number;
}

/** The ranking that belongs to a rank competition. Only the five competitions may have rows: an activity with a row is shown as one. */
export interface RankActivityTypeConfig {
  /** Activity id of the competition, 20 to 24. */
  id: number;
  /** Kind of ranking: the RankTypeConfig id, the type of the RankRewardConfig rows and the kind asked of the server. */
  rank_reward_type: number;
}

/** One sect level, which is also the player's official grade. A row is needed for every level that the server can give or that another table names. */
export interface PlayerLevelConfig {
  /** The level: 1, 2, 3 and so on without gaps and in table order, since code also takes the row at place level - 1. */
  id: number;
  /** Official grade (官职) of the level, shown under the player's name and in unlock toasts as <name>解锁. */
  name: string;
  /** Prestige needed for the next promotion; above 0 on every row, the last one too (it is a divisor). */
  exp: number;
  /** Earning speed (spirit stones per second) needed for the next promotion; above 0 on every row, the last one too. */
  income: number;
  /** Daily salary. Use exactly one id: some screens read the whole text as one number. */
  item_ids: string;
  /** Its amount, one number; also shown as it stands. */
  item_nums: string;
  /** id + 1; 0 on the last row only, which marks the highest level. */
  next_id: number;
  /** Size of the line-up, 1 to 24, never falling with the level; a locked slot names the first higher level with a larger value. */
  emp_num: number;
  /** Highest disciple level, at most 500, rising with the level. */
  emp_level: number;
  /** Seconds for which a mine collects income; shown in minutes, so take multiples of 60. */
  mine_max_time: number;
  /** Promotion reward, item ids joined by |; empty text or 0 = no reward. At least one row should have one. */
  level_item_ids: string;
  /** Their amounts joined by |, as many as level_item_ids. */
  level_item_nums: string;
  /** FunctionConfig ids that open at this level, joined by |; 0 = none. Every id needs its row, whose name is listed. */
  unlock_function: string;
  /** Plot (PlotConfig id) played when the promotion pop-up of this level closes; 0 = none. */
  plot_id: number;
  /** Most workers that one building may hold. */
  worker_num: number;
  /** Price of one drill at the drill ground, in spirit stones (10001). */
  build_train_cost_num: number;
  /** Price of starting an escort, in spirit stones (10001). */
  defend_cost_num: number;
  /** Escort reward of a cart of grade 1 (初级): item ids joined by |. */
  primary_item_ids: string;
  /** Their amounts joined by |, as many as primary_item_ids. */
  primary_item_nums: string;
  /** Escort reward of a cart of grade 2 (中级): item ids joined by |. */
  middle_item_ids: string;
  /** Their amounts joined by |, as many as middle_item_ids. */
  middle_item_nums: string;
  /** Escort reward of a cart of grade 3 (高级): item ids joined by |. */
  senior_item_ids: string;
  /** Their amounts joined by |, as many as senior_item_ids. */
  senior_item_nums: string;
  /** Escort reward of a cart of grade 4 (顶级): item ids joined by |. */
  top_item_ids: string;
  /** Their amounts joined by |, as many as top_item_ids. Amounts below 10 are left out where another player looks at the cart. */
  top_item_nums: string;
  /** Escort reward of a cart of grade 5 (至尊): item ids joined by |. */
  super_item_ids: string;
  /** Their amounts joined by |, as many as super_item_ids. Amounts below 10 are left out where another player looks at the cart. */
  super_item_nums: string;
  /** Spirit stones (10001) for one learning point of a privately schooled child; 0 shows as 免费. */
  private_learn_cost: number;
  /** Spirit stones (10001) for one learning point of a publicly schooled child. */
  public_learn_cost: number;
  /** Spirit stones shown as the price of the first kind of union donation; rises with the level. */
  consortia_donate_cost_num: number;
}

/** Level pack of one player level; one row for every level that the server lists. */
export interface LevelRewardConfig {
  /** row id */
  id: number;
  /** player level of the pack (a PlayerLevelConfig id); the row is found by it, so each level once */
  level: number;
  /** free part: item ids joined by | */
  item1_ids: string;
  /** their counts joined by |, as long as item1_ids */
  item1_nums: string;
  /** month-card part: exactly one item id, as text */
  item2_ids: string;
  /** its count, as text */
  item2_nums: string;
  /** discount items on sale for a while: ShopConfig ids joined by |; at least one */
  shop_ids: string;
}

/** One post (stage) of the official-post ladder, shown in the King hall as the player's knighthood; exactly seven rows, ids 1 (lowest) to 7. */
export interface ContendConfig {
  /** stage, 1 to 7 */
  id: number;
  /** title of the post */
  name: string;
  /** worst rank in this stage that still opens the next stage, above 0 */
  promote: number;
}

/** One band of ranks in one stage of the official-post ladder with its season reward; listed in table order, so sort by stage and rank. Bands of a stage do not overlap. */
export interface ContendRankConfig {
  /** row id */
  id: number;
  /** stage rewarded, a ContendConfig id */
  stage: number;
  /** first rank of the band, from 1 */
  begin: number;
  /** last rank of the band, at least begin; equal to begin for a single rank */
  end: number;
  /** rewards: item ids joined by | */
  item_ids: string;
  /** counts joined by |, as many as item_ids; never 0, which would show the amount owned */
  item_nums: string;
}

/** One skill of disciples, or one bond skill of treasures. At least one disciple needs a type 1 skill with effect_ids 41 (drill ground) and at least one a skill with effect_ids 123 (market trade ratio). */
export interface SkillConfig {
  /** skill id, named by skill lists and by battle records */
  id: number;
  /** picture name under images/icon/skill/ */
  icon: string;
  /** skill name */
  name: string;
  /** quality 1 to 6: colour of the name and first key of SkillConsumeConfig */
  quality: number;
  /** 1 production skill (left out of the battle statistics), 2 passive battle skill, any other value active battle skill */
  type: number;
  /** EffectConfig ids joined by |; always a text. Production skills hold one id that is compared as a whole text: 41 drill ground, 123 market trade ratio */
  effect_ids: string;
  /** strengths joined by |, as many entries as effect_ids and in the same order. Production skills: one number, the value at level 1 in tenths of a percent (50 = 5%), converted to a number before it is added to. Bond skills and skills without a battle template: thousandths for the star formula, for example 100|120 */
  effect_nums: string;
  /** production skills: tenths of a percent that each level above 1 adds; 0 for others */
  level_adds: number;
  /** description; in production skills and in skills without a battle template the first small letter s is replaced by the value with %, so no other s may stand before it; battle skills with a template: a plain sentence without s, shown unchanged beside the skill's name in battle */
  res: string;
  /** template_id of the FightSkillTemplateConfig rows that hold chance and description per level; 0 for skills without rows there (they use the star formula and 15 as highest level) */
  fight_skill_template: number;
}

/** What raising a disciple's skill by one level costs; one row per quality 1 to 6 and level 1 to 14 (15 is the highest level). */
export interface SkillConsumeConfig {
  /** quality of the skill, 1 to 6 */
  quality: number;
  /** current level of the skill, 1 to 14 */
  level: number;
  /** the one item paid, a plain number in spite of the name */
  item_ids: number;
  /** its amount, a plain number */
  item_nums: number;
}

/** One level of a battle skill; the number of rows of a template is the highest level that the skill screen shows (15 for disciple skills). */
export interface FightSkillTemplateConfig {
  /** template, named by fight_skill_template of SkillConfig; all ids of one width, since the key is both numbers written together (1 with 11 would meet 11 with 1) */
  template_id: number;
  /** skill level, from 1 without gaps */
  level: number;
  /** chance to trigger in tenths of a percent: 350 is shown as 35% */
  skill_act_percent: number;
  /** description at this level, shown unchanged */
  dec: string;
}

/** One level of a battle buff; loaded but never read, so a table with its header alone is enough. */
export interface FightBuffConfig {
  /** buff id; all of one width, since the key is both numbers written together */
  buff_id: number;
  /** level */
  level: number;
}

/** One building: fiefs 1 to 10, city buildings 101 to 117, treasury 124. All 28 rows must exist. */
export interface BuildingConfig {
  /** building id */
  id: number;
  /** good that the building produces: 10001 spirit stones, 10017 wood, 10018 iron ore, 10019 stone, 10020 grain; 0 = none. Always a number, since whole lists are asked for by it */
  coin_id: number;
  /** building levels at which the seats for appointed disciples open, one per seat, rising, joined by |; empty without seats */
  enter_level: string;
  /** 1 = takes appointed disciples, 0 = not */
  weiren: number;
  /** from when it may be built: 1 to 999 a King-hall level, 1001 and above a campaign point id (a PointsConfig row with a name); never exactly 1000; 0 = the player cannot build it. Buildings of one group with the same value form one row of the build tree */
  open_level: number;
  /** building name */
  name: string;
  /** place in its row of the build tree: 1 to 4 for 102 to 105 and for the fiefs, 0 for all others. Two buildings of one group (102 to 105, or the fiefs) with the same open_level must not share a place; the fields 106 to 113 take theirs from coin_id */
  type: number;
  /** from when the building or its lock shows on the home map: below 1000 a King-hall level, 1001 and above a campaign point id; never exactly 1000 */
  show_level: number;
  /** highest level, above 0 */
  max_level: number;
  /** name of what an appointed disciple raises */
  addition: string;
  /** official title that goes with the building's seats */
  position: string;
  /** picture name, needed both under images/map/map1/ and under images/map/upMap/; for the iron mines 112 and 113 a last character that is a digit chooses their animation */
  icon: string;
  /** 1 = the map picture is the resUrl of the building's level row, 0 = icon */
  isChange: number;
  /** picture of the empty lot under images/map/before/; empty = none */
  iconBefore: string;
  /** picture in dialogs, under images/map/upMap/ */
  upIcon: string;
  /** 1 = the action menu offers the upgrade, 0 = not */
  shengji: number;
  /** 1 = the action menu offers hiring workers, 0 = not */
  worker: number;
  /** 1 only for 101: the menu leads into the King hall; 0 for all others */
  jinru: number;
  /** 1 only for 116: the menu leads to the market; 0 for all others */
  maoyi: number;
  /** description in the build dialog and on the detail page */
  buildexplain: string;
}

/** One building at one level: what the step from this level to the next needs. Wanted for every level from 0 up to and including max_level of the building. The two key columns are compared as a pair; joined without a separator, fief 10 from level 10 on would mix with buildings 101 to 109, so it is safest to keep max_level of fief 10 at 9 or less. */
export interface BuildingLevelConfig {
  /** BuildingConfig id */
  building_id: number;
  /** current level of the building, from 0 */
  level: number;
  /** level needed for the step: the King hall's level; for the King hall (101) itself the player level */
  player_level: number;
  /** materials needed, item ids joined by |, out of 10017 to 10020 */
  resource_ids: string;
  /** amounts joined by |, as many as resource_ids */
  resource_nums: string;
  /** one more item to pay, a single id: 70031 for the fields 106 to 113, 70004 for the other buildings (the currency bar beside the cost shows these) */
  item_ids: number;
  /** amount of item_ids, 0 or more */
  item_nums: number;
  /** map picture of this level under images/map/map1/, used when isChange of the building is 1; else empty */
  resUrl: string;
  /** what the step to the next level brings, rich text */
  upLevelTip: string;
}

/** One step of a plot; a plot is started by the id of its first step. */
export interface PlotConfig {
  /** Step id, above 0. */
  id: number;
  /** 1 dialogue (PlotDialogueConfig), 2 choice (PlotAlternativeConfig), 3 mini-game (PlotMinigameConfig). Nothing plays type 3: do not use it. */
  type: number;
  /** Id of the row in the table of that type. */
  showId: number;
  /** Next step ids joined by |; empty text for the last step. A dialogue has one, a choice one per answer in their order. End a plot with a dialogue: a choice without next steps does not end it properly. */
  nextId: string;
}

/** A mini-game step of a plot; nothing plays it and no other column is read, so the table may stay empty. */
export interface PlotMinigameConfig {
  /** Row id. */
  id: number;
}

/** One spoken line of a plot. */
export interface PlotDialogueConfig {
  /** Row id, named by showId of a PlotConfig row of type 1. */
  id: number;
  /** Background picture under images/; empty for the default one. */
  bgName: string;
  /** Side of the speaker: 1 left, 2 right. */
  appearDirection: number;
  /** Animated figure of the speaker: the name after discipleEffect/act_, usually a disciple id; empty for the default figure of the side. */
  bgHero: string;
  /** Name of the speaker; empty for the player's own name. */
  roleName: string;
  /** The line, rich text. Every < must open a passage that is closed by </c>. The letters sex become 师兄 or 师姐 and may stand in no other word. */
  showText: string;
}

/** One choice step of a plot: a question with two answers. */
export interface PlotAlternativeConfig {
  /** Row id, named by showId of a PlotConfig row of type 2. */
  id: number;
  /** Background picture under images/; empty for the default dark one. */
  bgName: string;
  /** The question, plain text (no tags). */
  showText: string;
  /** First answer. */
  selectText1: string;
  /** Second answer. */
  selectText2: string;
}

/** One kind of hosted feast; exactly the ids 1, 2 and 3, from the smallest to the largest. */
export interface PartyConfig {
  /** Feast kind, 1 to 3. Its popularity boxes are the TaskRewardConfig rows of type id + 23. */
  id: number;
  /** Name. */
  name: string;
  /** Participants at most; only ten guests have a seat in the hall. */
  max_player: number;
  /** Length in minutes. */
  time: number;
  /** Price of hosting in jade (10002). */
  cost: number;
  /** Guest of honour to fight: an NpcConfig id whose row has a head_id. */
  boss_id: number;
  /** RankRewardConfig type of the fight's ranking rewards; it needs rows, and no other ranking may use the type. */
  rank_reward: number;
}

/** One tier of the red envelopes of a feast; exactly three rows, taken in table order. */
export interface PartyRedConfig {
  /** Tier. The client sends the place in the table (from 1), not the id, so keep both equal: 1, 2, 3. */
  id: number;
  /** Popularity (氛围值) that the envelope adds. */
  value: number;
  /** Price in jade (10002). */
  cost: number;
}

/** One gift that a guest can bring to a feast; all rows are offered in table order. Use the ids 1, 2 and 3: only these have a name colour. */
export interface PartyGiftConfig {
  /** Gift id, 1 to 3. */
  id: number;
  /** Name. */
  name: string;
  /** The one item paid, as a text holding a single ShopItemConfig id; its picture is images/icon/item/<cost_ids>. */
  cost_ids: string;
  /** Its amount. */
  cost_nums: number;
  /** Reward items joined by |; the host's list shows the first. */
  get_ids: string;
  /** Their amounts joined by |, as many as get_ids. */
  get_nums: string;
}

/** One skin of a beauty; her skins are listed in table order. */
export interface PartnerDecorationConfig {
  /** Skin id, above 0 (0 means that no skin is worn). */
  id: number;
  /** The beauty it belongs to (PartnerConfig id). */
  belong: number;
  /** Half-length picture in this skin, under images/hongyan/half/. */
  renwu: string;
  /** Name of the skin. */
  name: string;
  /** Background picture of the skin screen, under images/hongyan/half/. */
  renwu_bg: string;
  /** FunctionConfig id of the road that wins the skin (its name is shown); 0 for a default skin, which shows no effect (column name spelled so). */
  sourse: number;
  /** Intimacy that the skin adds. */
  intimacy: number;
  /** Charm that the skin adds. */
  charm: number;
}

/** One beauty (红颜) of the game, won or not; the client makes one record per row, in table order. */
export interface PartnerConfig {
  /** Beauty id; also the file name of her default pictures images/hongyan/half/<id> and images/hongyan/whole/<id>. */
  id: number;
  /** Name. */
  name: string;
  /** Quality 1 to 6: frame kuang1 to kuang6 of the bundle hongyan (0 is the plain frame kuang). */
  quality_level: number;
  /** Dote tiers: rising dote counts joined by |, at least three. The first count that is not below the number of dotes so far picks the cost at the same place; above the third count the fourth cost holds. -1 is a place that never matches. */
  heart_count: string;
  /** Jade per dote for each tier, joined by |, at least four. */
  heart_cost: string;
  /** For each of her bonds the intimacy that opens it, joined by |; as many entries, in the same order, as the bonds that the server keeps for her. */
  relation_unlocks: string;
  /** EmployeeConfig ids joined by |: her bonds can be raised only while the player owns at least one of them. Empty text: no disciple needed. */
  act_emp: string;
  /** 0 when her bonds name disciples, else the camp that they favour: 1 魏, 2 蜀, 3 吴, 4 群. */
  act_type: number;
  /** Her lines joined by |, at least one; they are typed out in turn. */
  event_content: string;
  /** Picture in the beauty lists, under images/hongyan/bg/. */
  bg: string;
  /** The road by which she is won, shown while she is not won (column name with a capital P). */
  get_Partner: string;
  /** Description. */
  description: string;
  /** Intimacy shown while she is not won. */
  intimacy: number;
  /** Charm shown while she is not won. */
  charm: number;
  /** Position shown in her details while she is not won: the id of an existing PartnerPositionConfig row. */
  position: number;
  /** Voice clip under audio/beauty/, played when her screen opens. */
  gift_voice: string;
}

/** One level of a bond with a beauty. The two key values are joined without a separator, so give all bond ids the same number of digits. */
export interface PartnerRelationConfig {
  /** Bond id, as the server names it in a beauty's bonds; all ids equally long. */
  relation: number;
  /** Bond level, from the level in which the server starts a bond, without gaps up to the row with max 1. */
  level: number;
  /** Name of the bond, the same on all its levels. */
  name: string;
  /** Beauty experience that raising the bond from this level to the next costs. */
  exp: number;
  /** 1 on the last level, else 0; a row with 0 needs the row of level + 1. */
  max: number;
  /** EffectConfig ids joined by |; the same ids on all levels of a bond, since the next level's text takes its ids from the current row. */
  effect_ids: string;
  /** Their values joined by |, as many as effect_ids. */
  effect_nums: string;
}

/** A gift for beauties; loaded with the other tables, but no code reads a row (gifts are ShopItemConfig rows). */
export interface PartnerGiftConfig {
  /** Row id. */
  id: number;
}

/** One kind of child. Both sexes must occur, since only children of different sex can marry. */
export interface ChildrenConfig {
  /** child kind id, above 0 */
  id: number;
  /** 1 or 2 */
  sex: number;
  /** quality grade, 1 to 6 */
  quality: number;
  /** name of the quality */
  quality_name: string;
  /** picture name under images/children/icon/ */
  head_icon: string;
  /** growth points at which the child is grown, above 0 */
  exp: number;
  /** marks on the growth bar: seven or more rising numbers joined by |, none above exp; from the seventh on the child looks grown; a mark equal to exp is hidden */
  grow_stage: string;
  /** income bonus of a single life in tenths of a percent; keep 200, since the choice always promises 20% */
  alone_rate: number;
  /** reward for coming of age: exactly one item id, because one screen takes the whole text as a single id */
  item_ids: string;
  /** its count, exactly one number */
  item_nums: string;
}

/** A nursery slot. No code reads a row; the table must exist and may be empty. */
export interface ChildrenSlot {
  /** row id */
  id: number;
}

/** A drop of a child. No code reads a row; the table must exist and may be empty. */
export interface ChildrenDropConfig {
  /** row id */
  id: number;
}

/** One kind of schooling; exactly three rows, ids 1 to 3. */
export interface ChildrenLearnConfig {
  /** schooling kind, 1 to 3 */
  id: number;
  /** name of the schooling */
  name: string;
  /** item that one learning point yields: the disciples' experience, 10004; it must be a currency of the children screen's currency bar, or no icon flies */
  item_id: number;
  /** amount per learning point */
  item_num: number;
}

/** One position (位分) that beauties can hold; the positions tab lists all rows in table order, the first three unfolded. */
export interface PartnerPositionConfig {
  /** Position id, above 0. */
  id: number;
  /** Name of the position. */
  name: string;
  /** Intimacy that a beauty needs, above 0 (it is the divisor of a bar). */
  intimacy: number;
  /** Charm that a beauty needs, above 0 (likewise). */
  charm: number;
  /** Bonus to the earning speed of all children in tenths of a percent: 15 shows as 1.5%, 100 as 10%. */
  add_rate: number;
  /** Number of places, above 0; that many cells are drawn. */
  member: number;
}

/** An event with a beauty; loaded with the other tables, but no code reads a row. */
export interface PartnerEventConfig {
  /** Row id. */
  id: number;
}

/** One type of red dot; the rows form the tree in which a parent is lit while any child is. Types without a row can never be lit. The code fixes names and meanings of the ids; the tiers and parents given with the rows are a proposal that works with it. */
export interface RedDotConfig {
  /** Red-dot type, see rows; FunctionConfig names it in redKey by the name given there. Ids outside the list are never used. */
  id: number;
  /** 1 = root, else the parent's tier + 1; never 0. */
  red_tier: number;
  /** Parent type: an existing row, without loops; 0 for a root. */
  red_dot_boss_id: number;
  /** Has no effect; use 1. */
  control_open: number;
}

/** One timed activity. It shows only when a FunctionConfig row names it in activity_id and the server's activity list holds it. An activity with group -1 gets a home button of its own; one inside a group gets a home button only when showType is set, so give showType to one activity of every group, or nothing opens that group's window. */
export interface ActivitiesConfig {
  /** activity id, the same number as in the server's activity list; a number space of its own, apart from function ids */
  id: number;
  /** the activity id once more, equal to id; no screen reads it */
  activity_id: number;
  /** 1001 = pack built around one general, mount or beauty, sold a limited number of times; 0 otherwise */
  sub_type: number;
  /** name of a redDotType member; the dots shown come from the FunctionConfig row, so write the same name here; may be empty */
  redKey: string;
  /** true or false; false keeps the activity hidden on test channels */
  examine_status: number;
  /** 1 on, 0 off */
  status: number;
  /** 1 = the entry shows, locked, from three days before the start; 0 = not before the start */
  pre_show: number;
  /** window that lists the activity as a tab: one digit, 1 to 9 (2 is the welfare group); -1 = outside the windows */
  group: number;
  /** banner picture under images/activity/ for the preview pop-up; empty = no page there. Any running activity with a banner makes the pop-up open once per run */
  bg: string;
  /** ascending order of the home buttons and of the tabs in a group */
  sort: number;
  /** true = a button in the horizontal strip of the home screen whatever the group; false = by group */
  showType: number;
  /** caption of the tab */
  title: string;
  /** page order in the preview pop-up, ascending; a number written as text */
  bg_sort: string;
}

/** One goal, task or reward inside an activity. Wanted per activity: 3 seven rows, one per login day; 2 and 101 goals for days 1 to 7 in tabs 1 to 3, with ids below 5000; 38 draw tasks (stage 1) and exactly one daily reward (another stage); 36 and 106 tasks; 107 to 110 battle-pass tasks; besides these the level red envelopes. */
export interface ActivitiesContentConfig {
  /** content id, as the server lists it; below 5000 for activities 2 and 101, whose sorting relies on it */
  id: number;
  /** activities 2 and 101: day, 1 to 7; activity 38: 1 = draw task, any other value = the daily reward; activities 107 to 110: 1 = daily task, any other value = weekly task */
  stage: number;
  /** activity 38 draw tasks: two parts joined by _, the second a PointsConfig id to clear; level red envelopes: the player level as a number, e.g. 40; else empty */
  condition_num: string;
  /** ShopItemConfig ids joined by |; exactly one id for the draw tasks of activity 38; login days and the one-yuan rush show only the first */
  reward_item_ids: string;
  /** counts joined by |, as many as reward_item_ids */
  reward_item_num: string;
  /** caption of the day or envelope, or text of the task */
  remark: string;
  /** activity the row belongs to (ActivitiesConfig id) */
  activities_id: number;
  /** activities 2 and 101: task tab within the day, 1 to 3; else 0 */
  tab_sort: number;
  /** FunctionConfig id that the go button leads to; -1 = no go button (activity 106 always needs a function) */
  goto_window: number;
  /** rows 404 to 406: yuan to recharge that day, above 0; level red envelopes: worth in yuan; battle-pass tasks: experience gained; else the goal amount */
  process: number;
}

/** One rule text of the rule dialog; the ids are the members of the enumeration RuleExplain, 1 to 33, and all need a row. */
export interface IllustrationConfig {
  /** rule id, 1 to 33 */
  id: number;
  /** the rules as rich text of several lines; colours as <color=#ff0000>…</c> */
  eventDesc: string;
}

/** A reward for watching a film; the rows are read and sorted by id, but no screen shows them, so a table with its header alone is enough. */
export interface MovieConfig {
  /** row id */
  id: number;
}

/** One function of the game: when it unlocks and where it is found. Besides the fixed rows in `rows` there is one row for each hall tab (ui_id Group, Disciple, GoldUnion, Copy, Bag), for each play mode of the copy hub (named by function_id of PlayWayConfig), for each activity (see activity_id), for UIChitchat (gate of the chat), and for UIRedEnvelopeView, UIPreviewFunction and UITask, which only a jump to their row opens. */
export interface FunctionConfig {
  /** function id; a number space of its own, apart from activity ids; named by sourse, goto_window and function_id columns of other tables */
  id: number;
  /** where the function lives: the exact name of a screen in UIID (UIMarket), or of a hall tab in HallUIID (Group home city, Disciple, GoldUnion campaign, Copy, Bag), or 0 for nowhere. When several rows name the same screen or tab, the first in table order decides for every opening that does not come from a row of its own, so give them the same levels. Never name UIHall, UILoading, UIRewardTip, UIAwait, UIHint, TipsUI, UITipsBase or another common dialog: they must open at any time */
  ui_id: string;
  /** player level that unlocks it, a PlayerLevelConfig id; -1 closes it for everybody; 0 or 1 for the tab Group, which must be open at login */
  player_level: number;
  /** ActivitiesConfig id of the activity whose entry this is, -1 for none (not 0); one row per activity, as the last one wins. Needed for all tabs of the activity window (3, 8, 9, 11, 14, 20 to 25, 28, 29, 39, 40, 105, 106; ui_id UIActivityMainView where `rows` says nothing else) and for the screens that only their home button opens: 12 UIZeroDollarsBuy, 26 UIOnlineRewardsView, 36 UIOneYuanRush, 42 and 43 UIRechargeRank, 44 UILuckLotteryView, 101 UIsevenDayCarnivalMainView, 103 UIEmperorattackView, 107 to 110 UIMarchingOrderView, 113 and 115 UIEmperorView, 114 UIID_BUY_PET, 116 UIBuyPartnerView */
  activity_id: number;
  /** red dot of the entry: a name from redDotType; empty for none */
  redKey: string;
  /** number handed to the target, as text; convert it before comparing; empty for none. A page or tab number; for UIActivityMainView the group digit followed by the activity id (28, 1105); the activity id for UIsevenDayCarnivalMainView (2, 101), UIMarchingOrderView, UIEmperorView, UIID_BUY_PET and UIBuyPartnerView; 206 or 207 for UIRechargeRank (activities 42 and 43). For Group, UIArchitectureUpView and UIBuildView a building: a jump to 101 to 117 shows it in the home city instead of opening the screen */
  arguments: string;
  /** VIP level that opens it whatever the player level; -1 = VIP does not open it (the usual value, and the one for hall tabs); 0 would open it to everybody. Hall tabs and the copy hub need player level and VIP level both */
  vip_level: number;
  /** picture under images/icon/function/; -1 for none */
  icon: string;
  /** name in jump lists and in the list of what a level unlocks */
  name: string;
  /** description in jump lists */
  desc: string;
  /** player level from which the entry shows on the home screen; 0 from the start, -1 never. With vip_level -1 or 0 the entry is also unlocked as soon as it shows, so use player_level here */
  visiable_level: number;
  /** name of the function's own button in the home city panel; empty for none (the usual value); btn_TopUp and btn_cbhd are never switched by the panel */
  nodeName: string;
  /** glow over the home button: a skeleton in the effects folder activity/ with the animation play; empty for none */
  shine: string;
  /** campaign point that must be reached, a PointsConfig id; 0 for none */
  point_id: number;
}

/** Price tiers of one kind of stamina or daily count that the player can buy. Rows 2, 3, 5, 6 and 8 must exist. */
export interface CountPriceConfig {
  /** kind of stamina or count */
  id: number;
  /** last purchase number of the day in each tier, rising, joined by | */
  section: string;
  /** one number per tier, joined by |, as many as section. They add up: a purchase in the third tier costs the first three together, so 10|10|20 gives prices of 10, 20 and 40 */
  item_num: string;
}

/** One pool of disciple recruitment; exactly the rows 1 and 2. */
export interface LotteryPoolConfig {
  /** 1 normal pool (token 70001), 2 high pool (token 70002) */
  id: number;
  /** jade price of one missing token */
  cost_diamond_num: number;
  /** draws within which a good result is certain, above 0; read for the high pool, which shows this number less the draws made */
  type_floor_num: number;
}

/** One city affair, a small event that waits in the home city or at a city of the campaign map. */
export interface AffairsConfig {
  /** affair id; also the name of its button */
  id: number;
  /** 1 treasure box, 2 choice between two options, 3 dispatch of disciples, 4 purchase at a discount; the icon is the sprite cnsj_<type> */
  type: number;
  /** place of the icon on the home map: x and y joined by | */
  point: string;
  /** ChapterEventConfig row with its texts; must exist */
  event_id: number;
  /** types 1 and 4: ids of the rewards or goods joined by |; else empty */
  item_ids1: string;
  /** counts joined by |, as many as item_ids1 */
  item_nums1: string;
  /** one goods id: type 2 cost of option one, type 4 currency of the price */
  cost_ids1: number;
  /** type 2 cost of option one, 0 = free; type 4 the price; never negative */
  cost_nums1: number;
  /** one goods id: type 2 cost of option two, type 4 currency of the price before the discount */
  cost_ids2: number;
  /** type 2 cost of option two, 0 = free; type 4 the price before the discount */
  cost_nums2: number;
  /** type 3: recommendation text */
  emp_content: string;
  /** type 3: number of seats, 1 to 5, never more; else 0 */
  emp_num: number;
  /** type 3: exactly five numbers joined by |: camp 1 to 4, troop type 1 to 4, quality 1 to 6, sex 1 or 2, least combat power; 0 = no condition; each is met by any one seated disciple */
  emp_conditions: string;
  /** affairs of the campaign map: fief building id 1 to 10, the buildId of a CityConfig row; affairs of the home city: 0 */
  location: number;
}

/** One product paid with real money; every purchase names its product by this id alone. Needed: the rows below, four rows of type 4, one row of type 3 for each battle pass, and one product for each paid pack of RechargeGiftConfig, TimePackConfig and the unit packs. */
export interface RechargeConfig {
  /** Product id. Type 1: from 1 upward without gaps, since id - 1 is the place in the list of VIP levels (value2 of DispersionConfig 15) that opens the products. Other types: the fixed ids below or any free id. */
  id: number;
  /** 1 product of the recharge screen, listed in table order (the server's product list has the same order); 3 premium track of a battle pass; 4 tier of the first top-up: exactly four rows, in the order 10, 30, 68 and 128 yuan; 0 every other offer. */
  type: number;
  /** What the product belongs to. Type 3: the battle pass's activity, 107 to 110. Products 46 and 47: the RechargeGiftConfig row of their daily gift. Unit packs: the activity, 113 to 116. 0 otherwise. */
  config_id: number;
  /** Name; also the description on the payment order. */
  name: string;
  /** Product id in the platform's store. */
  commodity_id: string;
  /** Price in whole yuan; also the most pay tokens that can be spent on it. */
  price: number;
  /** Type 1: picture of the bundle Pay, folder vipPay/; empty otherwise. */
  icon: string;
  /** Items that the product grants, ids joined by |. */
  first_charge_item_id: string;
  /** Their amounts joined by |, as many as first_charge_item_id. Type 1: one number only, shown as the amount of jade. */
  first_charge_item_count: string;
  /** Higher price shown as 原价, in whole yuan, for packs and funds; equal to price where no discount is shown. */
  original_price: number;
}

/** One gift pack: the daily one-yuan gift (type 1), the daily gift of an unlimited-resources tier, or a weekly or monthly pack. */
export interface RechargeGiftConfig {
  /** Pack id; weekly and monthly packs are listed by the server by this id. */
  id: number;
  /** 1 = daily one-yuan gift: exactly four rows, first the free box, then the three paid packs. Any other number groups the other packs (e.g. 2 unlimited resources, 3 weekly, 4 monthly). */
  type: number;
  /** Number within the type, sent with a claim, 1 to 127. Type 1: 1 for the free box and 2, 3, 4 for the packs. */
  sort: number;
  /** RechargeConfig product that buys the pack; 0 = free. */
  recharge_id: number;
  /** Contents, item ids joined by |; the first item also describes an unlimited-resources tier. */
  item_id: string;
  /** Their amounts joined by |, as many as item_id. */
  item_num: string;
}

/** Reward of one day of a first top-up tier: exactly three rows for each of the four tiers, in table order day 1, day 2, day 3. */
export interface RechargeRewardsConfig {
  /** Row id. */
  id: number;
  /** The tier: id of its RechargeConfig row of type 4. */
  type: number;
  /** Rewards, item ids joined by |. */
  item_id: string;
  /** Their amounts joined by |, as many as item_id. */
  item_num: string;
}

/** A jade top-up. No code reads a row; the table must exist and may be empty. */
export interface DiamondRechargeConfig {
  /** row id */
  id: number;
}

/** A robot opponent of the escort. No code reads a row; the table must exist and may be empty. */
export interface DefendRobotConfig {
  /** row id */
  id: number;
}

/** One grade of an escort cart; exactly five rows, ids 1 to 5 in this order, since grade n is taken as the n-th row. */
export interface DefendConfig {
  /** grade, 1 to 5 */
  id: number;
  /** name of the grade in the log */
  name: string;
  /** jade price of one refresh while the cart has this grade */
  refresh_num: number;
  /** next grade, id + 1; -1 on grade 5 */
  next: number;
}

/** One buff that can be in force during a life story. */
export interface BuffConfig {
  /** buff id, above 0 */
  id: number;
  /** picture name under images/icon/buff/ */
  icon: string;
  /** description, rich text */
  dec: string;
}

/** One prize of a draw pool; the rows of one drop_id are shown in table order. */
export interface DropCellConfig {
  /** row id */
  id: number;
  /** the pool's prize list, named by GodLotteryPoolConfig.drop_id; several rows share it; always a number, since 1 and "1" are different groups */
  drop_id: number;
  /** the prize, a ShopItemConfig id */
  shop_item_id: number;
  /** how many, 1 or more */
  shop_item_num: number;
}

/** One step of the new-player guide for one main-line task; the rows of a task in table order are its steps, and an already completed task starts at its last row. */
export interface TaskGuideConfig {
  /** row id, unique over all tasks */
  id: number;
  /** TaskConfig id of a main-line step (type 0); a number, never a text, since rows are grouped by the exact value */
  taskId: number;
  /** screen that holds the target: member name of UIID, for example UIHall; the screen must be open or be opened by the step before */
  uiName: string;
  /** path to the node to tap, joined by |: node names, each searched below the one before; after a list node a number is a child index from 0, for example tasklist|0|btn */
  uiComponent: string;
  /** shift of hole and pointer, x and y joined by |; empty keeps the shift of the step before */
  offset: string;
  /** test that passes the step over: skipFunc38 (building 102 has at least arg2 workers) or empty */
  skipFunc: string;
  /** argument of skipFunc, 0 without one */
  arg2: number;
  /** test after the tap, empty = passes and goes on; a failed test closes the guide: check3 (10 of item 70002 in the bag), check4 (disciple screen not open), check19 (the next campaign event is not a battle that is already reached), check38 (grain for the shown recruiting cost), check59 (items for the mount's next level), check72 (line-up loaded); check14, check48 and checkFalse always close */
  checkFunc: string;
  /** argument of checkFunc; no test uses it, leave empty */
  arg1: string;
  /** 2 = a tap beside the target closes the guide, any other value = such a tap does nothing */
  type: number;
  /** what is said beside the hand; without it 点击任务 */
  tip?: string;
}

/** One income tier of the reward-the-army show; exactly four rows with rising rate, captioned 军无士气, 中规中矩, 火爆异常 and 盛况空前; the last one reached counts. */
export interface MarketingRevenueConfig {
  /** tier, 1 to 4 */
  id: number;
  /** the tier is reached when the income of the show is above rate x income per second; so a number of seconds of income, rising from row to row, the first low enough to be reached always */
  rate: number;
  /** range of the effect points that end the show: lowest and highest whole number joined by | (the bar is full at 100) */
  score: string;
  /** VIP level that unlocks the tier; read in the last row only */
  vip_level: number;
}

/** One disciple that can be wished for in recruitment, listed in table order; at least one of each camp 1 to 4; the first row is shown while no wish is chosen. */
export interface LotteryWish {
  /** wish id, from 1 (0 means no wish) */
  id: number;
  /** wish points that a redemption needs, above 0; 150 is shown while no wish is chosen */
  cost: number;
  /** the disciple: an EmployeeConfig id that is also a ShopItemConfig id of type 2 */
  item_id: number;
}

/** every table by its name */
export interface Tables {
  SelectShopItemConfig: SelectShopItemConfig;
  EmployeeJobConfig: EmployeeJobConfig;
  ChapterConfig: ChapterConfig;
  PointsConfig: PointsConfig;
  PointChallengeConfig: PointChallengeConfig;
  StringConfig: StringConfig;
  PetConfig: PetConfig;
  PetRandomConfig: PetRandomConfig;
  PetStarConfig: PetStarConfig;
  OnlineRewardConfig: OnlineRewardConfig;
  CityConfig: CityConfig;
  MailConfig: MailConfig;
  LuckDateConfig: LuckDateConfig;
  TimePackConfig: TimePackConfig;
  BattlePassConfig: BattlePassConfig;
  SystemBulletinConfig: SystemBulletinConfig;
  GuideStepConfig: GuideStepConfig;
  GuideConfig: GuideConfig;
  EffectConfig: EffectConfig;
  LuckRewardConfig: LuckRewardConfig;
  GodLotteryPoolConfig: GodLotteryPoolConfig;
  PlayPreviewConfig: PlayPreviewConfig;
  PlayWayConfig: PlayWayConfig;
  ShopItemConfig: ShopItemConfig;
  EmployeeConfig: EmployeeConfig;
  EmployeeRelationConfig: EmployeeRelationConfig;
  EmployeeRelationLevelConfig: EmployeeRelationLevelConfig;
  EmployeeUpgradeConfig: EmployeeUpgradeConfig;
  EmployeeHeartConfig: EmployeeHeartConfig;
  EmployeeHeartBookConfig: EmployeeHeartBookConfig;
  EmployeeGiftConfig: EmployeeGiftConfig;
  EmployeeGiftFavorConfig: EmployeeGiftFavorConfig;
  EmployeeStarConfig: EmployeeStarConfig;
  EmployeeQualityConfig: EmployeeQualityConfig;
  EmployeeLevelConfig: EmployeeLevelConfig;
  WeaponConfig: WeaponConfig;
  WeaponUpgradeConfig: WeaponUpgradeConfig;
  WeaponRelationConfig: WeaponRelationConfig;
  WeaponLevelConfig: WeaponLevelConfig;
  WeaponStarConfig: WeaponStarConfig;
  VipLevelConfig: VipLevelConfig;
  IncomMaxConfig: IncomMaxConfig;
  DecorationConfig: DecorationConfig;
  MobilityConfig: MobilityConfig;
  CharacterOptionConfig: CharacterOptionConfig;
  CharacterGrandConfig: CharacterGrandConfig;
  CharacterConfig: CharacterConfig;
  CharacterLifeConfig: CharacterLifeConfig;
  CharacterEventConfig: CharacterEventConfig;
  ShopTypeConfig: ShopTypeConfig;
  ShopConfig: ShopConfig;
  ChapterEventConfig: ChapterEventConfig;
  TaskRewardConfig: TaskRewardConfig;
  TaskConfig: TaskConfig;
  SignRewardConfig: SignRewardConfig;
  RankTypeConfig: RankTypeConfig;
  RankRewardConfig: RankRewardConfig;
  RankGroupConfig: RankGroupConfig;
  NpcConfig: NpcConfig;
  NpcEmployeeConfig: NpcEmployeeConfig;
  RandomNameConfig: RandomNameConfig;
  ModuleConfig: ModuleConfig;
  DispersionConfig: DispersionConfig;
  FreeBuyConfig: FreeBuyConfig;
  ConsortiaPosition: ConsortiaPosition;
  ConsortiaLevel: ConsortiaLevel;
  ConsortiaSkillConfig: ConsortiaSkillConfig;
  ConsortiaSkillLevelConfig: ConsortiaSkillLevelConfig;
  ConsortiaPointConfig: ConsortiaPointConfig;
  ConsortiaDonate: ConsortiaDonate;
  ConsortiaBossConfig: ConsortiaBossConfig;
  EmojiConfig: EmojiConfig;
  DragonPlaceConfig: DragonPlaceConfig;
  DragonMapConfig: DragonMapConfig;
  RankActivityTypeConfig: RankActivityTypeConfig;
  PlayerLevelConfig: PlayerLevelConfig;
  LevelRewardConfig: LevelRewardConfig;
  ContendConfig: ContendConfig;
  ContendRankConfig: ContendRankConfig;
  SkillConfig: SkillConfig;
  SkillConsumeConfig: SkillConsumeConfig;
  FightSkillTemplateConfig: FightSkillTemplateConfig;
  FightBuffConfig: FightBuffConfig;
  BuildingConfig: BuildingConfig;
  BuildingLevelConfig: BuildingLevelConfig;
  PlotConfig: PlotConfig;
  PlotMinigameConfig: PlotMinigameConfig;
  PlotDialogueConfig: PlotDialogueConfig;
  PlotAlternativeConfig: PlotAlternativeConfig;
  PartyConfig: PartyConfig;
  PartyRedConfig: PartyRedConfig;
  PartyGiftConfig: PartyGiftConfig;
  PartnerDecorationConfig: PartnerDecorationConfig;
  PartnerConfig: PartnerConfig;
  PartnerRelationConfig: PartnerRelationConfig;
  PartnerGiftConfig: PartnerGiftConfig;
  ChildrenConfig: ChildrenConfig;
  ChildrenSlot: ChildrenSlot;
  ChildrenDropConfig: ChildrenDropConfig;
  ChildrenLearnConfig: ChildrenLearnConfig;
  PartnerPositionConfig: PartnerPositionConfig;
  PartnerEventConfig: PartnerEventConfig;
  RedDotConfig: RedDotConfig;
  ActivitiesConfig: ActivitiesConfig;
  ActivitiesContentConfig: ActivitiesContentConfig;
  IllustrationConfig: IllustrationConfig;
  MovieConfig: MovieConfig;
  FunctionConfig: FunctionConfig;
  CountPriceConfig: CountPriceConfig;
  LotteryPoolConfig: LotteryPoolConfig;
  AffairsConfig: AffairsConfig;
  RechargeConfig: RechargeConfig;
  RechargeGiftConfig: RechargeGiftConfig;
  RechargeRewardsConfig: RechargeRewardsConfig;
  DiamondRechargeConfig: DiamondRechargeConfig;
  DefendRobotConfig: DefendRobotConfig;
  DefendConfig: DefendConfig;
  BuffConfig: BuffConfig;
  DropCellConfig: DropCellConfig;
  TaskGuideConfig: TaskGuideConfig;
  MarketingRevenueConfig: MarketingRevenueConfig;
  LotteryWish: LotteryWish;
}

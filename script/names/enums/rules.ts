// Numbers and words of rules that no table holds: the server keeps them, and screens tell of them.

/** in jade: another name or flag for a union, the fund of levels, another hour at a mine */
export const UNION_NAME_PRICE = 50,
  GROWTH_FUND_PRICE = 1000,
  MINE_HOUR_PRICE = 100,
  /** and the VIP levels that they ask for */
  UNION_NAME_VIP = 2,
  GROWTH_FUND_VIP = 8;

/** grain: the n-th worker of a building asks for n times so much */
export const WAGE = 50;
/** the esteem that a reward for the army takes */
export const ARMY_REWARD_PRICE = 100;
/** points of stamina that an attack on a mine takes */
export const MINE_ATTACK_PRICE = 10;
/** how often a team's time at a mine is made longer */
export const MINE_EXTENSIONS = 4;
/** talismans of the drill ground that each day brings; every period takes one */
export const TALISMANS_A_DAY = 6;
/** as long an absence is paid for */
export const HOURS_AWAY = 12;

/** how many a player can have of them: letters, people whom he doesn't hear, generals who help at others' mines, disciples on
 *  the drill ground, adventures that he keeps for later */
export const MOST_MAILS = 30,
  MOST_BLOCKED = 50,
  MOST_HELPERS = 5,
  MOST_TRAINEES = 3,
  MOST_ADVENTURES = 20;

/** no cart of an escort is intercepted more often */
export const MOST_INTERCEPTIONS = 2;
/** a boss lives so many times as long as his row says */
export const LIVES_OF_BOSS = 10;
/** floors of the tower that a reset leads down */
export const FLOORS_OF_RESET = 10;
/** steps of a treasure within a grade; the next one breaks through to the next grade */
export const STEPS_OF_TREASURE = 10;

/** letters of a union's texts */
export const LONGEST_UNION_NOTICE = 60,
  LONGEST_UNION_CONTACT = 20,
  LONGEST_UNION_DECLARATION = 25;
/** letters of a player's name, and of his sect's without the ending, which is one of these */
export const LONGEST_NAME = 6,
  LONGEST_SECT_STEM = 5,
  SECT_ENDINGS = [...'宗门帮派教殿阁谷峰观'];

// Who knows the game gets done in a hurry what he would at leisure.
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { canvas } from '@script/screens/canvas';
import { pass, withQuickFingers } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test } from 'vitest';
import { until } from '../local';
import { argsOf, BEFORE } from './args';
import type { Name } from './known';
import { seen } from './look';
import { begin, open, restore } from './stage';

/** seconds a tap */
const LEISURE = 1.6,
  HURRY = 0.45,
  /** once more in the same place */
  AGAIN = undefined;

/** the end of a button's path, and which of several */
type Aim = [path: string, place?: number] | typeof AGAIN;
/**
 * Each row is one test: a screen, then its taps in order. AGAIN presses the point of the tap
 * before it, so a row has to begin with a real aim.
 */
const ERRANDS: [screen: Name, ...aims: Aim[]][] = [
  ['UIbazaarView', ['buyBtn', 0], ['buyBtn', 1], ['buyBtn', 2]],
  ['UIMail', ['MailItem'], ['takeBtn'], ['MailItem', 1], ['deleteBtn']],
  ['UIFriend', ['(row)/gift', 0], ['(row)/gift', 1]],
  ['UIUnionDonateView', ['coins/node/donateBtn'], AGAIN, ['jade/node/donateBtn']],
  ['UIRewardBeautyView', ['rewardBeautyItem/btn'], AGAIN, AGAIN, AGAIN],
  ['UISkillUpLevelView', ['upgradeBtn'], AGAIN, AGAIN, AGAIN],
  ['UITreasureRoom', ['oneBtn'], AGAIN, AGAIN, AGAIN],
  ['UIPetUp', ['levelUpBtn'], AGAIN, AGAIN, AGAIN],
  ['UIUnionTechnologyView', ['upBtn'], AGAIN, AGAIN, AGAIN],
  ['UITalentView', ['raise', 0], ['raise', 1], ['raise', 2], AGAIN],
  ['UIRecruitLaborView', ['recruitBtn'], AGAIN],
  ['UIConversionView', ['exchange'], AGAIN, AGAIN],
  ['UIGeneralsUpStarView', ['upStarBtn'], AGAIN, AGAIN],
];

/** how many deeds he gets done */
async function run(aims: Aim[], pace: number) {
  const { onDeed } = Request;
  // Kept outside the loop, because AGAIN looks for no button: it presses the last point, whatever
  // lies there by now.
  let deeds = 0,
    place: [number, number] = [0, 0];
  Request.onDeed = () => void deeds++;
  await withQuickFingers(async () => {
    for (const aim of aims) {
      if (aim) {
        // Sought only when its turn comes, as an earlier tap may have brought it. A trailing # and
        // number is dropped before the ends are compared, so ['MailItem', 1] means the second
        // match.
        const [path, at = 0] = aim,
          button = await until(
            () => [...seen(canvas)].filter(([it]) => it.replace(/#\d+$/, '').endsWith(path))[at]?.[1],
            path,
          );
        // The middle of the button wherever its anchor is: an anchor of 0 adds half the width, one
        // of 0.5 adds nothing.
        place = button.toScene(button.w * (0.5 - button.ax), button.h * (0.5 - button.ay)) as typeof place;
      }
      canvas.scene!.touch('down', ...place);
      await pass(0.05, 0.05);
      canvas.scene!.touch('up', ...place);
      // The press has used 0.05 of the pace, so in a hurry 0.4 is left.
      await pass(pace - 0.05, 0.05);
    }
  });
  Request.onDeed = onDeed;
  return deeds;
}

beforeAll(begin);
test.for(ERRANDS)('%s', async ([name, ...aims]) => {
  const done: number[] = [];
  for (const pace of [LEISURE, HURRY]) {
    // Both paces start from the same state; otherwise the second run would find what the first has
    // used up.
    await restore(BEFORE[name]);
    await open(UIID.UIHall, undefined);
    await open(UIID[name], await argsOf(UIID[name]));
    await pass(0.5, 0.1);
    done.push(await run(aims, pace));
    uiManager.closeAll();
  }
  // Without this, two runs that did nothing would agree, 0 with 0, and pass.
  expect(done[0]).toBeGreaterThan(0);
  expect(done[1]).toBe(done[0]);
});

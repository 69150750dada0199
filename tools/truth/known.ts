/*
 * Decides which screens get judged and which differences are excused. The numeric keys of the
 * screen table become names through the enum, and a name stays if it is not below the hall, falls
 * to the asked part and has no entry among those set apart. Parts go by position in the whole
 * table, counted before anything is dropped: part 1 of 4 takes positions 1, 5, 9, so a screen set
 * apart at 5 shortens that part and shifts no other. The list of those set apart is initialised
 * after the function that reads it, so nothing may call that function while this module is still
 * loading.
 */
import { UIID } from '@script/names/UIID';
import { UICF } from '@script/screens/UICF';
import type { Event } from './cases';

/**
 * Only the member names of the enum, without its numbers, so the type checker rejects an entry
 * below whose screen has been renamed or removed.
 */
export type Name = keyof typeof UIID;
/**
 * A screen without an entry gives undefined, which readers take as no exception. A reason must not
 * be an empty string: that counts as no entry too, and the screen would be looked at again.
 */
export type Named<Value> = Partial<Record<Name, Value>>;

/** The screens that are looked at, from the hall on; of several files that share the work each has its part. */
export const screensOf = (part = 0, parts = 1) =>
  Object.keys(UICF)
    .map(id => UIID[+id] as Name)
    .filter((name, i) => UIID[name] >= UIID.UIHall && i % parts === part && !apart[name]);
/** not looked at, and why */
const apart: Named<string> = {
  UINotice: 'belongs to the login',
  UILoading: 'leaves by itself',
  UIEvolutionPet: 'a panel of another screen',
  UIPetRoomView: 'a panel of another screen',
  UIPetLevel: 'a panel of another screen',
  UISignInActivity: 'a panel of another screen',
  UILotteryView: 'a panel of another screen',
  UIUserNotice: 'only a text, which appears line by line',
  UIPowerChange: 'leaves by itself',
  UIID_BUY_PET: 'the same as UIEmperorView, in another week',
  UIBuyPartnerView: 'the same as UIEmperorView, in another week',
  UILifeEvaluationView: 'tells once how a life has ended',
  UIChoseHongYan: 'only for who has met nobody yet',
  UILifeCourseView: 'opens only after a life has been lived',
  UIFastUserItemView: 'leaves by itself',
  UIAgeLimit: 'only a text',
  UIGuide: 'points at something on another screen',
  UIMoneySpeedTip: 'leaves by itself',
  UIFighting: 'goes on by itself',
  UIEvolutionarySpiritBeast: 'a game that goes on by itself',
  UIJigsawPuzzle: 'a game that goes on by itself',
  UIFightAnimeView: 'leads on to the fight by itself',
  UIPlotAlternative: 'is a part of a story that is being told',
  UISummonsUI: 'leaves by itself',
};

/** what differs on purpose, by a part of its path, and why */
export const onPurpose: Named<Record<string, string>> = {
  UIHall: {
    '/firstCharge': 'two pictures take turns',
    '/EarningsView': 'coins fly up now and then',
    '/heaven': 'is there only while it is in view',
    '/points/city#': 'the cities of the land come one by one',
    '/ChallengeInstance': 'the march lies over its map when the player has set out',
  },
  UIUnionMainView: { '/guests': 'who stands there says what was said last' },
  UIFriend: { '/strangers': 'other strangers are met each time' },
  UILuckLotteryView: { '/list_reward': 'the prizes drift by' },
  UIChitchat: { '/pages': 'others go on talking' },
  UIPetAndEquipParticulars: { '/panel': 'shows what another lord had when he was looked at' },
  UIDartView: { '/runNode': 'others set out all the time' },
  UIDisciplePreview: { '/': 'shows whom another lord had when he was looked at' },
  UIPlayerParticulars: { '/': 'shows whom another lord had when he was looked at' },
  UIMartialArtsView: { '/homecoming': 'tells once what a training has brought' },
  UIDiscipleInfo: { '/stage/leftBtn': 'he pages in the order in which he began' },
  WeddingBookView: { '/date': 'the day on which it was opened' },
  UISummonsView: { '/body/stage/lines': 'she says something else each time' },
};

/** Screens that don't tell the truth yet, and after what. What is mended leaves the list. */
export const stillFalse: Named<Event[]> = {};

import type { UIID } from '@script/names/UIID';
import type { Event } from './cases';

type Named<Value> = Partial<Record<keyof typeof UIID, Value>>;

/** not looked at, and why */
export const apart: Named<string> = {
  UINotice: 'belongs to the login',
  UILoading: 'leaves by itself',
  UIEvolutionPet: 'a panel of another screen',
  UIPetRoomView: 'a panel of another screen',
  UIPetLevel: 'a panel of another screen',
  UISignInActivity: 'a panel of another screen',
  UILotteryView: 'a panel of another screen',
  UIUserNotice: 'only a text, which appears line by line',
  UIPowerChange: 'leaves by itself',
  UIGuide: 'points at something on another screen',
};

/** Screens that don't tell the truth yet, and after what. What is mended leaves the list. */
export const stillFalse: Named<Event[]> = {};

// What the player looks at just now, for what runs or falls over all screens.
import type { Node } from '@engine';
import { canvas } from './canvas';
import { UIShowTypes, UIView } from './UIView';

const seen = () => canvas.children.filter(screen => screen.opacity),
  isPage = (screen: Node) =>
    screen.name !== 'UIHall' && screen.get(UIView)?.showType === UIShowTypes.UISingle;

/** the title of the page in front */
export const titleBar = () =>
  seen()
    .flatMap(screen => screen.find('titlebar') ?? [])
    .filter(({ shown, concealed }) => shown && !concealed)
    .at(-1);
/** A page without a title is a show, or a fight. */
export const isShowSeen = () => !titleBar() && seen().some(isPage);
/** The player reads a window, or something that wants all his attention. */
export const isAbsorbed = () =>
  seen()
    .flatMap(screen => screen.get(UIView) ?? [])
    .some(({ holds, showType }) => holds || showType === UIShowTypes.UIAddition);

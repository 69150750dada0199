import { appear, assets, endRehearsal, rehearse, soon } from '@engine';
import { attempt } from '@engine/fault';
import { arrive, arriveSlowly } from '@kit';
import { activityTimes } from '../data/home/activityTimes';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { AppConst } from '../names/AppConst';
import { UILayer } from '../names/enums';
import { UIID } from '../names/UIID';
import { Request } from '../network/Request';
import { G_Audio } from '../res/G_Audio';
import { canvas } from './canvas';
import { interfaceWhetherCanOpen, refusalOfScreen } from './gate';
import { clearNotch } from './notch';
import { TipsMgr } from './TipsMgr';
import type { ArgsOf, ScreenEntry } from './UICF';
import { swallow, UIShowTypes, UIView } from './UIView';

/** closed screens that stay ready for the next time */
const MAX_CACHECOUNT = 3,
  /** screens up to this one belong to the login, before there is a player who could have unlocked anything */
  LAST_OF_LOGIN = UIID.UICutscenes,
  ABOVE_HALL = 3,
  /** seconds for which nobody has seen what he taps through */
  PASSING = 0.1;

/** told to a player who asks for a part of the game that doesn't come */
export const MISSING = '此处未能打开，请检查网络后再试';

const isGuide = (uiId: UIID) => uiId === UIID.UIGuide || uiId === UIID.UIGuideFrame;
/** Short notes of what has changed, which lie over everything and are in nobody's way. */
export const NOTES = [UIID.UIPowerChange, UIID.UIMoneySpeedTip] as const;
const isNote = (uiId: UIID) => (NOTES as readonly UIID[]).includes(uiId);

type Progress = (done: number, total: number) => void;
/** what comes after the id: nothing may be left out that the screen needs */
export type Told<Args> = undefined extends Args
  ? [uiArgs?: Args, onProgress?: Progress, functionId?: number]
  : [uiArgs: Args, onProgress?: Progress, functionId?: number];
interface Wish {
  uiId: UIID;
  uiArgs?: unknown;
  onProgress?: Progress;
  /** it opens by itself */
  isUnasked?: boolean;
  /** until it is seen the player goes on with what he does */
  isPatient?: boolean;
}
interface Entry extends Wish {
  /** none while its prefab loads */
  uiView?: UIView;
  /** closed, perhaps before its prefab was there */
  isClose: boolean;
  /** it was asked for again before its prefab was there */
  again: unknown[];
  /** open, but not seen before it is whole */
  isComing?: boolean;
  /** it is seen now, or won't be */
  arrive?: () => void;
}

const isOnItsWay = ({ uiView, isComing }: Entry) => !uiView || !!isComing;

/** Opens and closes every screen of the game. */
export class UIManager {
  private UIConf: Partial<Record<UIID, ScreenEntry>> = {};
  /** the open screens, the top one last */
  private UIStack: Entry[] = [];
  private UICache = new Map<UIID, UIView>();
  /** what a screen asks for while it opens waits here */
  private UIOpenQueue: Wish[] = [];
  private UICloseQueue: (UIView | UIID)[] = [];
  private isOpening = false;
  /** many close at once: what they ask for on their way out is dropped */
  private isClearing = false;

  // observers of every screen
  uiOpenBeforeDelegate: ((opened: UIID, below: UIID | 0) => void) | null = null;
  uiOpenDelegate: ((opened: UIID, below: UIID | 0) => void) | null = null;
  uiCloseDelegate: ((closed: UIID) => void) | null = null;
  /** hears of a screen when it is whole, and seen */
  uiWholeDelegate: ((screen: UIView) => void) | null = null;
  /** is told when a screen begins to come, and hears when it is seen, or won't be */
  uiLoadDelegate: ((loading: Promise<unknown>) => void) | null = null;

  initUIConf(screens: Partial<Record<UIID, ScreenEntry>>) {
    this.UIConf = screens;
  }
  setUIConf(uiId: UIID, entry: ScreenEntry) {
    this.UIConf = { ...this.UIConf, [uiId]: entry };
  }

  /** Opens a screen unless it is open, or its function is still locked: `functionId` says by which function it is
   *  opened, where several lead to it. */
  open<Id extends UIID>(uiId: Id, ...[uiArgs, onProgress, functionId]: Told<ArgsOf<Id>>) {
    this.wish({ uiId, uiArgs, onProgress }, functionId);
  }
  /** The same for what nobody has asked for: it comes slowly, and goes only when the player has seen it. Unless a deed of his
   *  has brought it, he touches what is there until then. */
  present<Id extends UIID>(uiId: Id, uiArgs?: ArgsOf<Id>, isPatient = false) {
    this.wish({ uiId, uiArgs, isUnasked: true, isPatient });
  }
  private wish(wish: Wish, functionId?: number) {
    const { uiId } = wish;
    if (uiId > LAST_OF_LOGIN && !interfaceWhetherCanOpen(uiId, functionId)) return;
    if (uiId !== UIID.UIRewardTip) G_Audio.audio.playEffect('open');
    this.UIOpenQueue.push(wish);
    this.next();
  }
  /** Closes a screen at once, the top one if none is given. By its id it is closed also when it is still to open. */
  close(screen: UIView | UIID | undefined = this.getTopUI()) {
    if (typeof screen === 'number')
      this.UIOpenQueue = this.UIOpenQueue.filter(request => request.uiId !== screen);
    if (screen) this.UICloseQueue.push(screen);
    this.next();
  }
  /** The windows over a page; what has come by itself stays until the player has seen it. */
  closeWindowsOf(page: UIView) {
    const above = this.UIStack.slice(1 + this.UIStack.findIndex(({ uiView }) => uiView === page)),
      next = above.findIndex(({ uiView }) => uiView?.showType === UIShowTypes.UISingle),
      windows = above.slice(0, next < 0 ? above.length : next).filter(({ isUnasked }) => !isUnasked);
    for (const { uiId, uiView } of windows.reverse()) this.close(uiView ?? uiId);
  }
  replace<Id extends UIID>(uiId: Id, ...told: Told<ArgsOf<Id>>) {
    this.close();
    this.open(uiId, ...told);
  }
  closeAll() {
    this.clear(this.UIStack, view => this.destroy(view));
  }
  /** Closes a screen with all that lies above it, and opens it anew. Without `reopen` it stays as it is, and only
   *  the others go. The guide's frame and those to `keep` always stay. */
  closeToUI<Id extends UIID>(uiId: Id, uiArgs?: ArgsOf<Id>, reopen = true, keep: UIID[] = []) {
    const index = this.getUIIndex(uiId);
    if (index < 0) return;
    const above = this.UIStack.slice(reopen ? index : index + 1),
      kept = [UIID.UIGuideFrame, ...keep];
    this.clear(above.filter(entry => !kept.includes(entry.uiId)).reverse(), view => this.retire(view));
    if (reopen) {
      G_Audio.audio.playEffect('open');
      this.UIOpenQueue.push({ uiId, uiArgs });
    }
    this.next();
  }

  getUI(uiId: UIID) {
    return this.UIStack.find(entry => entry.uiId === uiId)?.uiView;
  }
  get openScreens() {
    return this.UIStack.flatMap(({ uiView }) => uiView ?? []);
  }
  getTopUI() {
    return this.UIStack.at(-1)?.uiView;
  }
  /** its place on the stack, from 0 at the bottom; -1 for a screen that is not open */
  getUIIndex(uiId: UIID) {
    return this.UIStack.findIndex(entry => entry.uiId === uiId);
  }
  getUIlength() {
    return this.UIStack.length;
  }
  isOpenUI(uiId: UIID) {
    return this.getUIIndex(uiId) >= 0;
  }
  isTopUI(uiId: UIID) {
    return this.UIStack.at(-1)?.uiId === uiId;
  }
  /** What shows itself has to wait: a screen is on its way, or one that the player sees wants all his attention. */
  get isHeld() {
    return this.isComing || this.seen.some(({ uiView }) => uiView?.holds);
  }
  /** a screen is on its way, and the player has opened no other page since */
  get isComing() {
    return this.seen.some(isOnItsWay);
  }
  /** the same, and he goes on with nothing else until he sees it */
  get isAwaited() {
    return this.seen.some(entry => isOnItsWay(entry) && !entry.isPatient);
  }
  /** a pop-up lies over the page */
  get hasWindow() {
    return this.seen.some(({ uiView }) => uiView?.showType === UIShowTypes.UIAddition);
  }
  /** the topmost page and all before it */
  private get seen() {
    const page = this.UIStack.findLastIndex(({ uiView }) => uiView?.showType === UIShowTypes.UISingle);
    return this.UIStack.slice(Math.max(0, page));
  }
  /** whether no other screen, but for those to ignore, lies in front of it */
  checkTopUI(uiId: UIID, ignored: UIID[] = []) {
    const depth = this.getUI(uiId)?.node.z ?? Infinity;
    return !this.UIStack.some(
      entry =>
        entry.uiId !== uiId &&
        !isNote(entry.uiId) &&
        !ignored.includes(entry.uiId) &&
        entry.uiView &&
        entry.uiView.node.z > depth,
    );
  }

  private isCovered({ node }: UIView) {
    return this.UIStack.some(
      ({ uiView }) => uiView && uiView.showType !== UIShowTypes.UIFullScreen && uiView.node.z > node.z,
    );
  }

  /** does what was asked for, closing first */
  private next() {
    while (!this.isOpening && !this.isClearing) {
      const closed = this.UICloseQueue.shift(),
        request = closed ? undefined : this.UIOpenQueue.shift();
      if (closed) this.leave(closed);
      else if (request) this.start(request);
      else return;
    }
  }

  private start(request: Wish) {
    const { uiId, uiArgs } = request,
      open = this.UIStack.find(entry => entry.uiId === uiId);
    if (open?.uiView) return void attempt(open.uiView.onOpenAgain, open.uiView, uiArgs);
    if (open) return void open.again.push(uiArgs);
    endRehearsal();
    const entry: Entry = { ...request, isClose: false, again: [] },
      kept = this.UICache.get(uiId);
    this.uiLoadDelegate?.(new Promise<void>(done => (entry.arrive = done)));
    this.UIStack.push(entry);
    if (kept) this.show(entry, kept);
    else void this.fetch(entry);
  }
  /** Meanwhile others open and close. */
  private async fetch(entry: Entry) {
    const view = await this.build(entry);
    if (view && entry.isClose) this.destroy(view);
    else if (view) this.show(entry, view);
    else if (!entry.isClose) {
      TipsMgr.showTips(MISSING);
      this.take(entry);
    }
  }
  /** Makes the screen from its prefab. Nothing if that fails, or if the screen is no longer wanted. */
  private async build(entry: Wish & { isClose?: boolean }) {
    const { uiId, uiArgs, onProgress } = entry,
      path = this.UIConf[uiId]?.prefab;
    if (!path) return void console.warn(`getOrCreateUI ${uiId} faile, prefab conf not found!`);
    const asset = await soon(assets.load(path, { progress: onProgress })).catch(error => {
      console.warn(`getOrCreateUI loadRes ${uiId} faile, path: ${path} error: ${error}`);
    });
    if (!asset || entry.isClose) return;
    let view: UIView | undefined;
    attempt(() => {
      view = asset.data().get(UIView);
      if (!view) throw new Error(`getOrCreateUI getComponent ${uiId} faile, path: ${path}`);
      view.cacheAsset(asset);
      view.UIid = uiId;
      view.leave = () => this.close(view);
      view.isCovered = () => this.isCovered(view!);
      view.explain = () => this.open(UIID.UICommonRuleExplain, { type: view!.rules! });
      view.prepare();
      view.init(uiArgs);
    }, null);
    return view;
  }
  private show(entry: Entry, view: UIView) {
    this.isOpening = true;
    attempt(this.bringIn, this, entry, view);
    this.isOpening = false;
    for (const args of entry.again) attempt(view.onOpenAgain, view, args);
    this.next();
  }
  private bringIn(entry: Entry, view: UIView) {
    const { uiId, uiArgs } = entry,
      { node } = view,
      isAnswered = Request.fromNow();
    entry.uiView = view;
    this.place(entry, view);
    if (view.showType !== UIShowTypes.UIFullScreen) node.on('swallow', swallow);
    if (uiId === UIID.UIChallengeInstance) this.keep(view);
    // what has changed was told on the page before
    if (view.showType === UIShowTypes.UISingle)
      this.UICloseQueue.push(...NOTES.filter(note => this.getUIIndex(note) < this.getUIIndex(uiId)));
    node.active = true;
    clearNotch(node);
    if (node.parent !== canvas) canvas.add(node);
    if (view.quickClose && !view.shade) void this.lendMask(view);
    console.log('open UIID: ' + UIID[uiId]);
    entry.isComing = true;
    const below = this.UIStack[this.UIStack.indexOf(entry) - 1]?.uiId ?? 0;
    this.uiOpenBeforeDelegate?.(uiId, below);
    EventMgr.raiseEvent(GameEvent.UIPANEL_OPEN, uiId);
    view.isLeaving = false;
    this.begin(view, below, uiArgs);
    if (!entry.isClose) this.reveal(entry, view, isAnswered);
    this.uiOpenDelegate?.(uiId, below);
  }
  private begin(view: UIView, below: UIID | 0, uiArgs?: unknown) {
    attempt(view.onOpen, view, below, uiArgs);
    view.term = view.activity && activityTimes.get(view.activity)?.endTime;
    const isStaying = !!view.node.parent && !this.UICloseQueue.includes(view);
    if (isStaying && view.ask) attempt(view.ask, view);
  }
  /** Opens a page where nobody sees it, until it has its goods and its pictures: it is there at once when the player opens it.
   *  False if something else came in between, and nothing while it is locked. */
  async rehearse(uiId: UIID, isCalm: () => boolean) {
    if (this.UICache.has(uiId)) return true;
    if (refusalOfScreen(uiId) !== undefined) return;
    const view = await this.build({ uiId });
    if (!view) return true;
    const end = () => {
      EventMgr.removeEventListenerByTarget(view);
      this.destroy(view);
    };
    return rehearse(view.node, canvas.scene!.root, {
      begin: () => this.begin(view, 0),
      end,
      isCalm,
      isReady: Request.fromNow(),
    });
  }
  /** What was there stays until the screen is whole. It waits a moment for what it has asked the server, and for a screen
   *  below it that comes too. */
  private reveal(entry: Entry, view: UIView, isAnswered: () => boolean) {
    const isPage = view.showType === UIShowTypes.UISingle,
      below = isPage ? [] : this.UIStack.slice(0, this.UIStack.indexOf(entry)).filter(it => it.isComing),
      isFirst = () => !below.some(it => it.isComing);
    const reveal = () => {
      entry.isComing = view.node.frozen = false;
      entry.arrive?.();
      this.greet(entry, view);
      this.updateUI();
      if (entry.isClose) return;
      attempt(view.onOpenAniOver, view, entry.uiId);
      this.uiWholeDelegate?.(view);
    };
    view.node.frozen = !!entry.isPatient;
    if (view.isLeaving) reveal();
    else appear(view.node, reveal, () => isFirst() && isAnswered());
  }
  private greet({ uiId, isUnasked }: Entry, view: UIView) {
    const { node, isPassing, shade } = view;
    if (isPassing) arrive(node, PASSING);
    else if (isNote(uiId)) return;
    else if (!isUnasked) arrive(node);
    else if (shade) view.emerge();
    else arriveSlowly(node);
  }
  /** darkens what lies behind a screen that has no shade of its own */
  private async lendMask(view: UIView) {
    const { data } = await assets.load(AppConst.commonViewMaskUrl);
    if (view.valid && !view.shade) view.node.add(data());
  }
  /** Above what was open when it was asked for, and below what was asked for since; pop-ups stand above all pages, and the guide
   *  well above what it points at. */
  private place({ uiId }: Entry, { showType, node }: UIView) {
    const index = this.getUIIndex(uiId),
      viewsOf = (entries: Entry[]) =>
        entries.flatMap(({ uiId, uiView }) => (isGuide(uiId) || isNote(uiId) ? [] : (uiView ?? []))),
      before = viewsOf(this.UIStack.slice(0, index)),
      above = Math.max(ABOVE_HALL, ...before.map(({ node }) => node.z)) + 1;
    let depth = showType === UIShowTypes.UIAddition ? Math.max(above, UILayer.Add) : above;
    if (isNote(uiId)) node.z = UILayer.Tips;
    else if (uiId === UIID.UIHall) node.z = 0;
    else node.z = depth + (isGuide(uiId) ? UILayer.Guide : 0);
    for (const { node } of viewsOf(this.UIStack.slice(index + 1)))
      depth = node.z = Math.max(node.z, depth + 1);
  }
  /** of all pages that are whole only the topmost is seen; those below keep their state */
  private updateUI() {
    const pages = this.UIStack.filter(
        ({ uiView, isComing }) => uiView?.showType === UIShowTypes.UISingle && !isComing,
      ),
      top = pages.pop();
    if (top) top.uiView!.node.opacity = 255;
    for (const page of pages) page.uiView!.node.opacity = 0;
  }

  private leave(screen: UIView | UIID) {
    const entry = this.UIStack.find(({ uiId, uiView }) => uiView === screen || uiId === screen),
      view = entry?.uiView,
      top = () => this.UIStack.findLast(({ uiView }) => uiView)?.uiView;
    // asked twice, or too late
    if (!entry) return;
    if (!view) return this.take(entry);
    G_Audio.audio.playEffect('close');
    this.take(entry);
    const below = top();
    this.updateUI();
    const result = this.tellClosed(view);
    if (below && !isNote(entry.uiId) && !view.hasShrunk) arrive(below.node);
    if (below && below === top()) attempt(below.onTop, below, entry.uiId, result);
    this.retire(view);
    this.checkCacheMax();
  }
  private take(entry: Entry) {
    entry.isClose = true;
    entry.arrive?.();
    this.UIStack = this.UIStack.filter(other => other !== entry);
    // whoever waits for its end waits no longer
    if (!entry.uiView) EventMgr.raiseEvent(GameEvent.UIPANEL_CLOSE, entry.uiId);
  }
  private tellClosed(view: UIView) {
    let result: unknown;
    EventMgr.raiseEvent(GameEvent.UIPANEL_CLOSE, view.UIid);
    attempt(() => void (result = view.onClose()), view);
    EventMgr.removeEventListenerByTarget(view);
    this.uiCloseDelegate?.(view.UIid as UIID);
    return result;
  }
  private clear(entries: Entry[], drop: (view: UIView) => void) {
    this.isClearing = true;
    for (const entry of entries) {
      this.take(entry);
      if (!entry.uiView) continue;
      this.tellClosed(entry.uiView);
      drop(entry.uiView);
    }
    this.isClearing = false;
    this.UIOpenQueue = [];
    this.UICloseQueue = [];
    this.updateUI();
  }

  private retire(view: UIView) {
    if (!view.cache) return this.destroy(view);
    this.keep(view);
    view.node.remove();
  }
  private keep(view: UIView) {
    view.cache = true;
    this.UICache.set(view.UIid as UIID, view);
  }
  private destroy(view: UIView) {
    if (this.UICache.get(view.UIid as UIID) === view) this.UICache.delete(view.UIid as UIID);
    view.releaseAssets();
    view.node.destroy();
  }
  /** lets go of the screens that wait for the next time; open ones stay */
  clearCache() {
    for (const view of [...this.UICache.values()]) if (!view.node.parent) this.destroy(view);
  }
  /** one too many goes: the first by its number that is not open */
  private checkCacheMax() {
    if (this.UICache.size <= MAX_CACHECOUNT) return;
    const closed = [...this.UICache].filter(([, { node }]) => !node.parent),
      [, first] = closed.sort(([one], [other]) => one - other)[0] ?? [];
    if (first) this.destroy(first);
  }
}

export const uiManager = new UIManager();
/** for a button that leads to a screen */
export const opens =
  <Id extends UIID>(screen: Id, ...told: Told<ArgsOf<Id>>) =>
  () =>
    uiManager.open(screen, ...told);

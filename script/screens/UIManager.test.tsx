/*
 * Drives the shared uiManager through whole lives of screens and checks what they were told, how
 * they are stacked and what the player sees or touches. Prefabs come from a table that each test
 * may change, so a load can succeed at once, arrive on command or fail. Most screens here are of a
 * class that writes its calls to one story, which makes the order across several screens
 * comparable. Since the manager and the canvas outlive a test, both are put back before the next
 * one, and opening has to settle before its result is read.
 */
import { Asset, assets, clock, comp, Node, prefab, Scene, type Prefab, type PropsOf } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../config/ConfigManager';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { AppConst } from '../names/AppConst';
import { UIID } from '../names/UIID';
import { G_Audio } from '../res/G_Audio';
import { canvas } from './canvas';
import { TipsMgr } from './TipsMgr';
import { UICF } from './UICF';
import { MISSING, uiManager } from './UIManager';
import { UIShowTypes, UIView } from './UIView';

const { UIHall, UIMarket, UIMail, UIFriend, UITask, UIRole, UIGuideFrame, UIPowerChange, UIRewardTip } = UIID,
  { UIAddition, UIFullScreen } = UIShowTypes;

/** what happened, in order: UIMarket init, UIMarket open, … */
let story: string[] = [];
class Screen extends UIView {
  /**
   * The manager sets UIid before it calls init, so even the first event can carry the screen's
   * name.
   */
  tell(event: string) {
    story.push(`${UIID[this.UIid]} ${event}`);
  }
  init() {
    this.tell('init');
  }
  /**
   * With nothing beneath, below is 0, which has no name in UIID and so reads as alone.
   */
  onOpen(below: UIID | 0, args?: unknown) {
    this.tell(`open ${UIID[below] ?? 'alone'}${args === undefined ? '' : ' ' + JSON.stringify(args)}`);
  }
  onOpenAgain(args?: unknown) {
    this.tell(`again ${JSON.stringify(args)}`);
  }
  /**
   * The returned number travels through the manager to onTop of the screen beneath: UIMarket is
   * 17, so UIHall hears 170.
   */
  onClose() {
    this.tell('close');
    return this.UIid * 10;
  }
  onTop(closed: UIID, result: unknown) {
    this.tell(`top ${UIID[closed]} ${result}`);
  }
}
/**
 * A numeric enum holds its names as values too, by reverse mapping; the filter leaves only the
 * numbers.
 */
const ALL = Object.values(UIID).filter((id): id is UIID => typeof id === 'number'),
  pathOf = (id: UIID) => UICF[id]!.prefab;
/** what a path gives; what is missing does not load */
let served: Record<string, Prefab | Promise<Prefab> | undefined>;
/**
 * The panel is smaller than the root so that a touch can land beside it: at 300 high it reaches
 * 150 up from its middle.
 */
const make = (props: PropsOf<Screen> = {}, type = Screen) =>
  prefab('screen', () =>
    new Node({ w: 750, h: 1334 }).add(new Node({ name: 'panel', w: 400, h: 300 })).with(comp(type, props)),
  );
/**
 * This counts from the next load on. A screen that is open or kept is not loaded again and stays
 * as it was made.
 */
const serve = (id: UIID, props?: PropsOf<Screen>, type?: typeof Screen) =>
  (served[pathOf(id)] = make(props, type));
/** a prefab that arrives when it is told to */
function slow(id: UIID) {
  let arrive = () => {};
  // A promise runs its executor at once, so arrive is already the real one when slow returns.
  served[pathOf(id)] = new Promise(done => (arrive = () => done(make())));
  return () => (arrive(), settled());
}
/**
 * A timeout fires only after the pending promise steps have run, so prefabs that are already there
 * have been built and shown by then. The stack also names screens that are still loading, because
 * their entry is pushed before the load begins.
 */
const settled = () => new Promise(done => setTimeout(done)),
  open = (...ids: UIID[]) => (ids.forEach(id => uiManager.open(id)), settled()),
  stack = () =>
    ALL.filter(id => uiManager.isOpenUI(id))
      .sort((one, other) => uiManager.getUIIndex(one) - uiManager.getUIIndex(other))
      .map(id => UIID[id]);

let scene: Scene;
beforeEach(() => {
  // The table is read at the moment of loading, and awaiting takes a prefab and a promise of one
  // alike. An empty place rejects, which the manager turns into its MISSING tip.
  vi.spyOn(assets, 'load').mockImplementation(async path => {
    const found = await served[path];
    if (!found) throw new Error('nothing there');
    return new Asset(path, found) as never;
  });
  served = { [AppConst.commonViewMaskUrl]: () => new Node({ name: 'CommonViewMask' }) };
  for (const id of ALL) if (UICF[id]) serve(id);
  // Open screens go first, along with both queues; clearCache then destroys those that were kept
  // aside and have no parent.
  uiManager.closeAll();
  uiManager.clearCache();
  uiManager.initUIConf(UICF);
  scene = new Scene();
  scene.root.add(canvas);
  scene.tick(0);
  // Emptied last, because closeAll above still calls onClose on what the previous test left open,
  // and that writes to the story.
  story = [];
});

test('a screen is made, shown, covered, uncovered and closed', async () => {
  uiManager.open(UIHall, 2);
  await settled();
  const { node } = uiManager.getUI(UIHall)!;
  expect(node.parent).toBe(canvas);
  await open(UIMarket);
  uiManager.close();
  expect(story).toEqual([
    'UIHall init',
    'UIHall open alone 2',
    'UIMarket init',
    'UIMarket open UIHall',
    'UIMarket close',
    'UIHall top UIMarket 170',
  ]);
  // UIHall is the top screen here, so replace closes it before UIMail opens. It isn't cached,
  // hence its node is destroyed and only UIMail remains on the canvas.
  uiManager.replace(UIMail, 'letter' as never);
  await settled();
  expect(stack()).toEqual(['UIMail']);
  scene.tick(0);
  expect([node.valid, canvas.children.length]).toEqual([false, 1]);
});

test('while a page is on its way others open and close, and it comes below them', async () => {
  // one of its functions is still locked, and the other isn't
  vi.spyOn(ConfigManager, 'getConfig').mockReturnValue([
    { id: 97, ui_id: 'UIMail', player_level: 20, vip_level: -1 },
    { id: 98, ui_id: 'UIMail', player_level: 0, vip_level: -1 },
  ] as never);
  await open(UIHall);
  const heard = vi.spyOn(G_Audio.audio, 'playEffect'),
    arrive = slow(UIMarket);
  uiManager.open(UIMarket);
  // a double tap, a screen by one of its functions, a reward, and a close of what is not there
  uiManager.open(UIMarket, 'again');
  // Function 97 asks for level 20 and function 98 for level 0. Naming 98 lets UIMail open although
  // the other one is locked.
  uiManager.open(UIMail, { type: 1 } as never, undefined, 98);
  uiManager.open(UIRewardTip);
  uiManager.close(UIFriend);
  await settled();
  uiManager.close(UIRewardTip);
  // UIMarket is still loading, yet nothing is held: only the topmost page that is there and what
  // lies above it count, and that page is UIMail.
  expect([stack(), uiManager.isHeld]).toEqual([['UIHall', 'UIMarket', 'UIMail'], false]);
  // UIHall lies at 0 and UIMail at 4 when UIMarket arrives. Its place on the stack is below
  // UIMail, so it takes 4 and pushes UIMail up to 5, which is why the pick finds UIMail.
  await arrive();
  expect(scene.pick(0, 0)).toBe(uiManager.getUI(UIMail)!.node);
  uiManager.close(UIMail);
  // The second request for UIMarket waited in its entry and is handed to onOpenAgain only after
  // onOpen.
  expect(story.slice(-6)).toEqual([
    'UIMail top UIRewardTip 200',
    'UIMarket init',
    'UIMarket open UIHall',
    'UIMarket again "again"',
    'UIMail close',
    'UIMarket top UIMail 830',
  ]);
  // UIMarket sounds twice and UIMail once, while UIRewardTip opens without a sound. Closing
  // UIFriend finds no entry and returns before the sound, which leaves two closes.
  expect(heard.mock.calls.flat()).toEqual(['open', 'open', 'open', 'close', 'close']);
});

test('a page that does not come is given up after some seconds, and may come the next time', async () => {
  const told = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
    arrive = slow(UIMarket);
  await open(UIHall, UIMarket);
  scene.tick(5);
  await settled();
  expect([stack(), uiManager.isHeld]).toEqual([['UIHall', 'UIMarket'], true]);
  // Eleven seconds have now passed in all. The entry is taken off the stack, so the manager is no
  // longer held and the id is free to be opened again.
  scene.tick(6);
  await settled();
  expect([stack(), uiManager.isHeld]).toEqual([['UIHall'], false]);
  expect(told.mock.calls.flat()).toEqual([MISSING]);
  // Not awaited, since the same promise is still pending; the next line resolves it. The load that
  // was given up adds no second UIMarket.
  void open(UIMarket);
  await arrive();
  expect(stack()).toEqual(['UIHall', 'UIMarket']);
});

test('a note ends with the page on which it came', async () => {
  serve(UIPowerChange, { showType: UIFullScreen });
  serve(UIRewardTip, { showType: UIAddition });
  await open(UIHall, UIPowerChange, UIRewardTip);
  expect(stack()).toEqual(['UIHall', 'UIPowerChange', 'UIRewardTip']);
  // A page that comes in puts the notes beneath it into the close queue. UIPowerChange is such a
  // note, UIRewardTip is not and stays.
  await open(UIMarket);
  expect(stack()).toEqual(['UIHall', 'UIRewardTip', 'UIMarket']);
});

test('a screen may close itself as soon as it opens, or be closed before it is there', async () => {
  class Hasty extends Screen {
    onOpen() {
      // While a screen is being brought in, a close only joins the queue. So onOpen runs to its
      // end and the screen is still shown before it is closed.
      this.leave();
      this.tell('still here');
    }
    onOpenAniOver() {
      this.tell('shown');
    }
  }
  serve(UIMail, {}, Hasty);
  await open(UIMail);
  expect(story.slice(1)).toEqual(['UIMail still here', 'UIMail shown', 'UIMail close']);

  // a pop-up that has nothing to show this time
  class Hollow extends Screen {
    onOpen(_below: UIID | 0, isFull?: boolean) {
      if (!isFull) this.close();
    }
  }
  serve(UITask, { showType: UIAddition, cache: true }, Hollow);
  // The second round gets the same view out of the cache, so having closed itself the first time
  // must not make it close again.
  for (const isFull of [false, true]) {
    uiManager.open(UITask, isFull as never);
    await settled();
    expect(uiManager.isOpenUI(UITask)).toBe(isFull);
  }
  uiManager.closeAll();

  // one that leads elsewhere before it is there
  class Guide extends Screen {
    init() {
      // This runs while UIRole is being built, so its entry is marked closed before it has a view.
      // UIFriend starts at once, and the finished UIRole is destroyed instead of shown.
      uiManager.closeAll();
      uiManager.open(UIFriend);
    }
  }
  serve(UIRole, {}, Guide);
  await open(UIRole);
  expect(stack()).toEqual(['UIFriend']);
  uiManager.closeAll();

  const arrive = slow(UIMarket);
  void open(UIMarket, UIFriend);
  // Neither screen has a view yet, so closing by id just removes the entry. When the prefab comes
  // later, the build sees the closed mark and makes nothing.
  uiManager.close(UIMarket);
  uiManager.close(UIFriend);
  await arrive();
  expect(stack()).toEqual([]);
});

test('a screen is closed once, and never in place of another', async () => {
  serve(UIMail, { cache: true });
  await open(UIMail, UIMarket);
  const [mail, market] = [uiManager.getUI(UIMail)!, uiManager.getUI(UIMarket)!];
  // The second pass finds no entry for either view and must pass over them without another
  // onClose.
  for (let times = 0; times < 2; times++) {
    uiManager.close(mail);
    uiManager.close(market);
  }
  await open(UIMail, UIMarket);
  // This view belongs to the UIMarket that was destroyed. Views are matched by identity, so the
  // new UIMarket under the same id stays open.
  uiManager.close(market);
  expect(stack()).toEqual(['UIMail', 'UIMarket']);
  // what was kept comes back as it was
  expect(uiManager.getUI(UIMail)).toBe(mail);
  // Only building calls init: UIMail came back from the cache, UIMarket was built twice.
  expect(story.filter(event => event.endsWith('init'))).toEqual([
    'UIMail init',
    'UIMarket init',
    'UIMarket init',
  ]);
});

test('a screen that was given up while it loaded does not disturb the next ones', async () => {
  const first = slow(UIMail);
  void open(UIMail);
  // UIMail is dropped while its prefab is on the way, so its arrival must neither build it nor
  // disturb the two opened since.
  uiManager.closeAll();
  void open(UIMarket, UIFriend);
  await first();
  expect(stack()).toEqual(['UIMarket', 'UIFriend']);
  expect(story.join()).not.toContain('UIMail');
});

test.each([
  ['has no prefab yet', () => undefined],
  ['has no entry', () => uiManager.initUIConf({ [UIFriend]: UICF[UIFriend] })],
])('a screen that %s is left out, and the next one opens', async (_, take) => {
  const told = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
  // This alone makes the first case fail. In the second the path is already missing from the
  // configuration, and both end in the same single tip.
  served[pathOf(UIMail)] = undefined;
  take();
  await open(UIMail, UIFriend);
  expect(stack()).toEqual(['UIFriend']);
  expect(told.mock.calls.flat()).toEqual([MISSING]);
});

test('of all pages the topmost is seen; pop-ups lie above them, and so do the pages opened from one', async () => {
  serve(UIMail, { showType: UIAddition });
  serve(UIGuideFrame, { showType: UIFullScreen });
  // Children stand in the order in which they were added, not by depth; destroyed ones are left
  // out.
  const looks = () =>
    canvas.children.filter(({ valid }) => valid).map(({ opacity, z }) => (opacity ? z : 'hidden'));
  await open(UIHall, UIGuideFrame, UIMarket);
  // The guide's frame gets the usual 4 plus 90, and is passed over when the next depth is
  // reckoned, so UIMarket gets 4 and not 95.
  expect(looks()).toEqual(['hidden', 4 + 90, 4]);
  await open(UIMail);
  expect(looks()).toEqual(['hidden', 94, 4, 100]);
  await open(UIFriend);
  // UIFriend was asked for above the pop-up at 100 and so gets 101. Only pages are hidden beneath
  // a page; the pop-up keeps its opacity.
  expect(looks()).toEqual(['hidden', 94, 'hidden', 100, 101]);
  expect(scene.pick(0, 0)).toBe(uiManager.getUI(UIFriend)!.node);
  uiManager.close(UIFriend);
  expect(looks()).toEqual(['hidden', 94, 4, 100]);
  expect(uiManager.checkTopUI(UIHall, [UIGuideFrame])).toBe(false);
  uiManager.close(UIMail);
  uiManager.close(UIMarket);
  expect(uiManager.getUI(UIHall)!.node.opacity).toBe(255);
  expect(uiManager.checkTopUI(UIHall, [UIGuideFrame])).toBe(true);
});

test('a page lies in front of the one that it was opened from, whatever has closed in between', async () => {
  await open(UIHall, UIMarket, UIMail, UIFriend);
  for (const closed of [UIMarket, UIMail]) uiManager.close(closed);
  // The pages stood at 0, 4, 5 and 6. UIFriend keeps its 6, so the new UIMarket must get 7; a
  // depth counted from the number of open screens would put it behind.
  await open(UIMarket);
  expect(scene.pick(0, 0)).toBe(uiManager.getUI(UIMarket)!.node);
});

test('going back to a screen clears what lies above it, but not the guide', async () => {
  serve(UIHall, { cache: true });
  const all = [UIHall, UIGuideFrame, UIMarket, UIMail];
  await open(...all);
  const hall = uiManager.getUI(UIHall);
  story = [];
  // UIFriend is not open, so this must change nothing.
  uiManager.closeToUI(UIFriend);
  uiManager.closeToUI(UIMarket, undefined, false);
  expect(stack()).toEqual(['UIHall', 'UIGuideFrame', 'UIMarket']);
  uiManager.closeToUI(UIHall, 3);
  expect(stack()).toEqual(['UIGuideFrame', 'UIHall']);
  expect(uiManager.getUI(UIHall)).toBe(hall);
  // Screens go from the top down, and none is told onTop while many close at once. UIHall was
  // kept, so it opens without init, now above the guide's frame that stayed.
  expect(story).toEqual(['UIMail close', 'UIMarket close', 'UIHall close', 'UIHall open UIGuideFrame 3']);
});

test('three closed screens are kept, and the first by its number has to go', async () => {
  const kept = [UIMarket, UIMail, UIFriend, UITask, UIRole];
  for (const id of kept) serve(id, { cache: true });
  await open(...kept);
  const views = kept.map(id => uiManager.getUI(id)!);
  // They close from UIRole back to UIMarket. With UIMail the cache holds four and UIRole goes;
  // with UIMarket it holds four again, and UIMarket itself is the lowest.
  for (const view of [...views].reverse()) uiManager.close(view);
  scene.tick(0);
  // UIRole and UIMarket have the lowest numbers
  expect(views.map(({ node }) => node.valid)).toEqual([false, true, true, true, false]);
  await open(UIMail);
  // Unlike a single close, closeAll destroys cached screens as well, so the next UIMail is a new
  // view.
  uiManager.closeAll();
  scene.tick(0);
  await open(UIMail);
  expect(uiManager.getUI(UIMail)).not.toBe(views[1]);
});

test('a tap beside the panel closes a screen that allows it', async () => {
  serve(UIMail, { quickClose: true, cache: true });
  const tap = (y: number) => {
    scene.touch('down', 0, y);
    scene.touch('up', 0, y);
  };
  // In the second round the kept screen already has its shade and is not lent another.
  for (let times = 0; times < 2; times++) {
    await open(UIMail);
    expect(uiManager.getTopUI()!.shade!.name).toBe('CommonViewMask');
    tap(100);
    expect(stack()).toEqual(['UIMail']);
    // 100 lies within the panel's 150, 300 lies beyond it and falls on the shade.
    tap(300);
    expect(stack()).toEqual([]);
  }
  expect(story.filter(event => event.endsWith('close'))).toHaveLength(2);
});

test('whoever observes the screens hears of each, and closed ones can be let go', async () => {
  const heard: unknown[] = [];
  uiManager.uiOpenBeforeDelegate = (id, below) => heard.push(['before', UIID[id], below]);
  uiManager.uiOpenDelegate = id => heard.push(['open', UIID[id]]);
  uiManager.uiWholeDelegate = screen => heard.push(['whole', UIID[screen.UIid!]]);
  uiManager.uiCloseDelegate = id => heard.push(['close', UIID[id]]);
  await open(UIMarket);
  const view = uiManager.getUI(UIMarket)!,
    { node } = view;
  // Whether a screen is kept is decided when it closes, so setting this on an open one is enough.
  view.cache = true;
  uiManager.close();
  // The screen is whole at once here, so it is revealed before the open observer is called.
  expect(heard).toEqual([
    ['before', 'UIMarket', 0],
    ['whole', 'UIMarket'],
    ['open', 'UIMarket'],
    ['close', 'UIMarket'],
  ]);
  expect(node.valid).toBe(true);
  uiManager.clearCache();
  expect(node.valid).toBe(false);
  // The manager is shared, so observers left in place would also hear the screens of later tests.
  uiManager.uiOpenBeforeDelegate = uiManager.uiOpenDelegate = null;
  uiManager.uiWholeDelegate = uiManager.uiCloseDelegate = null;
});

test('the game hears that a screen opens and closes, and a closed one hears nothing, also if it is kept', async () => {
  const heard: unknown[] = [],
    { UIPANEL_OPEN, UIPANEL_CLOSE, UPDATE_BAG } = GameEvent;
  class Listening extends Screen {
    /**
     * Registered anew at each opening with the screen as target, because the manager removes all
     * listeners of that target at each close.
     */
    onOpen() {
      EventMgr.addEventListener(UPDATE_BAG, () => heard.push('bag'), this);
    }
  }
  serve(UIMarket, { cache: true }, Listening);
  const owner = {};
  for (const event of [UIPANEL_OPEN, UIPANEL_CLOSE])
    EventMgr.addEventListener(event, (name, screen) => heard.push(name, screen), owner);
  for (let visit = 0; visit < 2; visit++) {
    await open(UIMarket);
    EventMgr.raiseEvent(UPDATE_BAG);
    uiManager.close(UIMarket);
    EventMgr.raiseEvent(UPDATE_BAG);
    expect(heard.splice(0)).toEqual([UIPANEL_OPEN, UIMarket, 'bag', UIPANEL_CLOSE, UIMarket]);
  }
  EventMgr.removeEventListenerByTarget(owner);
});

test('what was there stays until a screen is whole, and nothing is touched meanwhile', async () => {
  let isDrawn = true;
  // The watches are copied first, since a look may remove some of them or add others.
  const taps: string[] = [],
    look = () => [...scene.watches].forEach(watch => watch()),
    isSeen = (id: UIID) => !!uiManager.getUI(id)!.node.opacity && !uiManager.getUI(id)!.node.concealed,
    tap = () => (scene.touch('down', 0, 0), scene.touch('up', 0, 0));
  scene.isDrawn = () => isDrawn;
  await open(UIHall, UIMarket);
  for (const id of [UIMarket, UIMail, UITask])
    serve(id, { showType: id === UITask ? UIAddition : undefined });
  uiManager.getUI(UIMarket)!.node.on('tap', () => taps.push('market'));
  isDrawn = false;
  await open(UIMail, UITask);
  uiManager.getUI(UIMail)!.node.on('tap', () => taps.push('mail'));
  tap();
  expect([UIMarket, UIMail, UITask].map(isSeen)).toEqual([true, false, false]);
  expect([taps, uiManager.isHeld]).toEqual([[], true]);

  // a pop-up comes after the page on which it stands
  scene.isDrawn = part => part === uiManager.getUI(UITask)!.node;
  look();
  expect(isSeen(UITask)).toBe(false);
  isDrawn = true;
  scene.isDrawn = () => isDrawn;
  look();
  expect([UIMarket, UIMail, UITask].map(isSeen)).toEqual([false, true, true]);
  expect([uiManager.isHeld, scene.watches.size]).toEqual([false, 0]);

  // closed before it was seen; and what never gets its pictures comes at last
  isDrawn = false;
  await open(UIFriend);
  // UIMail must stay in sight, and the watch for UIFriend must be gone after the next look.
  uiManager.close(UIFriend);
  look();
  expect([isSeen(UIMail), scene.watches.size]).toEqual([true, 0]);
  clock.set(0);
  await open(UIFriend);
  look();
  expect(isSeen(UIFriend)).toBe(false);
  // After four seconds the page is shown even though its pictures never came, and only then is
  // UIMail hidden.
  scene.tick(4);
  look();
  expect([isSeen(UIFriend), isSeen(UIMail)]).toEqual([true, false]);
});

test('what comes by itself takes no touch until it is seen', async () => {
  let isDrawn = true;
  const taps = vi.fn(),
    tap = () => (scene.touch('down', 0, 0), scene.touch('up', 0, 0));
  scene.isDrawn = () => isDrawn;
  serve(UITask, { showType: UIAddition });
  await open(UIHall);
  uiManager.getUI(UIHall)!.node.on('tap', taps);
  isDrawn = false;
  // The last argument freezes the pop-up until it is revealed, so the first tap passes through to
  // UIHall. Once it is seen, the second tap no longer gets there and the count stays at one.
  uiManager.present(UITask, undefined, true);
  await settled();
  tap();
  expect(taps).toHaveBeenCalledOnce();
  isDrawn = true;
  for (const look of scene.watches) look();
  tap();
  expect(taps).toHaveBeenCalledOnce();
});

test('a pop-up that was taken away while it shrank stays when it opens again', async () => {
  let isDrawn = true;
  scene.isDrawn = () => isDrawn;
  serve(UITask, { showType: UIAddition, cache: true });
  await open(UITask);
  const view = uiManager.getUI(UITask)!;
  view.close();
  // The shrinking has begun but not ended when the manager takes the screen away and keeps it.
  scene.tick(0.1);
  uiManager.close(view);
  isDrawn = false;
  await open(UITask);
  // Long enough for the old shrinking to have ended; if it still ran, it would close the screen
  // that has just been opened again.
  scene.tick(0.5);
  expect(stack()).toEqual(['UITask']);
  isDrawn = true;
});

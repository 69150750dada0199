// What happens to a row or a cell only its screen knows. Others are told of it by events.
import { Button, type Component, List } from '@engine';
import { EventMgr } from '../events/EventMgr';
import { GridItem } from '../ui/GridItem';
import { previewItem } from '../view/activity/previewItem';
import { OptionalView } from '../view/bag/OptionalView';
import { AppointListItem } from '../view/building/AppointListItem';
import { BookcaseItem } from '../view/disciple/BookcaseItem';
import { DiscipleInfoItem } from '../view/disciple/DiscipleInfoItem';
import { GeneralsItem } from '../view/disciple/GeneralsItem';
import { MountainsSelectItem } from '../view/dragonVenture/MountainsSelectItem';
import { WishListItem } from '../view/employeeLottery/WishListItem';
import { choseItem } from '../view/hongyan/choseItem';
import { DecorationItem } from '../view/lordMansion/DecorationItem';
import { MartialItemList } from '../view/martialArts/MartialItemList';
import { HeadItem } from '../view/player/HeadItem';
import { MameItem } from '../view/player/MameItem';
import { SectionCityItem } from '../view/Weiguozi/SectionCityItem';
import { GameEvent } from './EventConst';
import { promise } from './promise';

/**
 * Bound, so that it can be called without its object.
 */
const raise = EventMgr.raiseEvent.bind(EventMgr);

type Widget = Component & { data: unknown };
type Kind<Of> = abstract new () => Of;

/**
 * Wraps the `data` setter on the prototype, so it holds for rows that exist already as well as for
 * later ones. The class itself must declare `data` as an accessor: with an inherited one or a
 * plain field there is no descriptor here, and loading this module throws.
 */
function whenShown<Of extends Widget>({ prototype }: Kind<Of>, call: (widget: Of, data: Of['data']) => void) {
  const { get, set } = Object.getOwnPropertyDescriptor(prototype, 'data')!;
  Object.defineProperty(prototype, 'data', {
    configurable: true,
    get,
    set(this: Of, data: Of['data']) {
      // The class's own setter comes first, so that `call` finds the widget already showing the
      // new data.
      set!.call(this, data);
      call(this, data);
    },
  });
}
/** Hears a row, or a button on it, before its screen does: afterwards the row may show something else. */
function onTap<Row extends Widget>(
  kind: Kind<Row>,
  tell: (data: Row['data'], row: Row) => void,
  buttonOf = ({ node }: Row) => node.get(Button) ?? node.below(Button)!,
) {
  // The latest data of each row. The keys are weak, so that rows no longer in use can be
  // collected.
  const shown = new WeakMap<Row, Row['data']>();
  whenShown(kind, (row, data) => {
    // Only the first data adds a handler, though a row may get new data many times; otherwise one
    // tap would tell several times. The handler looks up the data when tapped: a row that showed
    // book 2 and now shows book 7 tells 7. `unshift` puts it before the handlers that are there by
    // then.
    if (!shown.has(row)) buttonOf(row).taps.unshift(() => tell(shown.get(row)!, row));
    shown.set(row, data);
  });
}
/** a row's place in its list */
function placeOf({ node }: Component) {
  // A cell of a list hangs two levels below it. Elsewhere the place among the siblings counts,
  // from 0 in either case.
  const list = node.parent!.parent!.get(List);
  return list ? list.cells.find(([, cell]) => cell === node)![0] : node.parent!.children.indexOf(node);
}

onTap(BookcaseItem, ({ configId, selectedId }) => {
  if (configId !== selectedId) raise(GameEvent.BOOK_SELECTED, configId);
});
// One tap raises both events, whichever purpose the screen was opened for, so listeners to either
// must expect it.
onTap(AppointListItem, ({ index, selectedIndex }) => {
  if (index === selectedIndex) return;
  raise(GameEvent.GENERALS_APPOINT_SELECTED, index);
  raise(GameEvent.GENERALS_MARTIAL_SELECTED, index);
});
// A level beyond the current one stays silent: with `currentId` 4, a tap on level 5 raises
// nothing.
onTap(SectionCityItem, ({ idx, selectedIndex, levelId, currentId }) => {
  if (idx !== selectedIndex && levelId <= currentId) raise(GameEvent.WEIGUOZHI_SELECTED, idx);
});
onTap(MameItem, ({ index }) => raise(GameEvent.SELECTED_TAIL_NAME, index));
onTap(HeadItem, ({ index }) => raise(GameEvent.SELECTED_HEAD_FRAME, index));
onTap(GeneralsItem, (_, row) => raise(GameEvent.EXAMINE_PLAYER_DATA, placeOf(row)));
onTap(choseItem, (_, row) => raise(GameEvent.CHOSE_PARTNER, placeOf(row)));
onTap(DecorationItem, ({ row }) => raise(GameEvent.CLICK_DECORARION, row.id));
onTap(MountainsSelectItem, ({ id }) => raise(GameEvent.MOUNTAINS_SELECTED, id));
// Listeners get the row's data object itself, not an id.
onTap(WishListItem, wish => raise(GameEvent.CLICK_WISH, wish));
// The button is named here, because the usual search would take one on the page's own node or the
// first found below it.
onTap(
  DiscipleInfoItem,
  () => raise(GameEvent.PLAY_DISCIPLE_EFFECT),
  page => page.audio,
);
onTap(
  previewItem,
  () => raise(GameEvent.CLOST_ACTVITYPREVEIW),
  page => page.cross,
);
// Not a tap: this is raised whenever a cell is given data, so filling twenty cells raises it
// twenty times.
whenShown(GridItem, () => raise(GameEvent.GRID_DATA_CHANGE));

/**
 * Fetched before the same names are given anew below, so that the new methods call these and not
 * themselves.
 */
const { goDown } = MartialItemList.prototype,
  { selectOptionalNum } = OptionalView.prototype;

promise(MartialItemList, {
  goDown(place: number) {
    // Raised first, so listeners still find the state from before the move.
    raise(GameEvent.GENERALS_GODOWN, place);
    goDown.call(this, place);
  },
});
promise(OptionalView, {
  selectOptionalNum(index: number, num: number) {
    raise(GameEvent.OPTIONAL_SELECTNUM, { index, num });
    selectOptionalNum.call(this, index, num);
  },
});

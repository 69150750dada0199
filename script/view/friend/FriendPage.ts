import { List, ref } from '@engine';
import type { FriendRow } from '../../data/friend/rows';
import type { FriendType } from '../../names/enums';
import { Panel } from '../../ui/Panel';
import { AListOfFloor } from './AListOfFloor';

/** One of the lists of the friend screen. It listens while it is shown, and asks the server for its rows. */
export abstract class FriendPage extends Panel {
  protected list = ref(List);
  protected abstract readonly type: FriendType;
  protected rows: FriendRow[] = [];

  onLoad() {
    this.list.idOf = i => this.rows[i]!.playerInformation.id;
    this.list.onCell = (row, i) => row.get(AListOfFloor)!.show(this.rows[i]!, this.type, this);
  }
  onEnable() {
    this.listen();
    this.ask();
  }
  // what the buttons of its rows do
  giveAsAPresent?(ids: number[]): void;
  receiveAward?(ids: number[]): void;
  addPlayerId?(id: number): void;
  agreeAddFriend?(ids: number[]): void;
  refuseAddFriend?(ids: number[]): void;

  protected listen() {}
  abstract ask(): void;

  protected show(rows: FriendRow[]) {
    this.rows = rows;
    this.list.count = rows.length;
  }
  protected get ids() {
    return this.rows.map(({ playerInformation }) => playerInformation.id);
  }
}

import { List, ref } from '@engine';
import { TabGroup } from '@kit';
import { loginModel } from '../../data/login/LoginModel';
import type { ServerGroupVo } from '../../data/login/ServerGroupVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { ServerItem } from './ServerItem';

/** the tabs, in their order */
enum ListKind {
  haveServer,
  enterServer,
}

/** Lets the player pick another server than the one that is suggested. */
export class ChoseServerView extends UIView {
  private tgTab = ref(TabGroup);
  private listOwnCharacter = ref(List);

  init() {
    this.tgTab.onChange = () => this.updatePanel();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.SERVER_LIST, this.onServers, this);
    loginModel().sendGetServerGroup();
  }
  /** a fresh list has come, or a row has been picked */
  private onServers(_event: string, picked?: ServerGroupVo) {
    if (picked) this.close();
    else this.updatePanel();
  }
  private updatePanel() {
    const { haveUserServerVos, serverGroupVos } = loginModel(),
      servers = this.tgTab.value === ListKind.haveServer ? haveUserServerVos : serverGroupVos;
    this.listOwnCharacter.onCell = (row, index) => (row.get(ServerItem)!.data = servers[index]);
    this.listOwnCharacter.count = servers.length;
  }
}

/*
 * Draws one server entry and answers a tap on it. Setting data keeps the entry and redraws the
 * row, where playerInfo decides which of two nodes is shown and filled. A tap shows the tip of the
 * server's mark or, if there is none, raises SERVER_LIST with the entry, which UILogin takes as
 * the picked server.
 */
import { Button, fill, Label, Node, ref } from '@engine';
import type { ServerGroupVo } from '../../data/login/ServerGroupVo';
import { SERVERMARK } from '../../data/login/ServerMark';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';

/** A row of the server list, with the account's role if it has one there. */
export class ServerItem extends ResKeeper {
  private userNode = ref(Node);
  private noUserNode = ref(Node);
  private server?: ServerGroupVo;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onSelectServer();
  }
  get data() {
    return this.server;
  }
  set data(server: ServerGroupVo | undefined) {
    // Undefined does not clear a row: it keeps its server and its look.
    if (!server) return;
    this.server = server;
    this.updateView(server);
  }

  private updateView({ mark, serviceName, playerInfo }: ServerGroupVo) {
    // A mark that SERVERMARK lacks is written as [未知], with an empty accent.
    const role = getPlayerInformation(playerInfo),
      { name = '未知', color = '' } = SERVERMARK[mark] ?? {},
      shown = role ? this.userNode : this.noUserNode,
      start = shown.find('start')!.get(Label)!;
    this.userNode.active = !!role;
    this.noUserNode.active = !role;
    start.text = `[${name}]`;
    start.accent = color;
    fill(shown, { server: serviceName });
    if (!role) return;
    const icon = pictureAt(`${AppConst.headIcon}${role.headId}_${role.sex}`);
    fill(shown, { grade: `${role.level}级`, user: role.name, icon });
  }
  private onSelectServer() {
    // The row needs its data before it can be tapped.
    const tip = SERVERMARK[this.server!.mark]?.tip;
    if (tip) TipsMgr.showTips(tip);
    else EventMgr.raiseEvent(GameEvent.SERVER_LIST, this.server);
  }
}

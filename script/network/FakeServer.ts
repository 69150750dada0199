import type { AbstractData } from '../proto/Base/AbstractData';
import { readRequest, writeReply } from '../proto/Base/serverEnd';
import { NetMgr, type NetScreens } from './NetMgr';
import { NetProtocolHelper } from './NetProtocolHelper';

const noScreens: NetScreens = { reconnectTips() {}, reconnectionFailure() {}, rewardTip() {} };

/**
 * Takes the place of the game server in a test:
 *
 *     const server = new FakeServer();
 *     bag().onUseItem(501, 70_006, 2);
 *     expect(server.heard).toMatchObject([{ ClsName: 'PlayerUseItemPro', useNum: 2 }]);
 *     server.say(PlayerUpdateItemInfoPro, { playerItemIds: [501], itemIds: [70_006], itemNums: [0] });
 */
export class FakeServer {
  heard: AbstractData[] = [];
  private protocol: NetProtocolHelper;

  constructor(screens = noScreens) {
    this.protocol = new NetProtocolHelper(screens);
    NetMgr.setNetNode(this);
  }
  /** The game hears this message. Fields that are not given are 0, empty or false. */
  say<Message extends AbstractData>(Class: new () => Message, fields?: Partial<Message>) {
    this.protocol.decodeProto(writeReply(Class, fields));
  }

  connect() {}
  close() {}
  send(main: number, sub: number) {
    const frame = this.protocol.encodeProto(`${main}_${sub}`);
    if (!frame) return -1;
    this.heard.push(readRequest(frame)!);
    return 1;
  }
}

// The game and the local server in one process, for tests that play: what the game sends is answered at once.
//   const me = playLocally();
//   buildings().onActiveMineBuilding(102);
//   expect(buildings().hasBuilt(102)).toBe(true);
//   me.grant(10002, 100); me.inform();
import { NetMgr, type NetScreens } from '@script/network/NetMgr';
import { NetProtocolHelper } from '@script/network/NetProtocolHelper';
import { hearSharedPushes } from '@script/common/SharedPushes';
import { Client } from '../server/frame/client';
import { enterGame } from '../server/testing';
import './tables';

const noScreens: NetScreens = { reconnectTips() {}, reconnectionFailure() {}, rewardTip() {} };
hearSharedPushes();

/** Enters the game with a new role. The answer is the player as the server knows him. */
export function playLocally(screens = noScreens) {
  const protocol = new NetProtocolHelper(screens),
    { player } = enterGame(),
    client = new Client({ send: frame => void protocol.decodeProto(frame), close() {} });
  NetMgr.setNetNode({
    connect() {},
    close() {},
    send(main, sub) {
      client.receive(protocol.encodeProto(`${main}_${sub}`)!);
      return 1;
    },
  });
  client.enter(player);
  client.inform();
  return { player, inform: () => client.inform() };
}

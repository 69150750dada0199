// The game's page with a door into it: what the lab opens, closes and looks up.
import '../../main';

const parts = async () =>
  Object.assign(
    {},
    ...(await Promise.all([
      import('@engine'),
      import('@script/screens/UIManager'),
      import('@script/screens/TipsMgr'),
      import('@script/names/UIID'),
      import('@script/given/ModelMgr'),
      import('@script/network/talk'),
      import('@script/proto/Base/ProtocolMap'),
      import('@script/data/player/PlayerInfoModel'),
      import('@script/config/GameConfig'),
      import('../check'),
      import('../readable'),
    ])),
  );
Object.assign(window, { lab: parts });

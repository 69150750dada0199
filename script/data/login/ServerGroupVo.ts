/** A game server, as the server list has it. */
export class ServerGroupVo {
  serviceId = 0;
  serviceName = '测试';
  machineCode = '';
  address = '';
  port = '';
  version = '';
  status = 0;
  areaCode = '';
  /** told to a player who may not enter */
  bulletin = '';
  remark = '';
  current = 0;
  max = 0;
  /** place in SERVERMARK */
  mark = 0;
  enter = 0;
  /** not 0: suggested to players who are new here */
  recommond = 0;
  httpPort = 0;
  /** the account's role here, as PlayerInfoVo reads it; empty without one */
  playerInfo = '';
  testServer = 0;
  openTime = 0;
  serverType = '';
  group = 0;
  groupName = 0;
  /** secure address of the socket */
  wss = '';

  /** Takes over what the list says. What it leaves out is unknown from then on. */
  decode(server: Partial<ServerGroupVo>) {
    for (const key of KEYS) Object.assign(this, { [key]: server[key] });
    return this;
  }
}
const KEYS = Object.keys(new ServerGroupVo()) as (keyof ServerGroupVo)[];

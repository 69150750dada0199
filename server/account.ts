// From the account login into the game: the account's role, or a new one.
import {
  AccountCreateRoleActorOkPro,
  AccountCreateRoleActorPro,
  AccountGetRandomNameOkPro,
  AccountGetRandomNamePro,
  AccountLoginOkPro,
  AccountLoginPro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '@script/proto/account';
import { SystemShakeHandsPro } from '@script/proto/system';
import { newPlayer, onGuest, playerWith, profile, refuse, reply } from './frame';
import { namesTaken } from './lords';
import { childName, personName, sectName, sectStem } from './names';
import { checkName, recordOf } from './player';
import { redeem } from './sessions';

onGuest(AccountLoginPro, (client, { uuid, token }) => {
  // the game then asks for a new session by itself, as after a restart of this server
  if (!redeem(token, uuid)) return client.close('no session');
  client.account = uuid;
  const player = playerWith(uuid);
  return reply(AccountLoginOkPro, player && { playerIds: [player.id], playerNames: [player.name] });
});

/** a name that nobody bears yet, unless nearly all are taken */
function freeName(sex: number) {
  const taken = namesTaken(),
    names = Array.from({ length: 20 }, () => personName(sex));
  return names.find(name => !taken.has(name)) ?? names[0]!;
}
onGuest(AccountGetRandomNamePro, ({ player }, { sex }) => {
  // whoever is in the game already looks for his child's name
  const ofPerson = () => (player ? childName(player.name, sex) : freeName(sex));
  return reply(AccountGetRandomNameOkPro, { name: sex ? ofPerson() : sectStem() });
});

function create(account: string, name: string, figure: number) {
  const player = newPlayer(account);
  Object.assign(profile(player), { name, sect: sectName(), figure });
  return player;
}
onGuest(AccountCreateRoleActorPro, ({ account }, { playerName, roleId }) => {
  if (!account) refuse('请先登录');
  // who has made his role in another window enters with it
  const { id, name } = playerWith(account) ?? create(account, checkName(playerName), roleId);
  return reply(AccountCreateRoleActorOkPro, { playerId: [id], playerName: [name] });
});

onGuest(AccountRoleActorLoginPro, (client, { playerId }) => {
  const player = playerWith(client.account);
  if (player?.id !== playerId) refuse('没有这个角色');
  client.enter(player);
  return reply(AccountRoleActorLoginOkPro, recordOf(player));
});

onGuest(SystemShakeHandsPro, (_, { code }) => reply(SystemShakeHandsPro, { code }));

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
import type { Client } from './frame/client';
import { namesTaken } from './lords';
import { childName, personName, personNameIn, sectName, sectStem } from './names';
import { checkName, recordOf } from './player';
import { redeem } from './sessions';

onGuest(AccountLoginPro, (client, { uuid, token }) => {
  // the game then asks for a new session by itself, as after a restart of this server
  if (!redeem(token, uuid)) return client.close('no session');
  client.account = uuid;
  const player = playerWith(uuid);
  return reply(AccountLoginOkPro, player && { playerIds: [player.id], playerNames: [player.name] });
});

/** who has heard the name under which he logs in proposed */
const greeted = new WeakSet<Client>();
/** A name that nobody bears yet, unless nearly all are taken. First comes what he has typed at the login, as far as it can be
 *  a name: it stands after the channel. */
function freeName(client: Client, sex: number) {
  const taken = namesTaken(),
    names = Array.from({ length: 20 }, () => personName(sex)),
    typed = personNameIn(client.account.split('|').at(-1)!);
  if (!greeted.has(client) && typed) names.unshift(typed);
  greeted.add(client);
  return names.find(name => !taken.has(name)) ?? names.at(-1)!;
}
onGuest(AccountGetRandomNamePro, (client, { sex }) => {
  const { player } = client,
    // whoever is in the game already looks for his child's name
    ofPerson = () => (player ? childName(player.name, sex) : freeName(client, sex));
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

/*
 * Checks the way from the login to the city through the server's own messages. A `Visitor` plays
 * the client: it logs in, may ask for a name, creates a role and enters with it, and keeps what it
 * has heard in order. The tests cover that path, the proposed names and the requests that must be
 * refused.
 */
import {
  AccountCreateRoleActorOkPro,
  AccountCreateRoleActorPro,
  AccountGetRandomNameOkPro,
  AccountGetRandomNamePro,
  AccountLoginOkPro,
  AccountLoginPro,
} from '@script/proto/account';
import { ActivitiesGetActivitiesListOkPro } from '@script/proto/activities';
import { BuildingGetBuildingInfoOkPro, BuildingGetMineInfoOkPro } from '@script/proto/building';
import {
  PlayerSendCreateRoleGiftPro,
  PlayerUpdateItemInfoPro,
  PlayerUpdatePlayerInfoPro,
} from '@script/proto/player';
import { expect, it } from 'vitest';
import { neighbours } from './neighbours';
import { Visitor, enterGame } from './testing';

const create = (visitor: Visitor, playerName: string) =>
  visitor.ask(AccountCreateRoleActorPro, { playerName, roleId: 1 }, AccountCreateRoleActorOkPro);

it('leads a new player from the login to his city', () => {
  const me = new Visitor('新来的');
  expect(me.login().playerIds).toEqual([]);
  const { name } = me.ask(AccountGetRandomNamePro, { sex: 1 }, AccountGetRandomNameOkPro),
    { playerId } = create(me, name),
    record = me.enter(playerId[0]!);
  expect(record).toMatchObject({ playerId: playerId[0], playerName: name, playerLevel: 1, taskId: 1101 });
  expect(record.groupName).not.toBe('');
  // his goods wait in the gift that greets him
  expect(record.itemIds).toEqual([]);
  // the record comes first, and then everything that the city shows
  const news = me.heard.slice(me.heard.indexOf(record)).map(message => message.constructor);
  // Counting starts at the record, so a push sent before it is missed here, and one sent twice
  // fails as well.
  for (const Push of [
    PlayerSendCreateRoleGiftPro,
    PlayerUpdatePlayerInfoPro,
    PlayerUpdateItemInfoPro,
    BuildingGetBuildingInfoOkPro,
    BuildingGetMineInfoOkPro,
    ActivitiesGetActivitiesListOkPro,
  ])
    expect(news.filter(Class => Class === Push)).toHaveLength(1);
});

it('proposes the name of the login once, if it is one that a role may bear, and then names by chance', () => {
  const proposed = (account: string) => {
    const me = new Visitor(account);
    me.login();
    // The same visitor asks twice, because the server remembers for each client whether the typed
    // name was proposed.
    return [1, 2].map(() => me.ask(AccountGetRandomNamePro, { sex: 1 }, AccountGetRandomNameOkPro).name);
  };
  const [first, second] = proposed('1|云中鹤');
  expect([first, second === first]).toEqual(['云中鹤', false]);
  // The spaces go and six characters remain of seven, so the last one is cut off.
  expect(proposed('1|风云 天下第一人 ')[0]).toBe('风云天下第一');
  // Nothing typed, signs only, or a name that a neighbour bears: none of these may come back as
  // the proposal.
  for (const account of ['1|', '1|@#', `1|${neighbours()[3]!.name}`])
    expect(account).not.toContain(proposed(account)[0]);
});

it('refuses names that are no names or taken, and the role of another; an account has one role', () => {
  const me = new Visitor('取名难');
  me.login();
  for (const name of ['', '  ', '七个字的名字啊', '<b>甲', 'a/b', neighbours()[3]!.name])
    expect(() => create(me, name)).toThrow(/名/);
  create(me, ' 甲乙 ');
  expect(me.player.name).toBe('甲乙');
  // The account has its role already, so the answer names that one and the new name is not even
  // checked.
  expect(create(me, '丙丁').playerName).toEqual(['甲乙']);
  expect(() => me.enter(enterGame().player.id)).toThrow('没有这个角色');
  // The token does not fit the account: the server closes the connection instead of answering, and
  // the request throws.
  expect(() => me.ask(AccountLoginPro, { uuid: '取名难', token: 'guess' }, AccountLoginOkPro)).toThrow();
  expect(me.isConnected).toBe(false);
});

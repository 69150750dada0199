/*
 * Builds the server selection window: two tabs above one list of ServerItem cells, with a hint for
 * a player who has no character yet.
 */
import { prefab } from '@engine';
import { Column, ListView, Tabs, Window } from '@kit';
import { ChoseServerView } from '@script/view/login/ChoseServerView';
import ServerItem, { sample as character } from './login/ServerItem';

export default prefab('prefab/SelectServerUI', () => (
  <Window name="servers" title="选择服务器" h={960}>
    <ChoseServerView quickClose />
    <Column grow={1} gap={8}>
      <Tabs name="tgTab" items={['常用', '推荐']} />
      <ListView
        name="listOwnCharacter"
        cell={ServerItem}
        pad={8}
        empty="还没有角色，请到“推荐”里挑一个服务器"
      />
    </Column>
  </Window>
));
/**
 * Copies one character per server name. The path key replaces just the server text inside userNode
 * and leaves the other fields as they are.
 */
const servers = ['云岭一区', '云岭二区', '沧海一区'].map(server => ({
  ...character,
  'userNode/server': server,
}));
/**
 * Keyed by the name of the list node.
 */
export const sample = { listOwnCharacter: servers };

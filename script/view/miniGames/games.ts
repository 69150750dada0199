import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';

interface Game {
  name: string;
  intro: string;
  button: string;
  picture: string;
  screen: UIID;
}
/** affairs of the city that are played as a game */
export const GAMES: Record<number, Game> = {
  601: {
    name: '灵兽进化',
    intro: '掌门，宗门有一头鲲迟迟无法完成进化',
    button: '前往查看',
    picture: 'sea:great',
    screen: UIID.UIEvolutionarySpiritBeast,
  },
  602: {
    name: '秘境地图',
    intro: '掌门，有武将外出得到一张秘境入口地图，却无法破译',
    button: '帮他看看',
    picture: 'puzzle:1',
    screen: UIID.UIJigsawPuzzle,
  },
};
/** A game is introduced first; every other affair is told at once. */
export function openAffair(id: number) {
  if (GAMES[id]) uiManager.open(UIID.UISmallGameEntrance, id);
  else uiManager.open(UIID.UIBuildingsEventView, { eventId: id });
}

/*
 * Shows the ranks that can be granted as a list of canonizationRankItem cells in a window.
 */
import { prefab } from '@engine';
import { ListView, Window } from '@kit';
import { CanonizationRankView } from '@script/view/hongyan/CanonizationRankView';
import canonizationRankItem, { sample as title } from './item/canonizationRankItem';

export default prefab('prefab/hongyan/CanonizationRankView', () => (
  <Window name="CanonizationRankView" title="册封" w={640} h={860}>
    <CanonizationRankView quickClose />
    <ListView name="list" cell={canonizationRankItem} />
  </Window>
));
/**
 * The rows show a marked rank, three open ones and one that is masked, and the numbers in brackets
 * read as taken and total places.
 */
export const sample = {
  list: [
    { ...title, mark: true },
    { ...title, title: '典制(0/5)', needs: '1000亲密度 1000魅力' },
    { ...title, title: '掌灯(2/6)', needs: '400亲密度 400魅力' },
    { ...title, title: '女史(3/99)', needs: '10亲密度 10魅力' },
    { ...title, title: '尚宫(0/1)', needs: '8000亲密度 8000魅力', mask: true },
  ],
};

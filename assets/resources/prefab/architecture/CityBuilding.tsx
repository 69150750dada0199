import { Animation, Button, comp, prefab, Skeleton } from '@engine';
import { Dot, FULL, IconBtn, Pic, Row, Text } from '@kit';
import { ArchitectureItem } from '@script/view/building/ArchitectureItem';
import { ArchitectureView } from '@script/view/building/ArchitectureView';
import { Earnings } from '@script/view/building/EarningsView';

/** pictures of buildings stand on the middle of a ground, and are a little wider than it */
const PICTURE = { w: 330, h: 246, foot: 212, spread: 1.34 };
export interface Ground {
  /** from the upper left corner of the map */
  x: number;
  y: number;
  w: number;
}
function placeOn({ x, y, w }: Ground) {
  const scale = (w * PICTURE.spread) / PICTURE.w;
  return {
    w: PICTURE.w * scale,
    h: PICTURE.h * scale,
    left: x - (PICTURE.w * scale) / 2,
    top: y - PICTURE.foot * scale,
  };
}

const Action = (name: string, text: string, icon: string, look: 'gold' | 'red' | 'jade' | 'wood') => (
  <IconBtn name={name} text={text} icon={icon} look={look} w={76} />
);
/** what can be done with a building; it unfolds from the middle */
export const Menu = ({ training }: { training?: boolean }) => (
  <node name="menu" x={46} y={40} w={0} h={0}>
    <ArchitectureView />
    {Action('upgradeBtn', '升级', 'gi:upgrade/paper', 'gold')}
    {Action('appointBtn', '委任', 'gi:meditation/paper', 'jade')}
    {Action('recruitBtn', '劳工', 'gi:flat-hammer/paper', 'wood')}
    {Action('manageBtn', '管理', 'gi:scroll-quill/paper', 'red')}
    {Action('tradeBtn', '交易', 'gi:shop/paper', 'red')}
    <node x={-70} y={65} w={0} h={0} active={!!training}>
      {Action('trainingBtn', '练兵', 'gi:sword-clash/paper', 'red')}
    </node>
  </node>
);

/** A building of the city; its `data` is the building's id. It may be placed on a ground of the map. */
export default prefab<{ ground?: Ground; training?: boolean }>(
  'prefab/architecture/CityBuilding',
  ({ ground, training }) => (
    <node name="building" {...(ground ? placeOn(ground) : { w: PICTURE.w, h: PICTURE.h })}>
      {comp(Button)}
      <ArchitectureItem earnings="EarningsView" />
      <Pic name="beforeIcon" {...FULL} />
      <node name="effects" {...FULL}>
        {comp(Animation)}
        <Pic name="jzIcon" {...FULL} />
      </node>
      <node name="jzEffectIcon" calm x={0} y={0} w={0} h={0}>
        {comp(Skeleton)}
      </node>
      <Row name="plate" frame="sign" x={0} bottom={-18} h={44} pad={[4, 20]}>
        <Text name="jzName" kind="light" size={22} />
        <Dot name="redDot" right={-4} top={-6} />
      </Row>
      <Pic name="isUnlock" w={84} h={84} ay={0.75} x={0} y={100} />
      <node name="main_build" x={0} y={0} w={0} h={0}>
        {comp(Skeleton)}
      </node>
      <Earnings x={50} y={26} />
      <Menu training={training} />
    </node>
  ),
);
export const sample = {
  jzIcon: 'building:workshop:2',
  jzName: '工坊 Lv12',
  beforeIcon: false,
  isUnlock: false,
  EarningsView: { propIcon: 'icon:粮食', propNum: '1280' },
};

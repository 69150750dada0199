/*
 * Lays out one city on the map: its picture, a name sign, and markers set around it at fixed
 * offsets. The root is a Button, and the income bubble, the new-fief button and the event marker
 * have Buttons of their own on top of it. Earnings and the Menu borrowed from CityBuilding
 * complete the node.
 */
import { Button, comp, prefab } from '@engine';
import { Pic, Row, Text } from '@kit';
import { CityItem } from '@script/view/building/CityItem';
import { Earnings } from '@script/view/building/EarningsView';
import { Menu } from '../architecture/CityBuilding';

export default prefab('prefab/mainChallenge/CityItem', () => (
  <node name="city" w={200} h={162}>
    {comp(Button)}
    <CityItem cityEarnings="EarningsView" />
    <Pic name="cityIcon" w={200} h={162} x={0} y={0} />
    <Row frame="sign" h={38} pad={[2, 16]} x={0} bottom={-16}>
      <Text name="cityName" kind="light" size={20} />
      <Text name="cityLevel" kind="light" size={20} />
    </Row>
    <Pic name="cityInfluence" w={46} h={46} left={2} top={8} />
    <Pic name="qiAward" frame="bubble:income" w={66} h={72} x={62} top={-26}>
      {comp(Button)}
      <Pic name="icon" w={42} h={42} y={7} />
    </Pic>
    <Pic name="generalsHead" frame="ring:2" w={62} h={62} left={-6} top={10}>
      <Pic name="head" w={48} h={48} />
    </Pic>
    <Pic name="fiefBtn" frame="button:red" w={128} h={52} x={0} y={-14} reach={4}>
      {comp(Button)}
      <Text kind="button" size={21} text="新建封地" y={3} />
    </Pic>
    <Pic name="eventBtn" frame="Home/cnsj_1" w={72} h={72} x={66} top={-28}>
      {comp(Button)}
    </Pic>
    <Earnings x={0} y={56} />
    <Menu />
  </node>
));
/**
 * cityName is false because cityLevel already holds both name and level. The EarningsView key is
 * the same string passed to CityItem as cityEarnings, so the two must stay equal.
 */
export const sample = {
  cityIcon: 'MainChallenge/city_3',
  cityName: false,
  cityLevel: '会稽 Lv.3',
  cityInfluence: false,
  qiAward: false,
  head: 'avatar:杜青峰?sex=man&calling=archer',
  fiefBtn: false,
  eventBtn: false,
  EarningsView: { propVss: false },
};

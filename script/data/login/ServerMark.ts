import { ColorConst } from '../../names/ColorConst';

export interface ServerMark {
  name: string;
  color: string;
  icon: string;
  /** why the server can't be entered now */
  tip?: string;
}

/** How the server list marks a server, by its `mark`. */
export const SERVERMARK: ServerMark[] = [
  {
    name: '测试',
    color: ColorConst.GREY,
    icon: 'ServerMark_4',
    tip: '当前服务器正在测试中，请稍后再试！',
  },
  { name: '新服', color: ColorConst.GREEN, icon: 'ServerMark_3' },
  { name: '火爆', color: ColorConst.RED, icon: 'ServerMark_2' },
  { name: '顺畅', color: ColorConst.GREEN, icon: 'ServerMark_3' },
  {
    name: '维护',
    color: ColorConst.GREY,
    icon: 'ServerMark_4',
    tip: '当前服务器正在维护中，请注意公告的维护时间！',
  },
  { name: '拥挤', color: ColorConst.YELLOW, icon: 'ServerMark_5' },
];

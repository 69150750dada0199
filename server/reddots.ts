// Red dots of which only the server knows: all that are lit at the login, and each that lights up later.
import { GetStatus } from '@script/names/enums/player';
import { redDotType } from '@script/names/enums/redDots';
import { AccountGetAllRedPointsOkPro, AccountRedPointPushPro } from '@script/proto/account';
import { type Player, mirror, reply } from './frame';
import { salaryStatus } from './grades';

const dots = new Map<redDotType, (player: Player) => boolean>();
/** The dot is lit as soon as this holds. The game puts it out by itself. */
export const redDot = (type: redDotType, isLit: (player: Player) => boolean) => void dots.set(type, isLit);

mirror(
  (player): { [Type in redDotType]?: boolean } =>
    Object.fromEntries([...dots].map(([type, isLit]) => [type, isLit(player)])),
  (player, changed, isEntering) => {
    const lit = changed.filter(type => dots.get(type)!(player));
    return isEntering
      ? reply(AccountGetAllRedPointsOkPro, { redPointsId: lit })
      : lit.map(redPointId => reply(AccountRedPointPushPro, { redPointId }));
  },
);

redDot(redDotType.PayTribute, player => salaryStatus(player) === GetStatus.NOT_GET);

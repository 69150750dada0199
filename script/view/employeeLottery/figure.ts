import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';

/** a disciple as he comes to the sect, for a `Figure` */
export function figureOf(id: number) {
  const { name, quality_level } = ConfigHelper.getEmployeeConfig(id)!;
  return { who: pictureAt(AppConst.empHalf + id), quality: quality_level - 1, name };
}

// The pictures of the sample game on contact sheets: npm run sheets -- disciples
import { DISCIPLES } from './disciple-list';
import { pictureAt } from './pictures';

const sheet = (wide: number, paths: string[]) => ({ wide, names: paths.map(path => pictureAt(path)!) });
export const SAMPLES = {
  disciples: sheet(
    140,
    DISCIPLES.map(({ id }) => `images/disciple/empHalf/${id}`),
  ),
  heads: sheet(
    92,
    DISCIPLES.map(({ id }) => `images/disciple/empIcon/${id}`),
  ),
};

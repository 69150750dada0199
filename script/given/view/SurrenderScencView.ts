import { Label, ref } from '@engine';
import { UIView } from '../../screens/UIView';

/** Has a line to write in, and nothing to do. */
export class SurrenderScencView extends UIView {
  label = ref(Label, true);
  text = 'hello';
}

import { Label, ref } from '@engine';
import { UIView } from '../../ui/UIView';

/** Has a line to write in, and nothing to do. */
export class SurrenderScencView extends UIView {
  label = ref(Label, true);
  text = 'hello';
}

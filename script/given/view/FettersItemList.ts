/*
 * Shows a fetter's name, its description and a list of its members. The ids are read from the row
 * once, and each cell takes the id at its own place.
 */
import { Label, List, ref } from '@engine';
import type { EmployeeRelationConfig } from '../../config/rows';
import { numbersIn } from '../../data/disciple/lists';
import { ResKeeper } from '../../res/ResKeeper';
import { FettersItem } from './FettersItem';

/** A fetter: what it brings at each level, and whom it binds. */
export class FettersItemList extends ResKeeper {
  private fetterName = ref(Label);
  private desc = ref(Label);
  private members = ref(List);

  set data({ name, desc, employee_ids }: EmployeeRelationConfig) {
    const ids = numbersIn(employee_ids);
    this.fetterName.text = name;
    // 'a|b' becomes two lines.
    this.desc.text = desc.replaceAll('|', '\n');
    // Set anew with each fetter, so that cells read the ids of the latest one.
    this.members.onCell = (cell, place) => (cell.get(FettersItem)!.data = ids[place]!);
    this.members.count = ids.length;
    this.members.scrollTo(0, 0.1);
  }
}

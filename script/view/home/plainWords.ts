import { ConfigHelper } from '../../config/ConfigHelper';
import { ItemType } from '../../misc/enums';

/** "#{20003|…}" shows a good to others */
const LINK = /#\{(.*?)\}/g,
  /** the beginning of a tag that is no colour */
  OTHER_TAG = /<(?!\s*(?:color\s*=[^<>]*|\/\s*c(?:olor)?\s*)>)/g;

const NAMED: Partial<Record<number, (id: number) => { name: string } | undefined>> = {
  [ItemType.Disciple]: ConfigHelper.getEmployeeConfig,
  [ItemType.Pet]: ConfigHelper.getPetConfig,
  [ItemType.Treasure]: ConfigHelper.getWeaponConfig,
};

/** a part of a link that holds one number stands for it */
function numberIn(text = '') {
  const numbers = text.match(/\d+/g);
  return numbers?.length === 1 ? Number(numbers[0]) : 0;
}

/** What somebody said in the chat, as one line may show it: goods by their names, and no marks but colours. */
export function plainWords(content: string) {
  let isKnown = true;
  const named = content.replace(LINK, (link, parts: string) => {
    const id = numberIn(parts.split('|')[0]),
      row = ConfigHelper.getShopItemConfig(id);
    isKnown &&= !!row;
    const name = isKnown && NAMED[row!.type]?.(id)?.name;
    return name ? `[${name}]` : link;
  });
  return named.replace(OTHER_TAG, '&lt;');
}

import { QUALITY } from '@art/palette';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { ItemType } from '../../names/enums';

/** "#{20003|…}" shows a good to others */
const LINK = /#\{(.*?)\}/g,
  SIGN = /\[[^[\]]+\]/g,
  SIGN_SIZE = 48,
  /** to a feast: only the server writes such a link */
  INVITATION = /<on click='onInviteParty' param='\d+'>(.*?)<\/on>/g,
  /** the beginning of a tag that is no colour */
  OTHER_TAG = /<(?!\s*(?:color\s*=[^<>]*|\/\s*c(?:olor)?\s*)>)/g,
  EITHER = new RegExp(`${INVITATION.source}|${OTHER_TAG.source}`, 'g');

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
/** what a link shows; without a name it is nothing that has a story */
function goodIn(parts: string) {
  const id = numberIn(parts.split('|')[0]),
    row = ConfigHelper.getShopItemConfig(id);
  return { id, row, name: row && NAMED[row.type]?.(id)?.name };
}

/** What somebody said in the chat, as one line may show it: goods by their names, and no marks but colours. */
export function plainWords(content: string) {
  let isKnown = true;
  const named = content.replace(LINK, (link, parts: string) => {
    const { row, name } = goodIn(parts);
    isKnown &&= !!row;
    return isKnown && name ? `[${name}]` : link;
  });
  return named.replace(INVITATION, '$1').replace(OTHER_TAG, '&lt;');
}

/** The same as a bubble shows it: with pictures for signs such as [微笑], and names that can be tapped. */
export function richWords(content: string) {
  const signs = new Map(ConfigManager.getConfig('EmojiConfig')?.map(({ name, icon }) => [name, icon]));
  return content
    .replace(EITHER, (link, invitation?: string) => (invitation ? link : '&lt;'))
    .replace(SIGN, sign => {
      const icon = signs.get(sign);
      return icon ? `<img src='Chat/emoji/${icon}' height=${SIGN_SIZE} width=${SIGN_SIZE} />` : sign;
    })
    .replace(LINK, (link, parts: string) => {
      const { id, row, name } = goodIn(parts);
      if (!name) return link;
      // the colours of other places are too bright for a bubble
      const [color] = QUALITY[row!.quality_type - 1] ?? QUALITY[0];
      return `<on click='${ItemType[row!.type]}' param='${id}'><color=${color}>[${name}]</color></on>`;
    });
}

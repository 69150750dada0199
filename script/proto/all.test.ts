/*
 * Checks the table of ids against the registered message classes in both directions of a number
 * pair and name. The bare imports run for their side effects, so the lookups find the classes.
 */
import { expect, it } from 'vitest';
import { ProtocolMap } from './Base/ProtocolMap';
import { ProtocolPro } from './Base/ProtocolPro';
import './all';
import './unused/all';
import { MailReadReportPro } from './unused/mail';

const ids = Object.entries(ProtocolPro),
  services = ids.filter(([name]) => name.startsWith('MAIN_')).map(([name, main]) => [name.slice('MAIN_'.length), main] as const);

it('has one message for each id, named like it', () => {
  // An id passes only if its class has the expected name and both numbers; ACCOUNT_RedPointPush
  // expects AccountRedPointPushPro.
  const missing = ids.filter(([name, sub]) => {
    const service = services.find(([word]) => name.startsWith(word + '_'));
    // The MAIN_ entries match no service prefix and drop out here.
    if (!service) return false;
    const [word, main] = service,
      message = ProtocolMap.GetProClass(main, sub),
      expected = word[0] + word.slice(1).toLowerCase() + name.slice(word.length + 1) + 'Pro';
    return message?.ClsName !== expected || message.type !== main || message.subType !== sub;
  });
  // the one message that travels under another service's number
  expect(missing.map(([name]) => name)).toEqual(['ACCOUNT_RedPointPush']);
  expect(ProtocolMap.GetProClass(80, 30)!.ClsName).toBe('AccountRedPointPushPro');
  expect(ids.length - services.length).toBe(949);
});

it('names a message that is used without a number', () => {
  expect(() => MailReadReportPro.id).toThrow('MailReadReportPro has no number');
});

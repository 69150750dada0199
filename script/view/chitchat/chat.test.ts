// Talking to others, with the real server behind the screens.
import { EditBox, List, type Node, RichText } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { disciples } from '../../../server/disciple';
import { foundUnion } from '../../../server/unions';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { chat } from '../../data/chat/ChitchatModel';
import { ChatInterfaceType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const PREMIUM = 10002;
let me: Awaited<ReturnType<typeof joinGame>>;
// it listens from the beginning, as it does in the city
chat();
beforeEach(async () => {
  me = await joinGame();
  me.rise(12);
  await me.given([], []);
});

const openWorld = async () => {
    const screen = await openScreen(UIID.UIChitchat),
      world = screen.find('world')!;
    // The record arrives after the screen has opened, so the helper waits until the list has rows.
    await until(() => world.find('list')!.get(List)!.count);
    return { screen, world };
  },
  say = async (page: Node, text: string) => {
    page.find('input')!.get(EditBox)!.type(text);
    tap(page, 'send');
    await pass(0.3);
  },
  newest = (page: Node) => {
    // Looks at the last row alone, and gives undefined when somebody else spoke last, because the
    // player's own bubble is hidden then.
    const list = page.find('list')!.get(List)!,
      mine = list.cellAt(list.count - 1)!.find('mine')!;
    return mine.active ? mine.find('words')!.get(RichText)! : undefined;
  };

test('words are cut, said once, and come back as a bubble', async () => {
  const { world } = await openWorld();
  tap(world, 'emoji');
  tap((await screenOf(UIID.UIEmoji)).find('emojis')!.children[0]!);
  uiManager.close(UIID.UIEmoji);
  const list = world.find('list')!.get(List)!;
  list.scrollTo(0);
  await pass(0.2);
  // the record comes again when a day begins, or a lost line is back
  chat().GetWorldNews(ChatInterfaceType.World);
  await pass(0.2);
  // The record ends with the same line as before, so the reader is left at the top; and as the
  // first row is in sight, no earlier lines are announced.
  expect([!!list.cellAt(0), world.find('earlier')!.active]).toEqual([true, false]);
  // The emoji stands in the field as [微笑], 4 characters with its brackets, and the record's return
  // hasn't wiped it.
  expect(textOf(world, 'counter')).toBe('4/30');
  // The length is 3 for <b>, 4 for the emoji and 40 more, 47 in all. The cut at 30 leaves room for
  // 23 of the 40.
  const long = '<b>[微笑]' + '长'.repeat(40);
  world.find('input')!.get(EditBox)!.type(long);
  expect([textOf(world, 'counter')]).toEqual(['47/30']);
  await say(world, long);
  const { text, pieces } = newest(world)!;
  expect(text).toContain("<img src='Chat/emoji/emoji_1'");
  // The emoji is a picture and adds no text to the pieces, while <b> must appear as plain letters,
  // not act as a tag.
  expect(pieces.map(piece => piece.text).join('')).toBe('<b>' + '长'.repeat(23));
  const free = chat().chatNum;
  expect(textOf(world, 'counter')).toBe(`免费：${free}`);
  // The same text is cut to the same 30 characters and so counts as said before. It uses up no
  // free message.
  await say(world, long);
  expect([toasts, chat().chatNum]).toEqual([['刚刚才说过，换句新鲜的吧。'], free]);
});

test('when the free words are used up they cost jade, and without any nothing is said', async () => {
  const { world } = await openWorld();
  await me.own(PREMIUM, 10);
  // The number in each line keeps it from being refused as a repetition of the one before.
  for (let i = chat().chatNum; i; i--) await say(world, `第${i}句`);
  expect([textOf(world, 'costNum'), world.find('cost')!.active]).toEqual(['10', true]);
  await say(world, '再来一句');
  // The 10 jade pay for exactly one message. The next is stopped before it is posted, so the last
  // line stays as it was and the words remain in the field.
  expect(me.player.owns(PREMIUM)).toBe(0);
  await say(world, '没钱了');
  expect([newest(world)?.text, world.find('input')!.get(EditBox)!.text]).toEqual(['再来一句', '没钱了']);
});

test('the channel of the union is closed to those without one, and rumours are heard', async () => {
  const { screen, world } = await openWorld();
  tap(screen, '联盟');
  // The refused tab leaves the world's page open, and the model still has channel 0 as the local
  // one.
  expect([toasts[0], world.active, chat().getLocalChat()]).toEqual([
    '尚未加入联盟，无法在盟中传音。',
    true,
    0,
  ]);
  tap(screen, '系统');
  await pass(0.2);
  expect(screen.find('rumours')!.find('list')!.get(List)!.count).toBeGreaterThan(0);
  // The rumours are the third tab, so their number is 2.
  expect(chat().getLocalChat()).toBe(2);
});

test('a shared disciple can be looked at by whoever reads the line', async () => {
  const { world } = await openWorld(),
    id = Number(Object.keys(disciples(me.player))[0]);
  const share = async () => {
    tap(await openScreen(UIID.UIShareChitView, { id }), 'world');
    await pass(0.5);
  };
  await share();
  expect(toasts).toEqual(['已成功分享到世界频道']);
  // open is replaced only while the link is followed, so that its arguments can be read without a
  // preview appearing. It is restored before the second share, which opens a screen again.
  const open = vi.spyOn(uiManager, 'open').mockReturnValue();
  newest(world)!.onLink!('Disciple', String(id), {} as never);
  expect(open.mock.lastCall!.slice(0, 2)).toMatchObject([
    UIID.UIDisciplePreview,
    { shareDate: { employeeInfo: { id } } },
  ]);
  open.mockRestore();
  await share();
  expect(toasts.at(-1)).toBe('刚刚才说过，换句新鲜的吧。');
});

test('what the server refuses is neither shared nor said, and words come back into the field', async () => {
  const id = Number(Object.keys(disciples(me.player))[0]);
  foundUnion({ name: '听雨楼', sign: '雨', icon: 1 }, me.player.id);
  await me.given([], []);
  // The ten lines pass without a toast but use up what the server accepts in so short a time. The
  // share after them is refused although it goes to another channel, and its id stays 0, so the
  // disciple doesn't count as shared.
  for (let line = 1; line <= 10; line++) chat().postMessage(`${line}`, ChatInterfaceType.Sociaty);
  tap(await openScreen(UIID.UIShareChitView, { id }), 'world');
  await pass(0.5);
  expect([toasts, chat().shareWorldItemId]).toEqual([['传音太勤了，稍后再来'], 0]);
  const page = (await openScreen(UIID.UIChitchat, { type: 1 })).find('union')!;
  // This line is refused too. Sending has emptied the field, so the words found there afterwards
  // were put back.
  await say(page, '还有一句');
  expect(page.find('input')!.get(EditBox)!.text).toBe('还有一句');
});

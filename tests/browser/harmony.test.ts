/*
 * Walks through the pages that compare two members, the pictures of the personality report and two
 * sets of questions. Replies are bent by rules on the backend, and its log tells how often
 * something was asked for or saved. Most waits look at the page, while the counts from the log
 * show that nothing was sent too often. Screens are opened by route and not by pressing through
 * the app.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { currentRoute } from './hands';
import { askedOutside, eventually, openRoute, road, type Steering } from './harness';

const harmonyCalls = (backend: Steering) => backend.log(/GET \S*\/harmony/);
/**
 * The pointer is drawn up for member 1001 looking at the given one, so the page must have been
 * opened as 1001.
 */
const openHarmony = async (page: Page, backend: Steering, member: number, screen = 'Harmony') =>
  openRoute(page, 'App', {
    screen: 'User',
    params: {
      screen,
      params: {
        userId: member,
        getProfilePointer: await backend.pointer('get_profile', 1001, member),
      },
    },
  });
const openQuestions = (page: Page, action: string) =>
  openRoute(page, 'App', { screen: 'DetailedAction', params: { action, content: {} } });

road(
  'a harmony is asked for once, and always that of the member who was opened',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    const harmony = { method: 'GET', path: 'users/*/*/harmony' };
    // The rule spoils one call: the first load fails, and the press on "try again" gets the real
    // answer.
    await backend.rule({ ...harmony, reply: { status: 500, body: {} } });
    await openHarmony(page, backend, 1003);
    await page.getByTestId('harmony_load_failed_try_again').click();
    await page.getByTestId('harmony_total').waitFor();
    // The failed call is in the log too, so later counts are compared with this one and not with a
    // fixed number.
    const before = (await harmonyCalls(backend)).length;

    // The details come from the harmony already loaded, so going deeper must not add a call.
    await page.getByTestId('harmony_summary_character').click();
    await page.getByTestId('harmony_character_screen').getByText('Emma').waitFor();
    assert.equal((await harmonyCalls(backend)).length, before);

    // The same page for somebody else, while the first one's still lies below.
    await openRoute(page, 'App', { screen: 'AccountMenu' });
    await openHarmony(page, backend, 1002, 'CharacterHarmony');
    await page.getByTestId('harmony_character_screen').getByText('Mehmet').waitFor();
    // Counting includes hidden elements and doesn't wait; it makes sense here because the other
    // member's name has already appeared.
    assert.equal(await page.getByTestId('harmony_character_screen').getByText('Emma').count(), 0);
    assert.equal((await harmonyCalls(backend)).length, before + 1);
  },
);

road(
  'what a harmony lacks is left out, and markers keep clear of each other',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    // Just one section is there, and its evaluation lacks the member's own value. That leaves one
    // marker for "me" and two for "them"; the sections for the other three pages are missing
    // altogether.
    const data = {
      summary: { character: 60 },
      users: { them: { name: 'Emma', age: '35', thumbnail: '' } },
      character: { social_relations: { me: 30, them: 20 }, evaluation: { them: 40 } },
    };
    // With `times: 0` the rule keeps answering, as four pages are opened on it.
    await backend.rule({
      method: 'GET',
      path: 'users/*/*/harmony',
      times: 0,
      reply: { status: 200, body: { result_code: 1, data } },
    });
    await openHarmony(page, backend, 1003, 'CharacterHarmony');
    const left = (who: string) =>
      page
        .getByTestId(`character_marker_${who}`)
        .evaluateAll((markers) =>
          markers.map((marker) => Number.parseFloat(getComputedStyle(marker).left).toFixed(2)),
        );
    // Reading the markers below doesn't wait, so an empty list would come back if they weren't
    // drawn yet.
    await page.getByTestId('character_marker_them').first().waitFor();
    // The value 30 is midway between 20 and 40, and midway between 172.80 and 201.60 would be
    // 187.20. The expected 189.47 lies 2.27 further from the marker at 172.80, which is how the
    // two keep clear of each other.
    assert.deepEqual(await left('me'), ['189.47']);
    assert.deepEqual(await left('them'), ['172.80', '201.60']);
    for (const type of ['Zodiac', 'Hobby', 'LifeStyle']) {
      await openHarmony(page, backend, 1003, `${type}Harmony`);
      // Each page has a test id of its own in lower case, `LifeStyle` giving
      // `harmony_lifestyle_screen`, so a placeholder on an earlier page can't be taken for this
      // one's.
      const screen = page.getByTestId(`harmony_${type.toLowerCase()}_screen`);
      await screen.getByTestId('harmony_percentage').getByText('%--').waitFor();
    }
  },
);

/** The size of a picture, and whether the middle of the member's photo on it is anything but white. */
const seenOn = (page: Page, address: string, photoAt: number) =>
  page.evaluate(
    async ([source, y]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const surface = new OffscreenCanvas(image.width, image.height);
      const context = surface.getContext('2d');
      context?.drawImage(image, 0, 0);
      // Without a drawing context the list is empty, `every` is true for it, and the picture
      // counts as having no photo. Otherwise one channel at 250 or below is enough to count as a
      // photo.
      const pixel = context?.getImageData(image.width / 2, y, 1, 1).data ?? [];
      const isWhite = [...pixel].every((value) => value > 250);
      return { width: image.width, height: image.height, hasPhoto: !isWhite };
    },
    [address, photoAt] as const,
  );

road(
  'each picture of the report is shared with the photo on it, also on a slow line',
  async ({ open }) => {
    const page = await open({ member: 1001 });
    await openRoute(page, 'App', {
      screen: 'PersonalityReport',
      params: { screen: 'PersonalityReportSummary', params: { fromWhere: 'home' } },
    });
    await page.getByTestId('report_tags').waitFor();
    // Set before the share view is opened: images that match and are asked for from here on take
    // five seconds longer, so a picture shared too early would show white where the photo belongs.
    await page.route(/portrait|photo|picture/, async (route) => {
      if (route.request().resourceType() === 'image')
        await new Promise((go) => setTimeout(go, 5_000));
      await route.continue();
    });
    await page.getByTestId('report_share_button').click();
    const share = page.getByTestId('report_share_picture_button');
    for (const [slide, photoAt] of [241, 315, 315].entries()) {
      if (slide > 0) await page.keyboard.press('ArrowRight');
      await page.getByRole('img', { name: `${slide + 1} / 3` }).waitFor();
      // Presses until more pictures were handed over than slides came before: at least one on the
      // first slide, two on the second, three on the third. The latest one is then examined.
      const shared = await eventually(
        async () => {
          await share.click();
          return askedOutside(page, 'share.picture');
        },
        ({ length }) => length > slide,
      );
      const [address] = shared.at(-1) ?? [];
      assert.deepEqual(await seenOn(page, String(address), photoAt), {
        width: 1080,
        height: 1920,
        hasPhoto: true,
      });
    }
  },
);

road(
  'the questions on character are taken up again where they were left, and end in the report',
  async ({ backend, open }) => {
    const page = await open({ member: 1002 });
    const progress = (place: string) =>
      page.getByTestId('character_progress').getByText(place, { exact: true }).waitFor();
    const saves = () => backend.log(/PUT \S*\/me$/);
    // Answers the questions from one place to another. The count of saves is taken before the
    // press, and the press is repeated until the count grows, so the next round starts with this
    // answer already sent.
    const answer = async (from: number, to: number) => {
      for (let place = from; place <= to; place += 1) {
        await progress(`${place}/12`);
        const sent = (await saves()).length;
        await eventually(
          async () => {
            await page.getByRole('radio').first().click();
            return (await saves()).length;
          },
          (count) => count > sent,
        );
      }
    };
    await openQuestions(page, 'PersonalityQuestions');
    await answer(1, 5);
    await progress('6/12');
    await page.getByTestId('nav_header_left_button').click();
    await page.getByTestId('character_screen').waitFor({ state: 'detached' });
    // The round that follows waits for "6/12" first, so it fails if the questions start again from
    // 1.
    await openQuestions(page, 'PersonalityQuestions');
    await answer(6, 12);
    await page.getByTestId('character_success').waitFor();

    const sent = (await saves()).map(
      ({ body }) => Object.keys(JSON.parse(body).profile_parameters).length,
    );
    // Every save carries all answers so far: the sixth has six, although the screen was closed
    // after the fifth. The list also shows that there were twelve saves and none was sent twice.
    assert.deepEqual(sent, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
    await page.getByTestId('character_report_button').click();
    await page.getByTestId('report_tags').waitFor();
    // Going back from the report must lead Home and not into the questions just finished.
    await page.getByTestId('report_screen').getByTestId('nav_header_left_button').click();
    await eventually(
      () => currentRoute(page),
      (route) => route === 'Home',
    );
  },
);

road(
  'an answer about oneself that could not be saved is still there, and the last one leads home',
  async ({ backend, open }) => {
    const page = await open({ member: 1001 });
    const questions = ['a', 'b'].map((name) => ({
      field_name: `aboutdetail_${name}`,
      field_type: 'textarea',
      question_text: name,
      question_detail: '',
      answer_value: '',
    }));
    // The first item has a type that this road expects to be passed over. If it were asked, "next"
    // would lead from it to "a", and the wait for "b" would fail.
    await backend.rule({
      method: 'GET',
      path: 'questions/about_detail',
      reply: {
        status: 200,
        body: { result_code: 1, items: [{ ...questions[0], field_type: 'wheel' }, ...questions] },
      },
    });
    const save = { method: 'PUT', path: 'me' };
    const reply = { status: 200, body: { result_code: 1, data: {} } };
    // The order of the two rules matters: the first save is refused with a message, and those
    // after it go through.
    await backend.rule({ ...save, refuse: { error_detail_message: 'Şu an olmuyor.' } });
    await backend.rule({ ...save, times: 0, reply });
    const input = page.getByTestId('introduction_answer');
    const next = page.getByTestId('introduction_next_button');

    await openQuestions(page, 'IntroduceYourselfQuestions');
    await input.fill('Deniz');
    await next.click();
    const alert = page.getByRole('alertdialog');
    await alert.getByText('Şu an olmuyor.').waitFor();
    await alert.getByRole('button').click();
    assert.equal(await input.inputValue(), 'Deniz');
    await next.click();
    await page.getByTestId('introduction_question').getByText('b', { exact: true }).waitFor();
    // This text is typed but not sent. Going back shows the saved answer to "a", and on the return
    // to "b" the field is empty again.
    await input.fill('Yarım');
    await page.getByTestId('introduction_previous_button').click();
    assert.equal(await input.inputValue(), 'Deniz');

    await page.getByTestId('introduction_exit_button').click();
    // Calling off the exit leaves the questions open, so "next" still works.
    await page.getByRole('menuitem', { name: 'Vazgeç' }).click();
    await next.click();
    await page.getByTestId('introduction_question').getByText('b', { exact: true }).waitFor();
    assert.equal(await input.inputValue(), '');
    // The press may find no button once Home is in front. Its error is dropped, and the route
    // alone decides whether the wait is over.
    await eventually(
      async () => {
        // A press right after the last one counts as the second half of a double tap.
        await next.click({ timeout: 1_000 }).catch(() => {});
        return currentRoute(page);
      },
      (route) => route === 'Home',
    );
  },
);

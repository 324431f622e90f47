/*
 * Checks how forms treat attached files: refusal by type, damaged pictures, scaling, the limit of
 * ten and a blocked camera. Pictures are decoded in the page before they are uploaded, so several
 * tests hold that step, look at the form in between and then let it go on. The order matters: the
 * hold is set once the form is open and before the picture is picked, and it ends after the file's
 * name has appeared. What was uploaded is read back from the filed request.
 */
import type { Page } from '@playwright/test';
import { attach, chooseSeveral, findFiled, write } from './filings.ts';
import { openCatalogue, pickFile, setDay } from './forms.ts';
import { expect, test } from './world.ts';

// A Tuesday.
test.use({ plan: { now: Date.parse('2026-03-10T11:00:00+03:00') } });

/**
 * Has no content of its own. The tests add the drawn bytes when they pick it.
 */
const PICTURE = { name: 'desk.png', mimeType: 'image/png' };

/** Draws a picture so large that the client scales it down before the upload. */
const drawPicture = async (page: Page) =>
  Buffer.from(
    await page.evaluate(async () => {
      // The canvas measures 4000 by 3000 pixels, and `convertToBlob` writes a PNG unless told
      // otherwise.
      const canvas = new OffscreenCanvas(4000, 3000);
      canvas.getContext('2d')?.fillRect(0, 0, 100, 100);
      // Results of `evaluate` are serialised on their way to the test, so the bytes travel as a
      // plain array of numbers and become a `Buffer` there.
      return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
    }),
  );

/**
 * Delays the decoding of pictures that are picked from now on, until the returned function is
 * called.
 */
async function holdReading(page: Page) {
  // The replacement lives in the current page, so loading the page again would remove it.
  await page.evaluate(() => {
    // Bound to `window`, because browsers refuse to run this function when it is called detached
    // from it.
    const decode = window.createImageBitmap.bind(window) as (file: Blob) => Promise<ImageBitmap>;
    window.createImageBitmap = async (file: ImageBitmapSource) => {
      // One "read" event releases the pictures waiting at that moment. An event sent before a
      // picture starts to wait is lost, and a picture picked later waits for the next event.
      await new Promise((resolve) => window.addEventListener('read', resolve, { once: true }));
      return decode(file as Blob);
    };
  });
  return () => page.evaluate(() => window.dispatchEvent(new Event('read')));
}

test('a picked file stays attached when another day is chosen', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await page.goto('/');
  await page.getByRole('button', { name: 'Attendance', exact: true }).click();
  await page.getByRole('button', { name: 'Monday 9 March' }).click();
  await page.getByRole('button', { name: 'New Request' }).click();
  await page.getByRole('button', { name: 'Correction' }).click();
  // With "All files" in the system's dialog, people can pick types that the form doesn't accept.
  await page.getByRole('button', { name: /Click to upload/ }).click();
  await pickFile(page, { name: 'setup.exe', mimeType: 'application/x-msdownload' });
  const refusal = 'Please choose a picture, or a PDF or Word file';
  await expect(page.getByRole('alert')).toContainText(refusal);
  await expect(page.getByText('setup.exe')).toBeHidden();
  await attach(page, 'note.pdf');
  await setDay(page, /^Date/, / 8 March/);
  // The new day has to be in the form before the attachment is checked, or the check could pass on
  // the old state.
  await expect(page.getByRole('button', { name: /^Date/ })).toContainText('08');
  // The file's own delete button proves that it outlasted the change of day, and pressing it that
  // it can still be removed.
  await page.getByRole('button', { name: 'Delete note.pdf' }).click();
  await expect(page.getByText('note.pdf')).toBeHidden();
});

test('an error about a damaged picture appears in the sheet in which it was picked', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Expense claim', exact: true }).click();
  await write(page, 'Item Name', 'Taxi');
  await setDay(page, /^Date/, / 9 March/);
  await write(page, 'Amount', '86.5');
  await write(page, 'Description', 'To the airport');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  // The alert is looked for inside this sheet, so an error shown on the form behind it would fail
  // the test.
  const card = page.getByRole('dialog').first();
  await card.getByRole('button', { name: /Click to upload/ }).click();
  // Name and type are those of a picture, so the file is accepted when picked and fails when its
  // content is decoded.
  const picture = { name: 'receipt.png', mimeType: 'image/png', content: 'torn' };
  await pickFile(page, picture, 'From Gallery');
  await expect(card.getByRole('alert')).toContainText('Something went wrong');
});

test('a photo is listed but blocks "Submit" while it is decoded, and is uploaded scaled down', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Asset', exact: true }).click();
  await chooseSeveral(page, /^Asset Type/, ['Monitor']);
  await write(page, 'Reason', 'For home');
  const letReadingEnd = await holdReading(page);
  await page.getByRole('button', { name: /Click to upload/ }).click();
  await pickFile(page, { ...PICTURE, content: await drawPicture(page) }, 'From Gallery');
  await expect(page.getByText('desk.png')).toBeVisible();
  const submit = page.getByRole('button', { name: 'Submit' });
  // Sending now would file the request without the photo, which is listed but not ready.
  await expect(submit).toBeDisabled();
  await letReadingEnd();
  await expect(page.getByRole('button', { name: 'Delete desk.png' })).toBeVisible();
  await submit.click();
  await expect(page.getByText('Your request was sent.')).toBeVisible();
  // As one string, the request can be searched for the encoded file wherever it is nested.
  const sent = JSON.stringify(await findFiled(world, '/asset_requests'));
  const [, content = ''] = /base64,([^"]+)/.exec(sent) ?? [];
  // These bytes of a PNG hold its width and height.
  const header = Buffer.from(content, 'base64').subarray(16, 24);
  // Width comes first, then height, four bytes each. Both sides are halved: 4000 by 3000 becomes
  // 2000 by 1500.
  expect([header.readInt32BE(0), header.readInt32BE(4)]).toEqual([2000, 1500]);
});

test('a tenth file that is still being read is the last one that can be attached', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Asset', exact: true }).click();
  // Attached one after another before the hold is set, these nine are complete when the picture is
  // picked.
  for (const number of [1, 2, 3, 4, 5, 6, 7, 8, 9]) await attach(page, `${number}.pdf`);
  const letReadingEnd = await holdReading(page);
  const upload = page.getByRole('button', { name: /Click to upload/ });
  await upload.click();
  await pickFile(page, { ...PICTURE, content: await drawPicture(page) }, 'From Gallery');
  await expect(page.getByText('desk.png')).toBeVisible();
  // Nine finished files and one in progress make ten. Were the pending one not counted, an
  // eleventh could be picked meanwhile.
  await expect(upload).toBeDisabled();
  await letReadingEnd();
  await page.getByRole('button', { name: 'Delete desk.png' }).click();
  // Deleting one file brings the count back to nine, which opens the upload again.
  await expect(upload).toBeEnabled();
});

test('an amount typed while a receipt is decoded stays in the form', async ({ page, world }) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Expense claim', exact: true }).click();
  await write(page, 'Item Name', 'Taxi');
  const letReadingEnd = await holdReading(page);
  await page.getByRole('button', { name: /Click to upload/ }).click();
  await pickFile(page, { ...PICTURE, content: await drawPicture(page) }, 'From Gallery');
  await expect(page.getByText('desk.png')).toBeVisible();
  // The finished picture has to be added to the form as it is now. Writing back the values from
  // the moment of picking would empty the amount.
  await write(page, 'Amount', '86.5');
  await letReadingEnd();
  await expect(page.getByRole('button', { name: 'Delete desk.png' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Amount' })).toHaveValue('86.5');
});

test('people who have blocked the camera are led to the settings that allow it', async ({
  page,
  world,
}) => {
  await world.signIn(page, 'employee');
  await openCatalogue(page);
  await page.getByRole('button', { name: 'Expense claim', exact: true }).click();
  // Waits until the form is there, so that the camera is blocked in a page that has finished
  // opening it.
  await page.getByRole('button', { name: 'Add', exact: true }).waitFor();
  await page.evaluate(() => window.device.set({ isCameraBlocked: true }));
  await page.getByRole('button', { name: /Click to upload/ }).click();
  await page.getByRole('menuitem', { name: 'Take Photo' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Go to setting' }).click();
  // The simulated device notes what the client asked to open. Comparing the whole list also rules
  // out a second opening.
  expect(await page.evaluate(() => window.device.record.opened)).toEqual(['settings:client']);
});

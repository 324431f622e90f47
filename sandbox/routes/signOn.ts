/*
 * Builds an HTML page with one link for each person that colleaguesOf finds in the named company.
 * A script in the page hands the pressed link to the client's window over a BroadcastChannel and
 * closes the page.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';
import { readQuery } from '../service/input.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { namedCompany } from '../service/session.ts';
import { colleaguesOf } from '../world/people.ts';
import { issueSignOnToken } from '../world/sessions.ts';

const request = z.object({ type: z.string(), slug: z.string(), employee_device: z.string() });

/**
 * The company's own sign-on page. It lists its people; a press on one returns to the client with a
 * token for that person.
 */
export const signOnRoutes = new Hono<ServiceEnv>().get('/saml/init', (c) => {
  // Called for its check against the schema alone: the result is dropped, and namedCompany finds
  // the company from the context.
  readQuery(c, request);
  const company = namedCompany(c);
  const people = colleaguesOf(c.var.world, { companyId: company.id });
  const links = people.map((person) => {
    // Tokens are issued while the page is built, one for each person listed, and not at the press.
    const link = `raziziru://oauth_redirect?token=${issueSignOnToken(c.var.world, person)}`;
    // Hono's html escapes plain strings such as the name, while results of html itself, such as
    // these items inside the page below, go in as markup.
    return html`<li><a href="${link}">${person.name.en}</a></li>`;
  });
  return c.html(html`<!doctype html>
    <html lang="en">
      <head>
        <meta name="viewport" content="width=device-width" />
        <title>Sign on</title>
      </head>
      <body>
        <h1>${company.name.en}</h1>
        <ul>
          ${links}
        </ul>
        <script>
          // A browser can't open the client's own links: the page that opened this one listens for them.
          addEventListener('click', (event) => {
            if (!event.target.href) return;
            event.preventDefault();
            new BroadcastChannel('client-links').postMessage(event.target.href);
            close();
          });
        </script>
      </body>
    </html>`);
});

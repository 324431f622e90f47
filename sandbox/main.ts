import { serve } from '@hono/node-server';
import { createService } from './service/createService.ts';

const port = Number(process.env.PORT ?? 4000);
const folder = process.env.CLIENT_DIR ?? 'dist/web';

serve({
  fetch: createService({ client: { folder }, port: String(port) }).fetch,
  port,
  hostname: process.env.HOST ?? '127.0.0.1',
});
console.log(`http://localhost:${port}`);

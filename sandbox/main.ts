import { startService } from './startService.ts';

const folder = process.env.CLIENT_DIR ?? 'dist/web';
const { address } = await startService(
  { folder },
  Number(process.env.PORT ?? 4000),
  process.env.HOST,
);
console.log(address);

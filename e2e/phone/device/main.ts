import { readFileSync } from 'node:fs';
import process from 'node:process';
import { Script } from 'node:vm';
import { becomePhone, run } from './becomePhone.ts';
import { commands, type Order, type Outcome } from './commands.ts';
import { blame, describeError } from './faults.ts';
import { callClient, registerCallable } from './native/callClient.ts';
import { installExpo } from './native/installExpo.ts';
import { installTurboModules } from './native/turboModules.ts';
import { plan } from './plan.ts';
import { installRenderer } from './view/installRenderer.ts';

const answer = (outcome: Outcome) => process.send?.(outcome);

process.on('message', async ({ id, name, values }: Order) => {
  try {
    const command = commands[name] as (...values: unknown[]) => unknown;
    answer({ id, result: await command(...values) });
  } catch (error) {
    answer({ id, failure: describeError(error) });
  }
});
// Without its parent the phone would have no one to obey, yet open timers could keep it running.
process.on('disconnect', () => process.exit());
// A release build doesn't report unhandled rejections.
process.on('unhandledRejection', (error) => blame(`Nobody handled: ${describeError(error)}`));

const script = new Script(readFileSync(plan.bundle, 'utf8'), { filename: 'client.js' });
becomePhone();
installTurboModules();
installExpo();
installRenderer();
Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$registerCallableModule: registerCallable,
  // Console output can be dropped: React Native also reports `console.error` as an exception.
  nativeLoggingHook: () => undefined,
});
run(() => script.runInThisContext());
// Running the script registers `AppRegistry`, so this has to come second: `callClient` throws for
// a module that isn't registered.
run(() => callClient('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {} }, 1));

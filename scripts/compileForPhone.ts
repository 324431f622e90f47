import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { runCommand } from './runCommand.ts';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** The bytecode compiler, which React Native's version brings along as a package. */
function findCompiler(): string {
  const { resolve } = createRequire(import.meta.resolve('react-native/package.json'));
  const name = COMPILERS[process.platform];
  if (!name) throw new Error(`The phone's compiler doesn't run on ${process.platform}`);
  return join(dirname(resolve('hermes-compiler/package.json')), 'hermesc', name);
}

/**
 * Compiles a script to bytecode, as a release does. Fails if the phone's engine can't parse the
 * script.
 */
export const compileForPhone = (script: string) =>
  runCommand(findCompiler(), [
    '-emit-binary',
    '-O',
    '-w',
    '-out',
    script.replace(/js$/, 'hbc'),
    script,
  ]);

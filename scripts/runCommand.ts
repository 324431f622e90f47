import { spawn } from 'node:child_process';

/**
 * Runs a command without showing its output, which becomes part of the error if the command fails.
 */
export function runCommand(
  command: string,
  args: string[],
  env: Record<string, string> = {},
): Promise<void> {
  return new Promise((resolve, reject) => {
    const output: string[] = [];
    const child = spawn(command, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    child.stdout.on('data', (chunk) => output.push(String(chunk)));
    child.stderr.on('data', (chunk) => output.push(String(chunk)));
    child.on('error', reject);
    child.on('exit', (code) => code === 0 && resolve());
    // Output may still arrive after `exit`, and its end usually says what was wrong.
    child.on('close', (code) =>
      reject(new Error(`${output.join('')}\n${command} ${args[0]} ended with ${code}`)),
    );
  });
}

import { printedAccounts } from '@/sandbox/books/residents';
import { printCodes } from './printCodes';
import { giveUp } from './project';
import { serveApp } from './serve';

async function main() {
  printCodes();
  const { address } = await serveApp(Number(process.env.PORT ?? 8080));
  console.log(`\nTavimo is ready: ${address}\n\nAccounts to sign in with, password 123456:`);
  for (const { account, name, use } of printedAccounts) {
    // As wide as the names' own characters.
    console.log(`${account.padEnd(22)}${name.padEnd(7, '\u3000')}${use}`);
  }
}

main().catch(giveUp);

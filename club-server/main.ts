import { openClub } from './club';
import { accountTable, sampleCode, samplePassword } from './seed/accounts';
import { clubServer, listen } from './server';

async function start() {
  const { url } = await listen(clubServer(openClub()).app, Number(process.env.PORT ?? 4010));

  console.log(`The sample club answers at ${url}. Sign in with one of these, password ${samplePassword}:\n`);
  for (const { persona, mobile, email, note } of accountTable) {
    console.log(`  ${persona.padEnd(16)} ${mobile}  ${email.padEnd(30)} ${note ?? ''}`);
  }
  console.log(`\nA one-time code is always ${sampleCode}.`);
}

start().catch((error: Error) => {
  console.error(`The sample club could not start: ${error.message}`);
  process.exitCode = 1;
});

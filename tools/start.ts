import { serveApp } from './serve';

async function main() {
  const { address, town } = await serveApp(Number(process.env.PORT ?? 8080));
  console.log(`\nTavimo is ready: ${address}\n\nAccounts to sign in with:`);
  console.table(
    town.people.map(({ phone, email, password, userNickName }) => ({
      账号: phone || email,
      密码: password,
      昵称: userNickName,
    })),
  );
}

main().catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? 'This port is taken: choose another with PORT=8081 npm start'
      : error.message,
  );
  process.exit(1);
});

import { readLoginAtStart } from '@/core/net/login';

// Imported before all else: the login is fetched while the rest of the script is still read.
void readLoginAtStart();

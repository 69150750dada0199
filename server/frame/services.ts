// Every file beside this folder is a service, and answers its requests from the moment it is there.
import '@script/proto/all';
import '@script/proto/unused/all';

import.meta.glob(['../*.ts', '!../*.test.ts', '!../main.ts', '!../testing.ts'], { eager: true });

import { attacks } from './attacks';

// In a process of its own, which can be ended at any moment.
attacks[process.argv[2] as keyof typeof attacks]();

import type { KeyPlace } from '../../src/core/state/LoadedTables';
import { rows } from './rows';

/** The keys that can be typed: where the hand is drawn for them, the finger, and their codes. */
export const alphabet: KeyPlace[] = rows(`
id | name | #x  | #y  | finger    | #keyCode | #andriodCode
1  | A    | 193 | 472 | leftImg5  | 65       | 29
2  | B    | 140 | 399 | leftImg2  | 66       | 30
3  | C    | 142 | 393 | leftImg3  | 67       | 31
4  | D    | 181 | 502 | leftImg3  | 68       | 32
5  | E    | 151 | 408 | leftImg3  | 69       | 33
6  | F    | 218 | 490 | leftImg2  | 70       | 34
7  | G    | 141 | 399 | leftImg2  | 71       | 35
8  | H    | 479 | 330 | rightImg2 | 72       | 36
9  | I    | 454 | 343 | rightImg3 | 73       | 37
10 | J    | 604 | 487 | rightImg2 | 74       | 38
11 | K    | 622 | 505 | rightImg3 | 75       | 39
12 | L    | 634 | 498 | rightImg4 | 76       | 40
13 | M    | 470 | 328 | rightImg2 | 77       | 41
14 | N    | 479 | 330 | rightImg2 | 78       | 42
15 | O    | 446 | 330 | rightImg4 | 79       | 43
16 | P    | 443 | 346 | rightImg5 | 80       | 44
17 | Q    | 150 | 386 | leftImg5  | 81       | 45
18 | R    | 145 | 404 | leftImg2  | 82       | 46
19 | S    | 181 | 502 | leftImg4  | 83       | 47
20 | T    | 142 | 410 | leftImg2  | 84       | 48
21 | U    | 464 | 349 | rightImg2 | 85       | 49
22 | V    | 140 | 393 | leftImg2  | 86       | 50
23 | W    | 150 | 399 | leftImg4  | 87       | 51
24 | X    | 150 | 393 | leftImg4  | 88       | 52
25 | Y    | 479 | 331 | rightImg2 | 89       | 53
26 | Z    | 156 | 392 | leftImg5  | 90       | 54
27 | '    | 156 | 392 | noImg     | 222      | 75
28 | -    | 156 | 392 | noImg     | 189      | 69
29 | .    | 156 | 392 | noImg     | 190      | 158
30 | ?    | 156 | 392 | noImg     | 191      | 159
`);

/** Where the letter keys stand on the keyboard of finger practice. */
export const keyboard: Omit<KeyPlace, 'andriodCode'>[] = rows(`
id | name | #x  | #y  | finger    | #keyCode
1  | A    | 205 | 485 | leftImg5  | 65
2  | B    | 555 | 558 | leftImg2  | 66
3  | C    | 400 | 558 | leftImg3  | 67
4  | D    | 362 | 485 | leftImg3  | 68
5  | E    | 330 | 412 | leftImg3  | 69
6  | F    | 440 | 485 | leftImg2  | 70
7  | G    | 518 | 485 | leftImg2  | 71
8  | H    | 598 | 485 | rightImg2 | 72
9  | I    | 720 | 412 | rightImg3 | 73
10 | J    | 676 | 485 | rightImg2 | 74
11 | K    | 754 | 485 | rightImg3 | 75
12 | L    | 832 | 485 | rightImg4 | 76
13 | M    | 710 | 558 | rightImg2 | 77
14 | N    | 633 | 558 | rightImg2 | 78
15 | O    | 799 | 412 | rightImg4 | 79
16 | P    | 876 | 412 | rightImg5 | 80
17 | Q    | 175 | 412 | leftImg5  | 81
18 | R    | 408 | 412 | leftImg2  | 82
19 | S    | 284 | 485 | leftImg4  | 83
20 | T    | 486 | 412 | leftImg2  | 84
21 | U    | 642 | 412 | rightImg2 | 85
22 | V    | 477 | 558 | leftImg2  | 86
23 | W    | 253 | 412 | leftImg4  | 87
24 | X    | 323 | 558 | leftImg4  | 88
25 | Y    | 565 | 412 | rightImg2 | 89
26 | Z    | 245 | 558 | leftImg5  | 90
`);

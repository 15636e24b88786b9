// The same numbers as in EffectShape.cs.
const int Puff = 0;
const int Light = 1;
const int Band = 2;
const int Ring = 3;
const int Stain = 4;
const int Print = 5;
const int Flame = 6;
const int Bubble = 7;

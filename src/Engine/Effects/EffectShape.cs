namespace Engine.Effects;

/// <summary>The shapes that the effect shader knows, in the order of shapes.glsl; there is room for eight.</summary>
enum EffectShape { Puff, Light, Band, Ring, Stain, Print, Flame, Bubble }

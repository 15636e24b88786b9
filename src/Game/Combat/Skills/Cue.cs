namespace Game.Combat.Skills;

/// <summary>Something that is heard or seen at a moment of a <see cref="Folding"/>.</summary>
/// <param name="Time">Seconds from its beginning. Write them in this order.</param>
/// <param name="Effect">The path of a template that plays at once, and ends by itself.</param>
/// <param name="Part">The part of the model at which it is; all of it, unless given.</param>
/// <param name="Bump">How hard the hull is pressed into its springs: 1 is something heavy that drops on it.</param>
public sealed record Cue(float Time, Sound? Sound = null, string? Effect = null, string? Part = null, float Bump = 0);

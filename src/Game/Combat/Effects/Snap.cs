/*
 * Joins two layers: flash, shock and sweep at the object's own place, and star, sparks and crumbs
 * on a child where the bar comes down.
 */
namespace Game.Combat.Effects;

/// <summary>A mousetrap has snapped: the ground jumps, and whatever was on it flies.</summary>
[Resource("Effects/Snap")]
sealed class Snap : Template
{
    /// <summary>
    /// Starting the spread at 35 sends the sparks out sideways rather than straight up.
    /// </summary>
    static readonly ParticleRecipe Stars = Blast.Sparks with
    {
        Burst = 26,
        Life = new(0.25f, 0.55f),
        Spread = new(35, 88),
        Speed = new(9, 17),
        Colors = [Color.Hex(0xFFFFFF), Blast.Gold],
        Size = 0.055f,
        Tail = 0.07f,
    };

    /// <summary>
    /// "bar" lies 0.6 ahead of the object, so the effect must be turned the way the trap is, or the
    /// sparks fly from the wrong side.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Blast.Cream, Strength = 3.5f, Radius = 6, Seconds = 0.18f },
        new Particles { Recipe = Blast.Shock with { Size = 3.2f } },
        new Particles { Recipe = Blast.Sweep with { Burst = 22 } },
        new("bar", at: new(0, 0.4f, 0.6f))
        {
            new Particles { Recipe = Blast.Star with { Colors = [Color.Hex(0xFFE9A8)], Spread = new(45, 95) } },
            new Particles { Recipe = Stars },
            new Debris { Shapes = Parts.Crumbs, Count = 12, Speed = new(5, 10) },
        },
    };
}

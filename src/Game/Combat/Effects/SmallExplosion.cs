/*
 * Lays a flash and a shock at the object's own place, and lifts star, light, fire and sparks above
 * it on a child.
 */
namespace Game.Combat.Effects;

/// <summary>Something light bursts, such as a small bomb or a part of a shell.</summary>
[Resource("Effects/SmallExplosion")]
sealed class SmallExplosion : Template
{
    /// <summary>
    /// The scale holds for the child's place too: "heart" at 0.4 stands 0.4 × 0.6 = 0.24 above the
    /// object.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, scale: new(0.6f, 0.6f, 0.6f))
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFC893), Strength = 3, Radius = 7, Seconds = 0.25f },
        new Particles { Recipe = Blast.Shock with { Opacity = 0.35f } },
        new("heart", at: new(0, 0.4f, 0))
        {
            new Particles { Recipe = Blast.Star with { Burst = 7 } },
            new Particles { Recipe = Blast.Light },
            new Particles { Recipe = Blast.Fireball with { Burst = 14, Life = new(0.6f, 1.3f) } },
            new Particles { Recipe = Blast.Sparks with { Burst = 12 } },
        },
    };
}

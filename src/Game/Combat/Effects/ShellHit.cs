/*
 * Builds a brief burst of flash, star, light, fire and sparks around one object. Star, Fire and
 * Sparks are sent along the object's own Z, so whoever places it must turn Z away from the armour,
 * or the spray goes into the tank. The recipes are copies of those in Blast: a setting that is not
 * named here changes along with Blast.
 */
namespace Game.Combat.Effects;

/// <summary>A shell without powder hits a tank: a blink of fire, and a spray of sparks along the object's forward, which is the armour's normal.</summary>
[Resource("Effects/ShellHit")]
sealed class ShellHit : Template
{
    /// <summary>
    /// A spread from 15 to 88 keeps the rays off the normal itself and just clear of the armour's
    /// surface.
    /// </summary>
    static readonly ParticleRecipe Star = Blast.Star with
    {
        Burst = 8,
        Life = new(0.1f, 0.15f),
        Direction = Vector3.UnitZ,
        Spread = new(15, 88),
        Size = new(0.24f, 0.36f),
        Length = new(1, 1.8f),
    };

    static readonly ParticleRecipe Fire = Blast.Fireball with
    {
        Burst = 11,
        Life = new(0.45f, 0.95f),
        Direction = Vector3.UnitZ,
        Spread = new(0, 75),
        Speed = new(1.5f, 4.5f),
        Size = new(0.16f, 0.32f),
        Heat = new(0.12f, 0.32f),
    };

    static readonly ParticleRecipe Sparks = Blast.Sparks with
    {
        Burst = 30,
        Life = new(0.3f, 0.75f),
        Direction = Vector3.UnitZ,
        Spread = new(5, 80),
        Speed = new(6, 16),
        Fall = 16,
        Size = 0.05f,
        Tail = 0.06f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFD09A), Strength = 3.4f, Radius = 5, Seconds = 0.2f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Blast.Light with { Life = 0.16f, Size = 1.5f, Opacity = 0.85f } },
        new Particles { Recipe = Fire },
        new Particles { Recipe = Sparks },
    };
}

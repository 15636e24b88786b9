/*
 * Shows a shell striking armour with a short flash, a star, a glint, a puff and sparks, all in one
 * object that ends itself. Three of the recipes are taken from Blast by "with", so whatever they
 * do not set here follows changes made there. Those that fly set Direction to Z, the object's
 * forward, so whoever places the effect has to turn it along the normal.
 */
namespace Game.Combat.Effects;

/// <summary>A shell strikes armour: sparks and a puff fly along the object's forward, which is the armour's normal.</summary>
[Resource("Effects/Hit")]
sealed class Hit : Template
{
    /// <summary>
    /// The spread of 45 to 88 degrees leaves the middle free, so the tongues lie out over the
    /// plate.
    /// </summary>
    static readonly ParticleRecipe Star = Blast.Star with
    {
        Burst = 7,
        Direction = Vector3.UnitZ,
        Spread = new(45, 88),
        Colors = [Color.Hex(0xFFC23A)],
        Size = new(0.10f, 0.16f),
        Length = new(0.6f, 1.1f),
    };

    static readonly ParticleRecipe Glint = Blast.Light with { Life = 0.1f, Colors = [Blast.Cream], Size = 0.75f, Opacity = 0.9f };

    /// <summary>
    /// Look, colours, drag, shine and fading still come from Blast.Sparks.
    /// </summary>
    static readonly ParticleRecipe Sparks = Blast.Sparks with
    {
        Burst = 18,
        Life = new(0.25f, 0.6f),
        Direction = Vector3.UnitZ,
        Spread = new(10, 80),
        Speed = new(5, 12),
        Fall = 16,
        Size = 0.035f,
        Tail = 0.045f,
    };

    static readonly ParticleRecipe Puff = new()
    {
        Burst = 6, Life = new(0.35f, 0.7f), Direction = Vector3.UnitZ, Spread = new(0, 70), Speed = new(2, 4.5f), Drag = 6, Rise = 0.6f,
        Colors = [Color.Hex(0xCAC6BA), Color.Hex(0xA8A59A)], Size = new(0.20f, 0.32f), Growth = new(0.4f, 1.3f), FadeOut = 0.7f, Wear = new(0.1f, 0.9f),
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFDCA8), Strength = 2, Radius = 3, Seconds = 0.12f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Glint },
        new Particles { Recipe = Puff },
        new Particles { Recipe = Sparks },
    };
}

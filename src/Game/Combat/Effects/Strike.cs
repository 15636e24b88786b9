/*
 * Throws dirt, dust, sparks and a few chips off a surface, with a small flash and star. Star,
 * Fountain, Dust and the sparks point along the object's own Z, so Z has to face out of the wall
 * or ground that was struck. Dirt, Fountain and Dust build on each other and must keep that order,
 * since static fields are set from top to bottom.
 */
namespace Game.Combat.Effects;

/// <summary>A shell that carries no powder strikes a wall or the ground: it throws up dirt along the object's forward.</summary>
[Resource("Effects/Strike")]
sealed class Strike : Template
{
    static readonly Color[] Dirt = [Color.Hex(0xC9A877), Color.Hex(0xA88A60), Color.Hex(0xE6D3AC)];

    static readonly ParticleRecipe Star = Blast.Star with
    {
        Burst = 6,
        Direction = Vector3.UnitZ,
        Spread = new(30, 80),
        Size = new(0.14f, 0.22f),
        Length = new(0.7f, 1.2f),
    };

    static readonly ParticleRecipe Fountain = new()
    {
        Burst = 16, Jets = 5, Life = new(0.5f, 0.9f), Direction = Vector3.UnitZ, Spread = new(8, 48), Speed = new(5, 9), Drag = 4, Fall = 5,
        Colors = Dirt, Size = new(0.13f, 0.22f), Growth = new(0.5f, 1.4f), FadeOut = 0.5f, Wear = new(0.1f, 0.95f),
    };

    /// <summary>
    /// Keeps the colours, drag and direction of Fountain, but with no Fall and a little Rise it
    /// hangs where the fountain drops back. Jets = 0 spreads it evenly instead of in five streams.
    /// </summary>
    static readonly ParticleRecipe Dust = Fountain with
    {
        Burst = 8,
        Jets = 0,
        Life = new(0.7f, 1.3f),
        Spread = new(0, 85),
        Speed = new(1, 3.5f),
        Fall = 0,
        Rise = 0.4f,
        Size = new(0.3f, 0.5f),
        Opacity = 0.8f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new EndsItself(),
        new Flash { Color = Color.Hex(0xFFDCA8), Strength = 2.4f, Radius = 4, Seconds = 0.15f },
        new Particles { Recipe = Star },
        new Particles { Recipe = Blast.Light with { Life = 0.12f, Size = 1.1f } },
        new Particles { Recipe = Dust },
        new Particles { Recipe = Fountain },
        new Particles { Recipe = Blast.Sparks with { Burst = 10, Direction = Vector3.UnitZ, Spread = new(10, 75), Speed = new(5, 11) } },
        new Debris { Shapes = Parts.Chips, Count = 4, Speed = new(3, 6) },
    };
}

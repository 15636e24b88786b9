/*
 * Makes the bursts of china shards, coins and sparkles, from a small chip to the whole bank going
 * to pieces. Each row holds a function instead of a finished object, and Build calls it anew for
 * each effect, so no two effects share their pieces. What they do share are the meshes of shards
 * and coins, which are made on first use and then kept for each thread.
 */
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>What flies out of a piggy bank.</summary>
[Resource("Effects/Savings")]
sealed class Treasure : TemplateTable<Func<SceneObject>>
{
    static readonly ParticleRecipe Sparkle = new()
    {
        Look = ParticleLook.Glow, Burst = 60, Life = new(0.5f, 1.4f), Room = new(1.4f, 1, 1.4f), Spread = new(0, 80), Speed = new(4, 12), Drag = 1.5f, Fall = 9,
        Colors = [Color.Hex(0xFFF3B8), Color.Hex(0xFFC93A)], Size = new(0.14f, 0.36f), Growth = new(1, 0.2f), Shine = 1,
    };

    static readonly ParticleRecipe Dust = new()
    {
        Burst = 34, Life = new(0.5f, 1.1f), Room = new(2, 1, 2), Spread = new(40, 95), Speed = new(4, 9), Drag = 4, Rise = 0.4f,
        Colors = [Color.Hex(0xFCD9DC), Color.Hex(0xF7A3B8)], Size = new(0.5f, 1.1f), Growth = new(0.5f, 1.5f), Opacity = 0.8f, FadeOut = 0.4f, Wear = new(0.1f, 1),
    };

    /// <summary>
    /// Filled on first use instead of by an initializer, which would run for one thread only and
    /// leave null in the others. The three sizes give the debris some variety.
    /// </summary>
    [field: ThreadStatic] static Shape[] China => field ??= [Shard(0.6f), Shard(0.9f), Shard(1.3f)];
    [field: ThreadStatic] static Shape[] Gold => field ??= [Coin()];

    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["chip"] = static () => new("chip") { new Debris { Shapes = China, Count = 3, Speed = new(3, 6), Size = 0.35f }, new Debris { Shapes = Gold, Count = 1, Speed = new(4, 7), Size = 0.6f } },
        ["chips"] = static () => new("chips") { new Debris { Shapes = China, Count = 7, Speed = new(3, 7), Size = 0.5f }, new Debris { Shapes = Gold, Count = 4, Speed = new(4, 8), Size = 0.7f } },
        ["burst"] = static () => new("all", at: new(0, 1.6f, 0))
        {
            new Debris { Shapes = China, Count = 26, Speed = new(6, 13), Spread = new(20, 80), Life = new(1.4f, 2.6f) },
            new Debris { Shapes = Gold, Count = 44, Speed = new(7, 17), Spread = new(0, 55), Life = new(1.8f, 3.2f) },
            new Particles { Recipe = Sparkle },
            new Particles { Recipe = Dust },
        },
        ["gold"] = static () => new("gold") { new Debris { Shapes = Gold, Count = 18, Speed = new(5, 11), Spread = new(10, 60), Life = new(1.2f, 2.2f) }, new Particles { Recipe = Sparkle } },
    };

    protected override SceneObject Build(string name, Func<SceneObject> row) => new(name) { new EndsItself(), row() };

    static Mesh Shard(float size)
    {
        var pen = new Pen(detail: 1).In(0xEC7D9B, gloss: 0.6f);
        ShardsModel.DrawShard(pen, size);
        return pen.ToMesh();
    }

    static Mesh Coin()
    {
        var pen = new Pen(detail: 1).In(0xFFC72E, gloss: 0.6f);
        // Pairs of radius and height: from the axis out along the bottom, up the rim and back to
        // the axis, which closes the disc. It is 2 * 0.32 = 0.64 wide and 0.1 thick, before a
        // row's Size.
        pen.Lathe(16, (0, -0.05f), (0.32f, -0.05f), (0.32f, 0.05f), (0, 0.05f));
        return pen.ToMesh();
    }
}

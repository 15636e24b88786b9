/*
 * Builds the coins that lie on a map, one kind for each row of a table that pairs a look with its
 * points. Build wires the row's look, a glitter burst and a sound into a StarCoin, which adds the
 * points to the score of the tank that enters.
 */
using Game.Devices;

namespace Game.Workshop.Online.Savings;

/// <summary>They turn in the air until somebody drives through them: one is worth a point, a larger one two.</summary>
[Resource("Arenas/StarCoin")]
sealed class StarCoinTemplate : TemplateTable<(Model Look, int Points)>
{
    /// <summary>Metres.</summary>
    const float Height = 1.1f, Reach = 1.3f;

    static readonly ParticleRecipe Glitter = new()
    {
        Look = ParticleLook.Glow, Burst = 30, Life = new(0.35f, 0.8f), Room = new(0.4f), Spread = new(0, 180), Speed = new(3, 8), Drag = 3, Fall = 5,
        Colors = [Color.Hex(0xFFC72E), Color.Hex(0xFFF0A8)], Size = new(0.12f, 0.3f), Growth = new(1, 0.2f), Shine = 0.8f,
    };

    protected override IReadOnlyDictionary<string, (Model Look, int Points)> Rows { get; } = new Dictionary<string, (Model Look, int Points)>
    {
        ["one"] = (Model.Of<StarCoinModel>(), 1),
        ["two"] = (Model.Of<DoubleCoinModel>(), 2),
    };

    /// <summary>
    /// Trigger, look and burst share Height, so one touches the coin where one sees it. Look and
    /// burst stand before the StarCoin because it takes both from their out variables.
    /// </summary>
    protected override SceneObject Build(string name, (Model Look, int Points) row) => new(name)
    {
        new NetObject(),
        new SphereCollider { Center = new(0, Height, 0), Radius = Reach, IsTrigger = true },
        new("look", out var look, at: new(0, Height, 0)) { new Hovering { DegreesPerSecond = 130 }, row.Look.Stand() },
        new("burst", at: new(0, Height, 0)) { new Particles { Recipe = Glitter, PlaysAtOnce = false }.As(out var burst) },
        new StarCoin { Points = row.Points, render = look, enterEffect = burst, enterSound = SavingsSounds.Coin, resetAfterTimeFinished = false },
    };
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic after bedtime, all in blue. The full moon shines through the round window, and the shadow of the cat that sits there falls on the boards.</summary>
sealed class DarkAtticModel(BattleMap map) : AtticModel(map, boards: 0x7C62B8)
{
    static readonly Color Yellow = Color.Hex(0xFFDC60);

    /// <summary>The parts of the cat, from the middle of the light.</summary>
    static readonly Beam[] Cat =
    [
        new(new(0, 1.4f), new(0, 3.2f), 2, 1), new(new(-0.35f, 4.1f), new(0.35f, 4.1f), 1.25f, 1.25f), new(new(-1, 4.6f), new(-1.35f, 6.3f), 0.7f, 0.1f), new(new(1, 4.6f), new(1.35f, 6.3f), 0.7f, 0.1f),
        new(new(1, 0), new(3, 0.4f), 0.45f, 0.45f), new(new(3, 0.4f), new(3.5f, 2.6f), 0.45f, 0.4f), new(new(3.5f, 2.6f), new(2.9f, 3.4f), 0.4f, 0.35f),
    ];

    protected override Paint Card => new(0x3CC4C0, 0.02f);

    protected override (Color, float) LightAt(Vector3 place)
    {
        const float Radius = 7.3f;
        var point = new Vector2(place.X, place.Z);
        return (Yellow, Beam.Within(Radius - point.Length()) * (1 - Cat.Max(part => part.At(point))));
    }
}

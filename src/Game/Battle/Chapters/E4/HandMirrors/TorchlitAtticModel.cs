using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic on a clear night, with violet boards. A torch in the west of the marked cell lights them as far as a mirror in the east, and around whoever begins beside its light.</summary>
sealed class TorchlitAtticModel(BattleMap map) : AtticModel(map, boards: 0xA878F0)
{
    static readonly (Paint Cover, Paint Trim)[] Sweet = [(new(0xFF9CC0, 0.02f), new(0xFFF0F4, 0.05f))];

    static readonly Color Yellow = Color.Hex(0xFFD040);

    static readonly Beam Torchlight = new(new(-7, 0), new(4.9f, 0), 0.7f, 2.4f);

    /// <summary>From the middle of the torchlight to whoever begins beside it, and how far the light reaches around him, in metres.</summary>
    static readonly Vector2 Start = new(-3, -3.1f);
    const float Pool = 2.9f;

    protected override (Paint Cover, Paint Trim)[] Pillows => Sweet;
    protected override Paint Card => new(0x34C8BE, 0.02f);

    protected override (Color, float) LightAt(Vector3 place)
    {
        var point = new Vector2(place.X, place.Z);
        return (Yellow, Math.Max(Torchlight.At(point), Beam.Within(Pool - Vector2.Distance(point, Start))));
    }
}

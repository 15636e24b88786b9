using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic on a clear night, with lilac boards from which blue and red tanks stand out. A torch in the west of the marked cell lights the boards as far as a mirror in the east; the moon shines on whoever begins beside it.</summary>
sealed class TorchlitAtticModel(BattleMap map) : AtticModel(map, boards: 0xE8B8F2)
{
    static readonly (Paint Cover, Paint Trim)[] Sweet = [(new(0xFF9CC0, 0.02f), new(0xFFF0F4, 0.05f))];

    static readonly Color Yellow = Color.Hex(0xFFD040);

    static readonly Beam Torchlight = new(new(-7, 0), new(4.9f, 0), 0.7f, 2.4f);

    /// <summary>From the middle of the torchlight to that of the moonlight, in metres.</summary>
    static readonly Vector3 Aside = new(1.2f, 0, -6.9f);

    /// <summary>How many times as large as elsewhere the window is.</summary>
    const float Wide = 1.25f;

    protected override (Paint Cover, Paint Trim)[] Pillows => Sweet;
    protected override Paint Card => new(0x5C62D8, 0.02f);

    protected override (Color, float) LightAt(Vector3 place)
    {
        var (pale, moonlight) = base.LightAt((place - Aside) / Wide);
        var torchlight = Torchlight.At(new(place.X, place.Z));
        return torchlight > moonlight ? (Yellow, torchlight) : (pale, moonlight);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic after bedtime: blue boards, pillows of one kind, and closed boxes. The moon is low, its light leads into the room, and a cat sits in the window.</summary>
sealed class DarkAtticModel(BattleMap map) : AtticModel(map, boards: 0x5E5CA0)
{
    static readonly (Paint Cover, Paint Trim)[] White = [(new(0xDCD6F4, 0.02f), new(0x8C7CE0, 0.05f))];

    /// <summary>Of the cat's shadow: where each part begins and ends, and how far it reaches around that, in metres.</summary>
    static readonly (Vector2 From, Vector2 To, float Wide, float Narrow)[] Cat =
    [
        (new(-0.2f, 1.5f), new(-0.2f, 4), 2.3f, 1.1f), (new(-0.6f, 5.2f), new(0.2f, 5.2f), 1.5f, 1.5f), (new(-1.4f, 5.7f), new(-1.75f, 8), 0.85f, 0.15f), (new(1, 5.7f), new(1.35f, 8), 0.85f, 0.15f),
        (new(1, 0.2f), new(3.4f, 0.7f), 0.5f, 0.5f), (new(3.4f, 0.7f), new(3.8f, 3.2f), 0.5f, 0.45f), (new(3.8f, 3.2f), new(3.2f, 4.2f), 0.45f, 0.4f),
    ];

    protected override WindowLight Moonlight => base.Moonlight with { Half = 6, Length = 1.5f, Slant = -0.2f };
    protected override (Paint Cover, Paint Trim)[] Pillows => White;
    protected override bool ShowsContents => false;

    protected override int LongestOf(Stuff stuff) => 3;

    protected override float ShadowAt(Vector3 place)
    {
        const float Soft = 0.55f;
        var point = new Vector2(place.X, place.Z);
        return Cat.Max(part =>
        {
            var way = part.To - part.From;
            var share = Math.Clamp(Vector2.Dot(point - part.From, way) / way.LengthSquared(), 0, 1);
            return Math.Clamp((float.Lerp(part.Wide, part.Narrow, share) - Vector2.Distance(point, part.From + way * share)) / Soft + 0.5f, 0, 1);
        });
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic after bedtime, all in blue. The full moon shines through the round window, and the shadow of the cat that sits there falls on the boards.</summary>
sealed class DarkAtticModel(BattleMap map) : AtticModel(map, boards: 0x5E5CA0)
{
    static readonly (Paint Cover, Paint Trim)[] White = [(new(0xDCD6F4, 0.02f), new(0x8C7CE0, 0.05f))];

    static readonly Color Yellow = Color.Hex(0xFFE07C);

    /// <summary>Where each part of the cat begins and ends, and how far it reaches around that, in metres from the middle of the light.</summary>
    static readonly (Vector2 From, Vector2 To, float Wide, float Narrow)[] Cat =
    [
        (new(0, 1.4f), new(0, 3.2f), 2, 1), (new(-0.35f, 4.1f), new(0.35f, 4.1f), 1.25f, 1.25f), (new(-1, 4.6f), new(-1.35f, 6.3f), 0.7f, 0.1f), (new(1, 4.6f), new(1.35f, 6.3f), 0.7f, 0.1f),
        (new(1, 0), new(3, 0.4f), 0.45f, 0.45f), (new(3, 0.4f), new(3.5f, 2.6f), 0.45f, 0.4f), (new(3.5f, 2.6f), new(2.9f, 3.4f), 0.4f, 0.35f),
    ];

    protected override (Paint Cover, Paint Trim)[] Pillows => White;
    protected override Paint Card => new(0x9080D8, 0.02f);
    protected override Color Moonlit => Yellow;
    protected override bool ShowsContents => false;

    protected override int LongestOf(Stuff stuff) => 3;

    protected override float MoonlightAt(Vector3 place)
    {
        const float Radius = 7.3f, Soft = 0.7f;
        var point = new Vector2(place.X, place.Z);
        return Within(Radius - point.Length()) * (1 - Cat.Max(part =>
        {
            var way = part.To - part.From;
            var share = Math.Clamp(Vector2.Dot(point - part.From, way) / way.LengthSquared(), 0, 1);
            return Within(float.Lerp(part.Wide, part.Narrow, share) - Vector2.Distance(point, part.From + way * share));
        }));

        static float Within(float metres) => Math.Clamp(metres / Soft + 0.5f, 0, 1);
    }
}

namespace Game.Battlefield.Ballroom;

/// <summary>A ball, all covered with little mirrors.</summary>
sealed class BallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 2.7f;

    static readonly Paint Grout = new(0x59606E, 0.3f);
    static readonly Paint[] Mirrors =
    [
        new(0xC9DCEC, 0.9f, glow: 0.12f), new(0xE9F2FA, 0.9f, glow: 0.25f), new(0x9DB8D2, 0.9f, glow: 0.08f), new(0xFFE9BE, 0.9f, glow: 0.35f), new(0xF4C6D8, 0.9f, glow: 0.2f),
        new(0xFFFFFF, 0.9f, glow: 0.8f),
    ];

    protected override void Draw(Pen pen)
    {
        const int Rows = 11;
        const float Gap = 0.045f, Thick = 0.07f;
        pen.In(Grout).Ball(default, Radius - Thick / 2, segments: 20);
        for (var row = 0; row < Rows; row++)
        {
            var latitude = MathF.PI * ((row + 0.5f) / Rows - 0.5f);
            var (high, wide) = MathF.SinCos(latitude);
            var size = MathF.PI * Radius / Rows;
            var count = Math.Max(4, (int)(MathF.Tau * Radius * wide / size));
            for (var i = 0; i < count; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + row * 0.37f) / count);
                var way = new Vector3(wide * cosine, high, wide * sine);
                var width = MathF.Tau * Radius * wide / count;
                var mirror = Mirrors[(int)(Noise.Pick(row * 31, i, 5) * 5.4f) % Mirrors.Length];
                pen.At(way * Radius, turn: new(-float.RadiansToDegrees(latitude), float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), 0)).In(mirror).Box(0, 0, 0, width - Gap, size - Gap, Thick, 0);
            }
        }
    }
}

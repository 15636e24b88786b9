namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A flying saucer of tin, ten metres wide, with lamps all around. It hovers, and leans back: one looks down on it, and still sees it from the side.</summary>
sealed class SaucerModel : Model
{
    /// <summary>The piece that hovers. It looks along z.</summary>
    public const string Hull = "hull";

    /// <summary>Where its pilot sits in the hull.</summary>
    public static readonly Vector3 Seat = new(0, 1.1f, 0);

    const int Lamps = 12;

    /// <summary>From its middle to its rim, in metres.</summary>
    const float Radius = 4.4f;

    static readonly Paint Silver = new(0xF6F8FF, 0.35f, glow: 0.42f), Mint = new(0x2CC9C4, 0.35f, glow: 0.12f), Violet = new(0x6A45E0, 0.35f, glow: 0.12f), Dark = new(0x2A1C58, 0.2f),
        Yellow = new(0xFFD92E, 0.4f, glow: 0.5f), Pink = new(0xFF4FA4, 0.4f, glow: 0.45f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.65f, Zenith = 0.05f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        var hull = pen.Piece(Hull, at: new(0, 3, 0), turn: new(-36, 207, -15));
        hull.In(Mint).Lathe(48, (0, -1.9f), (1.6f, -1.8f), (2.9f, -1.45f), (3.8f, -0.8f), (Radius, 0));
        hull.In(Silver).Lathe(48, (Radius, 0), (3.9f, 0.6f), (3.2f, 1.05f), (2.5f, 1.35f), (2, 1.4f));
        hull.In(Dark).At(0, 1.3f, 0).Lathe(36, (2.1f, 0), (0, 0));
        hull.In(Mint).Hoop(new(0, 1.42f, 0), Vector3.UnitY, 2.05f, 0.34f, segments: 36);
        hull.In(Violet).Hoop(default, Vector3.UnitY, Radius, 0.42f, segments: 48);
        for (var i = 0; i < Lamps; i++)
            if (MathF.SinCos(MathF.Tau * i / Lamps) is var way)
                hull.In(i % 2 == 0 ? Yellow : Pink).Ball(new Vector3(way.Sin, 0, way.Cos) * (Radius + 0.5f), 0.56f, segments: 20);
    }
}

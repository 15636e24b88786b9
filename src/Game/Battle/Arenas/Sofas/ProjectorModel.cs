using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>It stands beside a film with both reels to whoever looks, and leans back, for one looks down on it. Its lens is at its right end.</summary>
sealed class ProjectorModel : Model
{
    public const string LeftReel = "left reel", RightReel = "right reel";

    const float Lean = 48;

    static readonly Paint Body = new(0xFFA62E, 0.1f, glow: 0.3f), Trim = new(0xFFF3D6, 0.1f, glow: 0.3f), Dark = new(0x3F2390, 0.2f, glow: 0.1f),
        White = new(0xFFF8EC, 0.2f, glow: 0.3f), Light = new(0xFFFBE0, 0.5f, glow: 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.65f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.5f, 0), turn: new(Lean, 0, 0)); // from here on y is up for whoever looks, and -z is towards him
        foreach (var x in new[] { -1.2f, 1 })
            pen.In(Dark).Bolster(14, (new(x, 0.6f, 0), 0.35f), (new(1.3f * x, -0.2f, 0), 0.4f));
        pen.At(new(-0.1f, 1.7f, 0.9f), turn: new(-90, 0, 0)).In(Body).Cushion(new(3.8f, 1.8f, 2.3f), bend: 0.5f);
        foreach (var y in new[] { 1.3f, 1.7f, 2.1f }) // where its lamp gets air
            pen.In(Dark).Rod(new(-1.4f, y, -0.9f), new(-0.3f, y, -0.9f), 0.1f);
        pen.In(Trim).Disc(new(0.9f, 1.7f, -0.85f), -Vector3.UnitZ, 0.5f, 0.12f, 24);
        var lens = pen.At(new(1.7f, 1.7f, 0), turn: new(0, 0, -90 - 8));
        lens.In(Dark).Lathe(32, (0.55f, 0), (0.55f, 0.5f), (0.72f, 0.55f), (0.95f, 1.2f), (0.8f, 1.2f));
        lens.In(Light).Lathe(32, (0.82f, 1.12f), (0.5f, 1.3f), (0, 1.36f));
        pen.In(Dark).Bolster(12, (new(-1.3f, 2.6f, 0), 0.3f), (new(-1.45f, 4, 0), 0.25f)); // the arms of both reels
        pen.In(Dark).Bolster(12, (new(1, 2.6f, 0), 0.3f), (new(1.25f, 4, 0), 0.25f));
        foreach (var (name, x) in new[] { (LeftReel, -1.45f), (RightReel, 1.25f) })
            DrawReel(pen.Piece(name, at: new(x, 4, -0.35f), turn: new(-90, 0, 0)));
    }

    /// <summary>Lies around y, and shows its holes.</summary>
    static void DrawReel(Pen pen)
    {
        pen.In(Dark).Lathe(36, (0, -0.22f), (1.15f, -0.22f), (1.15f, 0.16f));
        pen.In(White).Lathe(36, (1.26f, 0.1f), (1.31f, 0.18f), (1.26f, 0.26f), (0, 0.26f));
        for (var i = 0; i < 5; i++)
            if (MathF.SinCos(MathF.Tau * i / 5) is var way)
                pen.At(0.76f * way.Sin, 0.28f, 0.76f * way.Cos).In(Dark).Lathe(18, (0.31f, 0), (0, 0));
        pen.In(Dark).Dome(new(0, 0.26f, 0), 0.22f, squash: 0.4f);
    }
}

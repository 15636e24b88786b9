namespace Game.Workshop.Online.Landmarks;

/// <summary>A knight's castle of painted wood: one great tower with a gate, and a wall on both sides. Its battlements show from above what it is.</summary>
sealed class CastleModel : Model
{
    /// <summary>Metres from one end of the wall to the other, and from the gate to the back.</summary>
    public const float Length = 6.8f, Depth = 3.6f;

    static readonly Paint Stone = new(0xF1DFBC, 0.15f), Edge = new(0xC99A62, 0.15f), Roof = new(0xA474D6, 0.35f), Gold = new(0xF4B93A, 0.5f), Oak = new(0x9A6234, 0.15f), Dark = new(0x4A3026, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        const float Wall = 1.9f, Thick = 1.5f;
        pen.In(Stone).Box(0, Wall / 2, 0, Length, Wall, Thick, 0.06f);
        foreach (var x in new[] { 2.1f, 3.1f })
            foreach (var (side, end) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
                pen.In(Stone).Box(side * x, Wall + 0.25f, end * (Thick / 2 - 0.2f), 0.58f, 0.5f, 0.4f, 0);
        DrawTower(pen);
        DrawGate(pen.At(0, 0, -1.7f));
    }

    static void DrawTower(Pen pen)
    {
        const float Radius = 1.65f, High = 3.1f, Tip = 5.2f;
        const int Merlons = 9;
        pen.In(Stone).Lathe(32, (Radius + 0.15f, 0), (Radius, 0.6f), (Radius, High - 0.5f), (Radius + 0.2f, High - 0.25f), (Radius + 0.2f, High), (0, High));
        for (var i = 0; i < Merlons; i++)
            pen.At(default, turn: new(0, 360f * (i + 0.5f) / Merlons, 0)).In(Stone).Box(0, High + 0.25f, Radius - 0.02f, 0.66f, 0.5f, 0.4f, 0);
        pen.In(Roof).Lathe(40, (1.2f, High), (1.25f, High + 0.35f), (0.85f, High + 0.9f), (0.4f, High + 1.6f), (0.08f, Tip));
        pen.In(Gold).Ball(new(0, Tip, 0), 0.28f, segments: 18);
    }

    /// <param name="pen">On the doorstep.</param>
    static void DrawGate(Pen pen)
    {
        const float Arch = 1.3f;
        pen.In(Edge).Disc(new(0, Arch, 0.2f), -Vector3.UnitZ, 1, 0.3f, segments: 22);
        pen.In(Edge).Box(0, Arch / 2, 0.05f, 2, Arch, 0.3f, 0);
        pen.In(Oak).Disc(new(0, Arch, 0), -Vector3.UnitZ, 0.76f, 0.16f, segments: 22);
        pen.In(Oak).Box(0, Arch / 2, -0.08f, 1.52f, Arch, 0.16f, 0);
        foreach (var y in new[] { 0.45f, 1.25f })
            pen.In(Gold).Box(0, y, -0.17f, 1.52f, 0.16f, 0.04f, 0);
        pen.In(Dark).Box(0, 1, -0.17f, 0.06f, 2, 0.03f, 0);
    }
}

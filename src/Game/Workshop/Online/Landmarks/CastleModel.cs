namespace Game.Workshop.Online.Landmarks;

/// <summary>The gate of a knight's castle, of painted wood, between two towers with golden balls on their roofs.</summary>
sealed class CastleModel : Model
{
    /// <summary>Metres from tower to tower, and from the gate to the back.</summary>
    public const float Length = 7.4f, Depth = 3.2f;

    static readonly Paint Stone = new(0xF1DFBC, 0.15f), Edge = new(0xC99A62, 0.15f), Roof = new(0x8A5CB8, 0.35f), Gold = new(0xF4B93A, 0.5f), Oak = new(0x9A6234, 0.15f), Dark = new(0x4A3026, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        const float Wall = 2.9f, Front = -0.9f;
        pen.In(Stone).Box(0, Wall / 2, 0, 3, Wall, -2 * Front, 0.06f);
        foreach (var x in new[] { -0.95f, 0, 0.95f })
            foreach (var z in new[] { Front + 0.2f, -Front - 0.2f })
                pen.In(Stone).Box(x, Wall + 0.3f, z, 0.55f, 0.6f, 0.4f, 0);
        pen.In(Edge).Disc(new(0, 1.3f, Front + 0.02f), -Vector3.UnitZ, 1.05f, 0.1f, segments: 22);
        pen.In(Edge).Box(0, 0.65f, Front - 0.03f, 2.1f, 1.3f, 0.1f, 0);
        pen.In(Oak).Disc(new(0, 1.3f, Front), -Vector3.UnitZ, 0.8f, 0.16f, segments: 22);
        pen.In(Oak).Box(0, 0.65f, Front - 0.08f, 1.6f, 1.3f, 0.16f, 0);
        foreach (var y in new[] { 0.45f, 1.25f })
            pen.In(Gold).Box(0, y, Front - 0.17f, 1.6f, 0.16f, 0.04f, 0);
        pen.In(Dark).Box(0, 1, Front - 0.17f, 0.06f, 2, 0.03f, 0);
        foreach (var side in new[] { -1, 1 })
            DrawTower(pen.At(side * (Length - Depth) / 2, 0, 0));
    }

    static void DrawTower(Pen pen)
    {
        const float Radius = 1.35f, High = 3.7f, Tip = 5.6f;
        pen.In(Stone).Lathe(24, (Radius + 0.2f, 0), (Radius, 0.5f), (Radius - 0.1f, High));
        pen.In(Edge).Lathe(24, (Radius - 0.1f, High - 0.5f), (Radius + 0.15f, High - 0.3f), (Radius + 0.15f, High));
        pen.In(Gold).Lathe(40, (Radius + 0.1f, High), (Radius + 0.3f, High + 0.06f), (Radius + 0.2f, High + 0.26f));
        pen.In(Roof).Lathe(40, (Radius + 0.2f, High + 0.26f), (1.05f, High + 0.8f), (0.55f, High + 1.35f), (0.08f, Tip));
        pen.In(Gold).Ball(new(0, Tip, 0), 0.26f, segments: 18);
        pen.In(Dark).At(new(0, 2, -Radius + 0.02f), turn: new(-3, 0, 0)).Box(0, 0, 0, 0.42f, 0.9f, 0.12f, 0);
    }
}

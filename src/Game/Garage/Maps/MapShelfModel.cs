namespace Game.Garage.Maps;

/// <summary>Two boards on the wall of a workshop, the piece "boards". The origin is in the middle of the screen, and the fronts of the boxes stand at its depth. Its front looks back.</summary>
sealed class MapShelfModel : Model
{
    /// <summary>Metres: where the tops of the boards are, and their ends.</summary>
    public const float Upper = 0.27f, Lower = -1.07f, Left = -2.05f, Right = 3.05f;

    public const string Plans = "plans";

    const float Thickness = 0.075f, Lip = 0.04f, Wall = 0.58f, Width = 13, Top = 3.4f, Bottom = -3.4f, Breadth = 0.36f;

    static readonly Paint Plank = new(0x8CC0AA, 0.04f), Groove = new(0x5F9180, 0.02f), Wood = new(0xD09A5E, 0.08f), Red = new(0xE5482F, 0.12f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        pen.In(Groove).Box(0, (Top + Bottom) / 2, Wall + 0.06f, Width, Top - Bottom, 0.05f, 0);
        for (var x = -Width / 2; x < Width / 2; x += Breadth)
            pen.In(Plank).Shaded(Brushed).Box(x + Breadth / 2, (Top + Bottom) / 2, Wall + 0.03f, Breadth - 0.014f, Top - Bottom, 0.05f, 0.012f);
        var boards = pen.Piece("boards");
        PinnedPlans.Draw(boards.Piece(Plans), Wall);
        foreach (var y in new[] { Upper, Lower })
            Board(boards.At(0, y, 0));
        foreach (var x in new[] { Left - 0.03f, Right + 0.03f })
            boards.In(Wood).Shaded(Grain).Box(x, (Upper + Lower) / 2 + 0.42f, (Wall - Lip) / 2, 0.06f, Upper - Lower + 1.1f, Wall + Lip, 0.015f);
    }

    static void Board(Pen pen)
    {
        pen.In(Wood).Shaded(Grain).Box((Left + Right) / 2, -Thickness / 2, (Wall - Lip) / 2, Right - Left, Thickness, Wall + Lip, 0.015f);
        pen.In(Red).Box((Left + Right) / 2, -Thickness / 2, -Lip - 0.004f, Right - Left, 0.022f, 0.012f, 0.004f);
    }

    /// <summary>Each plank has taken the paint in its own way.</summary>
    static Color Brushed(Vector3 at, Color paint) => paint * (0.94f + 0.1f * Noise.Pick((int)MathF.Floor((at.X + Width / 2) / Breadth), 3));

    static Color Grain(Vector3 at, Color wood) => wood * (0.86f + 0.22f * Noise.Rough(new(at.X * 1.1f, at.Y * 9, at.Z * 14)));
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A great golden crown on a round mat: it is clear what kings quarrel about. One drives over it.</summary>
sealed class CrownMatModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 4.4f, Hem = 0.35f;

    static readonly Paint Velvet = new(0x5A3FB4, 0, glow: 0.15f), Gold = new(0xFFC832, 0, glow: 0.3f), Cream = new(0xFFF3D6, 0, glow: 0.2f), Ruby = new(0xF0445A, 0, glow: 0.2f), Amber = new(0xF09A22, 0, glow: 0.2f), Sapphire = new(0x38A8F0, 0, glow: 0.2f);

    /// <summary>From the middle to the right: where each point of the crown begins, ends, and has its tip.</summary>
    static readonly (Vector2 From, Vector2 To, Vector2 Tip)[] Points = [(new(-0.95f, -0.2f), new(0.95f, -0.2f), new(0, 2.3f)), (new(0.65f, -0.2f), new(2.25f, -0.2f), new(1.7f, 1.75f)), (new(1.8f, -0.2f), new(2.7f, -0.2f), new(3.15f, 1.05f))];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.045f, 0).In(Cream).Round(Radius, square: 9);
        pen.At(0, 0.057f, 0).In(Velvet).Round(Radius - Hem, square: 9);
        DrawCrown(pen.At(0, 0.069f, 0).In(Cream), rim: 0.2f);
        DrawCrown(pen.At(0, 0.081f, 0).In(Gold), rim: 0);
        foreach (var z in new[] { -2, -0.4f })
            pen.At(new(0, 0.087f, z), turn: new(90, 0, 0)).In(Amber).Line(0.16f, new(-2.45f, 0), new(2.45f, 0));
        var stones = pen.At(0, 0.093f, -1.2f);
        foreach (var (i, x) in new[] { 0, -1.5f, 1.5f }.Index())
            stones.At(x, 0, 0).In(i == 0 ? Ruby : Sapphire).Round(i == 0 ? 0.48f : 0.36f, square: 9);
    }

    /// <param name="rim">How much larger it is on all sides.</param>
    static void DrawCrown(Pen pen, float rim)
    {
        var flat = pen.At(default, turn: new(90, 0, 0));
        Fill(flat, rim, new(-2.45f, -2), new(2.45f, -2), new(2.7f, -0.2f), new(-2.7f, -0.2f));
        flat.OnBothSides(side =>
        {
            foreach (var (from, to, tip) in Points)
                Fill(side, rim, from, to, tip);
        });
        pen.OnBothSides(side =>
        {
            foreach (var (_, _, tip) in Points)
                side.At(tip.X, 0, tip.Y).Round(0.36f + rim, square: 9);
        });
    }

    /// <summary>A convex piece with round corners.</summary>
    static void Fill(Pen pen, float rim, params Vector2[] corners)
    {
        pen.Line(2 * rim + 0.2f, [.. corners, corners[0]]);
        var rest = corners.Select(corner => pen.Corner(new(corner, 0), -Vector3.UnitZ)).ToArray();
        for (var i = 2; i < rest.Length; i++)
            pen.Triangle(rest[0], rest[i - 1], rest[i]);
    }
}

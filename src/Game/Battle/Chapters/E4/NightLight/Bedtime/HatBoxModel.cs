/*
 * Draws a hat box from the radius and height that its template also uses for the obstacle, so a
 * new size changes both. The wall and the glowing inside stay still, while all that is drawn
 * through the lid's pen goes into the piece "lid", which HatBox finds by that name and turns in
 * each update.
 */
namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A round box with stripes and a ribbon. Its lid opens backwards.</summary>
sealed class HatBoxModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.4f, Height = 1.25f;

    const int Stripes = 20;

    static readonly Paint Rose = new(0xF0A0B4, 0.08f, glow: 0.05f), Milk = new(0xFFF1E2, 0.08f, glow: 0.05f), Ribbon = new(0xB8304A, 0.25f), Gold = new(0xFFD25A, 0.3f, glow: 0.9f);

    protected override void Draw(Pen pen)
    {
        // The angle gives stripe numbers from 10 to 30, each 18 degrees wide. As the count is
        // even, rose (10) meets milk (29) at the seam.
        pen.In(Milk).Shaded(static (point, _) => ((int)MathF.Floor((MathF.Atan2(point.X, point.Z) / MathF.Tau + 1) * Stripes) % 2 == 0 ? Rose : Milk).Color)
            .Lathe(80, (Radius - 0.08f, 0), (Radius - 0.08f, Height));
        pen.In(Gold).At(0, Height - 0.3f, 0).Lathe(30, (Radius - 0.1f, 0), (0, 0.02f));
        // The piece has its origin on the rim, as the hinge. The second shift brings the pen back
        // to the middle of the box.
        var lid = pen.Piece("lid", at: new(0, Height, Radius)).At(0, 0, -Radius);
        lid.In(Milk).Lathe(48, (Radius, -0.22f), (Radius, 0.06f), (Radius - 0.08f, 0.12f), (0, 0.14f));
        lid.In(Rose).At(0, 0.1f, 0).Lathe(40, (Radius - 0.3f, 0), (Radius - 0.32f, 0.05f), (0, 0.06f));
        lid.In(Ribbon).Box(0, 0.15f, 0, 0.24f, 0.06f, Radius * 2 + 0.03f, 0.01f);
        foreach (var side in new[] { -1, 1 })
        {
            lid.At(new(side * 0.3f, 0.3f, 0), turn: new(0, 0, side * 18)).In(Ribbon).Hoop(default, Vector3.UnitZ, 0.22f, 0.07f, segments: 18);
            lid.At(new(side * 0.3f, 0.18f, -0.35f), turn: new(0, side * -25, 0)).In(Ribbon).Box(0, 0, 0, 0.2f, 0.04f, 0.6f, 0.01f);
        }
        lid.In(Ribbon).Ball(new(0, 0.26f, 0), 0.14f, segments: 10);
    }
}

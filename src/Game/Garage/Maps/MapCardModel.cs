namespace Game.Garage.Maps;

/// <summary>
/// A card on a foot, in the place of a box: for the photo of one that is away, or for one that is yet to come: then the piece "plan" is glued on, with a "plus" in the
/// colour of the team. Its front looks back.
/// </summary>
sealed class MapCardModel : Model
{
    const float Width = 0.8f, Height = 0.56f, Thickness = 0.02f, Middle = Height / 2 + 0.02f;

    static readonly Paint Card = new(0xEFE3C8, 0.04f), Foot = new(0xC9B48C, 0.04f), Plus = new(0xFFFFFF, 0.25f, team: 1), Blue = new(0x3F7FC4, 0.02f),
        Grid = new(0x6BA2DC, 0), Chalk = new(0xF2FAFF, 0);

    protected override void Draw(Pen pen)
    {
        pen.In(Card).Box(0, Middle, Thickness / 2, Width, Height, Thickness, 0.006f);
        foreach (var side in new[] { -0.22f, 0.22f })
            pen.In(Foot).Convex(0.003f, from x in new[] { side - 0.012f, side + 0.012f }
                                        from point in new Vector2[] { new(Thickness, 0), new(0.24f, 0), new(Thickness, 0.4f) }
                                        select new Vector3(x, point.Y, point.X));
        var plan = pen.Piece("plan", new(0, Middle, 0));
        DrawPlan(plan.At(default, scale: 0.1f));
        var plus = plan.Piece("plus", new(0, 0, -0.03f)).In(Plus);
        plus.Box(0, 0, 0, 0.26f, 0.085f, 0.04f, 0.015f);
        plus.Box(0, 0, 0, 0.085f, 0.26f, 0.04f, 0.015f);
    }

    /// <summary>A map that is only thought of: its corners, and a dashed line round it.</summary>
    /// <param name="pen">It measures in decimetres: so fine lines are no trifles, and stay at low quality, too.</param>
    static void DrawPlan(Pen pen)
    {
        const float Wide = 7.4f, Tall = 5, Dash = 0.56f;
        pen.In(Blue).Box(0, 0, -0.03f, Wide, Tall, 0.06f, 0);
        for (var x = -3; x <= 3; x++)
            pen.In(Grid).Box(x, 0, -0.07f, 0.05f, Tall, 0.04f, 0);
        for (var y = -2; y <= 2; y++)
            pen.In(Grid).Box(0, y, -0.07f, Wide, 0.05f, 0.04f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = -3; i <= 3; i++)
                pen.In(Chalk).Box(i * 0.93f, side * 2, -0.11f, Dash, 0.13f, 0.04f, 0);
            for (var i = -2; i <= 2; i++)
                pen.In(Chalk).Box(side * 3.07f, i * 0.86f, -0.11f, 0.13f, Dash, 0.04f, 0);
        }
    }
}

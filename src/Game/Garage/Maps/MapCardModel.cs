namespace Game.Garage.Maps;

/// <summary>A card on a foot, in the place of a box: for the photo of one that is away, or for one that is yet to come: then it has a "plus" in the colour of the team. Its front looks back.</summary>
sealed class MapCardModel : Model
{
    const float Width = 0.8f, Height = 0.56f, Thickness = 0.02f;

    static readonly Paint Card = new(0xEFE3C8, 0.04f), Foot = new(0xC9B48C, 0.04f), Plus = new(0xFFFFFF, 0.25f, team: 1);

    protected override void Draw(Pen pen)
    {
        pen.In(Card).Box(0, Height / 2 + 0.02f, Thickness / 2, Width, Height, Thickness, 0.006f);
        foreach (var side in new[] { -0.22f, 0.22f })
            pen.In(Foot).Convex(0.003f, from x in new[] { side - 0.012f, side + 0.012f }
                                        from point in new Vector2[] { new(Thickness, 0), new(0.24f, 0), new(Thickness, 0.4f) }
                                        select new Vector3(x, point.Y, point.X));
        var plus = pen.Piece("plus", new(0, Height / 2 + 0.02f, -0.01f)).In(Plus);
        plus.Box(0, 0, 0, 0.28f, 0.09f, 0.04f, 0.015f);
        plus.Box(0, 0, 0, 0.09f, 0.28f, 0.04f, 0.015f);
    }
}

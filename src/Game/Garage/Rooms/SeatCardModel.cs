namespace Game.Garage.Rooms;

/// <summary>A cream card that keeps a seat free. Its "plus" says that somebody can be asked to come. Its front looks back.</summary>
sealed class SeatCardModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 0.66f, Height = 0.62f, Thickness = 0.024f;

    static readonly Paint Card = new(0xEFE3C8, 0.04f), Rim = new(0xC9B48C, 0.04f), Plus = new(0xFFFFFF, 0.25f, team: 1);

    protected override void Draw(Pen pen)
    {
        var card = pen.At(default, new(8, 0, 0));
        card.In(Rim).Box(0, Height / 2, 0, Width, Height, Thickness, 0.01f);
        card.In(Card).Box(0, Height / 2, -Thickness / 2, Width - 0.06f, Height - 0.06f, 0.008f, 0.002f);
        pen.In(Rim).Convex(0.003f, from x in new[] { -0.012f, 0.012f }
                                   from point in new Vector2[] { new(0, 0.03f), new(0.24f, 0), new(0.06f, 0.42f) }
                                   select new Vector3(x, point.Y, point.X));
        var plus = card.Piece("plus", new(0, Height / 2, -Thickness / 2 - 0.006f)).In(Plus);
        plus.Box(0, 0, 0, 0.3f, 0.085f, 0.03f, 0.012f);
        plus.Box(0, 0, 0, 0.085f, 0.3f, 0.03f, 0.012f);
    }
}

namespace Game.Battle.Chapters.E8;

/// <summary>The birthday cake, cut into seven slices, each with a candle of its own. Somebody has had a thin one before: that gap is too narrow for a tank. Its origin is the middle of the plate.</summary>
sealed class SlicedCakeModel : Model
{
    public const int Slices = 7;

    /// <summary>Metres: from the middle to the rim, from the middle to where a slice is solid, and how high it is.</summary>
    public const float Radius = CakeModel.Radius, Heart = 0.9f, Height = CakeModel.Top;

    /// <summary>Degrees: of a slice, and of the gap.</summary>
    const float Angle = (360 - Gap) / Slices, Gap = 36;

    protected override Baking Baking => Baking.Scenery;

    /// <summary>Where a slice points, in degrees: the gap looks down on the map.</summary>
    public static float YawOf(int slice) => 180 + Gap / 2 + Angle * (slice + 0.5f);

    protected override void Draw(Pen pen)
    {
        CakeModel.DrawPlate(pen);
        for (var i = 0; i < Slices; i++)
        {
            var slice = pen.Piece($"slice {i}", at: default, turn: new(0, YawOf(i), 0));
            CakeModel.DrawPart(slice, 90 - Angle / 2, 90 + Angle / 2, dabs: 3);
            CakeModel.DrawCandle(slice, new(0, CakeModel.Wick, CakeModel.CandleRing), i);
        }
    }
}

namespace Game.Battlefield.Belongings;

/// <summary>Dashes up to the foot of a hill, and behind it a cross.</summary>
sealed class TreasureTrailModel : Model
{
    /// <summary>Metres.</summary>
    const float Dash = 1.4f, Gap = 1.4f, Wide = 0.6f, Height = 0.03f;

    static readonly Paint Groove = new(0xA07A4A, 0);

    static readonly Vector2[] Way = [new(0, 1.5f), new(0, 5), new(-1.5f, 9), new(-4, 12), new(-8, 13.5f), new(-13, 13.5f)];
    static readonly Vector2 Cross = new(-18, 28.5f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, Height, 0).In(Groove);
        var left = 0f;
        for (var i = 0; i + 1 < Way.Length; i++)
        {
            var (way, at) = (Way[i + 1] - Way[i], left);
            for (; at < way.Length(); at += Dash + Gap)
                Bar(pen, Way[i] + Vector2.Normalize(way) * at, Vector2.Normalize(way), Dash);
            left = at - way.Length();
        }
        foreach (var side in new[] { -1, 1 })
            Bar(pen, Cross - new Vector2(side, 1) * 1.6f, Vector2.Normalize(new(side, 1)), 4.5f);
    }

    /// <summary>A stroke of a finger: its ends are round.</summary>
    static void Bar(Pen pen, Vector2 from, Vector2 way, float length)
    {
        const int Corners = 12;
        var aside = new Vector2(-way.Y, way.X) * Wide / 2;
        int[] rim = [.. Enumerable.Range(0, Corners).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.Tau / Corners);
            var place = from + way * (cosine * Wide / 2 + (cosine > 0 ? length : 0)) + aside * sine;
            return pen.Corner(new(place.X, 0, place.Y), Vector3.UnitY);
        })];
        for (var i = 1; i + 1 < Corners; i++)
            pen.Triangle(rim[0], rim[i], rim[i + 1]);
    }
}

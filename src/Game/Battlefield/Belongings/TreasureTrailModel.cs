namespace Game.Battlefield.Belongings;

/// <summary>An arrow to the left of the gate, and a cross where one gets in.</summary>
sealed class TreasureTrailModel : Model
{
    static readonly Paint Groove = new(0x9A6C3C, 0), Ridge = new(0xFBEBC0, 0);

    /// <summary>Metres from the start: where the arrow begins, whither it goes at first, and where it ends.</summary>
    static readonly Vector2 From = new(-0.6f, 2.6f), Over = new(-1, 8), To = new(-5.6f, 10);
    static readonly Vector2 Cross = new(-18, 28.5f);

    protected override Baking Baking => Baking.Mat;

    /// <summary>A finger leaves a groove, and beside it the sand that was in it.</summary>
    protected override void Draw(Pen pen)
    {
        DrawAll(pen.At(0, 0.02f, 0).In(Ridge), wide: 1);
        DrawAll(pen.At(0, 0.035f, 0).In(Groove), wide: 0.6f);
    }

    static void DrawAll(Pen pen, float wide)
    {
        const int Steps = 7;
        const float Barb = 1.4f;
        for (var step = 0; step < Steps; step++)
            Bar(pen, Bend(step), Bend(step + 1), wide);
        var back = Vector2.Normalize(Over - To) * Barb;
        var aside = new Vector2(-back.Y, back.X);
        Bar(pen, To, To + back + aside, wide);
        Bar(pen, To, To + back - aside, wide);
        foreach (var side in new[] { -1, 1 })
            Bar(pen, Cross - new Vector2(side, 1) * 1.6f, Cross + new Vector2(side, 1) * 1.6f, wide);

        static Vector2 Bend(int step) => Vector2.Lerp(Vector2.Lerp(From, Over, (float)step / Steps), Vector2.Lerp(Over, To, (float)step / Steps), (float)step / Steps);
    }

    /// <summary>A stroke of a finger: its ends are round.</summary>
    static void Bar(Pen pen, Vector2 from, Vector2 to, float wide)
    {
        const int Corners = 12;
        var way = Vector2.Normalize(to - from) * wide / 2;
        var aside = new Vector2(-way.Y, way.X);
        int[] rim = [.. Enumerable.Range(0, Corners).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.Tau / Corners);
            var place = (cosine > 0 ? to : from) + way * cosine + aside * sine;
            return pen.Corner(new(place.X, 0, place.Y), Vector3.UnitY);
        })];
        for (var i = 1; i + 1 < Corners; i++)
            pen.Triangle(rim[0], rim[i], rim[i + 1]);
    }
}

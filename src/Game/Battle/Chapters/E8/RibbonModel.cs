namespace Game.Battle.Chapters.E8;

/// <summary>A green silk ribbon on the cloth, in lengths that can be shown one after the other, with a bow, and the roll from which it comes.</summary>
/// <param name="way">Points in its middle, as far apart as each length is long.</param>
/// <param name="bow">On which length that lies.</param>
sealed class RibbonModel(Vector3[] way, int bow) : Model
{
    /// <summary>Metres.</summary>
    const float Width = 1.7f, Hem = 0.1f, Above = 0.02f;

    /// <summary>Where it is twisted, in lengths from the bow.</summary>
    static readonly int[] Twists = [-7, 16, 22];

    static readonly Paint Cloth = new(0x3FA568, 0.05f), Back = new(0x8CCB8C, 0.05f), Cream = new(0xFFF6E4, 0.05f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const float Edge = Hem / Width;
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var (length, first) = (pen.Piece($"length {i}"), i);
            var side = Twists.Count(twist => bow + twist <= first) % 2 == 0 ? Back : Cloth;
            var columns = Twists.Any(twist => Math.Abs(bow + twist - first - 0.5f) < 2) ? 3 : 1;
            foreach (var (paint, from, to, rows) in new[] { (Cream, 0, Edge, 1), (side, Edge, 1 - Edge, 4), (Cream, 1 - Edge, 1, 1) })
                length.Drape(paint, columns, rows, (along, across) => float.Lerp(from, to, across) is var at && first + 2 == way.Length ? On(first + along * Swallowtail(at), at) : On(first + along, at), relief: 11);
            if (i == bow)
                length.At(way[i] + new Vector3(0, Above, 0), turn: new(0, float.RadiansToDegrees(MathF.Atan2(way[i].Z - way[i + 1].Z, way[i + 1].X - way[i].X)), 0)).Bow(Cloth, folds: 8);
        }
        var roll = pen.Piece("roll").At(default, turn: new(0, 0, 90));
        roll.In(Cloth).At(0, Hem - Width / 2, 0).Lathe(18, (0.16f, 0), (0.5f, 0), (0.5f, Width - 2 * Hem), (0.16f, Width - 2 * Hem));
        foreach (var side in new[] { -Width / 2, Width / 2 - Hem })
            roll.In(Cream).At(0, side, 0).Lathe(18, (0.16f, 0), (0.5f, 0), (0.5f, Hem), (0.16f, Hem));
    }

    /// <summary>It lies in slanting folds.</summary>
    /// <param name="point">Counted along its way.</param>
    /// <param name="across">From its right edge, 0, to its left one, 1.</param>
    Vector3 On(float point, float across)
    {
        var from = Math.Clamp((int)point, 0, way.Length - 2);
        var along = Vector3.Lerp(AlongAt(from), AlongAt(from + 1), point - from).Normalised();
        var fold = 0.5f + 0.5f * MathF.Sin(point * 1.15f + 2.6f * across + 0.8f * MathF.Sin(point * 0.37f));
        var twist = Twists.Min(twist => MathF.Abs(bow + twist - point));
        var flat = Ease.Between(-0.35f, 2, twist); // how much of its width one sees
        return Vector3.Lerp(way[from], way[from + 1], point - from) + Vector3.Cross(along, Vector3.UnitY) * ((across - 0.5f) * Width * (0.9f + 0.1f * fold) * flat)
            + new Vector3(0, Above + 0.12f * fold + 0.25f * (1 - flat) * MathF.Sin(MathF.PI * Math.Clamp(across, 0, 1)), 0);
    }

    /// <summary>How much of the last length is left there: its end is cut to a V, as at a gift.</summary>
    static float Swallowtail(float across) => 0.25f + 0.75f * MathF.Abs(2 * across - 1);

    Vector3 AlongAt(int point) => (way[Math.Min(point + 1, way.Length - 1)] - way[Math.Max(point - 1, 0)]).Normalised();
}

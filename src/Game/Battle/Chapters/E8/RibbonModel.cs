namespace Game.Battle.Chapters.E8;

/// <summary>A green silk ribbon on the cloth, in lengths that can be shown one after the other, and the roll from which it comes.</summary>
/// <param name="way">Points in its middle, as far apart as each length is long.</param>
sealed class RibbonModel(Vector3[] way) : Model
{
    /// <summary>Metres.</summary>
    const float Width = 1.5f, Hem = 0.13f, Above = 0.02f;

    static readonly Paint Silk = new(0x3F9A62, 0.12f), White = new(0xFFF6E4, 0.12f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var length = pen.Piece($"length {i}");
            foreach (var (paint, from, to) in new[] { (White, -Width / 2, Hem - Width / 2), (Silk, Hem - Width / 2, Width / 2 - Hem), (White, Width / 2 - Hem, Width / 2) })
                length.Quad(Corner(paint, i, to), Corner(paint, i + 1, to), Corner(paint, i + 1, from), Corner(paint, i, from));

            int Corner(Paint paint, int point, float aside)
            {
                var along = (way[Math.Min(point + 1, way.Length - 1)] - way[Math.Max(point - 1, 0)]).Normalised();
                var wave = 0.5f + 0.5f * MathF.Sin(point * 0.9f); // it does not lie quite flat
                return length.In(paint with { Color = paint.Color * (0.8f + 0.3f * wave) }).Corner(way[point] + Vector3.Cross(Vector3.UnitY, along) * aside + new Vector3(0, Above + 0.04f * wave, 0), Vector3.UnitY);
            }
        }
        var roll = pen.Piece("roll").At(default, turn: new(0, 0, 90));
        roll.In(Silk).At(0, Hem - Width / 2, 0).Lathe(18, (0.16f, 0), (0.5f, 0), (0.5f, Width - 2 * Hem), (0.16f, Width - 2 * Hem));
        foreach (var side in new[] { -Width / 2, Width / 2 - Hem })
            roll.In(White).At(0, side, 0).Lathe(18, (0.16f, 0), (0.5f, 0), (0.5f, Hem), (0.16f, Hem));
    }
}

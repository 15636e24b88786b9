/*
 * Draws a marble round the origin: a white ball with team: 1, whose colour Marble sets through
 * TeamColor, and three light threads.
 */
namespace Game.Battle.Arenas.GardenPath;

/// <summary>Glass with a twisted thread in it.</summary>
sealed class MarbleModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.45f;

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(0xFFFFFF, gloss: 0.6f, team: 1).Ball(default, Radius, segments: 22);
        for (var thread = 0; thread < 3; thread++)
            pen.At(default, turn: new(0, 120 * thread, 0)).In(0xFFF6E0, gloss: 0.6f).Taper(0.075f, 0.03f, 6, [.. Enumerable.Range(0, 15).Select(static i =>
            {
                // From -90 to 90 degrees in 14 steps, so a thread runs from pole to pole;
                // meanwhile it twists by 14 * 0.17 = 2.38 radians.
                var (up, aside) = MathF.SinCos(MathF.PI * (i / 14f - 0.5f));
                var (sine, cosine) = MathF.SinCos(i * 0.17f);
                return new Vector3(cosine * aside, up, sine * aside) * (Radius - 0.045f);
            })]);
    }
}

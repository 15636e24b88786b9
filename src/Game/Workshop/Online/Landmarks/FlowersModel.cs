/*
 * Draws flat patches in thin layers, with petals and wings below and hearts, spots and bodies
 * above, so that the upper ones show. Draw sets down two butterflies through DrawButterfly, then
 * one flower per entry of Places. The index of an entry picks its petal colour and its turn.
 */
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Flowers and butterflies: cut out of felt, and laid onto the lawn around a castle.</summary>
sealed class FlowersModel : Model
{
    static readonly Paint Orange = new(0xF0883A, 0), Lilac = new(0xA98AD8, 0), Spot = new(0xFFE7B0, 0), Body = new(0x5B4068, 0);

    static readonly Paint Heart = new(0xF4B93A, 0);
    static readonly Paint[] Petals = [new(0xF6F0E2, 0), new(0xC9A6E4, 0)];

    /// <summary>To the right and ahead, in metres: in groups, as they grow.</summary>
    static readonly (float X, float Z, float Radius)[] Places =
    [
        (-2.2f, 2.3f, 0.75f), (-0.8f, 3.4f, 0.5f), (10.6f, 3.2f, 0.75f), (12.2f, 2.5f, 0.55f), (4.2f, 8.3f, 0.7f), (-12.4f, 9.6f, 0.7f),
    ];

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        DrawButterfly(pen.At(new(10.3f, 0.03f, -0.7f), turn: new(0, 24, 0)), Orange);
        DrawButterfly(pen.At(new(-4.2f, 0.03f, -0.4f), turn: new(0, -30, 0), scale: 0.62f), Lilac);
        foreach (var (i, (x, z, radius)) in Places.Index())
        {
            var flower = pen.At(new(x, 0.03f, z), turn: new(0, 50 * i, 0));
            // The radius swings six times round, from 0.56 of its full length in the notches to 1
            // at the petal tips, so the heart at 0.34 stays inside.
            flower.In(Petals[i % Petals.Length]).Patch(angle => radius * (0.78f + 0.22f * MathF.Cos(6 * angle)), square: 4, around: 36);
            flower.At(0, 0.012f, 0).In(Heart).Patch(_ => 0.34f * radius, square: 4, around: 12);
        }
    }

    static void DrawButterfly(Pen pen, Paint wing)
    {
        pen.OnBothSides(side =>
        {
            foreach (var (x, z, radius) in new[] { (1.25f, 0.75f, 1.25f), (0.95f, -0.85f, 0.9f) })
            {
                side.At(x, 0.012f, z).In(Spot).Patch(_ => 0.5f * radius, square: 4, around: 20);
                side.At(x, 0, z).In(wing).Patch(_ => radius, square: 4, around: 28);
            }
        });
        // An ellipse, before scaling: 0.26 m to the sides, where the sine is 0, and 0.26 / 0.2 =
        // 1.3 m ahead and behind, where its square is 1.
        pen.At(0, 0.024f, 0).In(Body).Patch(static angle => 0.26f / MathF.Sqrt(1 - 0.96f * MathF.Pow(MathF.Sin(angle), 2)), square: 4, around: 20);
    }
}

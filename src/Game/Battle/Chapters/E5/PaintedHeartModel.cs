/*
 * Lays a flat heart on the floor from two discs and a four-cornered plate, with a paler gleam just
 * above them.
 */
using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>Somebody has tried the blue paint on the floor: it makes friends. One drives over it.</summary>
sealed class PaintedHeartModel : Model
{
    static readonly Paint Wet = new(TeamColors.Own, 0.2f), Shine = new(Color.Lerp(TeamColors.Own, Color.White, 0.45f), 0.2f);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(Wet).Disc(new(side * 0.9f, 0.012f, 0.65f), Vector3.UnitY, 1.09f, 0.012f, segments: 32);
        // The sides touch the discs where they end, at (±1.77, -0.01), so curve runs into line
        // without a kink. The top corner at 1.24 stays just below the notch where the discs cross,
        // at about 1.27. Move or resize a disc and these corners must follow.
        pen.In(Wet).Plate([new(0, -2.05f), new(1.77f, -0.01f), new(0, 1.24f), new(-1.77f, -0.01f)], 0, 0.018f, 0);
        pen.At(new(-1.15f, 0.02f, 0.95f), turn: new(0, -40, 0)).In(Shine).Plate(PuddleModel.Outline(new(0.42f, 0.2f), seed: 2), 0, 0.012f, 0);
    }
}

/*
 * Builds the same heart twice, a larger pale one 0.3 along z from the red one, so that its edge
 * shows around the red as a rim.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Of red wood. It looks at the camera.</summary>
sealed class HeartModel : Model
{
    static readonly Paint Red = new(0xFF5A6E, gloss: 0.4f, glow: 0.6f), Rim = new(0xFFF3D6, gloss: 0.3f, glow: 0.75f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        Heart(pen.At(0, 0.6f, 0.3f).In(Rim), rim: 0.1f);
        Heart(pen.At(0, 0.6f, 0).In(Red), rim: 0);
    }

    /// <summary>Two drops that meet below.</summary>
    static void Heart(Pen pen, float rim)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var lobe = new Vector3(side * 0.25f, 0.2f, 0);
            pen.Ball(lobe, 0.3f + rim, segments: 20);
            // The lower end stays 0.03 thin, so the rim shows there only by reaching lower: 0.1
            // moves it from -0.52 to -0.65.
            pen.Rod(new(0, -0.52f - rim * 1.3f, 0), lobe + new Vector3(0, -0.06f, 0), 0.03f, 0.29f + rim, segments: 18);
        }
    }
}

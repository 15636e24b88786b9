/*
 * Draws cheap stand-alone plants from a few coarse lathes and blobs. GrowFarAway places the pen
 * itself and then picks a shape by theme and seed; unlike Grow, it pays no heed to the plant's
 * kind.
 */
using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

// What grows where nobody comes: of few triangles.
static partial class Plants
{
    public static void GrowFarAway(this Pen pen, Plant plant, Theme theme)
    {
        // The pick depends on the seed alone, so a plant keeps its shape wherever it stands: on
        // cool ground below 0.55 a pine, otherwise a tree.
        var (seed, pick) = (plant.Seed, Noise.Pick(plant.Seed, 5));
        pen = pen.At(plant.Place, turn: new(0, seed * 57, 0), scale: plant.Size);
        if (theme.IsHot && pick < 0.5f)
            pen.In(0x6B9E56u, gloss: 0.05f).Lathe(8, (0.2f, 0), (0.28f, 0.5f), (0.26f, 1.6f), (0, 2));
        else if (theme.IsHot)
            pen.In(new Paint(Color.Lerp(theme.EarthLight, theme.Grass, 0.2f + 0.5f * Noise.Pick(seed, 6)), 0)).Blob(new(0, 0.3f, 0), new(0.9f, 0.65f, 0.8f), fineness: 1, dentSize: 1.3f, seed: seed);
        else if (pick < 0.55f)
            pen.FarPine(theme);
        else
            pen.FarTree(seed, theme);
    }

    static void FarPine(this Pen pen, Theme theme)
    {
        var needles = pen.Shaded((place, needles) => Color.Lerp(needles * 0.8f, theme.NeedleTips, 0.6f * Between(0.5f, 1.1f, new Vector2(place.X, place.Z).Length())))
            .In(new Paint(theme.Needles[0], 0));
        pen.In(Bark, gloss: 0).Lathe(6, (0.16f, 0), (0.14f, 0.6f));
        // The lower skirt is still about 0.49 wide at 1.3 m, where the upper one starts with 0.3,
        // so that start is hidden inside it.
        needles.Lathe(9, (0.3f, 0.6f), (1, 0.55f), (0.35f, 1.5f));
        needles.Lathe(9, (0.3f, 1.3f), (0.72f, 1.25f), (0, 2.8f));
    }

    static void FarTree(this Pen pen, int seed, Theme theme)
    {
        // The same test as in Tree, so a seed turns its leaves near and far alike.
        var tones = seed % 5 == 0 ? theme.LeavesTurned : theme.Leaves;
        var crown = pen.Shaded((place, leaves) => Snowed(theme, leaves, Between(0.9f, 2.1f, place.Y)) * (0.74f + 0.42f * Between(0.9f, 2.7f, place.Y)))
            .In(new Paint(tones[0], 0));
        pen.In(Bark, gloss: 0).Lathe(6, (0.2f, 0), (0.12f, 1.2f));
        crown.Blob(new(0, 1.7f, 0), new(0.95f, 0.85f, 0.95f), fineness: 1, dentSize: 2, seed: seed);
        crown.Blob(new(0.2f, 2.3f, -0.1f), new(0.6f, 0.55f, 0.6f), fineness: 1, dentSize: 2, seed: seed + 1);
    }
}

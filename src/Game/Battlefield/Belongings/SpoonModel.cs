/*
 * Draws a spoon with a few peas. Handle and bowl share a pen that shades them with wood grain; the
 * peas use the plain one.
 */
namespace Game.Battlefield.Belongings;

sealed class SpoonModel : Model
{
    static readonly Paint Wood = new(0xCF9F66, 0.1f), Dark = new(0xA87644, 0.05f), Pea = new(0x8FBF48, 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        // The noise changes slowly along x and fast across it, which draws the grain out along the
        // handle.
        var spoon = pen.Shaded(static (place, wood) => wood * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.4f, place.Y * 4, place.Z * 5))));
        spoon.In(Wood).Taper(0.34f, 0.42f, 14, new(-7, 0.36f, 0), new(-3, 0.36f, 0), new(2.1f, 0.42f, 0));
        spoon.In(Wood).Ball(new(-7, 0.36f, 0), 0.36f);
        // Stretched before it is moved, so it spans about x = 1.8 to 5.8 and swallows the handle's
        // end at 2.1.
        var bowl = spoon.At(Matrix4x4.CreateScale(1.5f, 1, 1) * Matrix4x4.CreateTranslation(3.8f, 0, 0));
        bowl.In(Wood).Lathe(40, (0.7f, 0), (1.15f, 0.3f), (1.34f, 0.72f), (1.3f, 0.82f), (1.2f, 0.8f));
        bowl.In(Dark).Lathe(40, (1.2f, 0.8f), (1, 0.45f), (0.6f, 0.25f), (0, 0.2f));
        foreach (var (x, y, z) in new[] { (3.1f, 0.8f, -0.2f), (4.3f, 0.8f, -0.42f), (4, 0.8f, 0.6f), (6.9f, 0.55f, 0.9f) }) // that is a meal; one has rolled off
            pen.In(Pea).Ball(new(x, y, z), 0.56f, segments: 26);
    }
}

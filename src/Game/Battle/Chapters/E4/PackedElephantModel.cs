/*
 * Builds an open suitcase with its lid at the back, towards +z, and an elephant's head and
 * forelegs coming out of it. Draw works in metres from the middle of the case on the floor, and
 * hands DrawHead a pen that is already placed and turned, so that the head can be shaped as if it
 * looked along +z. Width and Depth come from PackedElephant, whose Size uses them too.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, in a suitcase of six metres. He looks back, and up to those who play here.</summary>
sealed class PackedElephantModel : Model
{
    static readonly Paint Leather = new(0x37938C, 0.15f, glow: 0.08f), Lining = new(0xFFE2B4, 0, glow: 0.12f), Dark = new(0x2A2028, 0.5f), Brass = new(0xE8B84C, 0.5f, glow: 0.1f), Star = new(0xF0A63A, 0, glow: 0.15f),
        Plush = new(0xB7B6EC, 0, glow: 0.14f), Pink = new(0xF7AFC0, 0, glow: 0.14f), White = new(0xFFFFFF, 0.4f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        const float Width = PackedElephant.Width, Depth = PackedElephant.Depth, Height = 0.9f;
        pen.In(Leather).Box(0, Height / 2, 0, Width, Height, Depth, 0.16f);
        // The box below is solid: this dark sheet on its top makes it look open and deep.
        pen.In(Dark).Box(0, Height, 0, Width - 0.5f, 0.03f, Depth - 0.5f, 0);
        // The pen sits at the hinge on the back edge, so one turn leans leather, lining and stars
        // together.
        var lid = pen.At(new(0, Height, Depth / 2), turn: new(24, 0, 0));
        lid.In(Leather).Box(0, 1.9f, 0.2f, Width, 3.8f, 0.5f, 0.16f);
        lid.In(Lining).Box(0, 1.9f, -0.06f, Width - 0.6f, 3.2f, 0.03f, 0);
        foreach (var (x, y) in new[] { (-2.1f, 2.9f), (2.1f, 2.9f), (0, 3.1f) })
            lid.At(new(x, y, -0.09f), turn: new(-90, 0, 0)).In(Star).Star(0.36f, square: 1);
        pen.OnBothSides(side =>
        {
            side.In(Brass).Box(Width / 2 - 0.2f, Height - 0.1f, -Depth / 2 + 0.2f, 0.6f, 0.5f, 0.6f, 0.12f);
            side.In(Plush).Bolster(14, (new(1.5f, 0.9f, -1), 0.45f), (new(1.75f, 1.05f, -2.3f), 0.5f));
        });
        DrawHead(pen.At(new(0, 1.2f, 0.1f), turn: new(-42, 168, 0)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Ball(new(0, 0.9f, 0), 1.4f, segments: 30);
        // Outside OnBothSides, because the trunk curls to one side.
        pen.In(Plush).Bolster(18, (new(0, 0.7f, 1.1f), 0.56f), (new(0.05f, -0.1f, 1.75f), 0.46f), (new(0.25f, -0.9f, 1.9f), 0.38f), (new(0.8f, -1.3f, 2), 0.32f), (new(1.3f, -0.95f, 2.1f), 0.28f));
        pen.OnBothSides(static side =>
        {
            side.At(new(1.95f, 1.15f, -0.25f), turn: new(0, 14, 0)).In(Plush).Blob(default, new(1.1f, 1.3f, 0.24f), 3, dents: 0);
            side.At(new(1.95f, 1.1f, -0.05f), turn: new(0, 14, 0)).In(Pink).Blob(default, new(0.78f, 0.95f, 0.16f), 3, dents: 0);
            // Each ball of the eye must stand out before the last: they reach z = 1.44, 1.51 and
            // 1.54.
            side.In(White).Ball(new(0.58f, 1.3f, 1.08f), 0.36f, segments: 18);
            side.In(Dark).Ball(new(0.55f, 1.32f, 1.3f), 0.21f, segments: 14);
            side.In(White).Ball(new(0.63f, 1.42f, 1.47f), 0.07f, segments: 8);
            side.In(Pink).Blob(new(0.95f, 0.72f, 0.98f), new(0.24f, 0.18f, 0.16f), 2, dents: 0);
        });
    }
}

/*
 * Draws a cat sitting in an open carton, with her face towards z. Draw sets down the box, then
 * body, tail and paws, and last the head as a piece with a baking of its own. The paws are placed
 * by the constants of the box, so they stay on the rim when High or Deep changes; body, tail and
 * head have fixed places and would have to be moved by hand.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GoodsYard;

/// <summary>A ginger cat in a box, who has her paws on its rim. Her head is a piece of its own, and looks ahead.</summary>
sealed class BoxedCatModel : Model
{
    /// <summary>Of the box, in metres.</summary>
    const float Wide = 6, Deep = 4.8f, High = 1.7f, Flap = 1.1f, Wall = 0.16f;

    /// <summary>Without the flaps, in metres.</summary>
    public static readonly Vector3 Size = new(Wide, 5, Deep);

    static readonly Paint Kraft = new(0xE0B070, 0.02f, glow: 0.05f), Inside = new(0x9A6E42, 0), Fur = new(0xFF9030, 0.02f, glow: 0.25f), Stripe = new(0xC95A14, 0.02f, glow: 0.08f),
        Cream = new(0xFFF8E8, 0.02f, glow: 0.2f), Pink = new(0xF58CA0, 0.1f, glow: 0.1f), Green = new(0x8BD84A, 0.4f, glow: 0.3f), Dark = new(0x241C24, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        DrawBox(pen);
        pen.In(Fur).Bolster(24, (new(0, 1.2f, -0.4f), 1.9f), (new(0, 2.4f, -0.2f), 1.5f));
        // The tail leaves the box over its side: on the straight line between the first two points
        // it passes the wall at x = 3 at a height of 2.2, half a metre above the rim.
        pen.In(Fur).Bolster(14, (new(2.2f, 1.4f, -1.2f), 0.42f), (new(3.6f, 2.8f, -1.6f), 0.42f), (new(4.1f, 4.2f, -2.4f), 0.4f), (new(3.2f, 5, -3.2f), 0.36f));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(1.5f, 1.7f, 0.8f), 0.62f), (new(1.75f, High + 0.3f, Deep / 2 - 0.1f), 0.6f));
            side.In(Cream).Blob(new(1.75f, High + 0.16f, Deep / 2 + 0.25f), new(0.78f, 0.6f, 0.62f), 3, dents: 0);
            foreach (var toe in new[] { -0.24f, 0.24f })
                side.In(Stripe).Bolster(8, (new(1.75f + toe, High + 0.42f, Deep / 2 + 0.68f), 0.05f), (new(1.75f + toe, High + 0.05f, Deep / 2 + 0.86f), 0.05f));
        });
        DrawHead(pen.Piece("head", at: new(0, 3.3f, 0), baking: Baking.Flying).At(default, scale: 0.88f));
    }

    static void DrawBox(Pen pen)
    {
        pen.In(Inside).Box(0, 0.1f, 0, Wide, 0.2f, Deep, 0.03f);
        for (var i = 0; i < 4; i++)
        {
            // Even walls stand across z, 6 wide and 2.4 from the middle; odd ones are turned to x,
            // 4.8 wide and 3 away. Each is made longer by one Wall, which closes the corners.
            var (width, away) = i % 2 == 0 ? (Wide, Deep / 2) : (Deep, Wide / 2);
            var wall = pen.At(default, turn: new(0, 90 * i, 0));
            wall.In(Kraft).Box(0, High / 2, away, width + Wall, High, Wall, 0.03f);
            wall.At(new(0, High, away + 0.05f), turn: new(38 + 8 * (i % 2), 0, 0)).In(Kraft).Box(0, 0, Flap / 2, width, 0.12f, Flap, 0.03f);
        }
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        // A unit ball stretched to these half sizes. What follows has fixed places against it: at
        // y = 1.35 its front is at z = 1.48, so the middle stripe, ending at 1.42, is partly sunk
        // in the fur.
        pen.In(Fur).At(Matrix4x4.CreateScale(2.6f, 2.15f, 1.9f)).Ball(default, 1, segments: 40);
        for (var i = -1; i <= 1; i++)
            pen.In(Stripe).Bolster(10, (new(0.55f * i, 1.95f, 0.72f), 0.14f), (new(0.42f * i, 1.35f - 0.2f * Math.Abs(i), 1.42f), 0.13f));
        pen.In(Pink).Blob(new(0, -0.2f, 2.2f), new(0.32f, 0.22f, 0.2f), 3, dents: 0);
        pen.In(Dark).Blob(new(0, -0.98f, 1.7f), new(0.42f, 0.34f, 0.28f), 3, dents: 0);
        // The tongue is 0.12 ahead of the dark mouth and 0.12 lower, or the mouth would hide it.
        pen.In(Pink).Blob(new(0, -1.1f, 1.82f), new(0.27f, 0.2f, 0.2f), 3, dents: 0);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.6f, 1.45f, 0), turn: new(0, 0, -24));
            ear.In(Fur).Convex(0.12f, new(-0.95f, 0, -0.4f), new(0.95f, 0, -0.4f), new(-0.85f, 0, 0.5f), new(0.85f, 0, 0.5f), new(0, 2, 0));
            // Its front keeps 0.025 ahead of the slope through the fur's corner points: 0.3 up,
            // that slope is at z = 0.425.
            ear.In(Pink).Convex(0, new(-0.55f, 0.3f, 0.42f), new(0.55f, 0.3f, 0.42f), new(-0.55f, 0.3f, 0.45f), new(0.55f, 0.3f, 0.45f), new(0, 1.5f, 0.15f)); // too flat for sides
            side.In(Cream).Blob(new(0.5f, -0.55f, 1.72f), new(0.68f, 0.5f, 0.46f), 3, dents: 0);
            side.Along(new(0.98f, 0.42f, 1.36f), new(0.1f, 0.08f, 1)).Eye(0.76f, Green);
            foreach (var rise in new[] { 0.22f, -0.14f })
                side.In(Cream).Tube(0.05f, new(1.05f, -0.5f, 1.95f), new(2.1f, -0.5f + rise, 1.95f), new(3.2f, -0.6f + 2 * rise, 1.6f));
            for (var i = 0; i < 2; i++)
                side.In(Stripe).Bolster(8, (new(2.5f, -0.1f - 0.6f * i, 0.6f), 0.13f), (new(2.05f, -0.15f - 0.5f * i, 1.15f), 0.11f));
        });
    }
}

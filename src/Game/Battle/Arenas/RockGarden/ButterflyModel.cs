/*
 * Builds the butterfly as one body piece with a wing piece hung on each side, so that a wing can
 * turn about its own root while it follows the body. Both wings come from the same drawing of a
 * right one, and the left is its mirror image. The head is drawn straight into the body piece and
 * moves only with it.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>A plump butterfly with a laugh. It looks along z.</summary>
sealed class ButterflyModel : Model
{
    public const string Body = "body", Left = "left", Right = "right";

    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(0.72f, 0.66f, 0.6f);

    static readonly Paint Wing = new(0x8A48F0, 0.2f, glow: 0.3f), Hem = new(0x5A2CB8, 0.2f, glow: 0.2f), Spot = new(0xFFE27A, 0.1f, glow: 0.4f), Skin = new(0xFFC83C, 0.2f, glow: 0.3f), Feeler = new(0x5A2CB8, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.5f, Darkest = 0.7f, Zenith = 0, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        var body = pen.Piece(Body);
        body.In(Skin).Bolster(14, (new(0, 0.3f, 0), 0.42f), (new(0, -0.5f, 0), 0.44f), (new(0, -1.2f, 0.1f), 0.26f));
        DrawWings(body.Piece(Left, at: new(-0.25f, 0, -0.1f)).Mirrored());
        DrawWings(body.Piece(Right, at: new(0.25f, 0, -0.1f)));
        DrawHead(body.At(0, 0.75f, 0.15f));
    }

    /// <summary>Those of its right.</summary>
    static void DrawWings(Pen pen)
    {
        foreach (var (place, turn, size) in new[] { (new Vector3(1.35f, 0.85f, 0), 32, new Vector2(1.45f, 1.05f)), (new Vector3(1, -0.85f, -0.05f), -40, new Vector2(1.05f, 0.8f)) })
        {
            // The upper wing is tilted by 32 degrees and the lower by -40. Hem, wing and spot are
            // then placed in that tilted frame, so they stay aligned.
            var wing = pen.At(place, turn: new(0, 0, turn));
            wing.In(Hem).Egg(default, new(size.X, size.Y, 0.14f), segments: 22);
            // Smaller than the hem by 0.2 all round, which leaves a border. Depth plus radius
            // grows from 0.14 to 0.2 and then 0.24, so each colour stands out before the last.
            wing.In(Wing).Bump(new(-0.05f, 0, 0.06f), new(size.X - 0.2f, size.Y - 0.2f, 0.14f), segments: 22);
            wing.In(Spot).Bump(new(0.45f * size.X, 0, 0.16f), new(0.3f * size.Y, 0.3f * size.Y, 0.08f), segments: 14);
        }
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 22);
        pen.OnBothSides(static side =>
        {
            side.In(Feeler).Tube(0.07f, new(0.2f, 0.5f, 0), new(0.35f, 0.95f, 0.1f), new(0.65f, 1.25f, 0.1f));
            side.In(Feeler).Ball(new(0.7f, 1.3f, 0.1f), 0.17f, segments: 10);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.3f * side, 0.12f, 0.42f), new(0.1f * side, 0.05f, 1)).Eye(0.27f, segments: 14);
        pen.Laugh(Head, half: 0.34f, height: -0.2f, deep: 0.26f);
    }
}

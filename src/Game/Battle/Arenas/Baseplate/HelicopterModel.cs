/*
 * Builds a toy helicopter that faces +z: a body with tail, eyes and skids that stay still, and a
 * rotor as a piece of its own, which can turn without them.
 */
namespace Game.Battle.Arenas.Baseplate;

/// <summary>Five metres long, with eyes in the place of a windscreen. It looks ahead.</summary>
sealed class HelicopterModel : Model
{
    static readonly Paint Yellow = new(0xFFBF2E, 0.3f), Violet = new(0x8D6DB3, 0.25f), Cream = new(0xFFF6E2, 0.25f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x2A2630, 0.6f), Grey = new(0x8A8F9C, 0.3f);

    protected override void Draw(Pen pen)
    {
        pen.In(Yellow).Bolster(28, (new(0, 1.45f, -0.5f), 0.9f), (new(0, 1.4f, 0.7f), 1.15f));
        pen.In(Yellow).Taper(0.55f, 0.2f, 20, new(0, 1.6f, -0.9f), new(0, 1.9f, -3.3f));
        pen.At(0, 0, -0.4f).In(Violet).Lathe(36, (0.5f, 2.2f), (0.42f, 2.65f), (0, 2.7f));
        pen.In(Violet).At(0.1f, 2, -3.4f).At(Matrix4x4.CreateScale(0.14f, 0.75f, 0.75f)).Ball(default, 1, segments: 24);
        pen.In(Violet).Box(0, 1.75f, -2.4f, 1.7f, 0.1f, 0.5f, 0.03f);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.46f, 1.95f, 1.5f), 0.46f, segments: 20);
            // The pupil's middle is about 0.29 from that of the white; with its radius of 0.28 it
            // stands out by 0.11.
            side.In(Dark).Ball(new(0.46f, 2.08f, 1.76f), 0.28f, segments: 14);
            side.In(Grey).Taper(0.1f, 0.1f, 12, new(0.95f, 0.12f, -1.2f), new(0.95f, 0.12f, 1.4f), new(0.95f, 0.35f, 1.8f));
            side.In(Grey).Rod(new(0.95f, 0.1f, 0.1f), new(0.6f, 0.9f, 0.1f), 0.08f, segments: 6);
        });
        // The piece begins on the axis of the violet cap, also at z = -0.4, so a turn about its
        // own upright axis keeps the hub in place.
        var rotor = pen.Piece("rotor", at: new(0, 2.75f, -0.4f));
        rotor.In(Grey).Rod(default, new(0, 0.3f, 0), 0.14f, segments: 10);
        // A blade reaches from 1.1 - 1.05 = 0.05 to 2.15 m from the axis. The flattening comes
        // last, so it shapes the ball without moving it.
        foreach (var turn in new[] { 0, 90, 180, 270 }) // so short that none ever hides the eyes
            rotor.At(default, turn: new(0, turn, 0)).At(0, 0.22f, 1.1f).At(Matrix4x4.CreateScale(0.24f, 0.04f, 1.05f)).In(Cream).Ball(default, 1, segments: 20);
        rotor.In(Violet).Ball(new(0, 0.3f, 0), 0.28f, segments: 16);
    }
}

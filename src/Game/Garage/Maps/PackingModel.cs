/*
 * Draws the bench and the rubber stamp as two pieces of one model. The clip in Sending moves each
 * of them by its name, so the names must agree with it. Both are measured from the spot where the
 * box stands.
 */
namespace Game.Garage.Maps;

/// <summary>A long bench on which parcels are packed: the piece "bench", whose top is at the origin. And the "tool", a rubber stamp that hits what is behind it.</summary>
sealed class PackingModel : Model
{
    const float Length = 12, Front = -0.34f, Back = 0.8f, Thickness = 0.09f, Apron = 0.8f;

    static readonly Paint Wood = new(0xC68B52, 0.08f), Cloth = new(0x3F7F6B, 0.03f), Line = new(0x8FC4AE, 0.03f), Red = new(0xD8452F, 0.3f),
        Handle = new(0x9C5A30, 0.35f), Rubber = new(0x32343C, 0.05f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        var bench = pen.Piece("bench");
        bench.In(Wood).Shaded(Grain).Box(0, -Thickness / 2, (Front + Back) / 2, Length, Thickness, Back - Front, 0.02f);
        bench.In(Wood).Shaded(Grain).Box(0, -Thickness - Apron / 2, Front + 0.06f, Length, Apron, 0.05f, 0.01f);
        bench.In(Cloth).Box(0, 0.004f, 0.21f, 1.7f, 0.012f, 0.86f, 0.004f); // a cutting mat
        // Seven lines each way. They reach up to 0.0125, a little above the mat's top at 0.010, or
        // the mat would swallow them.
        for (var i = -3; i <= 3; i++)
        {
            bench.In(Line).Box(i * 0.24f, 0.011f, 0.21f, 0.008f, 0.003f, 0.78f, 0);
            bench.In(Line).Box(0, 0.011f, 0.21f + i * 0.12f, 1.6f, 0.003f, 0.008f, 0);
        }
        // As high as the photo, which MapFace puts at 0.27, too. The rubber ends at the piece's
        // own zero, so at rest it stops at -0.03, just before the photo at -0.012.
        var tool = pen.Piece("tool", new(0, 0.27f, -0.03f));
        tool.In(Rubber).Box(0, 0, -0.015f, 0.5f, 0.17f, 0.03f, 0.008f);
        tool.In(Handle).Box(0, 0, -0.07f, 0.54f, 0.2f, 0.08f, 0.02f);
        var grip = tool.Along(new(0, 0, -0.11f), -Vector3.UnitZ);
        grip.In(Red).Lathe(24, (0.05f, 0), (0.04f, 0.08f), (0.05f, 0.16f), (0.085f, 0.22f), (0.09f, 0.27f), (0.06f, 0.32f), (0, 0.335f));
    }

    static Color Grain(Vector3 at, Color wood) => wood * (0.86f + 0.22f * Noise.Rough(new(at.X * 0.9f, at.Y * 9, at.Z * 12)));
}

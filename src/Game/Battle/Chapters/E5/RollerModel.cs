/*
 * Draws a drum that lies along z, three dark bands round it, and at either end a bearing block
 * with a bolt on top. Draw does it in one pass, and Half ties drum and bearings to BeltModel.Size,
 * so they move together when belts change size.
 */
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>Round which a belt turns back at its end, between two bearings. The belt comes from the right.</summary>
sealed class RollerModel : Model
{
    static readonly Paint Drum = new(0xF4B63C, 0.35f), Stripe = new(0x3A3C44, 0.2f), Bearing = new(0x3C7FC4, 0.35f), Bolt = new(0xF6E8C8, 0.4f);

    protected override Baking Baking => Baking.Scenery with { Darkens = false };

    protected override void Draw(Pen pen)
    {
        // With the axle at 0.1 the drum reaches from -0.26 to 0.46, partly below the model's
        // origin.
        const float Radius = 0.36f, Half = BeltModel.Size / 2 - 0.2f, Axle = 0.1f;
        pen.In(Drum).Rod(new(0, Axle, -Half), new(0, Axle, Half), Radius, segments: 20);
        // The bands stand 0.015 proud of the drum, as two surfaces at one radius would flicker.
        foreach (var z in new[] { -0.8f, 0, 0.8f })
            pen.In(Stripe).Rod(new(0, Axle, z - 0.14f), new(0, Axle, z + 0.14f), Radius + 0.015f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            // The block spans Half - 0.11 to Half + 0.31, so it overlaps the drum's end and leaves
            // no gap.
            pen.In(Bearing).Box(0.05f, 0.3f, side * (Half + 0.1f), 1.1f, 0.6f, 0.42f, 0.1f, topWidth: 0.7f);
            pen.In(Bolt).Disc(new(0.05f, 0.6f, side * (Half + 0.1f)), Vector3.UnitY, 0.13f, 0.04f, segments: 12);
        }
    }
}

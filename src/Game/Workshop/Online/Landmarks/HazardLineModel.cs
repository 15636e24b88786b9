using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A frame of yellow and black stripes, painted on the floor.</summary>
sealed class HazardLineModel : Model
{
    /// <summary>Metres. Both sides of the frame have room for whole stripes.</summary>
    const float Breadth = 0.75f, Stripe = 0.75f, Width = 16.5f, Depth = 10.5f;

    static readonly Paint Yellow = new(0xFFCB2E, 0), Black = new(0x35384A, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var side = 0; side < 4; side++)
        {
            var (length, away) = side % 2 == 0 ? (Width, Depth / 2) : (Depth, Width / 2);
            var line = pen.At(default, turn: new(0, 90 * side, 0)).At(-length / 2, 0.03f, away);
            line.In(Yellow).Ribbon(Straight, -Breadth / 2, length + Breadth / 2, Breadth, steps: 12);
            for (var at = Stripe / 2; at < length; at += 2 * Stripe)
                line.At(0, 0.015f, 0).In(Black).Ribbon(Straight, at, at + Stripe, Breadth, slant: 0.8f);
        }
    }

    static Vector2 Straight(float at) => new(at, 0);
}

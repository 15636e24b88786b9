/*
 * Feeds CapsuleModel a cup colour and a gift: two thin glowing wedges that overlap slightly at the
 * middle to form one bolt.
 */
namespace Game.Devices.Pickups;

/// <summary>A flash of lightning: faster.</summary>
public sealed class SpeedCapsuleModel : CapsuleModel
{
    static readonly Paint Bolt = new(0xFFD23E, 0.4f, glow: 0.5f);

    protected override Paint Cup => new(0xF2882E, 0.35f);

    protected override void DrawGift(Pen pen)
    {
        pen.In(Bolt).Convex(0.01f, Flat(new(0.09f, 0.27f), new(-0.16f, -0.03f), new(0.05f, 0.02f)));
        pen.In(Bolt).Convex(0.01f, Flat(new(-0.09f, -0.27f), new(0.16f, 0.05f), new(-0.05f, 0)));

        // Doubles each corner at z -0.04 and 0.04, so three corners give six points and a wedge
        // 0.08 thick.
        static IEnumerable<Vector3> Flat(params Vector2[] corners) => corners.SelectMany(static corner => new[] { -0.04f, 0.04f }.Select(z => new Vector3(corner, z)));
    }
}

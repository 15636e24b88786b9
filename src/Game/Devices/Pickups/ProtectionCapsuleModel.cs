/*
 * Puts a shield with a cross into the capsule that CapsuleModel draws; its lowest point, at -0.27,
 * just meets the capsule's middle, as the pen comes raised by 0.27.
 */
namespace Game.Devices.Pickups;

/// <summary>A little shield: nothing hurts.</summary>
public sealed class ProtectionCapsuleModel : CapsuleModel
{
    static readonly Paint Shield = new(0x54D3F0, 0.5f, glow: 0.35f), Cross = new(0xFFFFFF, 0.3f, glow: 0.3f);

    protected override Paint Cup => new(0x2C78D8, 0.35f);

    protected override void DrawGift(Pen pen)
    {
        Vector2[] side = [new(-0.2f, 0.2f), new(0.2f, 0.2f), new(0.2f, -0.02f), new(0.12f, -0.17f), new(0, -0.27f), new(-0.12f, -0.17f), new(-0.2f, -0.02f)];
        // Seven corners, each at both depths, give the 14 points of a slab 0.09 thick.
        pen.In(Shield).Convex(0.01f, side.SelectMany(static corner => new[] { -0.045f, 0.045f }.Select(z => new Vector3(corner, z))));
        pen.In(Cross).Box(0, 0, 0, 0.07f, 0.28f, 0.12f, 0.01f);
        pen.In(Cross).Box(0, 0.05f, 0, 0.24f, 0.07f, 0.12f, 0.01f);
    }
}

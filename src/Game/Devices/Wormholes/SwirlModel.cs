/*
 * Draws each arm as a ribbon of quads wound inwards from the rim of the drain; WormholeTemplate
 * uses it for the steady water and for the swirl that WormHoleFX fades.
 */
namespace Game.Devices.Wormholes;

/// <summary>Five arms of foam that run into the middle.</summary>
/// <remarks>They are flat, and seen from above alone.</remarks>
sealed class SwirlModel : Model
{
    const int Arms = 5, Steps = 13;

    /// <summary>The steel of the drain.</summary>
    static readonly Vector3 Above = new(0, 0.12f, 0);

    static readonly Paint Foam = new(0xBFF1FF, 0.2f, glow: 0.6f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var arm = 0; arm < Arms; arm++)
        {
            var (foam, last) = (pen.At(default, turn: new(0, arm * 360f / Arms, 0)).In(Foam), (Inner: 0, Outer: 0));
            for (var step = 0; step <= Steps; step++)
            {
                var share = (float)step / Steps;
                var (sine, cosine) = MathF.SinCos(share * 3.6f);
                // The ribbon narrows as it nears the middle: from radius 1.35 and width 0.16 at
                // the rim to about 0.2 and 0.04 after 3.6 radians.
                var (way, far, half) = (new Vector3(cosine, 0, sine), DrainModel.Radius * (1 - 0.85f * share), float.Lerp(0.08f, 0.02f, share));
                var next = (Inner: foam.Corner(way * (far - half) + Above, Vector3.UnitY), Outer: foam.Corner(way * (far + half) + Above, Vector3.UnitY));
                // The first step only lays down a pair of corners, as last holds none yet.
                if (step > 0)
                    foam.Quad(last.Inner, last.Outer, next.Outer, next.Inner);
                last = next;
            }
        }
    }
}

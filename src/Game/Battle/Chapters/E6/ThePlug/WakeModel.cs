using Game.Battlefield.Scenery;
using Game.Devices.Wormholes;

namespace Game.Battle.Chapters.E6;

/// <summary>Foam on the way from a swimmer to the drain, where the pen is: it bends as all water does there. It is part of a whirl, which is as wide as a small drain.</summary>
sealed class WakeModel : Model
{
    static readonly Paint Foam = new(0xE2FAFF, 0.1f, glow: 0.6f);

    /// <summary>Of each streak: degrees and metres from the drain where it begins, and where it ends.</summary>
    static readonly (float Angle, float From, float To)[] Streaks = [(-108, 10.6f, 6.2f), (-117, 9.6f, 5.8f), (-128, 9.3f, 5.6f), (-139, 9.9f, 6)];

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: DrainModel.Radius / Plug.Reach).In(Foam);
        foreach (var (angle, from, to) in Streaks)
            pen.Ribbon(share =>
            {
                var away = float.Lerp(from, to, share);
                var (ahead, aside) = MathF.SinCos(float.DegreesToRadians(angle) + MathF.Log(from / away));
                return new Vector2(aside, ahead) * away;
            }, 0, 1, static share => 0.05f + 0.4f * MathF.Sin(MathF.PI * share), steps: 16);
    }
}

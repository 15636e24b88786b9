using Game.Devices.Wormholes;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>What a large whirl draws into its middle: thin crescents of foam, no two alike. It is as wide as a small drain, and flat.</summary>
sealed class WhirlModel : Model
{
    const int Arms = 8, Steps = 18;

    static readonly Paint Foam = new(0xE2FAFF, 0.1f, glow: 0.6f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var arm = 0; arm < Arms; arm++)
            DrawArm(pen.At(new(0, 0.05f + 0.002f * arm, 0), turn: new(0, (arm + 0.5f * Noise.Pick(arm, 1)) * 360 / Arms, 0)).In(Foam),
                from: 1 - 0.35f * Noise.Pick(arm, 2), half: 0.022f + 0.03f * Noise.Pick(arm, 3), turn: 2 + 1.6f * Noise.Pick(arm, 4));
    }

    /// <summary>Thickest in its middle.</summary>
    /// <param name="from">Where it begins, as a share of the radius.</param>
    /// <param name="half">Half its width, in metres.</param>
    /// <param name="turn">How far round it reaches, in radians.</param>
    static void DrawArm(Pen pen, float from, float half, float turn)
    {
        var last = (Inner: 0, Outer: 0);
        for (var i = 0; i <= Steps; i++)
        {
            var share = (float)i / Steps;
            var (way, wide) = (MathF.SinCos(turn * share), half * MathF.Sin(MathF.PI * share));
            var radius = DrainModel.Radius * from * MathF.Pow(0.16f, share);
            var next = (On(radius - wide), On(radius + wide));
            if (i > 0)
                pen.Quad(last.Inner, last.Outer, next.Item2, next.Item1);
            last = next;

            int On(float away) => pen.Corner(new(way.Cos * away, 0, way.Sin * away), Vector3.UnitY);
        }
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A hippo lies in its swim ring with its feet up, laughs, and holds out a hand to somebody on its left. It leans back, for one looks down on it.</summary>
sealed class HippoModel : Model
{
    /// <summary>The piece that it holds out, hung on its shoulder; and the one that laughs.</summary>
    public const string Arm = "arm", Head = "head";

    const float Lean = 40;

    /// <summary>How far the ring reaches from its middle to that of its tube, and how thick half of that is, in metres.</summary>
    const float Ring = 2.55f, Tube = 0.95f;

    /// <summary>The middle of its muzzle, seen from its neck, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, 0.4f, 0.85f), Snout = new(2.1f, 1.42f, 1.4f);

    static readonly Paint Skin = new(0xA880F0, 0.15f, glow: 0.1f), Light = new(0xE2B8FF, 0.12f, glow: 0.18f), Belly = new(0xC29CF8, 0.1f, glow: 0.1f), Pink = new(0xFF86B0, 0.1f, glow: 0.12f),
        Dark = new(0x3A2050, 0.4f), White = new(0xFFFFFF, 0.25f, glow: 0.25f), Rubber = new(0x12BFB0, 0.3f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hippo = pen.At(default, turn: new(0, 170, 0));
        DrawRing(hippo.At(0, Tube, 0));
        hippo.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(16, (new(0.9f, 1.5f, 0.4f), 0.75f), (new(1.5f, 2.1f, 1.7f), 0.62f));
            side.At(new(1.65f, 2.2f, 2.2f), turn: new(36, 0, 0)).Paw(0.85f, Skin, Pink);
        });
        hippo.In(Skin).Bolster(18, (new(1.1f, 2.1f, -0.6f), 0.65f), (new(2.6f, 2.4f, -0.6f), 0.58f), (new(3.05f, 2.1f, 0.4f), 0.54f));
        hippo.In(Skin).Egg(new(3.05f, 2.05f, 0.8f), new(0.8f, 0.6f, 0.85f), segments: 24); // its other hand is on the ring
        var body = hippo.At(new(0, 0.6f, -0.3f), turn: new(-Lean, 0, 4));
        body.In(Skin).Egg(new(0, 1.1f, 0.1f), new(1.85f, 1.6f, 1.4f), segments: 18);
        body.In(Belly).Egg(new(0, 0.7f, 0.8f), new(1.45f, 1.4f, 1.1f), segments: 24);
        DrawArm(body.Piece(Arm, at: new(-1.3f, 1.6f, 0.4f)));
        DrawHead(body.Piece(Head, at: new(0.2f, 2, 0.15f), turn: new(0, -8, 4)).At(default, scale: 1.2f));
    }

    /// <param name="pen">In its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        Vector3 elbow = new(-1.6f, -0.5f, 0.6f), wrist = new(-2.9f, 0.5f, 0.9f);
        pen.In(Skin).Bolster(18, (default, 0.62f), (elbow, 0.58f), (wrist, 0.5f));
        pen.At(wrist + new Vector3(-0.4f, 0.5f, 0.1f), turn: new(90, 0, 25)).Paw(0.9f, Skin, Pink);
    }

    /// <summary>It has stripes with clean edges.</summary>
    /// <param name="pen">In its middle. It lies around y.</param>
    static void DrawRing(Pen pen)
    {
        const int Stripes = 14, Columns = 3, Round = 16;
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            var rubber = pen.In(stripe % 2 == 0 ? Rubber : White);
            int[][] rings = [.. from i in Enumerable.Range(0, Columns + 1)
                let around = MathF.Tau * (stripe + (float)i / Columns) / Stripes
                select (int[])[.. from k in Enumerable.Range(0, Round + 1) select CornerAt(rubber, around, MathF.Tau * k / Round)]];
            for (var i = 0; i < Columns; i++)
                for (var k = 0; k < Round; k++)
                    rubber.Quad(rings[i][k], rings[i + 1][k], rings[i + 1][k + 1], rings[i][k + 1]);
        }

        static int CornerAt(Pen pen, float around, float up)
        {
            var outward = new Vector3(MathF.Cos(around), 0, MathF.Sin(around));
            var normal = outward * MathF.Cos(up) + Vector3.UnitY * MathF.Sin(up);
            return pen.Corner(outward * Ring + normal * Tube, normal);
        }
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.75f, 0), new(1.85f, 1.55f, 1.3f), segments: 36);
        var muzzle = pen.At(Muzzle);
        muzzle.In(Light).Bump(default, Snout, segments: 40);
        muzzle.Laugh(Snout, half: 1.3f, height: 0.3f, deep: 1.2f);
        pen.OnBothSides(static side =>
        {
            var muzzle = side.At(Muzzle);
            muzzle.OnFront(Snout, 0.7f, 0.2f).In(White).Egg(default, new(0.17f, 0.12f, 0.22f), segments: 16);
            muzzle.OnFront(Snout, 1.68f, 0.35f).In(Pink).Dome(default, 0.34f, squash: 0.2f, segments: 24);
            muzzle.OnFront(Snout, 0.5f, 0.98f).In(Dark).Dome(default, 0.17f, squash: 0.25f, segments: 20);
            side.In(Skin).Egg(new(1.5f, 3, -0.1f), new(0.5f, 0.52f, 0.28f), segments: 20);
            side.In(Pink).Bump(new(1.52f, 3.02f, 0.12f), new(0.3f, 0.32f, 0.14f), segments: 18);
            DrawShutEye(side.At(0.86f, 2.32f, 0.78f));
        });
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawShutEye(Pen pen)
    {
        const float Ball = 0.7f;
        pen.In(Light).Bump(default, new(Ball), segments: 26);
        pen.In(Dark).Tube(0.11f, [.. from step in Enumerable.Range(-6, 13)
            let share = step / 6f
            select new Vector3(Ball).Front(0.54f * share, 0.3f - 0.5f * share * share)]);
    }
}

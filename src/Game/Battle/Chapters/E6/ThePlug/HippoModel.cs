using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A hippo in a swim ring throws up its hands, and stares at somebody ahead on its right. It leans back, for one looks down on it.</summary>
sealed class HippoModel : Model
{
    /// <summary>The piece that floats, with all of the hippo in it; and the one that cries out.</summary>
    public const string Ring = "ring", Head = "head";

    const float Lean = 40;

    /// <summary>How far the ring reaches from its middle to that of its tube, and how thick half of that is, in metres.</summary>
    const float Wide = 2.65f, Tube = 0.95f;

    /// <summary>The middle of its muzzle, seen from its neck, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, 0.4f, 0.85f), Snout = new(2.1f, 1.42f, 1.4f);

    static readonly Paint Skin = new(0xA880F0, 0.15f, glow: 0.1f), Light = new(0xE2B8FF, 0.12f, glow: 0.18f), Belly = new(0xC29CF8, 0.1f, glow: 0.1f), Pink = new(0xFF86B0, 0.1f, glow: 0.12f),
        Dark = new(0x3A2050, 0.4f), White = new(0xFFFFFF, 0.25f, glow: 0.25f), Rubber = new(0xFF4FA0, 0.3f, glow: 0.2f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hippo = pen.Piece(Ring).At(default, turn: new(0, 180, 0), scale: 0.9f);
        DrawRing(hippo.At(new(0, Tube + 0.5f, 0), turn: new(-14, 0, 0)));
        var body = hippo.At(new(0, 0.9f, -0.2f), turn: new(-Lean, 0, 0));
        body.In(Skin).Egg(new(0, 1, 0.1f), new(1.85f, 1.8f, 1.5f), segments: 24);
        body.In(Belly).Egg(new(0, 0.7f, 0.8f), new(1.45f, 1.4f, 1.1f), segments: 24);
        body.OnBothSides(DrawArm);
        DrawHead(body.Piece(Head, at: new(0, 2.2f, 0.15f), turn: new(0, -12, 4)).At(default, scale: 1.1f));
    }

    static void DrawArm(Pen pen)
    {
        Vector3 elbow = new(3, 1.9f, 0.3f), wrist = new(3.6f, 3.7f, 0.3f);
        pen.In(Skin).Bolster(18, (new(1.3f, 1.6f, 0.2f), 0.62f), (elbow, 0.58f), (wrist, 0.5f));
        pen.At(wrist + new Vector3(0.05f, 0.6f, 0.1f), turn: new(90, 0, -10)).Paw(0.85f, Skin, Pink);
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
            return pen.Corner(outward * Wide + normal * Tube, normal);
        }
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.75f, 0), new(1.85f, 1.55f, 1.3f), segments: 36);
        var muzzle = pen.At(Muzzle);
        muzzle.In(Light).Bump(default, Snout, segments: 40);
        var mouth = muzzle.OnFront(Snout, 0, -0.32f);
        mouth.In(Dark).Egg(default, new(1, 0.1f, 0.96f), segments: 32);
        mouth.In(Mouth).Egg(default, new(0.91f, 0.14f, 0.87f), segments: 32);
        mouth.In(Tongue).Egg(new(0, 0.05f, -0.36f), new(0.58f, 0.16f, 0.4f), segments: 20);
        mouth.OnBothSides(static side => side.In(White).Egg(new(0.42f, 0.1f, 0.68f), new(0.2f, 0.16f, 0.25f), segments: 16));
        pen.OnBothSides(static side =>
        {
            var muzzle = side.At(Muzzle);
            muzzle.OnFront(Snout, 1.68f, 0.35f).In(Pink).Dome(default, 0.34f, squash: 0.2f, segments: 24);
            muzzle.OnFront(Snout, 0.6f, 0.95f).In(Dark).Dome(default, 0.17f, squash: 0.25f, segments: 20);
            side.In(Skin).Egg(new(1.5f, 3, -0.1f), new(0.5f, 0.52f, 0.28f), segments: 20);
            side.In(Pink).Bump(new(1.52f, 3.02f, 0.12f), new(0.3f, 0.32f, 0.14f), segments: 18);
        });
        foreach (var eye in new[] { -0.85f, 0.85f }) // both on the drain
            pen.Along(new(eye, 2.3f, 0.85f), new(-1.15f, 0.85f, 1)).Eye(0.88f, pupil: 58);
    }
}

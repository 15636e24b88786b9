using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A hippo in a shower cap sits in its swim ring, holds on to it, and squints at the drain with a laugh. It leans back, for one looks down on it.</summary>
sealed class HippoModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(7, 4.5f, 7);

    const float Lean = 40;

    /// <summary>How far the ring reaches from its middle to that of its tube, and how thick half of that is, in metres.</summary>
    const float Ring = 2.55f, Tube = 0.95f;

    /// <summary>The middle of its muzzle, seen from its neck, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, 0.45f, 0.85f), Snout = new(2.1f, 1.3f, 1.35f);

    static readonly Paint Skin = new(0xA880F0, 0.15f, glow: 0.1f), Light = new(0xD8BCFF, 0.12f, glow: 0.14f), Belly = new(0xC29CF8, 0.1f, glow: 0.1f), Pink = new(0xFF86B0, 0.1f, glow: 0.12f),
        Dark = new(0x3A2050, 0.4f), White = new(0xFFFFFF, 0.25f, glow: 0.25f), Yellow = new(0xFFD02E, 0.3f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hippo = pen.At(default, turn: new(0, 180, 0), scale: 1.15f);
        DrawRing(hippo.At(0, Tube, 0));
        hippo.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(18, (new(1.1f, 2.1f, -0.2f), 0.65f), (new(2.4f, 2.3f, 0.3f), 0.58f), (new(2.1f, 2.15f, 1.5f), 0.54f));
            DrawHand(side.At(new(1.9f, 2.05f, 1.8f), turn: new(0, 25, 0)));
        });
        var body = hippo.At(new(-0.3f, 0.5f, 0.6f), turn: new(-Lean, 0, 7));
        body.In(Skin).Egg(new(0, 1.1f, 0.1f), new(1.85f, 1.6f, 1.4f), segments: 18);
        body.In(Belly).Egg(new(0, 0.7f, 0.8f), new(1.45f, 1.4f, 1.1f), segments: 24);
        DrawHead(body.At(new(0, 1.9f, 0.15f), turn: new(0, -14, 4), scale: 1.2f));
    }

    /// <summary>It has stripes with clean edges.</summary>
    /// <param name="pen">In its middle. It lies around y.</param>
    static void DrawRing(Pen pen)
    {
        const int Stripes = 14, Columns = 3, Round = 16;
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            var rubber = pen.In(stripe % 2 == 0 ? Yellow : White);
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

    /// <param name="pen">In its middle. It holds what lies below, and its nails are towards z.</param>
    static void DrawHand(Pen pen)
    {
        pen.In(Skin).Egg(default, new(0.85f, 0.6f, 0.85f), segments: 26);
        foreach (var finger in new[] { -1, 0, 1 })
            pen.In(White).Egg(new(0.45f * finger, 0.32f, 0.66f - 0.14f * finger * finger), new(0.19f, 0.18f, 0.2f), segments: 12);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, 0), new(1.55f, 1.35f, 1.2f), segments: 26);
        var muzzle = pen.At(Muzzle);
        muzzle.In(Light).Egg(default, Snout, segments: 36);
        muzzle.Laugh(Snout, half: 1.3f, height: 0.02f, deep: 0.88f);
        pen.OnBothSides(static side =>
        {
            var muzzle = side.At(Muzzle);
            muzzle.OnFront(Snout, 0.3f, -0.15f).In(White).Box(default, new(0.4f, 0.22f, 0.36f), 0.09f);
            muzzle.OnFront(Snout, 1.6f, 0.25f).In(Pink).Dome(default, 0.29f, squash: 0.25f, segments: 22);
            muzzle.OnFront(Snout, 0.55f, 0.72f).In(Dark).Dome(default, 0.23f, squash: 0.25f, segments: 20);
            side.In(Skin).Egg(new(1.65f, 1.95f, -0.1f), new(0.52f, 0.55f, 0.26f), segments: 16);
            side.In(Pink).Egg(new(1.67f, 1.95f, 0.1f), new(0.32f, 0.34f, 0.14f), segments: 12);
        });
        foreach (var eye in new[] { -0.74f, 0.74f })
        {
            pen.In(Skin).Egg(new(eye, 2.22f, 0.44f), new(0.84f), segments: 22);
            pen.Along(new(eye, 2.15f, 0.9f), new(-0.6f, 0.4f, 1)).At(default, turn: new(0, 180, 0)).Eye(0.72f, pupil: 54); // at the drain
        }
        pen.Along(new(0, 2.55f, -0.4f), new(0, 1, -0.42f)).ShowerCap(Yellow);
    }
}

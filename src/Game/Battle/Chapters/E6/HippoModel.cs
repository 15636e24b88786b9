using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A hippo in a shower cap sits on the floor with open arms. It leans back, for one looks down on it.</summary>
sealed class HippoModel : Model
{
    /// <summary>Without its hands, which are above whoever drives past, in metres.</summary>
    public static readonly Vector3 Size = new(6.5f, 4.5f, 6.5f);

    const float Lean = 40;

    /// <summary>The middle of its muzzle, seen from its neck, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Muzzle = new(0, 0.5f, 0.85f), Snout = new(2.05f, 1.15f, 1.3f);

    static readonly Paint Skin = new(0xA880F0, 0.15f, glow: 0.1f), Light = new(0xD8BCFF, 0.12f, glow: 0.14f), Belly = new(0xC29CF8, 0.1f, glow: 0.1f), Pink = new(0xFF86B0, 0.1f, glow: 0.12f),
        Dark = new(0x3A2050, 0.4f), White = new(0xFFFFFF, 0.25f, glow: 0.25f), Cap = new(0xFFD43A, 0.25f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var hippo = pen.At(new(0, 0, -1.4f), turn: new(0, 180, 0), scale: 1.15f);
        hippo.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(16, (new(0.9f, 0.75f, 0.1f), 0.85f), (new(1.5f, 0.75f, 1.3f), 0.74f));
            DrawFoot(side.At(new(1.6f, 1, 1.85f), turn: new(38, 14, 0)));
        });
        DrawBody(hippo.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>Its hands look the same.</summary>
    /// <param name="pen">In its middle. Its sole looks along y.</param>
    static void DrawFoot(Pen pen)
    {
        pen.In(Skin).Egg(default, new(0.9f, 0.5f, 0.9f), segments: 24);
        pen.In(Light).Egg(new(0, 0.28f, 0.14f), new(0.52f, 0.3f, 0.46f), segments: 20);
        foreach (var toe in new[] { -1, 0, 1 })
            pen.In(White).Egg(new(0.5f * toe, 0.3f, -0.62f + 0.14f * toe * toe), new(0.2f, 0.18f, 0.17f), segments: 12);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.1f, 0), new(1.95f, 1.75f, 1.4f), segments: 24);
        pen.In(Belly).Egg(new(0, 0.9f, 0.62f), new(1.3f, 1.3f, 1.05f), segments: 30);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(16, (new(1.3f, 1.7f, 0.3f), 0.62f), (new(2.2f, 1.45f, 0.6f), 0.54f), (new(2.9f, 1.85f, 0.8f), 0.48f));
            DrawFoot(side.At(new(3.05f, 2.05f, 0.95f), turn: new(75, 0, 0), scale: 0.78f).At(default, turn: new(0, -25, 0)));
        });
        DrawHead(pen.At(new(0, 2.6f, 0.15f), turn: new(0, -16, 3)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, 0), new(1.5f, 1.35f, 1.2f), segments: 22);
        pen.In(Light).Egg(Muzzle, Snout, segments: 34);
        pen.In(Dark).Tube(0.09f, [.. from i in Enumerable.Range(-5, 11) select OnMuzzle(0.25f * i, 0.022f * i * i)]);
        pen.OnBothSides(static side =>
        {
            side.In(White).Box(OnMuzzle(0.42f, -0.2f), new(0.42f, 0.42f, 0.2f), 0.1f);
            FromMuzzle(side, 1.45f, 0.85f).In(Pink).Egg(default, new(0.3f, 0.07f, 0.3f), segments: 28);
            FromMuzzle(side, 0.55f, 1.15f).In(Dark).Egg(default, new(0.2f, 0.06f, 0.26f), segments: 28);
            side.In(Skin).Egg(new(1.6f, 1.95f, -0.1f), new(0.5f, 0.52f, 0.24f), segments: 16);
            side.In(Pink).Egg(new(1.62f, 1.95f, 0.08f), new(0.3f, 0.32f, 0.14f), segments: 12);
        });
        foreach (var eye in new[] { -0.68f, 0.68f })
            pen.Along(new(eye, 2.15f, 0.8f), new(-0.2f, 0.15f, 1)).Eye(0.62f); // at who stands beside it
        pen.Along(new(0, 2.5f, -0.4f), new(0, 1, -0.42f)).ShowerCap(Cap);
    }

    static Vector3 OnMuzzle(float x, float y) =>
        Muzzle + new Vector3(x, y - Muzzle.Y, Snout.Z * MathF.Sqrt(Math.Max(0, 1 - MathF.Pow(x / Snout.X, 2) - MathF.Pow((y - Muzzle.Y) / Snout.Y, 2))));

    /// <summary>A pen on the muzzle, whose y leads away from it.</summary>
    static Pen FromMuzzle(Pen pen, float x, float y)
    {
        var place = OnMuzzle(x, y);
        return pen.Along(place, (place - Muzzle) / (Snout * Snout));
    }
}

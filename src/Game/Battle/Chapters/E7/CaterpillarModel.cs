using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>The holes in the moon are its work. Now it sits up in a bib, on which one sees what there is today, and licks its lips, with a fork in its hand, at whoever is on the plate.</summary>
sealed class CaterpillarModel : Model
{
    public const string Head = "head", Tongue = "tongue";

    /// <summary>How many times as large all is as it is drawn, and its head once more; and how far that leans back, in degrees: one looks down on it.</summary>
    const float Large = 1.05f, Headed = 1.4f * Large, Lean = 50;

    static readonly Paint Light = new(0xA4E62E, 0.25f, glow: 0.08f), Dark = new(0x2FB04C, 0.25f, glow: 0.08f), Pink = new(0xFF7FB0, 0.3f, glow: 0.1f), Ink = new(0x2A2430, 0.3f), Red = new(0xFF4F7E, 0.3f, glow: 0.15f), Crease = new(0xD42E60, 0.2f),
        Mint = new(0x1FB8AE, 0.1f, glow: 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Lemon = new(0xFFD62E, 0.1f, glow: 0.2f), Steel = new(0xF2F6FF, 0.5f, glow: 0.25f), Blue = new(0x2468E0, 0.2f, glow: 0.15f), Navy = new(0x1C2C66, 0.2f);

    /// <summary>From its neck to the tip of its tail: the middle of each ring, and its radius, in metres.</summary>
    static readonly (Vector3 Place, float Radius)[] Rings =
    [
        (new(-1, 3, 1.9f), 1.85f), (new(-0.9f, 2.5f, 0.2f), 2.15f), (new(0.1f, 1.8f, -1.1f), 2.1f), (new(1.9f, 1.65f, -1.7f), 2),
        (new(3.6f, 1.5f, -1.4f), 1.85f), (new(4.8f, 1.4f, -0.1f), 1.65f), (new(5.2f, 1.5f, 1.4f), 1.35f), (new(5.3f, 2.1f, 2.6f), 1),
    ];

    /// <summary>From its middle to its skin, along each axis, in metres.</summary>
    static readonly Vector3 Skull = new(2, 1.8f, 1.75f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Large);
        for (var i = 0; i < Rings.Length; i++)
            DrawRing(pen, i);
        pen.In(Pink).Ball(new(5.35f, 2.8f, 3.4f), 0.5f, segments: 18);
        var chest = pen.Along(Rings[1].Place, new(-0.1f, 0.85f, -0.5f));
        DrawBib(chest);
        DrawHands(chest);
        var head = pen.Piece(Head, at: new(-1.2f, 4.4f, 3.8f), turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, 8));
        DrawHead(head.At(default, scale: Headed));
        DrawTongue(head.Piece(Tongue).At(default, scale: Headed));
    }

    /// <summary>Its bib is tied around the first. One sees only one of its shoes.</summary>
    static void DrawRing(Pen pen, int ring)
    {
        var (place, radius) = Rings[ring];
        var along = (Rings[Math.Min(ring + 1, Rings.Length - 1)].Place - Rings[Math.Max(ring - 1, 0)].Place).Normalised();
        pen.Along(place, along).In(ring == 0 ? Lemon : ring % 2 == 0 ? Dark : Light).Egg(default, new Vector3(1, 0.82f, 1) * radius, segments: 22);
        if (ring > 1)
            pen.In(Pink).Ball(place + (Vector3.Cross(Vector3.UnitY, along).Normalised() - 0.2f * Vector3.UnitY) * radius, 0.2f + 0.17f * radius, segments: 16);
    }

    /// <summary>It lies on a ring around the pen, on the side to which y leads, and shows a tank from the side.</summary>
    static void DrawBib(Pen pen)
    {
        const float Radius = 2.3f;
        DrawCloth(pen.In(Cloth), Radius + 0.02f, breadth: 0.84f);
        DrawCloth(pen.In(Lemon), Radius + 0.07f, breadth: 0.74f);
        var tank = pen.In(Blue);
        pen.In(Navy).Bolster(18, (On(-0.85f, -0.6f), 0.36f), (On(0, -0.65f), 0.36f), (On(0.85f, -0.6f), 0.36f));
        tank.Bolster(18, (On(-0.75f, -0.05f), 0.36f), (On(0.75f, -0.05f), 0.36f));
        tank.Ball(On(0.15f, 0.43f), 0.52f, segments: 22);
        tank.Taper(0.2f, 0.2f, 12, On(0, 0.5f), On(-0.6f, 0.57f), On(-1.2f, 0.65f));

        static Vector3 On(float x, float z) => new(x, MathF.Sqrt(Radius * Radius - x * x - z * z), z);
    }

    /// <summary>A square with round corners that lies on a ball.</summary>
    /// <param name="breadth">Half of it, as a share of the radius.</param>
    static void DrawCloth(Pen pen, float radius, float breadth) =>
        pen.Lathe(56, static (angle, _) => MathF.Pow(MathF.Pow(MathF.Cos(angle), 4) + MathF.Pow(MathF.Sin(angle), 4), -0.25f),
            [.. from step in Enumerable.Range(0, 6) let far = breadth * (1 - step / 5f) select (radius * far, radius * MathF.Sqrt(1 - far * far))]);

    /// <summary>Around the pen, as the bib is: one rests on its belly, and one holds up a fork.</summary>
    static void DrawHands(Pen pen)
    {
        var hand = new Vector3(-2.75f, 1.2f, -0.5f);
        pen.In(Dark).Bolster(18, (new(-1.7f, 0.9f, -0.6f), 0.5f), (hand, 0.62f));
        pen.In(Dark).Egg(new(1.95f, 1.25f, -0.5f), new(0.62f, 0.6f, 0.68f), segments: 20);
        var fork = pen.At(hand, turn: new(0, -24, 0));
        fork.In(Mint).Bolster(14, (new(0, 0, -1.2f), 0.32f), (new(0, 0, 1), 0.25f));
        fork.In(Steel).Bolster(14, (new(0, 0, 1), 0.2f), (new(0, 0, 1.9f), 0.24f));
        fork.In(Steel).Bolster(14, (new(-0.6f, 0, 2.1f), 0.23f), (new(0, 0, 1.9f), 0.3f), (new(0.6f, 0, 2.1f), 0.23f));
        foreach (var tine in new[] { -0.6f, 0, 0.6f })
            fork.In(Steel).Bolster(12, (new(tine, 0, 2), 0.22f), (new(tine, 0, 3.3f), 0.18f));
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Light).Egg(default, Skull, segments: 36);
        pen.In(Ink).Tube(0.1f, [.. from i in Enumerable.Range(-8, 17) let x = 0.1f * i select Skull.Front(x, -0.68f + 0.5f * x * x) + new Vector3(0, 0, 0.04f)]);
        pen.OnBothSides(static side =>
        {
            var (cheek, full) = (side.At(1.38f, -0.55f, 0.75f), new Vector3(0.86f, 0.8f, 0.86f));
            cheek.In(Light).Egg(default, full, segments: 22);
            cheek.OnFront(full, 0.22f, 0.05f).In(Pink).Egg(default, new(0.44f, 0.13f, 0.38f), segments: 20);
            side.In(Dark).Taper(0.16f, 0.13f, 8, new(0.6f, 1.5f, 0.2f), new(0.75f, 1.95f, 0.2f), new(1.1f, 2.25f, 0.3f));
            side.In(Pink).Ball(new(1.15f, 2.35f, 0.35f), 0.42f, segments: 20);
        });
        foreach (var side in new[] { -1, 1 }) // both look at him
            pen.Along(new(0.76f * side, 0.45f, 1.2f), new(0.1f * side + 0.36f, -0.22f, 1)).Eye(0.82f);
    }

    /// <summary>It hangs out of one corner of its mouth.</summary>
    static void DrawTongue(Pen pen)
    {
        var tongue = pen.At(new(0.42f, -1.02f, 1.45f), turn: new(0, 0, 16));
        tongue.In(Red).Egg(default, new(0.42f, 0.6f, 0.24f), segments: 24);
        tongue.In(Crease).Bolster(8, (new(0, 0.2f, 0.21f), 0.05f), (new(0, -0.2f, 0.21f), 0.05f));
    }
}

using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A plump dragon who bathes in a swimming ring, nine metres from wing to wing. He leans back, for one looks down on him; his head is a piece of its own, and looks ahead.</summary>
sealed class MoatMonsterModel : Model
{
    public const string Neck = "neck";

    /// <summary>Degrees by which his body and his face do so.</summary>
    const float Lean = 26, LookUp = 44;

    /// <summary>Degrees by which he leans to whoever begins beside him.</summary>
    const float Aside = 14;

    const float Size = 1.08f;

    static readonly Paint Skin = new(0xA45CE6, 0.35f, glow: 0.14f), Belly = new(0xFFE38C, 0.2f, glow: 0.25f), Spike = new(0xFF9A2E, 0.35f, glow: 0.12f), Sail = new(0xFF86A8, 0.2f, glow: 0.12f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2A1B3A, 0.6f), Red = new(0xFF5546, 0.45f, glow: 0.1f), Blush = new(0xD98AF0, 0.2f, glow: 0.1f);

    /// <summary>From the middle of his snout to its surface.</summary>
    static readonly Vector3 Snout = new(1.35f, 0.9f, 1.05f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Size);
        DrawRing(pen.At(0, 0.4f, 0));
        DrawBody(pen.At(new(0, 0.2f, 0.1f), turn: new(-Lean, 0, Aside)));
        DrawHead(pen.Piece(Neck, at: new(-0.8f, 3, -1.1f)).At(default, scale: Size).At(new(0, 1, 0.5f), turn: new(-LookUp, 0, 0)));
    }

    /// <summary>White and red by turns.</summary>
    static void DrawRing(Pen pen)
    {
        const float Radius = 2.45f, Thick = 0.74f;
        const int Stripes = 8, Steps = 6;
        for (var stripe = 0; stripe < Stripes; stripe++)
            pen.In(stripe % 2 == 0 ? Red : White).Taper(Thick, Thick, 16, [.. Enumerable.Range(0, Steps + 1).Select(step =>
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * (stripe + (float)step / Steps) / Stripes);
                return new Vector3(Radius * sine, 0, Radius * cosine);
            })]);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.1f, 0), new(1.9f, 2.2f, 1.6f));
        pen.In(Belly).Egg(new(0, 1, 0.42f), new(1.5f, 1.85f, 1.36f));
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(16, (new(1.5f, 2, 0.3f), 0.55f), (new(2.5f, 1.5f, 0.9f), 0.5f), (new(2.35f, 1.55f, 2), 0.5f));
            foreach (var toe in new[] { -0.34f, 0, 0.34f })
                side.In(Spike).Ball(new(2.35f + toe, 1.4f, 2.46f), 0.17f, segments: 12);
            DrawWing(side.At(1.2f, 2.2f, -0.9f));
        });
    }

    /// <summary>A sail between four fingers, with a dent between each two.</summary>
    /// <param name="pen">At his shoulder.</param>
    static void DrawWing(Pen pen)
    {
        const float Thick = 0.1f, Dent = 0.8f;
        Vector3[] tips = [new(1, 3.1f, 0), new(2.5f, 2.9f, 0), new(3.1f, 1.6f, 0), new(2.5f, 0.3f, 0)];
        for (var i = 0; i < tips.Length; i++)
        {
            pen.In(Skin).Bolster(10, (default, 0.26f), (tips[i], 0.12f));
            if (i == 0)
                continue;
            var dent = Dent * (tips[i - 1] + tips[i]) / 2;
            foreach (var tip in new[] { tips[i - 1], tips[i] })
                pen.In(Sail).Convex(0.02f, from corner in new[] { default, tip, dent } from side in new[] { -Thick, Thick } select corner with { Z = side / 2 });
        }
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, new(1.85f, 1.6f, 1.5f), segments: 40);
        var snout = pen.At(0, -0.6f, 1.15f);
        snout.In(Skin).Egg(default, Snout);
        snout.In(Dark).Tube(0.075f, [.. Enumerable.Range(-6, 13).Select(static i => Snout.Front(0.17f * i, 0.0125f * i * i - 0.5f))]);
        for (var i = 0; i < 3; i++)
            pen.At(new(0, 1.4f - 0.12f * i * i, 0.55f - 0.65f * i), turn: new(20 - 25 * i, 0, 0)).In(Spike).Lathe(4, (0.36f, -0.1f), (0.02f, 0.95f));
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.86f, 0.72f, 0.95f), 0.76f, segments: 36);
            side.In(Dark).Ball(new(0.78f, 0.7f, 1.34f), 0.48f, segments: 30);
            side.In(White).Ball(new(0.94f, 0.92f, 1.74f), 0.14f, segments: 10);
            side.In(Dark).Ball(new(0.42f, -0.28f, 2.08f), 0.13f, segments: 12);
            side.In(White).At(new Vector3(0, -0.6f, 1.15f) + Snout.Front(0.62f, -0.34f), turn: new(180, 0, 0)).Lathe(10, (0.14f, 0), (0.02f, 0.34f));
            side.In(Blush).Ball(new(1.35f, -0.35f, 0.85f), 0.36f, segments: 16);
            side.In(Belly).Bolster(14, (new(1, 1.2f, -0.2f), 0.34f), (new(1.6f, 2, -0.2f), 0.27f), (new(1.6f, 2.8f, 0), 0.08f));
            side.At(new(1.85f, 0.3f, -0.2f), turn: new(0, 0, -62)).In(Sail).Egg(new(0, 0.45f, 0), new(0.42f, 0.85f, 0.16f), segments: 18);
        });
    }
}

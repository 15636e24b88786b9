using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>
/// A plump dragon who bathes in a swimming ring, nine metres from wing to wing, and toasts a marshmallow with his own breath. He leans back, for one looks down on him; his head is a piece
/// of its own, and looks ahead.
/// </summary>
sealed class MoatMonsterModel : Model
{
    public const string Neck = "neck", Flame = "flame";

    /// <summary>Degrees by which his body and his face lean back.</summary>
    const float Lean = 26, LookUp = 46;

    /// <summary>Degrees by which he turns his face to whoever begins beside him.</summary>
    const float Aside = 12;

    const float Size = 1.12f;

    static readonly Paint Skin = new(0xA45CE6, 0.35f, glow: 0.14f), Belly = new(0xFFE9A8, 0.2f, glow: 0.25f), Spike = new(0xFF9A2E, 0.35f, glow: 0.12f), Sail = new(0xFF86B4, 0.2f, glow: 0.16f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2A1B3A, 0.6f), Pink = new(0xFF6FA6, 0.45f, glow: 0.12f), Blush = new(0xFF8FC8, 0.2f, glow: 0.15f), Wood = new(0x9A6238, 0.1f),
        Fire = new(0xFF7E1E, 0, glow: 0.9f), Heat = new(0xFFD23C, 0, glow: 1), Glow = new(0xFFFBE4, 0, glow: 1);

    static readonly Paint Sugar = new(0xFFFBF2, 0.1f, glow: 0.3f);
    static readonly Color Toast = Color.Hex(0xE0964A);

    /// <summary>From the middle of his head, and of his snout, to its surface.</summary>
    static readonly Vector3 Skull = new(2.15f, 1.8f, 1.65f), Snout = new(1.5f, 0.98f, 1.1f);

    /// <summary>Where his paw holds the stick, and where the marshmallow is.</summary>
    static readonly Vector3 Grip = new(-3.5f, 1.7f, 2.8f), Treat = new(-5.65f, 3, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Size);
        DrawRing(pen.At(0, 0.4f, 0));
        DrawBody(pen.At(new(0, 0.2f, 0.1f), turn: new(-Lean, 0, 0)));
        pen.In(Skin).Bolster(16, (new(-1.35f, 1.9f, -0.2f), 0.6f), (new(-2.3f, 1.4f, 1.9f), 0.54f), (Grip, 0.62f));
        DrawClaws(pen.At(Grip + new Vector3(0, 0.25f, 0.35f)));
        DrawTreat(pen);
        var neck = pen.Piece(Neck, at: new(-0.9f, 2.9f, -1));
        DrawHead(neck.At(default, scale: Size).At(new(0, 1, 0.5f), turn: new(-LookUp, -Aside, 0)));
        DrawFlame(neck.Piece(Flame, at: Size * new Vector3(-1.5f, 1.6f, 2.4f)).At(default, scale: 0.82f * Size));
    }

    /// <summary>White and pink by turns.</summary>
    static void DrawRing(Pen pen)
    {
        const float Radius = 2.45f, Thick = 0.74f;
        const int Stripes = 8, Steps = 5;
        for (var stripe = 0; stripe < Stripes; stripe++)
            pen.In(stripe % 2 == 0 ? Pink : White).Taper(Thick, Thick, 16, [.. Enumerable.Range(0, Steps + 1).Select(step =>
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * (stripe + (float)step / Steps) / Stripes);
                return new Vector3(Radius * sine, 0, Radius * cosine);
            })]);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.1f, 0), new(1.9f, 2.2f, 1.6f));
        pen.In(Belly).Egg(new(0, 1, 0.42f), new(1.5f, 1.85f, 1.36f));
        pen.In(Skin).Bolster(16, (new(1.5f, 2, 0.3f), 0.6f), (new(2.4f, 1.5f, 1), 0.56f), (new(1.95f, 1.5f, 2.1f), 0.62f));
        DrawClaws(pen.At(1.95f, 1.65f, 2.5f));
        pen.OnBothSides(static side => DrawWing(side.At(1.1f, 2.1f, -1)));
    }

    static void DrawClaws(Pen pen)
    {
        for (var i = -1; i <= 1; i++)
            pen.In(Belly).Ball(new(0.4f * i, 0, -0.1f * i * i), 0.24f, segments: 12);
    }

    /// <summary>A sail between three fingers, with a dent between each two.</summary>
    /// <param name="pen">At his shoulder.</param>
    static void DrawWing(Pen pen)
    {
        const float Thick = 0.2f, Dent = 0.86f;
        Vector3[] tips = [new(1.4f, 2.8f, 0), new(2.7f, 1.9f, 0), new(2.7f, 0.5f, 0)];
        for (var i = 0; i < tips.Length; i++)
        {
            pen.In(Skin).Bolster(10, (default, 0.34f), (tips[i], 0.22f));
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
        pen.In(Skin).Egg(default, Skull, segments: 36);
        var snout = pen.At(0, -0.72f, 1);
        snout.In(Skin).Egg(default, Snout);
        snout.Laugh(Snout, half: 0.85f, height: -0.02f, deep: 0.62f);
        for (var i = 0; i < 3; i++)
            pen.At(new(0, 1.55f - 0.16f * i * i, 0.6f - 0.65f * i), turn: new(20 - 25 * i, 0, 0)).In(Spike).Lathe(12, (0.42f, -0.2f), (0.36f, 0.2f), (0.2f, 0.6f), (0.02f, 0.8f));
        foreach (var side in new[] { -1, 1 })
            pen.At(new(0.9f * side, 0.42f, 0.98f), turn: new(12, -22, 0)).Along(default, Vector3.UnitZ).Eye(0.8f, pupil: 50); // both look at what he toasts
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Ball(new Vector3(0, -0.72f, 1) + Snout.Front(0.42f, 0.5f), 0.12f, segments: 10);
            side.In(Blush).Ball(new(1.55f, -0.5f, 0.85f), 0.42f, segments: 16);
            side.In(Belly).Bolster(14, (new(1.15f, 1.3f, -0.2f), 0.42f), (new(1.5f, 1.75f, -0.1f), 0.34f), (new(1.45f, 2.1f, 0.15f), 0.17f));
        });
    }

    /// <summary>Brown on the side where the flame is, and happy.</summary>
    static void DrawTreat(Pen pen)
    {
        const float Wide = 0.86f, High = 0.78f;
        pen.In(Wood).Rod(Grip - 0.9f * (Treat - Grip).Normalised(), Treat, 0.14f);
        pen = pen.At(Treat, turn: new(-48, -4, 14));
        pen.In(Sugar).Shaded(static (at, white) => Color.Lerp(white, Toast, Math.Clamp(1.5f * (at.X + 0.5f * at.Y - 0.2f), 0, 1)))
            .Lathe(32, (0, -High), (0.86f * Wide, -High), (Wide, -0.82f * High), (Wide, 0), (Wide, 0.82f * High), (0.86f * Wide, High), (0.45f * Wide, High), (0, High));
        var face = pen.In(Dark);
        face.Tube(0.06f, [.. from step in Enumerable.Range(-4, 9) let part = step / 4f select On(0.2f * part, -0.26f + 0.12f * part * part)]);
        foreach (var side in new[] { -1, 1 })
        {
            face.Tube(0.065f, [.. from step in Enumerable.Range(-4, 9) let part = step / 4f select On(0.44f * side + 0.16f * part, 0.2f - 0.14f * part * part)]);
            pen.In(Blush).Ball(On(0.62f * side, -0.16f) * 0.97f, 0.14f, segments: 10);
        }

        static Vector3 On(float x, float y) => new(x, y, MathF.Sqrt(Wide * Wide - x * x));
    }

    /// <summary>A drop within a drop within a drop: each stands out of the larger one, towards whoever looks down on him.</summary>
    /// <param name="pen">In his mouth.</param>
    static void DrawFlame(Pen pen)
    {
        const int Rings = 11;
        const float Half = 1.26f; // of the length of the largest
        var (way, near) = (new Vector3(-1, 0, -0.16f), new Vector3(-0.3f, 0.9f, 0.1f));
        (float, float)[] drop = [.. Enumerable.Range(0, Rings + 1).Select(static ring =>
        {
            var angle = MathF.PI * (1 - (float)ring / Rings);
            return (MathF.Sin(angle) * MathF.Pow(MathF.Sin(angle / 2), 1.5f), Half * MathF.Cos(angle));
        })];
        foreach (var (paint, size, height) in new[] { (Fire, 1, 0), (Heat, 0.68f, 0.42f), (Glow, 0.4f, 0.74f) })
            pen.Along((Half - 0.4f * (1 - size)) * way + height * near, way).At(default, scale: size).In(paint).Lathe(26, drop);
    }
}

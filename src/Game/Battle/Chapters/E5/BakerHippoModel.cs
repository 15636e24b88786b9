using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// A great hippo in a baker's hat lies on its belly, with its chin on the floor, and sticks out its tongue towards the viewer. On the hat is a lamp for each tank that is still
/// to come.
/// </summary>
sealed class BakerHippoModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres: how far behind the middle of the first belt tanks wait, and half the room for them between its cheeks.</summary>
    public const float Throat = 0.8f, Gap = 1.6f;

    /// <summary>How far it reaches from the middle of the first belt, in metres: to both sides with its paws, and back to its shoulders.</summary>
    public const float Paws = 6.2f, Shoulders = 4.5f;

    /// <summary>Degrees by which it holds its head aslant, for one looks at it from the right.</summary>
    const float Tilt = 10;

    /// <summary>Round which its head nods; and from there, the middle of its muzzle.</summary>
    static readonly Vector3 Neck = new(0, 2, 5), Muzzle = new(0, 1.05f, -4.05f);

    /// <summary>How far the muzzle reaches from the middle of either half, in metres.</summary>
    static readonly Vector3 Snout = new(2, 1.6f, 2);

    static readonly Paint Skin = new(0x2FC4BE, 0.2f, glow: 0.1f), Light = new(0x7CEADC, 0.15f, glow: 0.14f), Pink = new(0xFF8FB4, 0.1f, glow: 0.15f), Gum = new(0xA02458, 0.1f, glow: 0.1f),
        Dark = new(0x1C3A4C, 0.3f), White = new(0xFFFDF6, 0.3f, glow: 0.4f), Tooth = new(0xFFFDF6, 0.4f, glow: 0.65f), Linen = new(0xFFFDF6, 0.05f, glow: 0.25f), Ribbon = new(0xFF7FAA, 0.2f, glow: 0.15f),
        Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0xA83A68, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 2.3f, 7), new(4.6f, 2.7f, 4), segments: 44);
        pen.In(Skin).Bolster(20, (new(3.2f, 1.3f, 5), 1.6f), (new(4.7f, 1, 3.2f), 1.25f));
        pen.In(Skin).Bolster(20, (new(-3.2f, 1.3f, 5), 1.6f), (new(-5, 1, 2.7f), 1.25f));
        DrawPaw(pen.At(5, 0, 2));
        DrawPaw(pen.At(-5.2f, 0, 1.5f));
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Egg(new(3.7f, 1.5f, 8.4f), new(1.7f, 1.6f, 2.1f), segments: 22);
            DrawPaw(side.At(5, 0, 7.4f));
        });
        DrawJaw(pen.Piece("jaw", baking: Baking with { Darkest = 1, Zenith = 0 }));
        DrawHead(pen.Piece("head", at: Neck).At(default, turn: new(0, 0, -Tilt)));
    }

    /// <param name="pen">On the floor. Its toes are towards the viewer.</param>
    static void DrawPaw(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 0.75f, 0), new(1.22f, 0.9f, 1.4f), segments: 24);
        foreach (var toe in new[] { -1, 0, 1 })
            pen.Along(new(0.7f * toe, 0.7f, -1.12f + 0.2f * toe * toe), new(0, 0.4f, -1)).In(White).Dome(default, 0.38f, latitude: -10, segments: 19);
    }

    /// <summary>It lies so flat that one drives over it. Where the tongue lies on it, it is sunk.</summary>
    static void DrawJaw(Pen pen)
    {
        const float Wide = 3.7f, Deep = 3.6f, Start = 0.3f, Lip = 0.6f;
        pen.In(Light).Plate(Bow(Lip), 0, 0.006f, 0);
        pen.In(Gum).Plate(Bow(0), 0, 0.012f, 0);
        pen.OnBothSides(static side => side.In(Light).Bolster(14, [.. Bow(0).Take(9).Select(static (point, i) => (new Vector3(point.X, i < 8 ? -0.55f : -0.8f, point.Y), 0.85f))]));

        static Vector2[] Bow(float more) => [.. Enumerable.Range(-1, 23).Select(i => MathF.SinCos(MathF.PI * i / 20) is var way ? new Vector2((Wide + more) * way.Cos, Start - (Deep + more) * way.Sin) : default)];
    }

    /// <param name="pen">On its neck.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, -1), new(3.3f, 1.9f, 2.5f), segments: 34);
        pen.At(Matrix4x4.CreateScale(1, Snout.Y / Snout.X, 1) * Matrix4x4.CreateTranslation(Muzzle)).In(Light).Bolster(32, (new(-1.95f, 0, 0), Snout.X), (new(0, 0.1f, 0), Snout.X - 0.15f), (new(1.95f, 0, 0), Snout.X));
        pen.OnBothSides(static side =>
        {
            var nostril = OnMuzzle(side, 1.15f, new(0, 0.95f, -0.3f));
            nostril.In(Light).Egg(new(0, -0.1f, 0), new(0.85f, 0.42f, 0.75f), segments: 28);
            nostril.At(Matrix4x4.CreateScale(0.48f, 0.12f, 0.4f) * Matrix4x4.CreateTranslation(0, 0.27f, 0)).In(Dark).Dome(default, 1, segments: 32);
            OnMuzzle(side, 1.95f, new(0.55f, 0.75f, -0.6f)).In(Pink).Egg(default, new(0.6f, 0.08f, 0.55f), segments: 28);
            side.In(Tooth).Egg(new(1.8f, -0.5f, -5.85f), new(0.72f, 0.95f, 0.55f), segments: 20);
            side.In(Skin).Egg(new(1.6f, 2.3f, -1.85f), new(1.45f), segments: 26);
            side.In(Skin).Egg(new(2.95f, 2.4f, -0.4f), new(0.95f, 0.95f, 0.5f), segments: 20);
            side.In(Pink).Egg(new(3, 2.6f, -0.65f), new(0.62f, 0.62f, 0.35f), segments: 16);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(side * 1.6f, 2.6f, -2.1f), new(0.38f, 0.72f, -0.5f)).Eye(1.3f); // on whoever looks
        DrawHat(pen.Along(new(0.1f, 2.7f, -0.1f), new(0.1f, 0.75f, 0.6f)));
    }

    /// <summary>A pen on the muzzle, whose y leads away from it.</summary>
    /// <param name="x">The middle of the half, from that of the muzzle.</param>
    static Pen OnMuzzle(Pen pen, float x, Vector3 way)
    {
        var place = way / (way / Snout).Length();
        return pen.Along(Muzzle + new Vector3(x, 0, 0) + place, place / (Snout * Snout));
    }

    /// <param name="pen">Where it sits, with its y up the hat.</param>
    static void DrawHat(Pen pen)
    {
        const float Radius = 1.6f, High = 0.95f;
        pen.In(Ribbon).Lathe(36, (Radius, -0.6f), (Radius + 0.1f, High), (Radius - 0.2f, High + 0.1f));
        pen.In(Linen).Egg(new(0, High + 0.75f, 0), new(1.9f, 1.1f, 1.9f), segments: 28);
        for (var i = 0; i < 6; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 6) is var puff)
                pen.In(Linen).Egg(new(1.5f * puff.Cos, High + 0.6f, 1.5f * puff.Sin), new(1.1f, 0.9f, 1.1f), segments: 20);
        for (var i = 0; i < Lamps; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(24 * (i - (Lamps - 1) / 2f)));
            var way = new Vector3(sine, 0, -cosine);
            var lamp = way * Radius + new Vector3(0, 0.35f, 0);
            pen.Piece($"lit {i}", at: lamp).Along(default, way).In(Lit).Dome(default, 0.28f, segments: 14);
            pen.Piece($"out {i}", at: lamp).Along(default, way).In(Out).Dome(default, 0.24f, segments: 14);
        }
    }
}

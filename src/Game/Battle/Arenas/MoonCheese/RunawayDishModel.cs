using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Printed on the cheese: the dish that ran away with the spoon when the cow jumped over the moon. They run to the right, hand in hand.</summary>
sealed class RunawayDishModel : Model
{
    /// <summary>Nearly all of it lies within so many metres from its middle.</summary>
    public const float Reach = 5.3f;

    /// <summary>How much longer all is drawn away from whoever looks: he looks at it aslant, and sees a round dish.</summary>
    const float Stretch = 1.18f;

    /// <summary>Metres: the dark line around each part, how thick arms and legs are, and how far one colour lies above another.</summary>
    const float Line = 0.15f, Limb = 0.34f, Layer = 0.005f;

    static readonly Paint Ink = new(0x43247E, 0, glow: 0.05f), White = new(0xFFFFFF, 0, glow: 0.45f), Mint = new(0x1FB8AE, 0, glow: 0.15f), Lilac = new(0xAC80F6, 0, glow: 0.2f), Pale = new(0xE2D0FF, 0, glow: 0.4f),
        Pink = new(0xFF82B6, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>The upper pieces come first: what they hide then costs nothing.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.03f, 0).At(Matrix4x4.CreateScale(1, 1, Stretch));
        DrawDish(pen.At(new(1.7f, Layer, 0.45f), turn: new(0, 8, 0)));
        DrawSpoon(pen.At(new(-2.85f, Layer, 1.45f), turn: new(0, 12, 0)));

        DrawArm(pen, new(3.8f, 1), new(4.8f, 0.9f), new(4.75f, 2));
        DrawArm(pen, new(-0.5f, -0.3f), new(-1.3f, -0.9f), new(-1.75f, -0.55f));
        DrawArm(pen, new(-3, -0.1f), new(-2.6f, -0.8f), new(-2.1f, -0.55f));
        DrawArm(pen, new(-3.1f, -0.3f), new(-3.9f, -1), new(-4.4f, -0.1f));

        DrawLeg(pen, new(2.2f, -1.6f), new(3.7f, -2), new(3, -3), toes: -12);
        DrawLeg(pen, new(0.8f, -1.6f), new(0.8f, -3.2f), new(-0.4f, -2.8f), toes: 65);
        DrawLeg(pen, new(-3.3f, -1.2f), new(-2.2f, -1.5f), new(-2.7f, -2.4f), toes: -12);
        DrawLeg(pen, new(-3.4f, -1.2f), new(-3.4f, -2.5f), new(-4.3f, -2.1f), toes: 65);
    }

    static void DrawDish(Pen pen)
    {
        DrawLaugh(pen.At(new(0, 5 * Layer, 0), scale: 1.08f));
        pen.At(0, 4 * Layer, 0).In(White).Round(1.9f, square: 9);
        pen.At(0, 3 * Layer, 0).In(Mint).Round(2.33f, square: 9);
        DrawOval(pen, White, 2.5f, 2.5f);
    }

    /// <summary>The pen is in the middle of its bowl.</summary>
    static void DrawSpoon(Pen pen)
    {
        const float Length = 2.65f, Neck = 0.4f, End = 0.8f; // of the handle
        DrawLaugh(pen.At(new(0, 4 * Layer, 0.05f), scale: 0.74f));
        pen.At(0, 3 * Layer, 0).In(Pale).Patch(Oval(1.22f, 1.34f), square: 9);
        DrawOval(pen, Lilac, 1.42f, 1.54f);
        DrawOval(pen.At(0, 0, -Length), Lilac, End / 2, End / 2);
        foreach (var (height, paint, more) in new[] { (2, Lilac, 0), (1, Ink, 2 * Line) })
            pen.At(0, height * Layer, 0).In(paint).Ribbon(static way => new(0, -way), 1, Length, way => float.Lerp(Neck, End, way / Length) + more);
    }

    /// <summary>A face that laughs aloud, about three metres wide.</summary>
    static void DrawLaugh(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(side * 0.72f + 0.1f, Layer, 0.62f).In(White).Round(0.15f, square: 9);
            pen.At(side * 0.72f, 0, 0.44f).In(Ink).Patch(Oval(0.36f, 0.5f), square: 9);
            pen.At(side * 1.34f, 0, -0.2f).In(Pink).Patch(Oval(0.3f, 0.22f), square: 9);
        }
        pen.At(0, Layer, -0.76f).In(Pink).Patch(Oval(0.46f, 0.26f), square: 9);
        pen.At(new(0, 0, -0.2f), turn: new(0, 180, 0)).In(Ink).Round(0.88f, share: 0.5f, square: 9);
    }

    /// <summary>In a white glove.</summary>
    static void DrawArm(Pen pen, Vector2 shoulder, Vector2 elbow, Vector2 hand)
    {
        DrawOval(pen.At(hand.X, 0, hand.Y), White, 0.34f, 0.31f);
        DrawLimb(pen, shoulder, elbow, hand);
    }

    /// <param name="toes">How far they point down, in degrees.</param>
    static void DrawLeg(Pen pen, Vector2 hip, Vector2 knee, Vector2 heel, float toes)
    {
        DrawOval(pen.At(new(heel.X, 0, heel.Y), turn: new(0, toes, 0)).At(0.2f, 0, -0.1f), Pink, 0.52f, 0.3f);
        DrawLimb(pen, hip, knee, heel);
    }

    static void DrawLimb(Pen pen, Vector2 from, Vector2 bend, Vector2 to) =>
        pen.In(Ink).Ribbon(way => Vector2.Lerp(Vector2.Lerp(from, bend, way), Vector2.Lerp(bend, to, way), way), 0, 1, Limb, steps: 10);

    /// <summary>One with a dark line around it.</summary>
    static void DrawOval(Pen pen, Paint paint, float width, float height)
    {
        pen.At(0, 2 * Layer, 0).In(paint).Patch(Oval(width, height), square: 9);
        pen.At(0, Layer, 0).In(Ink).Patch(Oval(width + Line, height + Line), square: 9);
    }

    /// <summary>The outline of an oval, by the angle.</summary>
    /// <param name="width">Half of it, in metres, as the height.</param>
    static Func<float, float> Oval(float width, float height) => angle => 1 / new Vector2(MathF.Cos(angle) / width, MathF.Sin(angle) / height).Length();
}

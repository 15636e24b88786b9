using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A garden gnome with a rubber duck for a swimming ring is stuck in a paddling pool that is far too small for him. Somebody squirts water into his face, and he laughs. He leans back, for one looks down on him.</summary>
sealed class BathingGnomeModel : Model
{
    public const string WavingArm = "arm";

    /// <summary>How far he leans back, in degrees, and how many times as large he is as he is drawn.</summary>
    const float Lean = 46, Large = 1.08f;

    /// <summary>From the middle of each to its skin, in metres.</summary>
    static readonly Vector3 Head = new(1.9f, 1.65f, 1.6f), Beard = new(1.75f, 1.35f, 1.25f);

    static readonly Paint Felt = new(0x9A4FE0, 0.2f, glow: 0.1f), Skin = new(0xFFBC8A, 0.2f, glow: 0.12f), Nose = new(0xFF7E6A, 0.35f, glow: 0.12f), Hair = new(0xFFFDF6, 0.1f, glow: 0.2f),
        Blue = new(0x2F7BE8, 0.2f, glow: 0.1f), White = new(0xFFFFFF, 0.2f, glow: 0.2f), Duck = new(0xFFD02E, 0.4f, glow: 0.2f), Beak = new(0xFF7A22, 0.35f, glow: 0.15f),
        Pink = new(0xFF5FA2, 0.45f, glow: 0.15f), Water = new(0x25BDF6, 0.6f, glow: 0.25f), Foam = new(0xFFFFFF, 0.3f, glow: 0.5f), Dark = new(0x3A2430, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        DrawPool(pen);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(14, (new(1, 1.7f, 1.2f), 0.7f), (new(1.6f, 2.6f, 2.2f), 0.6f), (new(2, 2.5f, 3.2f), 0.5f));
            DrawFoot(side.Along(new(2.05f, 2.8f, 3.6f), new(0.2f, 0.75f, 0.65f)).At(default, scale: 1.1f));
        });
        var body = pen.At(new(0, 0.9f, 0.7f), turn: new(-Lean, 0, 0), scale: Large);
        DrawSuit(body.At(0, 1.9f, 0));
        DrawRing(body.At(new(0, 1.55f, 0), turn: new(24, 0, 0)));
        DrawArm(body.Piece(WavingArm, at: new(-1.3f, 2.9f, 0.1f)).At(default, scale: Large), new(-1.2f, 0.1f, 0.3f), new(-1.7f, 1.2f, 0.5f), fingers: 12);
        DrawArm(body.At(1.3f, 2.7f, 0.1f), new(1.3f, -0.5f, 0.5f), new(1.7f, -0.5f, 1.5f), fingers: -30);
        DrawHead(body.At(new(0, 4.1f, 0.3f), turn: new(0, 4, 9)));
    }

    /// <summary>Two rings of air, one upon the other, and hardly any room for water.</summary>
    static void DrawPool(Pen pen)
    {
        const float Radius = 3.5f, Tube = 0.75f, Surface = 1.6f;
        const int Stripes = 16, Steps = 3;
        pen.In(Pink).Lathe(44, [.. from step in Enumerable.Range(0, 6) let around = MathF.SinCos(MathF.PI * (step / 5f - 0.5f)) select (Radius + Tube * around.Cos, 0.7f + Tube * around.Sin)]);
        for (var stripe = 0; stripe < Stripes; stripe++)
            pen.In(stripe % 2 == 0 ? Pink : White).Taper(Tube, Tube, 12, [.. from step in Enumerable.Range(0, Steps + 1)
                let way = MathF.SinCos(MathF.Tau * (stripe + (float)step / Steps) / Stripes) select new Vector3(Radius * way.Cos, 1.8f, Radius * way.Sin)]);
        pen.At(0, Surface, 0).In(Water).Round(Radius - 0.5f, square: 1.2f);
        pen.At(0, Surface + 0.03f, 0).In(Foam).Arc(2.4f, 40, 140, 0.14f);
    }

    /// <summary>Its sole looks along y, and its toes are towards -z.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Skin).Egg(default, new(0.78f, 0.45f, 1.05f), segments: 22);
        pen.In(Nose).Egg(new(0, 0.06f, 0.12f), new(0.44f, 0.5f, 0.64f), segments: 16);
        foreach (var toe in Enumerable.Range(-2, 5))
            pen.In(Skin).Along(new(0.36f * toe, 0.08f, 0.1f * toe * toe - 1.05f), -Vector3.UnitZ).Dome(default, 0.27f, latitude: -30, segments: 10);
    }

    /// <summary>Around its middle, with stripes with clean edges. The ring hides the lower ones.</summary>
    static void DrawSuit(Pen pen)
    {
        const int Stripes = 15;
        for (var stripe = Stripes / 2 - 1; stripe < Stripes; stripe++)
            pen.In(stripe % 2 == 0 ? Blue : White).Lathe(30, On(stripe), On(stripe + 1));

        static (float, float) On(int stripe)
        {
            var up = MathF.SinCos(MathF.PI * ((float)stripe / Stripes - 0.5f));
            return (1.7f * up.Cos, 1.75f * up.Sin);
        }
    }

    /// <summary>The duck looks up as he does.</summary>
    static void DrawRing(Pen pen)
    {
        const float Radius = 2, Tube = 0.66f;
        pen.In(Duck).Ring(Radius, Tube, segments: 40, steps: 9);
        pen.In(Duck).Bolster(16, (new(-1.6f, 0.2f, 1.3f), 0.6f), (new(-1.95f, 1, 1.6f), 0.6f));
        var head = pen.At(new(-2, 1.5f, 1.7f), turn: new(-24, 24, 6), scale: 0.9f);
        head.In(Duck).Ball(default, 1, segments: 22);
        head.In(Beak).Egg(new(0, -0.22f, 0.95f), new(0.52f, 0.2f, 0.5f), segments: 20);
        foreach (var side in new[] { -1, 1 })
            head.Along(new(0.42f * side, 0.25f, 0.7f), new(0.2f * side, 0.1f, 1)).Eye(0.32f, segments: 14);
    }

    /// <param name="pen">In his shoulder.</param>
    /// <param name="fingers">Degrees by which they lean to the left.</param>
    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand, float fingers)
    {
        pen.In(Skin).Bolster(14, (default, 0.5f), (elbow, 0.45f), (hand, 0.38f));
        pen.In(Blue).Bolster(16, (default, 0.62f), (0.35f * elbow, 0.6f));
        pen = pen.At(hand + new Vector3(0, 0.3f, 0.1f), turn: new(0, 0, fingers));
        pen.In(Skin).Egg(default, new(0.56f, 0.52f, 0.4f), segments: 18);
        foreach (var spread in new[] { -75, -28, 8, 44 })
            pen.At(default, turn: new(0, 0, spread)).In(Skin).Bolster(10, (new(0, 0.4f, 0), 0.21f), (new(0, 0.78f, 0), 0.2f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 26);
        var beard = pen.At(0, -1.35f, 0.45f);
        beard.In(Hair).Egg(default, Beard, segments: 26);
        beard.Laugh(Beard, half: 0.82f, height: 0.14f, deep: 0.74f);
        pen.In(Nose).Ball(new(0, -0.38f, 1.8f), 0.56f, segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Ball(new(1.95f, -0.1f, 0), 0.4f, segments: 12);
            side.In(Hair).Egg(new(1.5f, -0.75f, 0.4f), new(0.5f, 0.8f, 0.75f), segments: 20);
            side.In(Hair).Bolster(16, (new(0.25f, -0.92f, 1.72f), 0.3f), (new(0.95f, -1, 1.5f), 0.32f), (new(1.6f, -0.62f, 1.1f), 0.14f));
            side.OnFront(Head, 1.4f, -0.3f).In(Nose).Dome(default, 0.36f, squash: 0.2f, segments: 20);
        });
        pen.Along(new(-0.77f, 0.24f, 1.15f), new(0.3f, 0.1f, 1)).Eye(0.67f, pupil: 52, segments: 26);
        (float X, float Y)[] shut = [(1.3f, 0.62f), (0.95f, 0.42f), (0.5f, 0.22f), (0.95f, 0.08f), (1.3f, -0.08f)];
        pen.In(Dark).Bolster(10, [.. shut.Select(static corner => (Head.Front(corner.X, corner.Y), 0.13f))]);
        DrawHat(pen.At(new(0, 0.85f, -0.1f), turn: new(-8, 0, 0)));
    }

    /// <summary>Its tip nods to one side.</summary>
    static void DrawHat(Pen pen)
    {
        const int Steps = 9;
        pen.In(Felt).Taper(1.8f, 0.14f, 30, [.. from step in Enumerable.Range(0, Steps + 1) let up = (float)step / Steps select new Vector3(-1.6f * up * up * up, 2.9f * up - 0.8f * up * up * up, -0.2f * up)]);
        pen.In(Felt).Ring(1.72f, 0.3f, high: 0.34f);
    }
}

using Game.Battle.Arenas.Bathtub;

namespace Game.Battle.Chapters.E6;

/// <summary>A rubber duck in its true size sits on a dry floor with goggles, snorkel and fins, and can't wait for the water. It leans back, for one looks down on it, and looks against z.</summary>
sealed class DiverModel : Model
{
    /// <summary>What it fills, in metres.</summary>
    public static readonly Vector3 Size = new(7, 3.5f, 6);

    /// <summary>The middle of its goggles on its head, and half of their size, in metres.</summary>
    static readonly Vector3 Glass = new(0, 0.84f, -1.25f), Half = new(2.02f, 1.08f, 0.86f);

    static readonly Paint Rubber = new(0x10BEB0, 0.35f, glow: 0.15f), Pane = new(0x78D8FF, 0.15f, glow: 0.2f), Tip = new(0xFF4FA0, 0.3f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.62f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.2f, -0.9f), turn: new(46, 0, 0), scale: 0.88f);
        BathDuckModel.DrawBody(pen);
        pen.OnBothSides(static side => DrawFin(side.At(new(1.5f, -1.35f, -1.4f), turn: new(0, 0, -20))));
        var head = pen.At(BathDuckModel.Neck, turn: new(0, 12, -5));
        BathDuckModel.DrawHead(head);
        DrawGoggles(head);
        DrawSnorkel(head);
    }

    /// <param name="pen">At its heel. Its toes are up, and its sole is seen.</param>
    static void DrawFin(Pen pen)
    {
        pen.In(Rubber).Egg(new(0, 0, -0.3f), new(0.7f, 0.75f, 0.5f), segments: 18);
        pen.In(Rubber).Egg(new(0, 0.9f, -0.55f), new(0.9f, 0.8f, 0.26f), segments: 18);
        foreach (var toe in new[] { -1, 0, 1 })
            pen.In(Rubber).Bolster(11, (new(0, 0, -0.5f), 0.42f), (new(0.75f * toe, 1.5f - 0.2f * toe * toe, -0.7f), 0.36f));
    }

    static void DrawGoggles(Pen head)
    {
        const int Steps = 28;
        head.In(Pane).Egg(Glass, Half, segments: 30);
        head.In(Rubber).Taper(0.24f, 0.24f, 10, [.. from step in Enumerable.Range(0, Steps + 1) let way = MathF.SinCos(MathF.Tau * step / Steps)
            select OnHead(Half.X * way.Cos, Glass.Y + Half.Y * way.Sin)]);
        head.OnBothSides(static side => side.In(Rubber).Bolster(12, (OnHead(2, Glass.Y), 0.24f), (new(2.42f, Glass.Y, -0.2f), 0.26f), (new(2.3f, Glass.Y, 0.7f), 0.24f)));
    }

    /// <summary>From a corner of its beak up beside its head.</summary>
    static void DrawSnorkel(Pen head)
    {
        Vector3 top = new(-3.2f, 3.1f, -0.5f);
        head.In(Rubber).Bolster(16, (new(-1.1f, -0.95f, -2.1f), 0.26f), (new(-2.3f, -1, -1.8f), 0.3f), (new(-3, 0, -1.2f), 0.32f), (top, 0.32f));
        head.In(Tip).Rod(top - new Vector3(0, 0.5f, 0), top + new Vector3(0, 0.4f, 0), 0.44f, segments: 20);
    }

    static Vector3 OnHead(float aside, float up) =>
        new(aside, up, -BathDuckModel.Skull.Z * MathF.Sqrt(1 - aside * aside / (BathDuckModel.Skull.X * BathDuckModel.Skull.X) - up * up / (BathDuckModel.Skull.Y * BathDuckModel.Skull.Y)));
}

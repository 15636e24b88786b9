using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>A real lamp, as high as two tanks are long. It leans back to be seen from above, and looks askance at whoever passes himself off as one, to the west of it.</summary>
sealed class DoubtfulLampModel : Model
{
    const float Lean = 54;

    static readonly Paint China = new(0xFFEEDC, 0.3f, glow: 0.44f), Brass = new(0xFFB83C, 0.4f, glow: 0.35f), Blush = new(0xFF8FB0, 0, glow: 0.3f), Lip = new(0x5A2A3C, 0.3f);

    static readonly Vector3 Belly = new(1.75f, 1.6f, 1.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.3f, 0), turn: new(-Lean, 168, 0)); // it looks along z
        pen.In(Brass).Lathe(32, (1.2f, 0), (1.25f, 0.2f), (0.9f, 0.45f));
        DrawFace(pen.At(new(0, 1.8f, 0), turn: new(0, 26, 0)));
        pen.In(Brass).Lathe(20, (0.5f, 3.2f), (0.4f, 3.7f));
        pen.At(new(0, 3.45f, 0), turn: new(-10, 0, 4)).Lampshade(2.15f);
    }

    static void DrawFace(Pen pen)
    {
        pen.In(China).Egg(default, Belly, segments: 36);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(Belly.Front(side * 0.66f, 0.36f) - new Vector3(0, 0, 0.3f), new(0.4f + 0.1f * side, 0.12f, 1)).Eye(0.52f);
            pen.OnFront(Belly, side * 1.15f, -0.35f).In(Blush).Egg(default, new(0.28f, 0.08f, 0.2f), segments: 14);
        }
        pen.In(Lip).Tube(0.09f, [.. from step in Enumerable.Range(-4, 9) let x = 0.11f * step select Belly.Front(x, -0.52f - 0.5f * x * x)]);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>It lies on its belly with its chin on its paws, four metres long, and sleeps with a smile. Its face is turned up, so that one sees it from above.</summary>
sealed class HareModel : Model
{
    static readonly Paint Fur = new(0xFFFFFF, 0.05f, glow: 0.3f), Skin = new(0xFF8FB6, 0.05f, glow: 0.25f), Vest = new(0x24B4C4, 0.1f, glow: 0.1f),
        Dark = new(0x2A2034, 0.3f), Mouth = new(0x9A2748, 0.1f);

    /// <summary>From the middle of its head to its fur.</summary>
    static readonly Vector3 Skull = new(1.4f, 1.15f, 1.15f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Vest).Egg(new(0, 1.1f, 0.6f), new(1.5f, 1.1f, 1.4f), segments: 28);
        pen.In(Fur).Ball(new(0, 1.2f, 1.95f), 0.5f, segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(1.3f, 0.4f, 1.2f), new(0.5f, 0.42f, 0.85f), segments: 20);
            side.In(Fur).Bolster(14, (new(1.1f, 0.7f, -0.1f), 0.42f), (new(1.3f, 0.44f, -0.9f), 0.44f), (new(0.75f, 0.44f, -1.65f), 0.46f));
        });
        DrawHead(pen.At(new(0, 1.55f, -0.7f), turn: new(-42, 180, 0), scale: 1.08f));
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        DrawEar(pen, new(0.55f, 0.75f, 0), new(0.8f, 1.9f, 0), new(0.95f, 3, 0));
        DrawEar(pen, new(-0.55f, 0.75f, 0), new(-0.95f, 1.85f, 0), new(-2.1f, 1.9f, 0));
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Tube(0.085f, [.. from i in Enumerable.Range(-4, 9) select Skull.Front(0.55f + 0.08f * i, 0.02f + 0.02f * i * i)]);
            side.In(Skin).OnFront(Skull, 0.95f, -0.32f).Dome(default, 0.26f, squash: 0.4f);
        });
        pen.In(Skin).Egg(Skull.Front(0, -0.12f), new(0.2f, 0.15f, 0.14f), segments: 16);
        pen.In(Mouth).OnFront(Skull, 0, -0.55f).Egg(default, new(0.25f, 0.08f, 0.22f), segments: 18);
        pen.In(Fur).OnFront(Skull, 0, -0.42f).Egg(default, new(0.15f, 0.14f, 0.1f), segments: 12);
    }

    /// <summary>Flat, and pink inside.</summary>
    static void DrawEar(Pen pen, Vector3 root, Vector3 middle, Vector3 tip)
    {
        pen = pen.At(Matrix4x4.CreateScale(1, 1, 0.55f));
        pen.In(Fur).Bolster(16, (root, 0.36f), (middle, 0.5f), (tip, 0.34f));
        pen.In(Skin).At(0, 0, 0.3f).Bolster(12, (root, 0.16f), (middle, 0.3f), (tip, 0.18f));
    }
}

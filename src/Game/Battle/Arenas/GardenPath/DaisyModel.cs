/*
 * Draws a daisy with a stalk, two leaves and a laughing face. Draw sets the pose and the stalk,
 * then DrawHead works in a pen of its own at the top, where the face looks along +z.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It laughs with whoever hops on its left. It looks along -z, and leans back, for one looks down on it.</summary>
sealed class DaisyModel : Model
{
    const int Petals = 9;

    static readonly Vector3 Heart = new(1.55f, 1.5f, 0.85f);

    static readonly Paint White = new(0xFFFFFF, 0.1f, glow: 0.3f), Yellow = new(0xFFC828, 0.1f, glow: 0.2f), Blush = new(0xFF8A5C, 0.1f, glow: 0.2f), Leaf = new(0x7CCB3C, 0.1f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The half turn makes the face look along -z; the lean comes second, within the turned
        // pen, so it tips the flower backwards.
        pen = pen.At(default, turn: new(0, 180, 0), scale: 0.8f).At(default, turn: new(-40, 0, 0));
        pen.In(Leaf).Bolster(12, (new(0.9f, -0.5f, -0.4f), 0.3f), (new(0.8f, 1, -0.5f), 0.26f), (new(0, 2.9f, -0.3f), 0.28f));
        pen.At(0.85f, 0, 0).OnBothSides(static side => side.At(new(0.9f, 0.3f, -0.2f), turn: new(0, 0, 28)).In(Leaf).Egg(default, new(0.95f, 0.4f, 0.2f), segments: 14));
        DrawHead(pen.At(new(0, 3.5f, 0), turn: new(0, -26, 6)));
    }

    static void DrawHead(Pen pen)
    {
        // Nine petals, 40 degrees apart, set a little behind the heart.
        for (var i = 0; i < Petals; i++)
            pen.At(default, turn: new(0, 0, 360f * i / Petals)).In(White).Egg(new(0, 1.95f, -0.1f), new(0.68f, 1.05f, 0.26f), segments: 14);
        pen.In(Yellow).Egg(default, Heart, segments: 28);
        foreach (var side in new[] { -1, 1 })
        {
            // The eyes sit 0.2 deeper than the surface, so that they are sunk into the heart.
            pen.Along(Heart.Front(0.55f * side, 0.4f) - new Vector3(0, 0, 0.2f), new(-0.5f, 0, 1)).Eye(0.54f, pupil: 54, segments: 22);
            pen.OnFront(Heart, 1.1f * side, -0.3f).In(Blush).Egg(default, new(0.26f, 0.06f, 0.2f), segments: 14);
        }
        pen.Laugh(Heart, half: 0.5f, height: -0.3f, deep: 0.8f);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>What the <see cref="GreedyMouse"/> and the <see cref="WiseMouse"/> have in common: they are brothers.</summary>
static class PlushMice
{
    /// <summary>From the middle of a head, and of the muzzle on it, to its fur, in metres.</summary>
    public static readonly Vector3 Skull = new(2.2f, 1.75f, 1.55f), Muzzle = new(1.25f, 0.82f, 0.9f);

    public static readonly Paint Pale = new(0xFFF0DC, 0.02f, glow: 0.22f), Pink = new(0xFF8CB0, 0.05f, glow: 0.2f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.4f);

    /// <summary>Where the middle of the muzzle is in the head.</summary>
    static readonly Vector3 Chin = new(0, -0.68f, 0.95f);

    /// <summary>A head without eyes and mouth, which looks along z. The pen is in its middle.</summary>
    /// <returns>A pen in the middle of the muzzle.</returns>
    public static Pen MouseHead(this Pen pen, Paint fur)
    {
        pen.In(fur).Egg(default, Skull, segments: 34);
        pen.OnBothSides(side =>
        {
            var ear = side.At(new(1.8f, 1.55f, -0.3f), turn: new(0, 12, 0));
            ear.In(fur).Egg(default, new(1.4f, 1.4f, 0.36f), segments: 28);
            ear.In(Pink).Bump(new(0, 0, 0.14f), new(1, 1, 0.3f), segments: 24);
            side.In(Pink).OnFront(Skull, 1.6f, -0.45f).Egg(default, new(0.36f, 0.08f, 0.28f), segments: 14);
        });
        var muzzle = pen.At(Chin);
        muzzle.In(Pale).Egg(default, Muzzle, segments: 28);
        muzzle.In(Pink).Egg(Muzzle.Front(0, 0.5f), new(0.36f, 0.27f, 0.26f), segments: 18);
        return muzzle;
    }

    /// <summary>Its legs, stretched out towards z, where it sits.</summary>
    public static void MouseLegs(this Pen pen, Paint fur) => pen.OnBothSides(side =>
    {
        side.In(fur).Bolster(14, (new(1, 0.75f, 0.2f), 0.72f), (new(1.9f, 0.7f, 1.3f), 0.62f));
        side.Along(new(2.1f, 0.85f, 1.8f), new(0.15f, 0.6f, 0.8f)).Paw(0.78f, fur, Pink);
    });
}

using static Game.Presentation.Paints;

namespace Game.Combat.Lasers;

/// <summary>What makes a beam, as it lies in the garage: a crystal in a brass mount, with its tip forward.</summary>
/// <param name="rgb">Of the light in it.</param>
sealed class CrystalModel(uint rgb) : Model
{
    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var crystal = pen.Along(new(0, 0, -0.25f), Vector3.UnitZ);
        crystal.In(new Paint(rgb, 0.9f, glow: 0.22f)).Convex(0.008f, [.. Ring(0.06f, 0.04f), .. Ring(0.13f, 0.14f), .. Ring(0.13f, 0.36f), new(0, 0.56f, 0)]);
        crystal.In(Brass).Hoop(new(0, 0.15f, 0), Vector3.UnitY, 0.135f, 0.022f, segments: 18);
        crystal.In(Brass).Hoop(new(0, 0.33f, 0), Vector3.UnitY, 0.135f, 0.016f, segments: 18);
        crystal.In(Steel).Lathe(14, (0, 0), (0.1f, 0), (0.12f, 0.03f), (0.12f, 0.08f), (0.06f, 0.1f));
        for (var i = 0; i < 3; i++)
            crystal.At(default, turn: new(0, 120 * i, 0)).In(Steel).Rod(new(0.125f, 0.06f, 0), new(0.145f, 0.34f, 0), 0.012f);
    }

    static IEnumerable<Vector3> Ring(float radius, float height) =>
        from i in Enumerable.Range(0, 6) select new Vector3(radius * MathF.Cos(MathF.Tau * i / 6), height, radius * MathF.Sin(MathF.Tau * i / 6));
}

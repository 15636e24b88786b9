using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Who looks out of a hole in the moon, and sticks out its tongue: its head hides most of its tank, whose red cap it wears. It leans back, for one looks down on it.</summary>
sealed class CheekyMouseModel : Model
{
    /// <summary>In degrees.</summary>
    const float Lean = 52;

    static readonly Paint Fur = new(0xFFF4DE, 0.1f), Pink = new(0xFF86AE, 0.15f), Nose = new(0xFF4F86, 0.4f), Red = new(0xE5382A, 0.3f), Tongue = new(0xFF4A78, 0.3f), Ink = new(0x3A2430, 0.2f);

    /// <summary>Metres from the middle of its head to its sides, its top and its front.</summary>
    static readonly Vector3 Skull = new(1.2f, 1.02f, 1);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side => side.In(Fur).Egg(new(0.85f, 0.55f, 1.25f), new(0.3f, 0.24f, 0.36f), segments: 14)); // paws, on the rim of the hole
        var head = pen.At(new(0, 1.4f, 0), turn: new(-Lean, 0, 0));
        head.In(Fur).Egg(default, Skull, segments: 26);
        head.In(Red).At(Matrix4x4.CreateScale(Skull * 1.06f)).Along(default, new(0, 1, 0.1f)).Dome(default, 1, latitude: 44, segments: 24);
        head.OnBothSides(static side =>
        {
            var ear = side.At(new(1.12f, 0.85f, -0.2f), turn: new(0, 14, 0));
            ear.In(Fur).Egg(default, new(0.74f, 0.74f, 0.2f), segments: 22);
            ear.In(Pink).Bump(new(0, 0, 0.08f), new(0.54f, 0.54f, 0.18f), segments: 20);
            side.In(Pink).OnFront(Skull, 0.82f, -0.28f).Dome(default, 0.2f, squash: 0.3f, segments: 14);
        });
        foreach (var side in new[] { -1, 1 })
            head.Along(new(0.45f * side, 0.2f, 0.66f), new(-0.1f * side, 0, 1)).Eye(0.42f, pupil: 57, segments: 20);
        head.In(Nose).Ball(Skull.Front(0, -0.12f) + new Vector3(0, 0, 0.08f), 0.17f, segments: 14);
        head.In(Ink).Tube(0.05f, [.. from i in Enumerable.Range(-6, 13) let x = 0.08f * i select Skull.Front(x, -0.52f + 0.5f * x * x) + new Vector3(0, 0, 0.02f)]);
        head.At(new(0, -0.86f, 0.8f), turn: new(20, 0, 0)).In(Tongue).Egg(default, new(0.3f, 0.44f, 0.15f), segments: 18);
    }
}

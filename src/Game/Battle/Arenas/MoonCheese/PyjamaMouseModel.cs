using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>It was in bed already, but then the moon rose, and it was of cheese.</summary>
sealed class PyjamaMouseModel : ToyMouseModel
{
    static readonly Paint Violet = new(0x7A48E0, 0.05f, glow: 0.05f), Lilac = new(0xE6D8FF, 0.05f), Gold = new(0xFFD03A, 0.2f, glow: 0.2f);

    protected override Paint Felt => new(0xD6D2EC, 0.05f, glow: 0.04f);
    protected override Paint Sleeve => Violet;
    protected override float Aside => -17;

    protected override void DrawFront(Pen pen) => DrawJersey(pen, Violet, Lilac);

    /// <summary>A nightcap, whose end hangs to one side.</summary>
    protected override void DrawHat(Pen pen)
    {
        pen.In(Violet).Taper(1.3f, 0.3f, 28, new(0, 0.9f, -0.15f), new(0, 1.7f, -0.2f), new(-0.2f, 2.35f, -0.1f), new(-0.65f, 2.8f, 0.1f), new(-1.2f, 2.85f, 0.3f));
        pen.In(Lilac).Hoop(new(0, 1.05f, -0.1f), Vector3.UnitY, 1.25f, 0.34f, segments: 32);
        pen.In(Gold).Ball(new(-1.45f, 2.75f, 0.4f), 0.48f, segments: 20);
    }
}

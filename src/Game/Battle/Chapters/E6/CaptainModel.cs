using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>What makes a captain of a fallen duck that looks to the left: a cap, and a spyglass over its beak, so high that tanks pass below.</summary>
sealed class CaptainModel : Model
{
    static readonly Paint Navy = new(0x2444A8, 0.25f, glow: 0.1f), Gold = new(0xFFC838, 0.4f, glow: 0.25f), White = new(0xFFFFFF, 0.15f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.Mirrored();
        pen.Along(new(1.75f, 0.5f, 2.85f), new(-0.16f, 0, 1)).At(default, turn: new(0, -90, 0), scale: 1.28f).PeakedCap(White, Navy, Navy);
        DrawSpyglass(pen.Along(new(3.2f, 2.4f, 1.95f), new(1, 0.05f, 0.16f)).At(default, scale: 0.85f));
    }

    /// <param name="pen">At the eye.</param>
    static void DrawSpyglass(Pen pen)
    {
        pen.In(Gold).Lathe(24, (0, 0), (0.42f, 0), (0.42f, 0.2f), (0.3f, 0.3f), (0.3f, 1.1f));
        pen.In(Navy).Lathe(24, (0.4f, 1), (0.44f, 2.1f));
        pen.In(Gold).Lathe(24, (0.5f, 2), (0.58f, 2.1f), (0.64f, 3.1f), (0.74f, 3.15f), (0.74f, 3.4f), (0.55f, 3.4f), (0, 3.3f));
    }
}

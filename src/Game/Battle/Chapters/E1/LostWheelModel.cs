using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E1;

/// <summary>It leans on carrots that are as long as a tank.</summary>
sealed class LostWheelModel : Model
{
    static readonly Paint Carrot = new(0xFF8426, 0.15f, glow: 0.1f), Leaf = new(0x3FA63C, 0.05f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        WagonModel.Wheel(pen.At(new(-0.4f, 0.9f, 0.4f), turn: new(-16, 20, 0), scale: 3.9f), around: 48);
        DrawCarrot(pen.Along(new(2.6f, 0.62f, 2.6f), new(-0.75f, -0.05f, -1)));
        DrawCarrot(pen.Along(new(3.6f, 0.62f, 0.6f), new(-1, -0.05f, -0.75f)));
        DrawCarrot(pen.Along(new(-0.9f, 0.62f, 3.8f), new(-1, -0.05f, -0.2f)));
    }

    /// <summary>Its tip is along y.</summary>
    static void DrawCarrot(Pen pen)
    {
        pen.In(Carrot).Lathe(20, static (_, height) => 1 - 0.05f * MathF.Max(0, MathF.Sin(height * 9)), (0, -0.12f), (0.4f, -0.05f), (0.62f, 0.2f), (0.64f, 0.5f), (0.56f, 1.1f), (0.44f, 1.8f), (0.28f, 2.5f), (0.1f, 3.1f), (0, 3.2f));
        foreach (var x in new[] { -0.55f, 0, 0.55f })
            pen.In(Leaf).Bolster(10, (new(0, 0, 0), 0.12f), (new(x, -0.8f, 0.1f), 0.26f), (new(1.6f * x, -1.4f, 0), 0.1f));
    }
}

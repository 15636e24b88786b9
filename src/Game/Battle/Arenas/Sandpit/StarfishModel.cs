using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>The jury: it stands on two of its arms, and holds up a card with the best mark there is. It leans back, for one looks down on it.</summary>
sealed class StarfishModel : Model
{
    const int Arms = 5;
    const float Lean = 42, Size = 1.05f;

    /// <summary>From its middle to its skin.</summary>
    static readonly Vector3 Half = new(1.25f, 1.2f, 0.75f);

    static readonly Paint Violet = new(0xA565E8, 0.25f, glow: 0.08f), Dots = new(0xFFB4EC, 0.25f, glow: 0.1f), Card = new(0xFFFFFF, 0.1f, glow: 0.3f), Rim = new(0xFFC21F, 0.2f, glow: 0.15f), Ink = new(0x3A2050, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: Size).At(default, turn: new(-Lean, 0, 0)).At(0, 1.9f, 0.3f);
        pen.In(Violet).Egg(default, Half);
        for (var i = 0; i < Arms; i++)
        {
            var arm = pen.At(default, turn: new(0, 0, 360f / Arms * i));
            arm.In(Violet).Bolster(16, (new(0, 0.5f, 0), 0.66f), (new(0, 1.4f, 0), 0.5f), (new(0, 2.15f, 0), 0.32f));
            for (var dot = 0; dot < 2 && i > 0; dot++)
                arm.In(Dots).Bump(new(0, 1.45f + 0.5f * dot, 0.45f - 0.1f * dot), new(0.19f - 0.04f * dot, 0.19f - 0.04f * dot, 0.08f), segments: 12);
        }
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.44f * side, 0.45f, 0.62f), new(-0.4f, 0.35f, 1)).Eye(0.43f); // both look at whom it judges
        pen.Laugh(Half, half: 0.56f, height: -0.1f, deep: 0.56f);
        DrawCard(pen.At(0, 2.75f, 0.35f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawCard(Pen pen)
    {
        pen.In(Rim).Box(default, new(3.1f, 2.3f, 0.2f), 0.1f);
        pen.In(Card).Box(new(0, 0, 0.08f), new(2.75f, 1.95f, 0.2f), 0.05f);
        pen.At(new(0, 0, 0.2f), turn: new(0, 180, 0)).In(Ink).Write("10", height: 1.35f, stroke: 0.34f);
    }
}

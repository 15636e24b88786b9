using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A small mouse of plush that holds its cheeks, and looks at somebody on its left. It leans back, for one looks down on it.</summary>
sealed class WiseMouseModel : Model
{
    /// <summary>With the paws on it.</summary>
    public const string Head = "head";

    const float Lean = 46, Large = 0.68f;

    static readonly Paint Fur = new(0xF4E0D0, 0.02f, glow: 0.24f), Mouth = new(0x7A1638, 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var mouse = pen.At(default, turn: new(0, 170, 0), scale: Large);
        mouse.MouseLegs(Fur);
        var body = mouse.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0));
        body.In(Fur).Egg(new(0, 1.1f, 0), new(1.7f, 1.8f, 1.4f), segments: 24);
        DrawHead(body.Piece(Head, at: new(0, 3.6f, 0.35f), turn: new(0, -20, 4)).At(default, scale: Large));
    }

    static void DrawHead(Pen pen)
    {
        var muzzle = pen.MouseHead(Fur);
        muzzle.In(Mouth).Egg(PlushMice.Muzzle.Front(0, -0.22f), new(0.42f, 0.46f, 0.2f), segments: 20);
        foreach (var x in new[] { -0.92f, 0.92f })
            pen.Along(new(x, 0.66f, 0.85f), new(-0.55f, -0.04f, 1)).Eye(0.95f, pupil: 56);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(1.1f, -2, 0), 0.5f), (new(2.2f, -1.9f, 0.9f), 0.5f), (new(1.75f, -1, 1.35f), 0.44f));
            side.In(PlushMice.Pink).Egg(new(1.65f, -0.75f, 1.4f), new(0.56f, 0.62f, 0.46f), segments: 18);
        });
    }
}

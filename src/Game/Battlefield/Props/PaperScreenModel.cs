namespace Game.Battlefield.Props;

/// <summary>A screen of folded paper with a moon and a star on it.</summary>
sealed class PaperScreenModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 3, Height = 1.9f;

    const int Folds = 6;

    static readonly Paint Paper = new(0xF7E6BE, 0.02f, glow: 0.6f), Back = new(0xEFD49C, 0.02f, glow: 0.5f), Ink = new(0xD8453A, 0.05f, glow: 0.25f);

    /// <summary>Light shines through it: no fold lies in the shade of another.</summary>
    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const float Fold = Width / Folds;
        for (var i = 0; i < Folds; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            var leaf = pen.At(new((i + 0.5f) * Fold - Width / 2, Height / 2, 0), turn: new(0, side * 32, 0));
            leaf.In(side > 0 ? Paper : Back).Box(0, 0, 0, Fold * 1.08f, Height, 0.05f, 0.01f);
            leaf.In(Ink).Box(0, Height / 2 - 0.04f, 0, Fold * 1.14f, 0.09f, 0.09f, 0.01f);
        }
        foreach (var side in new[] { -1, 1 })
            pen.In(Ink).Along(new(0, Height * 0.55f, side * 0.16f), new(0, 0, side)).Lathe(24, (0.42f, 0), (0.42f, 0.03f), (0, 0.03f));
    }
}

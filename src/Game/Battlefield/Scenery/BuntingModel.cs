namespace Game.Battlefield.Scenery;

/// <summary>Little flags on a string between two striped poles, and a word sewn onto those in the middle.</summary>
/// <param name="width">From pole to pole, in metres.</param>
/// <param name="height">Of the poles.</param>
/// <param name="word">In capitals.</param>
sealed class BuntingModel(float width, float height, string word) : Model
{
    const float Sag = 0.75f, FlagWidth = 0.34f, FlagHeight = 0.46f, Gap = 0.1f;

    const uint Cream = 0xFFF1D6;

    static readonly uint[] Cloth = [0xE5482F, Cream, 0x2E7FE0, 0xF6C945, 0x52A865];

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var pole = pen.At(side * width / 2, 0, 0);
            for (var i = 0; i < 10; i++)
                pole.In(i % 2 == 0 ? 0xFFF1D6u : 0xE5482Fu, 0.12f).Rod(new(0, i * height / 10, 0), new(0, (i + 1) * height / 10, 0), 0.075f);
            pole.In(0xE8B45A, 0.45f).Ball(new(0, height + 0.09f, 0), 0.15f);
        }
        const int Pieces = 24;
        pen.In(0x8A6A4A, 0).Tube(0.014f, [.. Enumerable.Range(0, Pieces + 1).Select(i => OnString((float)i / Pieces))]);
        var flags = (int)(width / (FlagWidth + Gap));
        for (var i = 0; i < flags; i++)
        {
            var place = (i + 0.5f) / flags;
            DrawFlag(pen, place, Cloth[i % Cloth.Length]);
            if (i - (flags - word.Length) / 2 is var letter && letter >= 0 && letter < word.Length)
                pen.In(new Paint(Cloth[i % Cloth.Length] == Cream ? 0x8A6A4Au : Cream, gloss: 0, sway: 0.03f))
                    .At(OnString(place) - new Vector3(0, 0.15f, 0.04f), turn: new(6, 0, 0)).Write($"{word[letter]}", height: 0.17f, stroke: 0.03f);
        }
    }

    Vector3 OnString(float part) => new((part - 0.5f) * width, height - Sag * (1 - MathF.Pow(2 * part - 1, 2)), 0);

    /// <summary>Only its tip flutters.</summary>
    void DrawFlag(Pen pen, float part, uint color)
    {
        var half = FlagWidth / 2 / width;
        var (left, right) = (OnString(part - half), OnString(part + half));
        var tip = (left + right) / 2 - new Vector3(0, FlagHeight, 0.05f);
        foreach (var side in new[] { -1, 1 })
        {
            var (held, free) = (pen.In(new Paint(color, gloss: 0)), pen.In(new Paint(color, gloss: 0, sway: 0.09f)));
            var normal = new Vector3(0, 0.3f, side).Normalised();
            var (a, b, c) = (held.Corner(left, normal), held.Corner(right, normal), free.Corner(tip, normal));
            if (side > 0)
                pen.Triangle(a, b, c);
            else
                pen.Triangle(a, c, b);
        }
    }
}

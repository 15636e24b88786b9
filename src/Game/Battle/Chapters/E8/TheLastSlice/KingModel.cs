using Game.Battle.Levels;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A king of felt who sits on a tank, and leaves enough of it to be seen: a beard, a crown, and a coat with ermine. He leans back, for one looks down on him.
/// </summary>
/// <param name="number">Each has a cape and a beard of his own.</param>
sealed class KingModel(int number) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 3.5f;

    const float Lean = 34;

    static readonly Paint Skin = new(0xF8C79C, 0.1f, glow: 0.08f), Nose = new(0xEE8670, 0.3f, glow: 0.08f), Ermine = new(0xFFFBF0, 0.05f, glow: 0.15f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.5f);
    static readonly uint[] Capes = [0xFFBE2E, 0xF0762A, 0x18AE60, 0x14A6BE, 0xE8549A, 0x5B30B4], Beards = [0xFFFDF6, 0x5A3A2A, 0xE07A2C, 0xF2CC62, 0x3A3640, 0xB8BCC8];

    readonly Paint cape = new(Capes[number % Capes.Length], 0.05f, glow: 0.3f), beard = new(Beards[number % Beards.Length], 0.05f, glow: 0.08f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        const int Folds = 9;
        pen = pen.At(new(0, 0, -1.25f), turn: new(-Lean, 0, 0), scale: 0.94f);
        pen.In(cape).Lathe(54, static (angle, height) => 1 + 0.06f * Math.Max(0, 1 - height) * MathF.Sin(Folds * angle), (1.25f, -0.6f), (1.22f, -0.2f),
            (1.12f, 0.5f), (1, 1.1f), (0.7f, 1.5f), (0, 1.6f));
        DrawErmine(pen.At(0, -0.52f, 0), 1.24f, 0.19f, spots: 14);
        DrawErmine(pen.At(0, 1.2f, 0), 0.9f, 0.3f, spots: 11);
        pen.In(Ermine).Bolster(12, (new(0, 1, 1.05f), 0.22f), (new(0, 0.3f, 1.16f), 0.22f), (new(0, -0.5f, 1.26f), 0.22f));
        pen.OnBothSides(side =>
        {
            side.In(cape).Bolster(16, (new(0.85f, 1.05f, 0.1f), 0.42f), (new(1.5f, 0.35f, 0.4f), 0.4f), (new(1.08f, 0, 0.95f), 0.34f));
            side.In(Ermine).Ball(new(0.96f, -0.06f, 1.08f), 0.36f, segments: 14);
            side.In(Skin).Ball(new(0.74f, -0.1f, 1.3f), 0.3f, segments: 14); // his hands are on his hips
        });
        DrawHead(pen.At(new(0, 1.5f, 0), turn: new(-4, 0, 0), scale: 1.08f));
    }

    /// <summary>A border of it, with black tails.</summary>
    static void DrawErmine(Pen pen, float radius, float thickness, int spots)
    {
        pen.In(Ermine).Hoop(default, Vector3.UnitY, radius, thickness, segments: 36);
        for (var i = 0; i < spots; i++)
            pen.At(default, turn: new(0, 360f / spots * (i + 0.5f), 0)).In(Dark).Blob(new(0, 0.5f * thickness, radius + 0.75f * thickness), new(0.07f, 0.1f, 0.07f), 1, dents: 0);
    }

    void DrawHead(Pen pen)
    {
        pen.In(Skin).Ball(new(0, 0.75f, 0), 0.92f, segments: 24);
        pen.In(beard).Blob(new(0, 0.1f, 0.72f), new(0.86f, 0.62f, 0.42f), 3, dents: 0.06f);
        pen.In(beard).Blob(new(0, -0.35f, 0.86f), new(0.5f, 0.6f, 0.34f), 3, dents: 0.06f);
        pen.In(Nose).Ball(new(0, 0.66f, 1.02f), 0.28f, segments: 16);
        pen.OnBothSides(side =>
        {
            side.In(White).Ball(new(0.36f, 0.95f, 0.72f), 0.28f, segments: 16);
            side.In(Dark).Ball(new(0.32f, 0.95f, 0.9f), 0.155f, segments: 12);
            side.At(new(0.4f, 1.22f, 0.9f), turn: new(0, 0, 16)).In(beard).Blob(default, new(0.32f, 0.1f, 0.14f), 2, dents: 0); // he is never pleased
            side.At(new(0.4f, 0.42f, 1), turn: new(0, 0, -14)).In(beard).Blob(default, new(0.46f, 0.18f, 0.2f), 2, dents: 0);
        });
        CrownModel.DrawOn(pen.At(new(0, 1.28f, -0.08f), scale: 1.35f));
    }
}

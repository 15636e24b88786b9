using Game.Battle.Levels;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A king of felt who sits on a tank as if the whole tank were his throne: a beard, a cape with ermine, and a crown. He leans back, for one looks down on him.
/// </summary>
/// <param name="number">Each has a cape and a beard of his own.</param>
sealed class KingModel(int number) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 4.3f;

    const float Lean = 36;

    static readonly Paint Skin = new(0xF8C79C, 0.1f, glow: 0.08f), Nose = new(0xEE8670, 0.3f, glow: 0.08f), Ermine = new(0xFFFBF0, 0.05f, glow: 0.15f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.5f);
    static readonly uint[] Capes = [0x7B45C4, 0xF08A24, 0x1F9A78, 0x2C7FD6, 0xD8478A, 0xE0B02C], Beards = [0xFFFDF6, 0x5A3A2A, 0xE07A2C, 0xF2CC62, 0x3A3640, 0xB8BCC8];

    readonly Paint cape = new(Capes[number % Capes.Length], 0.05f, glow: 0.1f), beard = new(Beards[number % Beards.Length], 0.05f, glow: 0.08f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        const int Folds = 9, Spots = 11;
        pen = pen.At(default(Vector3), scale: 1.4f);
        pen.In(cape).Lathe(54, static (angle, height) => 1 + 0.07f * Math.Max(0, 1 - height) * MathF.Sin(Folds * angle), (1.3f, 0), (1.22f, 0.3f), (0.95f, 0.75f), (0, 0.9f));
        pen.In(Ermine).Hoop(new(0, 0.72f, 0), Vector3.UnitY, 0.88f, 0.27f, segments: 28);
        for (var i = 0; i < Spots; i++)
            pen.At(new(0, 0.72f, 0), turn: new(0, 360f / Spots * i, 0)).In(Dark).Blob(new(0, 0.2f, 1.04f), new(0.06f, 0.09f, 0.06f), 1, dents: 0);
        DrawHead(pen.At(new(0, 0.8f, 0), turn: new(-Lean, 0, 0)));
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

namespace Game.Battle.Chapters.E4;

/// <summary>He has come to the ball as he is, in his sheet, but with a paper hat. His arms are up, and he looks up to those who play here.</summary>
sealed class PartyGhostModel : Model
{
    static readonly Paint Sheet = new(0xFFFFFF, 0, glow: 0.4f), Pink = new(0xFF5C9E, 0.1f, glow: 0.2f), Yellow = new(0xFFD23C, 0.1f, glow: 0.25f), Blue = new(0x35C4E8, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 0, 12)).At(new(0, 0, 0.4f), turn: new(-36, 188, 0), scale: 1.08f); // he looks along z
        TorchGhostModel.DrawSheet(pen.In(Sheet));
        pen.OnBothSides(static side => side.In(Sheet).Bolster(16, (new(1.5f, 2.8f, 0.3f), 0.65f), (new(2.75f, 3, 0.6f), 0.58f), (new(3.35f, 4.4f, 0.7f), 0.52f)));
        DrawHat(pen.At(new(0.25f, 5.55f, 0.1f), turn: new(8, 0, -12)));
    }

    /// <summary>A cone with stripes, and a tuft of wool on it.</summary>
    static void DrawHat(Pen pen)
    {
        const int Stripes = 5;
        const float Radius = 1.35f, Height = 2.6f;
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Pink : Yellow).Lathe(32, (Radius * (1 - (float)i / Stripes), Height * i / Stripes), (Radius * (1 - (i + 1f) / Stripes), Height * (i + 1) / Stripes));
        pen.In(Blue).Hoop(default, Vector3.UnitY, Radius, 0.16f, segments: 32);
        pen.In(Blue).Ball(new(0, Height, 0), 0.45f, segments: 18);
    }
}

namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, ten metres high, with the shade of a lamp on his head. He leans back, and looks up to those who play here.</summary>
sealed class HidingElephantModel : Model
{
    static readonly Paint Plush = new(0xFFA69C, 0, glow: 0.4f), Pink = new(0xFF6478, 0, glow: 0.4f), White = new(0xFFFFFF, 0.4f, glow: 0.47f), Dark = new(0x20203A, 0.5f), Shade = new(0xFFC94A, 0, glow: 0.5f), Trim = new(0xF0604E, 0, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.7f, -0.5f), turn: new(-50, 172, 0), scale: 1.04f); // he looks along z
        pen.In(Plush).Blob(new(0, 1.9f, 0), new(2.2f, 2.3f, 1.9f), 4, dents: 0);
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(1.1f, 0.6f, 0.8f), 0.9f), (new(1.75f, 0.3f, 2.6f), 0.85f));
            side.In(Pink).Blob(new(1.85f, 0.3f, 3.35f), new(0.58f, 0.58f, 0.16f), 3, dents: 0);
            side.In(Plush).Bolster(16, (new(1.7f, 2.9f, 0.6f), 0.65f), (new(2.5f, 2.1f, 1.4f), 0.62f), (new(1.9f, 1.5f, 2.2f), 0.62f));
        });
        DrawHead(pen.At(0, 4.9f, 0.5f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Ball(default, 1.95f, segments: 32);
        pen.In(Plush).Bolster(18, (new(0, -0.3f, 1.7f), 0.72f), (new(0, -1.4f, 2.3f), 0.6f), (new(0.3f, -2.4f, 2.5f), 0.5f), (new(1.1f, -2.8f, 2.6f), 0.44f), (new(1.7f, -2.1f, 2.7f), 0.4f));
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(2.75f, 0.25f, -0.3f), turn: new(0, 12, 0));
            ear.In(Plush).Blob(default, new(1.6f, 1.85f, 0.3f), 3, dents: 0);
            ear.In(Pink).Blob(new(0.05f, -0.05f, 0.2f), new(1.15f, 1.4f, 0.2f), 3, dents: 0);
            side.In(White).Ball(new(0.82f, 0.45f, 1.36f), 0.68f, segments: 24);
            side.In(Dark).Tube(0.09f, new(1.15f, -0.75f, 1.42f), new(1, -1.02f, 1.38f), new(0.75f, -1.14f, 1.42f), new(0.4f, -1.1f, 1.56f));
            side.In(Pink).Blob(new(1.35f, -0.4f, 1.35f), new(0.36f, 0.26f, 0.2f), 2, dents: 0);
        });
        foreach (var x in new[] { -0.9f, 0.7f }) // to the player
        {
            pen.In(Dark).Ball(new(x, 0.5f, 1.76f), 0.4f, segments: 18);
            pen.In(White).Ball(new(x + 0.12f, 0.68f, 2.1f), 0.12f, segments: 8);
        }
        DrawShade(pen.At(new(0.25f, 1.45f, -0.5f), turn: new(-16, 0, -14)));
    }

    /// <summary>With a fringe of balls.</summary>
    static void DrawShade(Pen pen)
    {
        const float Radius = 1.95f;
        const int Balls = 18;
        pen.In(Shade).Lathe(40, static (angle, _) => 1 + 0.025f * MathF.Cos(20 * angle), (Radius, 0), (1.1f, 2.1f), (0, 2.1f));
        pen.In(Trim).Hoop(default, Vector3.UnitY, Radius, 0.12f, segments: 36);
        pen.In(Trim).Hoop(new(0, 2.1f, 0), Vector3.UnitY, 1.1f, 0.1f, segments: 24);
        for (var i = 0; i < Balls; i++)
            if (MathF.SinCos(MathF.Tau * i / Balls) is var way)
                pen.In(Trim).Ball(new(Radius * way.Cos, -0.28f, Radius * way.Sin), 0.17f, segments: 8);
    }
}

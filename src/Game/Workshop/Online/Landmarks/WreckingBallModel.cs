namespace Game.Workshop.Online.Landmarks;

/// <summary>Of iron, with a helmet, a warning that comes too late, and what is left of its chain.</summary>
sealed class WreckingBallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.25f;

    public const string Chain = "chain";

    static readonly Vector3 Tilt = new(-38, 0, 14); // one looks down on it

    /// <summary>By which its crown leans, and its face looks up.</summary>
    public static Quaternion Lean => Space.Turn(Tilt);

    static readonly Paint Iron = new(0x7080A8, 0.45f, glow: 0.12f), Band = new(0xFFCB2E, 0.35f, glow: 0.1f), Black = new(0x24262C, 0.35f), White = new(0xFFFFFF, 0.4f, glow: 0.3f), Steel = new(0xB9C4D2, 0.5f), Helmet = new(0xFF7A24, 0.4f, glow: 0.12f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default(Vector3), turn: Tilt);
        pen.In(Iron).Ball(default, Radius, segments: 72);
        DrawBand(pen);
        DrawGrin(pen);
        pen.OnBothSides(static side =>
        {
            const float Eye = 0.38f;
            var eye = side.Along(new(0.4f, 0.44f, 0.9f), new(-0.08f, -0.04f, 1));
            eye.In(White).Ball(default, Eye, segments: 36); // it is glad to be free
            eye.In(Black).Dome(default, 1.03f * Eye, latitude: 50, segments: 36);
            eye.In(White).Ball(new(-0.1f, Eye, 0.11f), 0.07f, segments: 24);
        });
        DrawHelmet(pen.At(new(0, 0.82f, -0.14f), turn: new(-14, 0, 0)));
        pen = pen.Piece(Chain).In(Steel);
        for (var link = 0; link < 3; link++)
            pen.Hoop(new(0.07f * link * link, 1.6f + 0.38f * link, -0.2f), link % 2 == 0 ? Vector3.UnitX : Vector3.UnitZ, 0.27f, 0.1f, segments: 18);
    }

    /// <summary>With all its teeth.</summary>
    static void DrawGrin(Pen pen)
    {
        pen.In(Black).Bolster(16, [.. Enumerable.Range(-5, 11).Select(static i => (OnIron(0.115f * i, 0.011f * i * i - 0.26f), 0.16f - 0.0045f * i * i))]);
        pen.In(White).Bolster(12, [.. Enumerable.Range(-4, 9).Select(static i => (1.08f * OnIron(0.105f * i, 0.011f * i * i - 0.2f), 0.085f - 0.003f * i * i))]);

        static Vector3 OnIron(float x, float y) => new(x, y, MathF.Sqrt(Radius * Radius - x * x - y * y));
    }

    /// <param name="pen">Where its brim is.</param>
    static void DrawHelmet(Pen pen)
    {
        pen.In(Helmet).Lathe(56, (1.16f, 0), (1.18f, 0.05f), (0.98f, 0.1f), (0.93f, 0.3f), (0.76f, 0.52f), (0.45f, 0.66f), (0, 0.7f));
        foreach (var x in new[] { -0.32f, 0, 0.32f })
            pen.In(Helmet).Tube(0.07f, [.. Enumerable.Range(-4, 9).Select(i => RidgeAt(x, 0.21f * i))]);
        pen.In(Iron).Disc(new(0, 0.66f, 0), Vector3.UnitY, 0.25f, 0.14f, segments: 20);

        static Vector3 RidgeAt(float x, float z) => new(x, 0.13f + 0.6f * MathF.Sqrt(1 - x * x - z * z), z);
    }

    /// <summary>Round its belly. Each slanting stripe has corners of its own, so that its edges are sharp from near, too.</summary>
    static void DrawBand(Pen pen)
    {
        const int Stripes = 16, Columns = 3, Rows = 4;
        const float Low = -0.7f, High = 0.22f, Slant = 0.9f; // metres: where it is, and how far it reaches to each side; and by how many stripes its upper edge is ahead of the lower one
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            var paint = pen.In(stripe % 2 == 0 ? Band : Black);
            var corners = new int[Columns + 1, Rows + 1];
            for (var i = 0; i <= Columns; i++)
                for (var j = 0; j <= Rows; j++)
                {
                    var share = (float)j / Rows;
                    var (height, way) = (Low + High * (2 * share - 1), MathF.SinCos(MathF.Tau * (stripe + (float)i / Columns + Slant * share) / Stripes));
                    var outward = new Vector3(way.Cos * MathF.Sqrt(Radius * Radius - height * height), height, way.Sin * MathF.Sqrt(Radius * Radius - height * height)) / Radius;
                    corners[i, j] = paint.Corner(outward * (Radius + 0.02f), outward);
                }
            for (var i = 0; i < Columns; i++)
                for (var j = 0; j < Rows; j++)
                    paint.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
        }
    }
}

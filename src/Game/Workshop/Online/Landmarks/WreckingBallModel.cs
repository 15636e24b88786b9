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

    static readonly Paint Iron = new(0x6C7688, 0.55f), Band = new(0xF6C433, 0.35f), Black = new(0x24262C, 0.35f), White = new(0xFFFFFF, 0.4f), Steel = new(0xA9B4C2, 0.5f), Helmet = new(0xFF7A2C, 0.45f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default(Vector3), turn: Tilt);
        pen.In(Iron).Ball(default, Radius, segments: 36);
        DrawBand(pen);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.34f, 0.62f, 0.92f), 0.3f, segments: 16); // it is glad to be free
            side.In(Black).Ball(new(0.34f, 0.64f, 1.12f), 0.17f, segments: 12);
        });
        DrawHelmet(pen.At(new(0, 0.86f, -0.08f), turn: new(-8, 0, 0)));
        pen = pen.Piece(Chain).In(Steel);
        for (var link = 0; link < 4; link++)
            pen.Hoop(new(0.1f * link * link, 1.5f + 0.34f * link, 0), link % 2 == 0 ? Vector3.UnitX : Vector3.UnitZ, 0.24f, 0.09f, segments: 18);
    }

    /// <param name="pen">Where its brim is.</param>
    static void DrawHelmet(Pen pen)
    {
        pen.In(Helmet).Lathe(40, (1.16f, 0), (1.18f, 0.05f), (0.98f, 0.1f), (0.93f, 0.3f), (0.76f, 0.52f), (0.45f, 0.66f), (0, 0.7f));
        foreach (var x in new[] { -0.32f, 0, 0.32f })
            pen.In(Helmet).Tube(0.07f, [.. Enumerable.Range(-4, 9).Select(i => RidgeAt(x, 0.21f * i))]);
        pen.In(Iron).Disc(new(0, 0.66f, 0), Vector3.UnitY, 0.25f, 0.14f, segments: 20);

        static Vector3 RidgeAt(float x, float z) => new(x, 0.13f + 0.6f * MathF.Sqrt(1 - x * x - z * z), z);
    }

    /// <summary>Round its belly. Each slanting stripe has corners of its own, so that its edges are sharp from near, too.</summary>
    static void DrawBand(Pen pen)
    {
        const int Stripes = 16, Columns = 3, Rows = 4;
        const float High = 0.34f, Slant = 0.9f; // metres to each side, and by how many stripes its upper edge is ahead of the lower one
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            var paint = pen.In(stripe % 2 == 0 ? Band : Black);
            var corners = new int[Columns + 1, Rows + 1];
            for (var i = 0; i <= Columns; i++)
                for (var j = 0; j <= Rows; j++)
                {
                    var share = (float)j / Rows;
                    var (height, way) = (High * (2 * share - 1), MathF.SinCos(MathF.Tau * (stripe + (float)i / Columns + Slant * share) / Stripes));
                    var outward = new Vector3(way.Cos * MathF.Sqrt(Radius * Radius - height * height), height, way.Sin * MathF.Sqrt(Radius * Radius - height * height)) / Radius;
                    corners[i, j] = paint.Corner(outward * (Radius + 0.02f), outward);
                }
            for (var i = 0; i < Columns; i++)
                for (var j = 0; j < Rows; j++)
                    paint.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
        }
    }
}

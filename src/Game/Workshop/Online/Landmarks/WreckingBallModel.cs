namespace Game.Workshop.Online.Landmarks;

/// <summary>Of iron, with a warning that comes too late, and what is left of its chain.</summary>
sealed class WreckingBallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.25f;

    public const string Chain = "chain";

    static readonly Vector3 Tilt = new(-38, 0, 14); // one looks down on it

    /// <summary>By which its crown leans, and its face looks up.</summary>
    public static Quaternion Lean => Space.Turn(Tilt);

    static readonly Paint Iron = new(0x6C7688, 0.55f), Band = new(0xF6C433, 0.35f), Black = new(0x24262C, 0.35f), White = new(0xFFFFFF, 0.4f), Steel = new(0xA9B4C2, 0.5f);

    protected override void Draw(Pen pen)
    {
        const int Stripes = 18;
        pen = pen.At(default(Vector3), turn: Tilt);
        pen.In(Iron).Ball(default, Radius, segments: 36);
        pen.Shaded(static (place, _) => Color.Hex((int)((MathF.Atan2(place.Z, place.X) / MathF.Tau + 0.5f) * Stripes + 2 * place.Y) % 2 == 0 ? 0xF6C433u : 0x24262Cu)).In(Band)
            .Lathe(72, (1.19f, -0.36f), (1.255f, -0.2f), (1.275f, 0), (1.255f, 0.2f), (1.19f, 0.36f));
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.34f, 0.62f, 0.92f), 0.3f, segments: 16); // it is glad to be free
            side.In(Black).Ball(new(0.34f, 0.64f, 1.12f), 0.17f, segments: 12);
        });
        pen.In(Iron).Disc(new(0, 1.15f, 0), Vector3.UnitY, 0.4f, 0.16f, segments: 20);
        pen = pen.Piece(Chain).In(Steel);
        for (var link = 0; link < 4; link++)
            pen.Hoop(new(0.1f * link * link, 1.5f + 0.34f * link, 0), link % 2 == 0 ? Vector3.UnitX : Vector3.UnitZ, 0.24f, 0.09f, segments: 18);
    }
}

using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E4;

/// <summary>As large as a tank, with a little lamp in its button that one finds in the dark.</summary>
sealed class FootSwitchModel : Model
{
    /// <summary>How far its button goes down, in metres.</summary>
    public const float Travel = 0.16f;

    static readonly Paint Body = new(0x3A3440, 0.25f), Button = new(0xF0E6D2, 0.35f), Neon = new(0xFF7A2A, 0, glow: 1), Cable = new(0x2C2A34, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Body).Lathe(40, (1.75f, 0), (1.72f, 0.1f), (1.5f, 0.16f), (1.3f, 0.16f));
        pen.In(Brass).Hoop(new(0, 0.15f, 0), Vector3.UnitY, 1.36f, 0.05f, segments: 40);
        pen.In(Cable).Tube(0.09f, [.. Enumerable.Range(0, 16).Select(static i => new Vector3(1.6f + i * 0.4f, 0.08f, 0.5f * MathF.Sin(i * 0.5f)))]);
        var button = pen.Piece("button");
        button.In(Button).Lathe(40, (1.26f, 0), (1.26f, 0.26f), (1.16f, 0.32f), (0, 0.34f));
        button.Piece("neon").In(Neon).At(0, 0.345f, 0).Lathe(30, (0.95f, 0), (0.95f, 0.012f), (0.78f, 0.012f), (0.78f, 0));
        button.In(Body).At(0, 0.34f, 0).Box(0, 0, 0, 0.1f, 0.02f, 0.62f, 0);
    }
}

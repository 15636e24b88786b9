using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>An old record player with a horn, as wide as a tank is long.</summary>
sealed class RecordPlayerModel : Model
{
    /// <summary>Metres: its box, and the disc on top.</summary>
    public const float Width = 2.9f, Height = 1.3f, Top = Height + 0.2f;

    static readonly Paint Wood = new(0x8A4B32, 0.25f), Edge = new(0xC98A54, 0.25f), Shellac = new(0x2A2430, 0.6f), Groove = new(0x4A4254, 0.6f), Label = new(0xF07FA8, 0.2f), Gold = new(0xE5AE3C, 0.6f), Inside = new(0xB8405C, 0.25f);

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, Height / 2, 0, Width - 0.2f, Height, Width - 0.2f, 0.1f);
        foreach (var height in new[] { 0.12f, Height - 0.08f })
            pen.In(Edge).Box(0, height, 0, Width, 0.2f, Width, 0.06f);
        var record = pen.Piece("record", at: new(0, Height + 0.04f, 0));
        record.In(Shellac).Disc(default, Vector3.UnitY, 1.25f, 0.08f, segments: 36);
        foreach (var groove in new[] { 0.62f, 0.85f, 1.06f })
            record.In(Groove).Lathe(30, (groove + 0.02f, 0.085f), (groove - 0.02f, 0.085f));
        record.In(Label).Disc(new(0, 0.07f, 0), Vector3.UnitY, 0.42f, 0.03f, segments: 20);
        record.In(Cream).Box(0.24f, 0.105f, 0, 0.2f, 0.02f, 0.1f, 0); // by it one sees it turn
        record.In(Cream).Box(0.95f, 0.085f, 0, 0.5f, 0.01f, 0.05f, 0);
        var horn = pen.Piece("horn", at: new(-1.2f, Height, -0.7f));
        horn.In(Gold).Taper(0.12f, 0.23f, 10, new(0, 0, 0), new(0, 0.7f, 0.1f), new(-0.3f, 1.1f, 0.1f), new(-0.9f, 1.2f, -0.2f));
        var mouth = horn.Along(new(-0.75f, 1.1f, -0.1f), new(-0.4f, 0.7f, -0.7f)).At(default, scale: 1.25f); // away from the record, and from what turns above it
        mouth.In(Gold).Lathe(24, static (angle, height) => 1 + 0.05f * height * MathF.Cos(8 * angle), (0.17f, 0), (0.24f, 0.5f), (0.42f, 0.9f), (0.95f, 1.25f), (1, 1.27f));
        mouth.In(Inside).Lathe(24, static (angle, height) => 1 + 0.05f * height * MathF.Cos(8 * angle), (0.97f, 1.28f), (0.4f, 0.95f), (0.2f, 0.5f), (0, 0.5f));
        pen.Piece("arm", at: new(1.2f, Height + 0.2f, 1.1f)).In(Gold).Tube(0.06f, default, new(-0.1f, 0.1f, -0.6f), new(-0.55f, 0, -1.05f));
    }
}

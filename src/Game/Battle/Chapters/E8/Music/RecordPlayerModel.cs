using Game.Battlefield.Belongings;
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>An old record player whose horn has a face and arms, and sings like at the opera. It looks up, for one looks down on it.</summary>
sealed class RecordPlayerModel : Model
{
    /// <summary>Metres: its box, and the disc on top.</summary>
    public const float Width = 5, Height = 1.9f, Top = Height + 0.2f;

    /// <summary>From the foot of its horn to its mouth, in metres.</summary>
    public static readonly Vector3 Mouth = new(0, 3.6f, -1.6f);

    static readonly Paint Wood = new(0x2C9C98, 0.25f), Edge = new(0xFFC23C, 0.4f), Shellac = new(0x2A2430, 0.6f), Groove = new(0x4A4254, 0.6f), Label = new(0xF07FA8, 0.2f), Gold = new(0xF4B42E, 0.5f, glow: 0.06f),
        Petal = new(0xFF6C9E, 0.25f, glow: 0.12f), Face = new(0xFFA2C0, 0.15f, glow: 0.14f), Throat = new(0x7A1636, 0.1f), White = new(0xFFFFFF, 0.1f, glow: 0.25f), Tongue = new(0xFF8C98, 0.2f, glow: 0.1f), Blush = new(0xFF6C8E, 0.1f, glow: 0.12f), Iris = new(0x3CB4E8, 0.4f, glow: 0.3f);

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, Height / 2, 0, Width - 0.3f, Height, Width - 0.3f, 0.15f);
        foreach (var height in new[] { 0.18f, Height - 0.12f })
            pen.In(Edge).Box(0, height, 0, Width, 0.3f, Width, 0.1f);
        var record = pen.Piece("record", at: new(0, Height + 0.04f, 0));
        record.In(Shellac).Disc(default, Vector3.UnitY, 2, 0.1f, segments: 44);
        foreach (var groove in new[] { 1, 1.35f, 1.7f })
            record.In(Groove).Lathe(40, (groove + 0.03f, 0.105f), (groove - 0.03f, 0.105f));
        record.In(Label).Disc(new(0, 0.08f, 0), Vector3.UnitY, 0.68f, 0.04f, segments: 28);
        record.In(Cream).Box(0.4f, 0.125f, 0, 0.3f, 0.02f, 0.16f, 0); // by it one sees it turn
        record.In(Cream).Box(1.5f, 0.105f, 0, 0.8f, 0.01f, 0.08f, 0);
        pen.Piece("arm", at: new(1.95f, Height + 0.25f, 1.8f)).In(Gold).Tube(0.1f, default, new(-0.15f, 0.15f, -0.95f), new(-0.85f, 0, -1.7f));
        var horn = pen.Piece("horn", at: new(0, Height * 0.7f, Width / 2));
        horn.In(Gold).Taper(0.35f, 0.7f, 18, default, new(0, 0.6f, 0.8f), new(0, 1.6f, 1.1f), new(0, 2.5f, 0.7f));
        var towardsCamera = new Vector3(0, 0.75f, -0.66f);
        horn.OnBothSides(side =>
        {
            side.In(Gold).Bolster(14, (new(0.5f, 1.4f, 0.9f), 0.3f), (new(3, 0.4f, 0.1f), 0.32f), (new(4.1f, 1.3f, -0.8f), 0.3f));
            side.In(Petal).Along(new(4, 1.2f, -0.73f), new(0.7f, 0.6f, -0.4f)).Lathe(18, (0.55f, -0.15f), (0.62f, 0), (0.55f, 0.2f));
            side.Along(new(4.45f, 1.8f, -1.1f), towardsCamera).At(default, turn: new(0, 160, 0)).Paw(0.95f, White, Blush);
        });
        DrawFace(horn.Along(new(0, 2.4f, 0.7f), towardsCamera).At(default, scale: 1.1f));
    }

    /// <param name="pen">In its throat. It sings along y, and its eyes are towards z.</param>
    static void DrawFace(Pen pen)
    {
        pen.In(Gold).Lathe(96, Wave, (0.5f, 0), (0.7f, 0.7f), (1.2f, 1.3f), (2.1f, 1.8f), (3.1f, 2), (3.15f, 2.08f));
        pen.In(Petal).Lathe(96, Wave, (3.15f, 2.08f), (2.2f, 1.85f));
        pen.In(Face).Lathe(56, (2.6f, 1.9f), (2.2f, 2.1f), (1.5f, 2.28f), (0.8f, 2.38f), (0, 2.4f));
        pen.In(Throat).Egg(new(0, 2.22f, -0.95f), new(1.02f, 0.26f, 1.08f));
        pen.In(Tongue).Egg(new(0, 2.32f, -1.45f), new(0.66f, 0.2f, 0.42f), segments: 20);
        pen.In(White).Egg(new(0, 2.42f, -0.17f), new(0.62f, 0.14f, 0.17f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.At(0.92f, 2.05f, 1).Eye(0.86f, Iris);
            side.In(Blush).Egg(new(1.75f, 2.18f, -0.35f), new(0.45f, 0.14f, 0.34f), segments: 20);
        });

        static float Wave(float angle, float height) => 1 + 0.07f * Math.Max(0, height - 0.8f) * MathF.Cos(8 * angle);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>Ten metres wide. He sits on the tiles in a shower cap, with his arms spread around him, and brushes his teeth with a laugh. One sees him from
/// above: his face looks up, and his arms lie flat.</summary>
sealed class OctopusModel : Model
{
    public const string Head = "head", Brush = "brush";

    /// <summary>From the middle of his head to its skin, along each axis, in metres.</summary>
    static readonly Vector3 Skull = new(3, 2.8f, 2.5f);

    static readonly Paint Skin = new(0xFF6A5E, 0.3f, glow: 0.1f), Sucker = new(0xFFD9C4, 0.2f, glow: 0.15f), Blush = new(0xFF3F72, 0.1f, glow: 0.1f), Tooth = new(0xFFFFFF, 0.4f, glow: 0.4f),
        Foam = new(0xF6FCFF, 0.2f, glow: 0.42f), Cap = new(0xFFD23A, 0.35f, glow: 0.12f), Frill = new(0xFFFFFF, 0.2f, glow: 0.3f),
        Handle = new(0xFFD23A, 0.4f, glow: 0.1f), Bristle = new(0x2C62E8, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side => DrawArm(side,
            (new(0.8f, 1.2f, 0), 0.95f), (new(1, 0.85f, -1.9f), 0.82f), (new(1.35f, 0.65f, -3), 0.68f), (new(2.1f, 0.55f, -3.5f), 0.54f),
            (new(2.75f, 0.55f, -3.2f), 0.44f), (new(2.8f, 0.6f, -2.6f), 0.36f)));
        DrawArm(pen.Mirrored(),
            (new(1.2f, 1.2f, 0.3f), 0.95f), (new(2.7f, 0.85f, -1.2f), 0.82f), (new(3.8f, 0.65f, -2), 0.68f), (new(4.7f, 0.55f, -2), 0.54f),
            (new(5.1f, 0.55f, -1.4f), 0.44f), (new(4.8f, 0.6f, -0.9f), 0.36f));
        DrawArm(pen, // over the pipe beside him
            (new(1.2f, 1.6f, 0.7f), 0.95f), (new(2.3f, 2.5f, 0.1f), 0.82f), (new(3, 2.5f, -1), 0.7f), (new(3.5f, 1.5f, -2.1f), 0.56f),
                (new(4.2f, 0.7f, -2.7f), 0.46f), (new(4.9f, 0.6f, -2.4f), 0.37f));
        DrawHead(pen.Piece(Head, at: new(-0.25f, 2.6f, 1.05f), turn: new(-70, 180, 0)));
    }

    /// <summary>With a row of suckers, which get smaller towards its tip.</summary>
    static void DrawArm(Pen pen, params (Vector3 Place, float Radius)[] spine)
    {
        pen.In(Skin).Bolster(24, spine);
        foreach (var at in new[] { 1.2f, 2, 2.9f, 3.9f })
        {
            var (from, to) = (spine[(int)at], spine[(int)at + 1]);
            var (place, radius, along) = (Vector3.Lerp(from.Place, to.Place, at % 1), float.Lerp(from.Radius, to.Radius, at % 1), (to.Place - from.Place).Normalised());
            var up = (Vector3.UnitY - along.Y * along + 0.5f * Vector3.Cross(along, Vector3.UnitY)).Normalised();
            pen.In(Sucker).Along(place + 0.94f * radius * up, up).Dome(default, 0.46f * radius, squash: 0.5f, segments: 18);
        }
    }

    /// <param name="pen">In its middle. It looks along z, and has x on the left of whoever looks at it.</param>
    static void DrawHead(Pen pen)
    {
        const float Half = 1.6f, Lip = -0.92f; // of his mouth: half as wide as it is, and how high
        pen.In(Skin).Egg(default, Skull, segments: 48);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(1.2f * side, 0.4f, 1.9f), new(0, -0.1f, 1)).Eye(0.98f, pupil: 50, segments: 44);
            pen.In(Blush).OnFront(Skull, 2.25f * side, -0.65f).Dome(default, 0.42f, squash: 0.25f, segments: 24);
        }
        pen.Laugh(Skull, Half, Lip, deep: 1.5f);
        foreach (var x in new[] { -0.96f, -0.32f, 0.32f, 0.96f })
            if (Skull.Front(x, Lip - 0.27f + 0.18f * x * x / Half) is var place)
                pen.In(Tooth).Box(place.X, place.Y, place.Z, 0.59f, 0.56f, 0.3f, 0.1f);
        foreach (var (x, y, radius) in new[] { (-1.5f, -1.75f, 0.45f), (-1, -2.2f, 0.6f), (-0.2f, -2.45f, 0.5f) })
            pen.In(Foam).Ball(Skull.Front(x, y) + new Vector3(0, 0, 0.1f), radius, segments: 26);
        DrawCap(pen.At(new(0, 1.3f, -0.15f), turn: new(-20, 0, 7)).At(Matrix4x4.CreateScale(1, 1, 0.86f)));
        DrawBrush(pen.Piece(Brush, at: new(0, -2.2f, 2.15f)).At(default, turn: new(0, 0, 11)));
    }

    /// <summary>For the shower, with large dots, and a frill around its rim. The pen is in the middle of that.</summary>
    static void DrawCap(Pen pen)
    {
        pen.In(Frill).Lathe(100, static (angle, height) => height < 0 ? 1 + 0.05f * MathF.Sin(13 * angle) : 1, (2.7f, -0.1f), (3.25f, -0.5f), (3.3f, -0.38f), (2.85f, 0.1f));
        pen.In(Cap).Lathe(48, (2.85f, 0), (3.12f, 0.35f), (3.2f, 0.8f), (3.05f, 1.3f), (2.65f, 1.8f), (2, 2.2f), (1.05f, 2.45f), (0, 2.52f));
        var crown = new Vector3(3.2f, 1.75f, 3.2f);
        foreach (var (x, y) in new[] { (-1.9f, 0.1f), (0, 0.05f), (1.9f, 0.1f), (-0.95f, 0.95f), (0.95f, 0.95f) })
            pen.At(0, 0.75f, 0).In(Frill).OnFront(crown, x, y).Dome(default, 0.36f, squash: 0.2f, segments: 20);
    }

    /// <summary>Its handle leads away along x, and one of his arms is wound around it. Its bristles are on his teeth.</summary>
    static void DrawBrush(Pen pen)
    {
        pen.In(Handle).Bolster(16, (new(-0.65f, 0, 0), 0.3f), (new(1.5f, 0, 0), 0.3f), (new(2, 0, 0), 0.2f), (new(2.6f, 0, 0), 0.3f), (new(4.5f, 0, 0), 0.36f));
        for (var tuft = 0; tuft < 5; tuft++)
            pen.In(Bristle).Box(0.44f * tuft - 0.5f, 0.48f, 0, 0.38f, 0.7f, 0.55f, 0.08f);
        pen.In(Skin).Bolster(20, (new(2, 0.4f, -2.4f), 0.75f), (new(3.3f, -0.4f, -1.5f), 0.64f), (new(3.9f, -0.1f, -0.6f), 0.52f),
            (new(3.8f, 0.68f, -0.1f), 0.43f), (new(3.5f, 0.5f, 0.5f), 0.38f), (new(3.4f, -0.1f, 0.62f), 0.33f));
    }
}

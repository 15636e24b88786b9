namespace Game.Devices.Belts;

/// <summary>Wooden slats between two rails. They lead to the right, and arrows on them say so even where nothing moves: in pictures, and to who builds a map.</summary>
public class BeltModel : Model
{
    /// <summary>Metres: of a belt, and from slat to slat.</summary>
    public const float Size = 3, Pitch = 0.75f;

    protected const float Width = 2.5f, Thickness = 0.05f;

    protected static readonly Paint Rail = new(0x3C7FC4, 0.35f), Bolt = new(0xF4C542, 0.5f), Under = new(0xC4935A, 0.1f);

    /// <summary>Of its slats.</summary>
    public Paint Wood { get; init; } = new(0xD9A566, 0.12f);

    protected override Baking Baking => Baking.Scenery;

    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.In(Under).Box(0, 0.01f, 0, Size, 0.03f, Width, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Rail).Box(0, 0.06f, side * (Width / 2 + 0.09f), Size, 0.15f, 0.16f, 0.03f);
            foreach (var x in new[] { -1, 1 })
                pen.In(Bolt).Disc(new(x * 0.9f, 0.13f, side * (Width / 2 + 0.09f)), Vector3.UnitY, 0.055f, 0.02f, segments: 10);
        }
        var slats = pen.Piece("slats", at: new(0, 0.04f, 0), baking: Baking.None);
        for (var i = 0; i < Size / Pitch; i++)
            DrawSlat(slats.At((i + 0.5f) * Pitch - Size / 2, 0, 0), Pitch - 0.06f);
    }

    void DrawSlat(Pen pen, float length)
    {
        pen.In(Wood).Box(0, Thickness / 2, 0, length, Thickness, Width - 0.06f, pen.Detail < 2 ? 0.012f : 0);
        DrawArrow(pen.In(Rail));
    }

    protected static void DrawArrow(Pen pen)
    {
        const float Tip = 0.3f, Back = -0.12f, Line = 0.18f, HalfWidth = 0.6f;
        int At(float x, float z) => pen.Corner(new(x, Thickness + 0.01f, z), Vector3.UnitY);
        pen.Quad(At(Tip, 0), At(Back, HalfWidth), At(Back - Line, HalfWidth), At(Tip - Line, 0));
        pen.Quad(At(Tip, 0), At(Tip - Line, 0), At(Back - Line, -HalfWidth), At(Back, -HalfWidth));
    }
}

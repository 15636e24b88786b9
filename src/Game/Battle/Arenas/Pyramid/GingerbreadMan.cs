using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>A man of gingerbread, six metres from hand to hand, who bathes in cocoa. He leans on the rim of his mug, and looks ahead; what one does not see of him is not there.</summary>
static class GingerbreadMan
{
    /// <summary>Half of it, in metres.</summary>
    const float Thick = 0.38f;

    static readonly Paint Dough = new(0xDE9440, 0.05f), Icing = new(0xFFFBF0, 0.1f), Gum = new(0x2FA77A, 0.4f), Dark = new(0x3A2018, 0.5f), Blush = new(0xF0705A, 0);

    /// <param name="pen">In the middle of the mug, as high as the cocoa.</param>
    public static void Draw(Pen pen)
    {
        var chest = pen.At(new(0, 0.65f, -0.3f), turn: new(-42, 180, 0)); // y goes towards whoever looks at him, and his head is ahead
        chest.In(Dough).Lathe(32, Side(1.2f));
        foreach (var z in new[] { 0.35f, -0.5f })
            chest.In(Gum).Dome(new(0, Thick, z), 0.24f, segments: 14);
        chest.OnBothSides(static side =>
        {
            side.At(Matrix4x4.CreateScale(1, 0.75f, 1)).In(Dough).Bolster(14, (new(0.7f, 0, 0.45f), 0.5f), (new(1.9f, 0, 0.65f), 0.46f), (new(2.6f, 0, 0.35f), 0.54f));
            side.At(2.25f, 0.4f, 0.55f).In(Icing).Sheet(0.16f, 0.66f);
        });
        var head = chest.At(0, 0.08f, 2.05f);
        head.In(Dough).Lathe(40, Side(1.55f));
        DrawFace(head.At(0, Thick + 0.02f, 0));
    }

    static (float Radius, float Height)[] Side(float radius) => [(radius - 0.2f, -Thick), (radius, -0.15f), (radius, 0.15f), (radius - 0.15f, Thick), (0, Thick)];

    static void DrawFace(Pen pen)
    {
        pen.In(Icing).Arc(1.25f, 0, 360, 0.13f);
        pen.In(Icing).Arc(0.58f, 200, 340, 0.15f);
        pen.OnBothSides(static side =>
        {
            side.At(0.48f, 0, 0.3f).In(Icing).Round(0.36f);
            side.In(Dark).Dome(new(0.45f, 0, 0.28f), 0.23f, segments: 14);
            side.At(0.85f, 0, -0.25f).In(Blush).Round(0.2f);
        });
    }
}

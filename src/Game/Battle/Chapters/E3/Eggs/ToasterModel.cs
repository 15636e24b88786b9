/*
 * Draws the body straight into the model, but each slice of toast, the wires and the lever as
 * named pieces with their own origins. Heights and widths of the body follow Size, while slots,
 * wires and toast have fixed measures that must be kept in step with it by hand.
 */
namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>A toaster with two slots, and what is in them. The nearer the toast is to being done, the more it glows.</summary>
sealed class ToasterModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(4, 2.2f, 2.6f);

    static readonly Paint Enamel = new(0x8FCFC4, 0.35f), Chrome = new(0xB8C2CC, 0.65f), Slot = new(0x2A2A30, 0.1f), Wire = new(0xFF7A2A, 0.1f, glow: 0.9f), Knob = new(0x33384A, 0.3f),
        Crust = new(0xB4703A, 0.05f), Crumb = new(0xF0CE94, 0.03f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f };

    protected override void Draw(Pen pen)
    {
        pen.In(Chrome).Box(0, 0.12f, 0, Size.X + 0.12f, 0.24f, Size.Z + 0.12f, 0.08f);
        pen.In(Enamel).Box(0, Size.Y / 2 + 0.1f, 0, Size.X, Size.Y - 0.2f, Size.Z, 0.35f, topWidth: 0.94f, topDepth: 0.9f);
        // Its top is at Size.Y + 0.03, and that of the slots at Size.Y + 0.05, so the slots show
        // above the chrome.
        pen.In(Chrome).Box(0, Size.Y - 0.02f, 0, Size.X * 0.84f, 0.1f, Size.Z * 0.74f, 0.04f);
        for (var i = 0; i < 2; i++)
        {
            // Gives -0.475 and 0.475, one slot on either side of the middle.
            var z = (i - 0.5f) * 0.95f;
            pen.In(Slot).Box(0, Size.Y + 0.01f, z, 2.9f, 0.08f, 0.52f, 0.02f);
            // The outline reaches 1 up and down, so the toast spans heights 0.05 to 2.05, below
            // the top at 2.2.
            DrawToast(pen.Piece($"toast {i}", at: new(0, 1.05f, z)));
        }
        var wires = pen.Piece("wires");
        // Two wires to a slot, each centred 0.045 outside its long edges.
        foreach (var z in (ReadOnlySpan<float>)[-0.78f, -0.18f, 0.18f, 0.78f])
            wires.In(Wire).Box(0, Size.Y + 0.05f, z, 2.8f, 0.05f, 0.07f, 0.01f);
        var lever = pen.Piece("lever", at: new(Size.X / 2, 0.7f, 0));
        lever.In(Knob).Box(0.22f, 0, 0, 0.5f, 0.22f, 0.6f, 0.08f);
    }

    static void DrawToast(Pen pen)
    {
        Vector2[] slice = [new(-1.15f, -1), new(1.15f, -1), new(1.2f, 0.55f), new(0.85f, 1), new(-0.85f, 1), new(-1.2f, 0.55f)];
        pen.In(Crust).Convex(0.06f, slice.SelectMany(static point => new Vector3[] { new(point, -0.17f), new(point, 0.17f) }));
        // Smaller in outline but 0.03 thicker on each face, so the crumb stands out of the crust
        // and leaves a rim of it around.
        pen.In(Crumb).Convex(0.04f, slice.SelectMany(static point => new Vector3[] { new(point * 0.86f, -0.2f), new(point * 0.86f, 0.2f) }));
    }
}

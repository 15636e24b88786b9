namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Wooden steps to show things on. The lowest is in front.</summary>
sealed class StepsModel(int rows, int columns) : Model
{
    const float PlaceWidth = 3.7f, Depth = 3.3f, Height = 2.1f;

    static readonly Paint Wood = new(0xB67E4B, 0.05f), Rim = new(0xF6EBD4, 0.1f);

    public int Rows => rows;
    public float Width => columns * PlaceWidth;

    protected override Baking Baking => Baking.Scenery;

    /// <summary>The middle of a place on a step.</summary>
    public Vector3 Place(int row, int column) => new((column - (columns - 1) / 2f) * PlaceWidth, row * Height, row * Depth);

    /// <summary>Says on the front of a step what stands in the place to which it is added.</summary>
    public static SceneObject Sign(string name) => new("name", at: new(0, -0.42f, -Depth / 2 - 0.06f), scale: new(0.02f))
    {
        new UiObject("canvas") { new Canvas { IsInScene = true }, new("text") { new Label(name, TextStyles.Caption) } },
    };

    protected override void Draw(Pen pen)
    {
        for (var row = 0; row < rows; row++)
        {
            var step = pen.At(0, row * Height, (row - 0.5f) * Depth);
            var length = (rows - row) * Depth; // the higher ones stand on the lower
            step.In(Wood).Box(0, -Height / 2 - 0.02f, length / 2, Width, Height, length, 0.04f);
            step.In(Rim).Box(0, -0.03f, -0.02f, Width + 0.04f, 0.09f, 0.08f, 0.02f);
            DrawBoards(step.Shaded(Grain).In(0xC98F58, 0.02f));
        }
    }

    /// <summary>Four boards, in squares small enough to hold the shade of what is around them.</summary>
    void DrawBoards(Pen pen)
    {
        const int Along = 12;
        var across = columns * 12;
        for (var z = 0; z < Along; z++)
            for (var x = 0; x < across; x++)
            {
                int Corner(int i, int j) => pen.Corner(new(((float)(x + i) / across - 0.5f) * Width, 0, (float)(z + j) / Along * Depth), Vector3.UnitY);
                pen.Quad(Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1));
            }
    }

    static Color Grain(Vector3 at, Color wood) => wood * (0.9f + 0.16f * Noise.Rough(new(at.X * 0.35f, 3, at.Z * 7)));
}

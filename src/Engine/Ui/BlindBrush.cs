/*
 * Checks icons and texts while graphics paint as usual. Go keeps the path of the object whose turn
 * it is, and Icon and Text put that path before what they log, so Go has to come first or the
 * message names another object.
 */
namespace Engine.Ui;

/// <summary>Draws nothing, but lets graphics go through all their motions, and notices icons that do not exist and texts that do not fit.</summary>
sealed class BlindBrush : Brush
{
    string place = "";

    /// <summary>
    /// Not 0, which would tell graphics that things have no fixed size on the screen.
    /// </summary>
    public override float PixelsPerUnit => 1;

    public override void Icon(string name, Area area, Color color, Portion portion)
    {
        if (!File.Exists(Path.Combine(Folders.Content, "icons", name + ".svg")))
            Log.Error($"{place}: there is no icon \"{name}\".");
    }

    public override void Text(TextLayout text, TextStyle style, Vector2 centre)
    {
        // Null logs nothing; any other value ends the sentence of the message.
        if (text.Misfit is { } fault)
            Log.Error($"{place}: the text \"{text.Text}\" {fault}.");
    }

    public override void Box(Area area, BoxLook look, float radius, Portion portion) { }
    public override void Picture(Picture picture, Area area, Portion portion) { }
    public override void Line(Vector2 from, Vector2 to, float width, Color color) { }
    public override void Quad(Vector2 first, Vector2 second, Vector2 third, Vector2 fourth, Color color, Color? far = null) { }
    public override void Lift(float height) { }
    public override void Stain(Color? color) { }
    internal override void Go(UiObject rect) => place = rect.Path;
    internal override void Dip(Color color, float greyness, Finish? finish) { }
    internal override void BeginMask(UiObject rect) { }
    internal override void EndMask() { }
}

namespace Engine.Ui;

/// <summary>What graphics draw with. Places are those of the graphic's own rectangle, as in <see cref="UiObject.Area"/>.
/// What is drawn first lies below.</summary>
public abstract class Brush
{
    /// <summary>Pixels of a unit where the brush is; 0 where things have no fixed size on the screen.</summary>
    public abstract float PixelsPerUnit { get; }

    /// <summary>A box with all that its look asks for: shadow, face, border and glow.</summary>
    public abstract void Box(Area area, BoxLook look, float radius, Portion portion);

    /// <summary>An icon of the family, as large as fits into the area.</summary>
    public abstract void Icon(string name, Area area, Color color, Portion portion);

    /// <summary>What a camera has drawn, stretched over the area.</summary>
    public abstract void Picture(Picture picture, Area area, Portion portion);

    /// <summary>A text as it has been laid out.</summary>
    /// <param name="centre">Where the middle of its rectangle goes.</param>
    public abstract void Text(TextLayout text, TextStyle style, Vector2 centre);

    /// <summary>A straight line with round ends.</summary>
    public abstract void Line(Vector2 from, Vector2 to, float width, Color color);

    /// <summary>Any shape of four corners, in their order around it.</summary>
    /// <param name="color">Of the first and the second corner.</param>
    /// <param name="far">Of the third and the fourth corner, if not the same.</param>
    public abstract void Quad(Vector2 first, Vector2 second, Vector2 third, Vector2 fourth, Color color, Color? far = null);

    public void Box(Area area, BoxLook look, float radius) => Box(area, look, radius, Portion.All);

    public void Icon(string name, Area area) => Icon(name, area, Color.White, Portion.All);

    /// <summary>Moves the brush towards the player, off the plane of its object.</summary>
    /// <param name="height">Units.</param>
    public abstract void Lift(float height);

    /// <summary>Draws everything in one colour, with the alpha that it has; null ends that.</summary>
    public abstract void Stain(Color? color);

    /// <summary>Brings the brush to an object: places are in its rectangle from now on.</summary>
    internal abstract void Go(UiObject rect);

    /// <summary>Sets what changes all that is drawn next.</summary>
    /// <param name="color">Multiplies all colours.</param>
    /// <param name="greyness">0 leaves the colours, 1 takes them all away.</param>
    internal abstract void Dip(Color color, float greyness, Finish? finish);

    /// <summary>From now on, nothing is drawn outside of this object's rectangle.</summary>
    internal abstract void BeginMask(UiObject rect);

    /// <summary>Ends the mask that began last.</summary>
    internal abstract void EndMask();
}

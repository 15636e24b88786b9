namespace Engine.Ui;

/// <summary>An icon of the family, as large as its rectangle allows, and sharp at any size.</summary>
public class Icon : Image
{
    public Icon() { }

    public Icon(string name) => Name = name;

    public string Name { get; set; } = "";

    protected internal override void Paint(Brush brush)
    {
        if (Name.Length > 0)
            brush.Icon(Name, Rect.Area, Color.White, Portion);
    }
}

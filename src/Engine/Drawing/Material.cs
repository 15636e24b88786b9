namespace Engine.Drawing;

/// <summary>How a surface takes the light. Models share one, unless they ask for a copy of their own.</summary>
public sealed class Material(string name)
{
    public string Name => name;
    public Color Color { get; set; } = Color.White;
}

namespace Engine.Drawing;

/// <summary>Shows a shape where its object is.</summary>
public sealed class ModelView : Visual<ModelView>
{
    public required Shape Shape { get; set; }

    /// <summary>What the team-coloured parts of the shape are painted in.</summary>
    public Color TeamColor { get; set; } = Color.White;
}

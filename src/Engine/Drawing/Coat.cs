namespace Engine.Drawing;

/// <summary>A second paint in a pattern, over what else wears the team's colour alone.</summary>
/// <param name="Size">Metres from one stripe, square or blotch to the next.</param>
/// <param name="Gloss">How much it shines: 0.15 is a toy, 0.5 metal.</param>
public sealed record Coat(Color Color, Pattern Pattern = Pattern.Plain, float Size = 0.3f, float Gloss = 0.15f)
{
    /// <summary>Whether it covers the whole surface, whatever colours that has.</summary>
    public bool CoversAll { get; init; }
}

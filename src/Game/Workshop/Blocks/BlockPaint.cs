namespace Game.Workshop.Blocks;

/// <summary>What a tile is painted in when it is stamped.</summary>
/// <param name="Trim">The second colour, for what its drawing gives a share of the team's.</param>
public readonly record struct BlockPaint(Color Color, float Gloss, Color Trim, float TrimGloss)
{
    public BlockPaint(Color color, float gloss = 0.08f) : this(color, gloss, color, gloss) { }

    public static BlockPaint operator *(BlockPaint paint, float light) => paint with { Color = paint.Color * light, Trim = paint.Trim * light };
}

namespace Engine.Effects;

/// <summary>A line through points of the world, as broad from every side: a laser, a rope, or where a shell would fly.</summary>
public sealed class Line : Visual<Line>
{
    /// <summary>In the world, in metres. Change them at any time.</summary>
    public List<Vector3> Points { get; } = [];

    public Color Color { get; set; } = Color.White;

    /// <summary>Metres.</summary>
    public float Width { get; set; } = 0.1f;

    /// <summary>From 0, a painted line, to 1, pure light with a white middle.</summary>
    public float Shine { get; set; }

    internal void Draw(EffectBatch batch)
    {
        for (var i = 1; i < Points.Count; i++)
            batch.Band(Points[i - 1], Points[i], Width / 2, Color, new(Full, Full), Shine, Shine);
    }

    /// <summary>Neither the faint end of a band nor its tip.</summary>
    const float Full = 0.7f;
}

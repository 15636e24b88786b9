namespace Engine.Ui;

/// <summary>How a box looks: a face with a gradient, and what gives it depth. Lengths are in units.</summary>
public sealed record BoxLook
{
    /// <summary>The face, at its upper edge.</summary>
    public Color Top { get; init; } = Color.Clear;

    /// <summary>The face at its lower edge, if not the same.</summary>
    public Color? Bottom { get; init; }

    public float BorderWidth { get; init; }
    public Color Border { get; init; } = Color.Clear;
    public Color? BorderBottom { get; init; }

    /// <summary>How far the shadow reaches; larger is softer. With a bright colour it is a halo.</summary>
    public float Shadow { get; init; }
    public Color ShadowColor { get; init; } = Color.Hex(0x060A1C, 0.56f);

    /// <summary>How far the shadow lies below.</summary>
    public float ShadowDrop { get; init; } = 4;

    /// <summary>How far the light along the edge reaches inwards.</summary>
    public float Glow { get; init; }
    public Color GlowColor { get; init; } = new(1, 1, 1, 0.22f);
}

namespace Engine.Drawing;

/// <summary>How a surface is coloured over what its corners say. Views share one, unless they ask for a copy of their own.</summary>
/// <param name="name">Tells game code which surfaces belong together. Copies keep it.</param>
public sealed class Material(string name)
{
    public string Name => name;

    /// <summary>What views wear that were given nothing else.</summary>
    [field: ThreadStatic] public static Material Plain => field ??= new("Plain");

    /// <summary>Multiplies the colour of the surface. What has an alpha below 1 is seen through.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Light that is added to the surface, such as a warning or an ember.</summary>
    public Color Glow { get; set; } = Color.Black;

    /// <summary>From 0, all there, to 1, all gone: the surface is eaten away in patches with glowing edges.</summary>
    public float Dissolved { get; set; }

    /// <summary>Metres from one rib to the next along the shape's forward, as on a conveyor belt; 0 is smooth.</summary>
    public float RibSpacing { get; set; }

    /// <summary>How far the ribs have moved, in metres.</summary>
    public float RibOffset { get; set; }

    /// <summary>A pattern on what wears the team's colour, such as a tank's hull.</summary>
    public Coat? Coat { get; set; }

    /// <summary>From 0, clean, to 1, burnt all over: soot lies on it in patches that grow.</summary>
    public float Soot { get; set; }

    /// <summary>How much still glows in the cracks of what has burnt, from 0 to 1.</summary>
    public float Embers { get; set; }

    /// <summary>Whether it does more than to colour.</summary>
    internal bool IsSpecial => Glow != Color.Black || Dissolved > 0 || RibSpacing > 0 || Coat != null || Soot > 0 || Embers > 0;

    public Material Copy() => (Material)MemberwiseClone();
}

namespace Engine.Drawing;

/// <summary>A colour as a screen shows it (sRGB), each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    /// <summary>From <c>0xRRGGBB</c>, as designers write it.</summary>
    public static Color Hex(uint rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Color Fade(float alpha) => this with { A = A * alpha };

    public static Color Lerp(Color from, Color to, float part)
    {
        var mixed = Vector4.Lerp(from, to, Math.Clamp(part, 0, 1));
        return new(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    /// <summary>Red, green and blue as amounts of light, which can be added and multiplied.</summary>
    public Vector3 ToLight(float strength = 1) => new Vector3(MathF.Pow(R, 2.2f), MathF.Pow(G, 2.2f), MathF.Pow(B, 2.2f)) * strength;

    /// <summary>As if one were seen through the other.</summary>
    public Color Times(Color other) => new(R * other.R, G * other.G, B * other.B, A * other.A);

    /// <summary>Lighter or darker, just as opaque.</summary>
    public static Color operator *(Color color, float light) => new(color.R * light, color.G * light, color.B * light, color.A);

    public static implicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);
}

using System.Runtime.InteropServices;

namespace Engine.Desktop.Drawing;

/// <summary>What solid.vert knows about one object that is drawn. Colours are light.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Instance
{
    /// <summary>The columns of the way into the world: each gives one coordinate.</summary>
    public Vector4 ToWorldX, ToWorldY, ToWorldZ;

    /// <summary>Multiplies the surface's colour; the last part is the alpha.</summary>
    public Vector4 Tint;

    /// <summary>The team's colour; the last part is 1 for scenery.</summary>
    public Vector4 Team;

    /// <summary>Light that is added, and how much is dissolved.</summary>
    public Vector4 Glow;

    /// <summary>The space between ribs, and how far they have moved; then the pattern of the coat, and its size.</summary>
    public Vector4 Ribs;

    /// <summary>The coat's colour, and its gloss.</summary>
    public Vector4 Coat;

    /// <summary>Soot, embers, and 1 if the coat covers more than the team's colour.</summary>
    public Vector4 Burns;

    /// <summary>Only the place: the rest is zero.</summary>
    public static Instance At(in Matrix4x4 place) => new()
    {
        ToWorldX = new(place.M11, place.M21, place.M31, place.M41),
        ToWorldY = new(place.M12, place.M22, place.M32, place.M42),
        ToWorldZ = new(place.M13, place.M23, place.M33, place.M43),
    };

    public static Instance Of(ModelView view, in Matrix4x4 place, bool isScenery)
    {
        var (material, color) = (view.Material, view.Color);
        return At(place) with
        {
            Tint = new(Light(color) * Light(material.Color), color.A * material.Color.A),
            Team = new(Light(view.TeamColor), isScenery ? 1 : 0),
            Glow = new(Light(material.Glow), material.Dissolved),
            Ribs = new(material.RibSpacing, material.RibOffset, (float)(material.Coat?.Pattern ?? 0), material.Coat?.Size ?? 1),
            Burns = new(material.Soot, material.Embers, material.Coat is { CoversAll: true } ? 1 : 0, 0),
            Coat = material.Coat is { } coat ? new(Light(coat.Color), coat.Gloss) : default,
        };

        static Vector3 Light(Color color) => color == Color.White ? Vector3.One : color == Color.Black ? default : color.ToLight();
    }
}

namespace Engine.Modelling;

/// <summary>Chance that is the same every time: for patterns in what is drawn in code. All answers are from 0 to 1.</summary>
public static class Noise
{
    /// <summary>A value for a few whole numbers.</summary>
    public static float Pick(int a, int b = 0, int c = 0)
    {
        var hash = (uint)(a * 374761393 + b * 668265263 + c * 2147483647 + 12345);
        hash = (hash ^ hash >> 13) * 1274126177;
        hash = (hash ^ hash >> 16) * 2246822519;
        return ((hash ^ hash >> 15) & 0xffff) / 65535f;
    }

    /// <summary>Soft hills and hollows, one metre apart.</summary>
    public static float Smooth(Vector3 at)
    {
        var (x, y, z) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y), (int)MathF.Floor(at.Z));
        var part = at - new Vector3(x, y, z);
        part = part * part * (new Vector3(3) - 2 * part);
        float Along(int y, int z) => float.Lerp(Pick(x, y, z), Pick(x + 1, y, z), part.X);
        float Across(int z) => float.Lerp(Along(y, z), Along(y + 1, z), part.Y);
        return float.Lerp(Across(z), Across(z + 1), part.Z);
    }

    /// <summary>As <see cref="Smooth"/>, with finer and finer noise upon it.</summary>
    public static float Rough(Vector3 at) =>
        0.57f * Smooth(at) + 0.29f * Smooth(at * 2.03f + new Vector3(5.2f)) + 0.14f * Smooth(at * 4.1f + new Vector3(9.7f));
}

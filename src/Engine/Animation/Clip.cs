namespace Engine.Animation;

/// <summary>
/// A movement of parts, written once and played by many: <c>new Clip("raise").Turn("launcher", [(0, default), (0.6f, new(-70, 0, 0))])</c>.
/// Keys are seconds and values, and the values are changes from how the part stands in its model.
/// </summary>
public sealed class Clip(string name)
{
    readonly Dictionary<string, PartMotion> motions = [];

    public string Name => name;

    /// <summary>Seconds; the time of the last key.</summary>
    public float Length { get; private set; }

    /// <summary>Whether it begins again when it ends.</summary>
    public bool IsEndless { get; init; }

    internal Dictionary<string, PartMotion> Motions => motions;

    /// <summary>Moves a part along its own axes, in metres.</summary>
    /// <param name="ease">From key to key; see <see cref="Ease"/>. <see cref="Ease.Smooth"/>, unless given.</param>
    public Clip Move(string part, (float Time, Vector3 By)[] keys, Func<float, float>? ease = null)
    {
        Of(part).Place = Read(keys, ease, Vector3.Lerp);
        return this;
    }

    /// <summary>Turns a part by pitch, yaw and roll, in degrees. More than a full turn is one.</summary>
    public Clip Turn(string part, (float Time, Vector3 By)[] keys, Func<float, float>? ease = null)
    {
        Of(part).Turn = Read(keys, ease, Vector3.Lerp);
        return this;
    }

    public Clip Scale(string part, (float Time, Vector3 By)[] keys, Func<float, float>? ease = null)
    {
        Of(part).Scale = Read(keys, ease, Vector3.Lerp);
        return this;
    }

    /// <summary>Switches a part on and off, with all that hangs on it.</summary>
    public Clip Show(string part, params (float Time, bool On)[] keys)
    {
        Of(part).Shown = Read(keys, null, (from, _, _) => from);
        return this;
    }

    PartMotion Of(string part) => motions.TryGetValue(part, out var known) ? known : motions[part] = new();

    Keys<T> Read<T>((float, T)[] keys, Func<float, float>? ease, Func<T, T, float, T> mix)
    {
        var read = new Keys<T>(keys, ease ?? Ease.Smooth, mix);
        Length = MathF.Max(Length, read.End);
        return read;
    }
}

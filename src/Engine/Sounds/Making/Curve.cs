namespace Engine.Sounds.Making;

/// <summary>A value that changes while a sound goes on: a plain number, a glide or any function of the seconds passed.</summary>
public readonly struct Curve(Func<float, float> at)
{
    public float this[float time] => at(time);

    public static implicit operator Curve(float value) => new(_ => value);

    /// <summary>Falls (or rises) quickly at first, then settles: the pitch of every thump.</summary>
    public static Curve Fall(float from, float to, float time) => new(t => to * MathF.Pow(from / to, MathF.Exp(-t / time)));

    /// <summary>Goes straight to a value, and stays there.</summary>
    public static Curve Line(float from, float to, float time) => new(t => from + (to - from) * Math.Min(1, t / time));

    /// <summary>Sways around a value. In a loop, its rate has to be whole waves in the loop's length; so has that of <see cref="Puffs"/>.</summary>
    public static Curve Wave(float middle, float depth, float rate) => new(t => middle + depth * MathF.Sin(MathF.Tau * rate * t));

    /// <summary>The puffs of a motor: each swells quickly, or it would click, and dies away before the next.</summary>
    public static Curve Puffs(float rate, float sharpness) => new(t =>
    {
        var phase = t * rate % 1;
        return MathF.Exp(-sharpness * phase) * Math.Min(1, phase * 15);
    });

    public static Curve Of(Func<float, float> at) => new(at);
}

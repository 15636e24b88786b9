namespace Game.Garage.Boxes;

/// <summary>Ways that toys move, as keys of a <see cref="Clip"/>. Lay them one after the other; from key to key it goes straight.</summary>
static class BoxMoves
{
    /// <summary>Seconds from key to key.</summary>
    const float Step = 0.025f;

    /// <summary>Up, and down again.</summary>
    /// <param name="height">Metres.</param>
    public static IEnumerable<(float, Vector3)> Leap(float start, float seconds, float height) =>
        Follow(start, seconds, part => new(0, height * 4 * part * (1 - part), 0));

    /// <summary>Goes from one value to another as on a spring: too far, back, and so on.</summary>
    /// <param name="swings">In a second.</param>
    /// <param name="calm">How soon it rests; more is sooner.</param>
    public static IEnumerable<(float, Vector3)> Settle(float start, float seconds, Vector3 from, Vector3 to, float swings, float calm = 5) =>
        Follow(start, seconds, part => part < 1 ? to + (from - to) * MathF.Exp(-calm * part * seconds) * MathF.Cos(MathF.Tau * swings * part * seconds) : to);

    /// <summary>A knock: swings out from where it is, and comes to rest there.</summary>
    /// <param name="swings">In a second.</param>
    /// <param name="calm">How soon it rests; more is sooner.</param>
    public static IEnumerable<(float, Vector3)> Jolt(float start, float seconds, Vector3 by, float swings, float calm = 6) =>
        Follow(start, seconds, part => part < 1 ? by * (MathF.Exp(-calm * part * seconds) * MathF.Sin(MathF.Tau * swings * part * seconds)) : default);

    /// <summary>Trembles, more and more, until it suddenly stops.</summary>
    /// <param name="swings">In a second.</param>
    public static IEnumerable<(float, Vector3)> Tremble(float start, float seconds, Vector3 by, float swings) =>
        Follow(start, seconds, part => part < 1 ? by * (part * MathF.Sin(MathF.Tau * swings * part * seconds)) : default);

    public static IEnumerable<(float, Vector3)> Follow(float start, float seconds, Func<float, Vector3> at)
    {
        var steps = (int)MathF.Ceiling(seconds / Step);
        for (var i = 0; i <= steps; i++)
            yield return (start + seconds * i / steps, at((float)i / steps));
    }
}

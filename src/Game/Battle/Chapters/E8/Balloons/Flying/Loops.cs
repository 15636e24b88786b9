namespace Game.Battle.Chapters.E8.Flying;

/// <summary>The way of a balloon that somebody has let go of, and of all that hangs from it.</summary>
/// <param name="From">In metres, as the other.</param>
readonly record struct Loops(Vector3 From, Vector3 To)
{
    /// <summary>How many, and how wide and high, in metres.</summary>
    const float Count = 2.5f, Wide = 2.1f, High = 1.6f;

    /// <param name="flown">The share of the way, from 0 to 1.</param>
    public Vector3 PlaceAt(float flown)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * Count * flown);
        return Vector3.Lerp(From, To, Ease.Smooth(flown)) + new Vector3(sine * Wide, (1 + 0.5f * sine) * High, cosine * Wide) * MathF.Sin(MathF.PI * flown);
    }

    /// <summary>It flies head first.</summary>
    public Quaternion TurnAt(float flown) => Space.Look(PlaceAt(flown + 0.01f) - PlaceAt(flown));
}

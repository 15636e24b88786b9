using Game.Combat.Frames;

namespace Game.Workshop.Online.Savings;

/// <summary>
/// How the golden pig goes over a map: it comes down in the middle, and hops from there to places around it and back. All peers know from this where it is at any time.
/// </summary>
/// <param name="frame">In which one hears of it; 0 before that.</param>
/// <param name="coins">Those that are still in it.</param>
[Wire]
partial record struct PigHops(int frame, int coins)
{
    /// <summary>Seconds: until it comes down, for which it sits then, and for which it is in the air.</summary>
    public const float First = 4, Sits = 2.6f, Hop = 0.8f;

    /// <summary>Seconds in which it falls, and after which one runs into it: who has been below it has gone.</summary>
    const float Falls = 0.7f, Settles = 0.35f;

    /// <summary>Metres: how far it goes from the middle, from how high it comes, and how high it hops; and the degrees by which it turns with each hop.</summary>
    const float Far = 9, Sky = 32, High = 3.5f;
    const int Step = 65;

    public readonly bool IsHere => coins > 0;

    /// <summary>Seconds since one has heard of it.</summary>
    public readonly float Age => (NetFrame.CurrentFrame - frame) * Time.Step;

    /// <summary>Whether one can hit it, and runs into it.</summary>
    public readonly bool IsSolid => IsHere && Age >= First && Since(Age) is >= Settles and < Sits;

    /// <summary>How often it has come down.</summary>
    public static int LandingsAt(float age) => age < First ? 0 : 1 + (int)((age - First) / (Sits + Hop));

    /// <summary>Where it comes down for the so many-th time, from the middle.</summary>
    public readonly Vector3 PlaceOf(int landing) => landing == 0 || landing % 2 == 1 ? default : Vector3.Transform(new(0, 0, Far), Space.Turn(0, frame + (frame % 2 == 0 ? Step : -Step) * landing));

    /// <summary>Its foot, from the middle.</summary>
    public readonly Vector3 At(float age)
    {
        if (age < First)
            return new(0, Sky * (1 - Ease.In(Math.Clamp((age - First) / Falls + 1, 0, 1))), 0);
        var (landing, share) = (LandingsAt(age), Math.Clamp((Since(age) - Sits) / Hop, 0, 1));
        return Vector3.Lerp(PlaceOf(landing), PlaceOf(landing + 1), share) + new Vector3(0, 4 * High * share * (1 - share), 0);
    }

    /// <summary>Seconds since it has come down last.</summary>
    static float Since(float age) => (age - First) % (Sits + Hop);
}

using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Savings;

/// <summary>How the great mallet gets from where it lies to a pig, smashes it, and bounces off the table.</summary>
/// <param name="Head">The middle of its head where it lies.</param>
/// <param name="Lying">How it is turned there.</param>
/// <param name="Pig">The floor below the pig.</param>
readonly record struct MalletWay(Vector3 Head, Quaternion Lying, Vector3 Pig)
{
    /// <summary>Degrees above the ground at which it hangs, and to which it draws back at last.</summary>
    const float High = 34, Highest = 48;

    /// <summary>Seconds in which it comes down, and for which it lies on what is left.</summary>
    const float Down = 0.17f, Rest = 0.15f;

    /// <summary>Metres: how high it trembles, and how high a bow it makes on its way.</summary>
    const float Tremble = 0.12f, Bow = 2.5f;

    /// <summary>Metres a second, that in each second, and radians a second: how it flies off.</summary>
    static readonly Vector3 Bounce = new(15, 15, 5), Fall = new(0, -22, 0);
    const float Spin = 7;

    /// <summary>Where the middle of its head is, and how it is turned.</summary>
    public (Vector3 Head, Quaternion Turn) At(float age)
    {
        if (age < PigFate.Rise)
            return (Head + new Vector3(0, Tremble * age * Math.Abs(MathF.Sin(age * 40)), 0), Lying);
        if (age < PigFate.Raised)
        {
            var (share, (above, turn)) = (Ease.Between(PigFate.Rise, PigFate.Raised, age), Swung(High));
            return (Vector3.Lerp(Head, above, share) + new Vector3(0, Bow * MathF.Sin(MathF.PI * share), 0), Quaternion.Slerp(Lying, turn, share));
        }
        if (age < PigFate.Strike)
            return Swung(float.Lerp(High, Highest, Ease.Between(PigFate.Raised, PigFate.Strike - Down, age)) * (1 - Ease.In(Math.Clamp((age - PigFate.Strike) / Down + 1, 0, 1))));
        var (flown, (struck, flat)) = (Math.Max(0, age - PigFate.Strike - Rest), Swung(0));
        return (struck + Bounce * flown + Fall * (flown * flown / 2), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -Spin * flown) * flat);
    }

    /// <summary>Somebody seems to hold it beside the pig by its end.</summary>
    /// <param name="degrees">0 when it lies on the pig's place.</param>
    (Vector3 Head, Quaternion Turn) Swung(float degrees)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        var (along, up) = (new Vector3(cosine, sine, 0), new Vector3(-sine, cosine, 0));
        return (Pig + new Vector3(-Mallet.Reach, Mallet.HeadDepth, 0) + along * Mallet.Reach, Space.Look(up, Vector3.Cross(up, along)));
    }
}

using Game.Combat.Frames;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Wreckers;

/// <summary>A great ball is pulled out of its hole, swings to another place and back, and drops in again. All peers know from this where it is at any time.</summary>
/// <param name="frame">In which it wakes up.</param>
/// <param name="hole">The floor where it lies otherwise.</param>
/// <param name="far">Above there it turns back.</param>
[Wire]
partial record struct Swing(int frame, Vector3 hole, Vector3 far)
{
    /// <summary>Seconds: from when it wakes up until it swings, for one way, and for which it drops.</summary>
    public const float Warning = 2.5f, Pass = 1.7f, Drop = 0.5f, Duration = Warning + 2 * Pass + Drop;

    /// <summary>Seconds for which it only trembles.</summary>
    const float Trembling = 0.9f;

    /// <summary>Metres: the air below it in the middle of its way, and how much higher it is at both ends. There it passes over walls and tanks.</summary>
    const float Air = 0.25f, Rise = 3;

    public readonly bool IsOn => hole != far;

    /// <summary>Seconds since it woke up.</summary>
    public readonly float Age => (NetFrame.CurrentFrame - frame) * Time.Step;

    public readonly Vector3 Way => (far - hole).Normalised();

    /// <summary>Where its chain hangs, far above the middle of its way.</summary>
    public readonly Vector3 Hook => (hole + far) / 2 + new Vector3(0, GreatBall.Radius + Air + Chain, 0);

    readonly float Half => Vector3.Distance(hole, far) / 2;

    /// <summary>Metres.</summary>
    readonly float Chain => (Half * Half + Rise * Rise) / (2 * Rise);

    /// <summary>How far it is out of its hole, from 0 to 1.</summary>
    public static float LiftAt(float age) => Math.Min(Ease.Between(Trembling, Warning, age), 1 - Ease.In(Math.Clamp((age - Duration) / Drop + 1, 0, 1)));

    /// <summary>Which way it is on: 0 for there, 1 for back. Below 0 it does not swing yet, from 2 on no more.</summary>
    public static int PassAt(float age) => (int)MathF.Floor((age - Warning) / Pass);

    /// <summary>The middle of the ball.</summary>
    public readonly Vector3 At(float age)
    {
        var widest = MathF.Asin(Half / Chain);
        var angle = -widest * MathF.Cos(MathF.PI * Math.Clamp((age - Warning) / Pass, 0, 2));
        var hanging = Hook + (Way * MathF.Sin(angle) - Vector3.UnitY * MathF.Cos(angle)) * Chain;
        return Vector3.Lerp(hole + new Vector3(0, GreatBall.Middle, 0), hanging, LiftAt(age));
    }
}

using Game.Combat.Skills;

namespace Game.Tanks.GatherTank;

/// <summary>
/// The Gramophone turns to where its driver points, and pulls out its drawers. Missiles leave them in pairs, side by side and level with the ground, and fly far
/// beyond that place. Until the drawers close, it stands still.
/// </summary>
public sealed class MissileDrawers : MissileLaunch
{
    /// <summary>Seconds until the first pair leaves, from one to the next, and until the drawers close.</summary>
    const float First = 40 * Config.aniFrameTime, Gap = 8 * Config.aniFrameTime, Shut = 104 * Config.aniFrameTime;

    /// <summary>Seconds from the order for a pair until it is gone from its drawer.</summary>
    const float Gone = Config.cachedDelayCount * Config.aniFrameTime;

    /// <summary>So far behind the place they aim, and so far beside each other's middle, in metres.</summary>
    const float Beyond = 100, Aside = 0.885f;

    /// <summary>How the drawers open and close.</summary>
    public required Folding Drawers { get; init; }

    /// <summary>As they lie in the open drawers, two to a pair: the right one, and the left one.</summary>
    public required SceneObject[] Missiles { get; init; }

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        Tank.TurnTo(target);
        using var still = Tank.HoldStill();
        var start = Time.Now;
        Drawers.Play(true);
        for (var i = 0; i < Missiles.Length; i += 2)
        {
            yield return Wait.Seconds((float)(start + First + Gap * i / 2 - Time.Now));
            LaunchPair(Missiles[i], Missiles[i + 1], target);
            Run(Leave(Missiles[i], Missiles[i + 1]));
        }
        yield return Wait.Seconds((float)(start + Shut - Time.Now));
        Drawers.Play(false);
    }

    void LaunchPair(SceneObject right, SceneObject left, Vector3 target)
    {
        var tank = Tank.Object;
        var way = ((target - tank.Position) with { Y = 0 }).Normalised();
        var (far, aside) = (target + (way == default ? tank.Forward : way) * Beyond, tank.Right * Aside);
        Send(ExplosionObjectType.BVRMissile, right, tank.Forward, far + aside, missileDamage);
        Send(ExplosionObjectType.BVRMissile, left, tank.Forward, far - aside, missileDamage);
    }

    static IEnumerator<Wait> Leave(params SceneObject[] pair)
    {
        yield return Wait.Seconds(Gone);
        foreach (var missile in pair)
            missile.SetActive(false);
    }
}

using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Projectiles;

namespace Game.Battle.Levels;

/// <summary>A device that a shot of the player sets off, wherever that hits it. It is enough if the shell bursts beside its middle: nobody aims at small things.</summary>
public abstract class ShotTrigger : VComponent
{
    /// <summary>So near to its middle a shell has to burst, or so near to one of its sides, in metres.</summary>
    const float Near = 1.7f, Touching = 0.4f;

    /// <summary>Whether a shot would do something now.</summary>
    public abstract bool IsReady { get; }

    /// <summary>So high above its foot a shot hits it, in metres; 0 if it lies in the ground.</summary>
    protected virtual float Height => 0.5f;

    /// <summary>Somebody has hit it while it was ready.</summary>
    protected abstract void OnHit();

    protected override void OnCreate() => Object.Add(new Bullseye { Height = Height, IsSpent = () => !IsReady });

    protected override void OnEnable() => Strike.Felt += OnStrike;
    protected override void OnDisable() => Strike.Felt -= OnStrike;

    void OnStrike(Strike strike)
    {
        if (IsReady && BaseCampObject.IsByPlayer(strike.Source) && IsHitAt(strike.Place))
            OnHit();
    }

    bool IsHitAt(Vector3 place) =>
        Vector2.Distance(place.XZ_To_Vector2(), Object.Position.XZ_To_Vector2()) < Near || Object.FindAllBelow<Obstacle>().Any(part => part.WayFrom(place) < Touching);
}

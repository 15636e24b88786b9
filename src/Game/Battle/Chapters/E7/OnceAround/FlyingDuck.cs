using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>Just before the fight begins, a rubber duck flies over the edge behind the player, round the moon, and into somebody's back: so one sees how small it is.</summary>
sealed class FlyingDuck : VComponent
{
    /// <summary>Seconds of the countdown until it flies, and for which the camera shows where it comes in.</summary>
    const float Start = 2.2f, View = 2.4f;

    /// <summary>Metres per second, metres above the moon, and how near it must be to somebody to bump into him, in metres.</summary>
    const float Pace = 15, Height = 1.2f, Near = 2.4f;

    Orbit orbit;
    float seconds, way;
    bool isRound;

    Body Body => field ??= Object.Get<Body>();

    public static SceneObject Build(Vector3 from)
    {
        var duck = BattleMap.Draft("Props/Duck/Large", 180);
        duck.LocalPosition = from + new Vector3(0, Height, 0);
        duck.Add(new FlyingDuck());
        return duck;
    }

    protected override void OnStart()
    {
        Body.IsKinematic = true;
        orbit = Orbit.Through(Object.Position, -Vector3.UnitZ);
        way = orbit.Of(Object.Position);
    }

    protected override void OnFixedUpdate()
    {
        seconds += NetGameController.instance is { state: GameState.Init or GameState.InGame } ? Time.Step : 0;
        if (seconds < Start)
            return;
        var next = orbit.After(way, Pace * Time.Step);
        if (next < way)
            Glance.At(Object, View);
        (isRound, way) = (isRound || next < way, next);
        var (place, ahead) = orbit.At(way, Height);
        (Object.Position, Object.Forward) = (place, ahead);
        var victim = isRound ? Foes.Alive.FirstOrDefault(foe => Vector3.Distance(foe.Object.Position, Object.Position) < Near) : null;
        if (victim == null && (!isRound || way < 0))
            return;
        Body.IsKinematic = false;
        Body.Velocity = new(1, 5, 3);
        BattlefieldSounds.Squeak.PlayAt(Object.Position);
        if (victim != null)
            Notice.Over(victim);
        IsEnabled = false;
    }
}

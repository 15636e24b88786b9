using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>Just before the fight begins, a rubber duck falls from the sky, right onto a spring: so one sees what that does, and to whom.</summary>
sealed class FallenDuck : VComponent
{
    /// <summary>Seconds of the countdown until it falls, and for which the camera then looks after it.</summary>
    const float Start = 1.6f, Flight = 2.8f;

    /// <summary>How hard it must come down to squeak, in metres per second.</summary>
    const float Hard = 4;

    /// <summary>From where it falls, in metres.</summary>
    const float Sky = 6;

    float seconds;
    Vector3 before;

    Body Body => field ??= Object.Get<Body>();

    public static SceneObject Build(Vector3 over)
    {
        var duck = BattleMap.Draft("Props/Duck/Large", 0);
        duck.LocalPosition = over + new Vector3(0, Sky, 0);
        duck.Add(new FallenDuck());
        return duck;
    }

    protected override void OnStart() => Body.IsKinematic = true;

    protected override void OnFixedUpdate()
    {
        if (Body.IsKinematic)
        {
            seconds += NetGameController.instance is { state: GameState.Init or GameState.InGame } ? Time.Step : 0;
            Body.IsKinematic = seconds < Start;
        }
        else if (before.Y < -Hard && Body.Velocity.Y > Hard)
            Glance.At(Object, Flight);
        else if (before.Y < -Hard && Body.Velocity.Y > before.Y + Hard)
        {
            BattlefieldSounds.Squeak.PlayAt(Object.Position);
            if (Foes.Alive.MinBy(foe => Vector3.Distance(foe.Object.Position, Object.Position)) is { } head)
                Notice.Over(head);
        }
        before = Body.Velocity;
    }
}

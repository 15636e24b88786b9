using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>Just before the fight begins, a rubber duck falls from the sky, right onto a spring or into a hole: so one sees what that does, and to whom.</summary>
sealed class FallenDuck : VComponent
{
    /// <summary>Seconds of the countdown until it falls, and for which the camera then looks after it.</summary>
    const float Start = 1.6f, Flight = 2.8f;

    /// <summary>How hard it must come down to squeak, in metres per second.</summary>
    const float Hard = 4;

    /// <summary>Metres: from where it falls, and at which height a hole swallows it.</summary>
    const float Sky = 6, Swallowed = 1.5f;

    /// <summary>How fast it comes out of the other one, in metres per second.</summary>
    static readonly Vector3 Pop = new(1, 8, -1.5f);

    float seconds;
    Vector3 before;

    Body Body => field ??= Object.Get<Body>();

    /// <summary>Where it comes out, if it falls into a hole.</summary>
    public Vector3? Exit { get; set; }

    public static SceneObject Build(Vector3 over, Vector3? exit = null)
    {
        var duck = BattleMap.Draft("Props/Duck/Large", 0);
        duck.LocalPosition = over + new Vector3(0, Sky, 0);
        duck.Add(new FallenDuck { Exit = exit });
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
        else if (Exit is { } exit && Object.Position.Y < Swallowed)
        {
            MoonSounds.Plop.PlayAt(Object.Position);
            (Object.Position, Body.Velocity, Exit) = (exit + Vector3.UnitY, Pop, null);
            MoonSounds.Plop.PlayAt(exit, pitch: 1.5f);
            Glance.At(Object, Flight);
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

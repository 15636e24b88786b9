using Game.Ai.Navigation;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>
/// One of the great tanks rolls back like a bull, and then straight to where the player was. After that it does not know for a moment where it is. It goes on for
/// as long as whoever holds its driver asks for the next step.
/// </summary>
sealed class Charge(NetTankBody tank)
{
    /// <summary>Seconds for which it draws back, and does not know where it is.</summary>
    const float DrawBack = 0.9f, Daze = 1.6f;

    /// <summary>Metres per second, back and ahead.</summary>
    const float BackPace = 1.1f, Pace = 8;

    /// <summary>Seconds without a move after which it has run into something, and how far ahead it looks for ground, in metres.</summary>
    const float Crash = 0.3f, Brink = 2;

    /// <summary>Metres from the player at which it has hit him, and seconds for which it pushes him then.</summary>
    const float Touch = 3, Shove = 0.35f;

    /// <summary>Seconds that it lasts at most.</summary>
    public float Longest { get; init; } = 1.5f;

    public IEnumerator<Wait> Run()
    {
        var way = Vector2.UnitY;
        for (var end = Time.Now + DrawBack; Time.Now < end;)
        {
            if (BaseCampObject.localCampObject is { } player)
                way = (player.Object.Position - tank.Object.Position).XZ_To_Vector2().Normalised();
            tank.RotateTowards(way, ignoreThresholdLimit: false);
            tank.ConveyorMove(-tank.Object.Forward * (BackPace * Time.Step));
            yield return Wait.Step;
        }
        BattlefieldSounds.Alarm.PlayAt(tank.Object.Position);
        var pace = tank.BuffSpeed.BaseV;
        try
        {
            tank.BuffSpeed.BaseV = Pace;
            for (var (end, movedAt, last) = (Time.Now + Longest, Time.Now, tank.Object.Position); Time.Now < end && Time.Now - movedAt < Crash;)
            {
                if (!HasGround(tank.Object.Position + new Vector3(way.X, 0, way.Y) * Brink))
                    break;
                tank.ApplyMoveTowards(way, 1);
                if (BaseCampObject.localCampObject is { } player && Vector3.DistanceSquared(player.Object.Position, tank.Object.Position) < Touch * Touch)
                    end = Math.Min(end, Time.Now + Shove); // one hit is enough
                if (Vector3.DistanceSquared(last, tank.Object.Position) > 0.01f)
                    (movedAt, last) = (Time.Now, tank.Object.Position);
                yield return Wait.Step;
            }
        }
        finally
        {
            tank.BuffSpeed.BaseV = pace;
        }
        yield return Wait.Seconds(Daze);
    }

    /// <summary>It jumps off a ledge, but into no water.</summary>
    static bool HasGround(Vector3 place) => NavGround.instance?.Nearest(place) is not { } ground || Vector2.Distance(ground.XZ_To_Vector2(), place.XZ_To_Vector2()) < 1;
}

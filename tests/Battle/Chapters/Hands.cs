using Game.Battle;
using Game.Battle.Levels;
using Game.Combat;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

/// <summary>Plays a level as a test says: for tricks that <see cref="TestPlayer"/> does not know. He takes over whenever he is let go.</summary>
sealed class Hands
{
    /// <summary>Seconds after which he gives up.</summary>
    const float Longest = 400;

    readonly TestPlayer player;

    /// <param name="seed">The same one gives the same fight.</param>
    public Hands(string level, int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        Enter(level, seconds: 0);
        player = Scene.Active.Add(new TestPlayer { IsLed = true });
        while (NetGameController.instance!.state != GameState.InGame)
            Pass();
    }

    /// <summary>Since the level has begun.</summary>
    public float Seconds { get; private set; }

    public int Deaths => player.Deaths;
    public static bool IsWon => GameOverDetector.Instance!.IsWon;

    public void Wait(float seconds)
    {
        for (var end = Seconds + seconds; Seconds < end && !IsWon;)
            Pass();
    }

    /// <summary>Drives there, if it can be done in so many seconds.</summary>
    public void DriveTo(Vector3 place, float seconds = 15)
    {
        for (var end = Seconds + seconds; Seconds < end && !IsWon; Pass())
        {
            if (NetTankBody.Player is not { } tank)
                continue;
            if (Vector3.Distance(tank.Object.Position, place) < 1)
                return;
            Tricks.Drive(tank, to: place);
        }
    }

    /// <summary>As soon as the gun is loaded.</summary>
    public void ShootAt(Vector3 place)
    {
        while (NetTankBody.Player?.AIFinishCD() != true)
            Pass();
        NetTankBody.Player.AIRequestFireAt(place);
        Wait(0.6f);
    }

    /// <summary>Stays where he is, and shoots at whoever he sees.</summary>
    public void LieInWait(float seconds)
    {
        for (var end = Seconds + seconds; Seconds < end && !IsWon; Pass())
            if (NetTankBody.Player is { } tank)
                Shoot(tank);
    }

    /// <summary>Shoots at whoever he sees until all are gone.</summary>
    /// <param name="place">Where he wants to be meanwhile.</param>
    public void Fight(Func<NetTankBody, Vector3> place)
    {
        for (; !IsWon && Seconds < Longest; Pass())
        {
            if (NetTankBody.Player is not { } tank)
                continue;
            if ((place(tank) - tank.Object.Position).XZ_To_Vector2() is var way && way.Length() > 0.4f)
                tank.ApplyMoveTowards(way, 1);
            Shoot(tank);
        }
    }

    /// <summary>The rest is driving and shooting, or all up to some moment.</summary>
    public void LetGo(Func<bool>? until = null)
    {
        player.IsLed = false;
        while (!IsWon && Seconds < Longest && until?.Invoke() != true)
            Pass();
        player.IsLed = true;
    }

    /// <summary>At the nearest, no better than <see cref="TestPlayer"/>.</summary>
    static void Shoot(NetTankBody tank)
    {
        const float Sight = 18, AimError = 0.7f;
        if (tank.AIFinishCD() && GameOverDetector.Instance!.Enemies.Where(enemy => Sees(tank, enemy.Center, enemy.Object))
            .MinBy(enemy => Vector3.Distance(enemy.Object.Position, tank.Object.Position)) is { } target)
            tank.AIRequestFireAt(target.Center + new Vector3(Chance.Between(-AimError, AimError), 0, Chance.Between(-AimError, AimError)));

        static bool Sees(NetTankBody tank, Vector3 place, SceneObject whom)
        {
            var eyes = tank.Object.Position + new Vector3(0, 0.8f, 0);
            return Vector3.Distance(eyes, place) < Sight && World.Ray(eyes, place - eyes, out var hit, triggers: false, except: tank.RigidBody) && hit.Body?.Object == whom;
        }
    }

    void Pass()
    {
        Frames();
        Seconds += NetGameController.instance!.state == GameState.InGame ? Time.Step : 0;
    }
}

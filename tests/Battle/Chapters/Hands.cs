using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Combat;
using Tests.Net;

namespace Tests.Battle.Chapters;

/// <summary>Plays a level as a test says: for tricks that <see cref="TestPlayer"/> does not know. He takes over whenever he is let go.</summary>
sealed class Hands
{
    readonly TestPlayer player;

    /// <param name="seed">The same one gives the same fight.</param>
    public Hands(string level, int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(2);
        player = Scene.Active.Add(new TestPlayer { IsLed = true });
        while (NetGameController.instance!.state != GameState.InGame)
            Pass();
    }

    /// <summary>Since the level has begun.</summary>
    public float Seconds { get; private set; }

    public int Deaths => player.Deaths;
    public static bool IsWon => GameOverDetector.Instance!.IsWon;
    static NetTankBody? Tank => BaseCampObject.localCampObject is NetTankBody { hp: > 0 } tank ? tank : null;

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
            if (Tank is not { } tank)
                continue;
            if (Vector3.Distance(tank.Object.Position, place) < 1)
                return;
            Tricks.Drive(tank, to: place);
        }
    }

    /// <summary>As soon as the gun is loaded.</summary>
    public void ShootAt(Vector3 place)
    {
        while (Tank?.AIFinishCD() != true)
            Pass();
        Tank.AIRequestFireAt(place);
        Wait(0.6f);
    }

    /// <summary>Stays where he is, and shoots at whoever he sees, no better than <see cref="TestPlayer"/>.</summary>
    public void LieInWait(float seconds)
    {
        const float Sight = 18, AimError = 0.7f;
        for (var end = Seconds + seconds; Seconds < end && !IsWon; Pass())
            if (Tank is { } tank && tank.AIFinishCD() && GameOverDetector.Instance!.Enemies.Where(enemy => Sees(tank, enemy.Center, enemy.Object))
                .MinBy(enemy => Vector3.Distance(enemy.Object.Position, tank.Object.Position)) is { } target)
                tank.AIRequestFireAt(target.Center + new Vector3(Chance.Between(-AimError, AimError), 0, Chance.Between(-AimError, AimError)));

        static bool Sees(NetTankBody tank, Vector3 place, SceneObject whom)
        {
            var eyes = tank.Object.Position + new Vector3(0, 0.8f, 0);
            return Vector3.Distance(eyes, place) < Sight && World.Ray(eyes, place - eyes, out var hit, triggers: false, except: tank.RigidBody) && hit.Body?.Object == whom;
        }
    }

    /// <summary>The rest is driving and shooting.</summary>
    public void LetGo()
    {
        player.IsLed = false;
        while (!IsWon && Seconds < 400)
            Pass();
        player.IsLed = true;
    }

    void Pass()
    {
        Frames();
        Seconds += NetGameController.instance!.state == GameState.InGame ? Time.Step : 0;
    }
}

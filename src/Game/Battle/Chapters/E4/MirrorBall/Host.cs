using Game.Ai;
using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Framework.Music;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// The king who gives the ball. He sits on top of it and turns with it, and shells bounce off. When all his knights have gone the music breaks off, and he
/// leaps onto the floor, for the last dance.
/// </summary>
sealed class Host : VComponent
{
    /// <summary>Seconds of that music: until he looks at the player, until he leaps, and for how long he is in the air.</summary>
    const float Stare = 1, Leap = 2, Flight = 1;

    /// <summary>How fast he turns to the player, as a share in each second.</summary>
    const float Eagerness = 6;

    /// <summary>Metres from the ball to where he lands.</summary>
    const float Stride = 6.5f;

    /// <summary>How far round him dust rises then, in metres.</summary>
    const float Quake = 1.9f;

    NetTankBody tank = null!;
    Turntable ball = null!;
    Vector3 seat;
    IDisposable? seated;
    bool isCalled;

    /// <summary>On his head.</summary>
    public SceneObject Crown { get; private set; } = null!;

    protected override void OnStart()
    {
        (tank, ball, seat) = (Object.Get<NetTankBody>(), Scene.Find<Turntable>()!, Object.Position);
        seated = tank.PickUp();
        Crown = Object.Part("turret").Add(new SceneObject("crown", at: new(0, 0.36f, -0.15f), scale: new(0.75f)) { Model.Of<CrownModel>().Stand() });
        Run(Reign());
    }

    protected override void OnFixedUpdate()
    {
        if (seated == null)
            return;
        var turn = isCalled && BaseCampObject.localCampObject is { } player
            ? Quaternion.Slerp(Object.Rotation, Space.Look((player.Object.Position - seat) with { Y = 0 }), Eagerness * Time.Step)
            : ball.Turning.Rotation;
        (Object.Position, Object.Rotation) = (seat, turn);
    }

    IEnumerator<Wait> Reign()
    {
        using var still = tank.HoldStill();
        var driver = Object.Get<BTTankController>();
        using var idle = driver.Hold();
        var safe = tank.Injure(0);
        (tank.bouncingRate, tank.armor) = (1, 60);
        yield return Wait.Until(static () => GameOverDetector.Instance is { EnemiesLeft: 1 } && NetTankBody.Player != null);
        ball.BreakOff(Songs.LastDance);
        yield return Wait.Seconds(Stare);
        isCalled = true;
        Notice.Over(tank);
        Glance.At(Object, seconds: Leap + Flight - Stare + 0.2f);
        yield return Wait.Seconds(Leap - Stare);
        seated?.Dispose();
        seated = null;
        tank.ChangeVelocity(Throw(), freezeRotate: true);
        yield return Wait.Seconds(Flight);
        safe.Dispose();
        Land();
        yield return Wait.Seconds(ball.Music.Pause - Leap - Flight);
        driver.StartPosition = Object.Position;
    }

    /// <summary>Beside the player as he sees the ball: never onto him.</summary>
    Vector3 Throw()
    {
        var way = ((BaseCampObject.localCampObject?.Object.Position ?? default) - seat) with { Y = 0 };
        var aside = Vector3.Cross(Vector3.UnitY, way).Normalised();
        return aside * (Stride / Flight) + new Vector3(0, -BallOfMirrors.Top / Flight, 0) - World.Gravity * (Flight / 2);
    }

    void Land()
    {
        tank.bouncingRate = 0;
        Dust.Ring(Object.Position, Quake);
        HouseSounds.Whump.PlayAt(Object.Position);
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.5f);
        CameraController.instance.Alive()?.ShakeCamera();
        foreach (var guest in Scene.FindAll<Guest>())
            guest.Startle();
    }
}

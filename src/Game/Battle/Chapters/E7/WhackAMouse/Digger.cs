using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// A mouse that lives in the <see cref="Burrow"/>. Its ears look out of a hole, then it fights from there, and dives, to come up elsewhere. When a blast runs through the
/// moon, it pops out like toast, and does not know for a while where it is.
/// </summary>
sealed class Digger : VComponent
{
    /// <summary>Seconds: for which it fights, is below, and only looks out; and in which it creeps up or down.</summary>
    const float Fighting = 5, Diving = 2, Listening = 0.45f, Creeping = 0.16f;

    /// <summary>Metres below the ground: where it sits and fights, where its ears and eyes look out, and where it cannot be seen.</summary>
    const float Seat = 0.28f, Ears = 0.55f, Gone = 1.9f;

    /// <summary>Metres per second: how it flies up and aside, and the seconds that it lies there blinking, after it has come down.</summary>
    const float Pop = 9, Aside = 1.5f, Dazed = 5;
    const int Burn = 1700;

    /// <summary>Seconds of the fight in which the first barrel shows what it does: nobody is to be hurt by that.</summary>
    const float Quiet = 1.4f;

    /// <summary>Seconds in which it hops back into a hole.</summary>
    const float Hop = 1.3f;

    /// <summary>How far it looks past the player, towards the camera: at 1 it would turn to neither.</summary>
    const float Wink = 4;

    static readonly ParticleRecipe Toasted = new()
    {
        Rate = 16, Duration = Dazed, Life = new(0.6f, 1.1f), Room = new(0.5f, 0, 0.5f), Rise = new(0.9f, 1.6f), Colors = [Color.Hex(0x6A5A50), Color.Hex(0x8A7A70)],
        Size = new(0.14f, 0.28f), Growth = new(0.5f, 1.6f), Opacity = 0.75f, Wear = new(0.1f, 0.9f),
    };

    BTTankController driver = null!;
    NetTankBody tank = null!;
    SceneObject face = null!;
    Burrow burrow = null!;
    IDisposable? idle, still, carried;
    Routine? life;
    Vector3 hole;
    float drag;
    bool isAtHome;

    /// <summary>Seconds after which it looks out for the first time, once it has moved in.</summary>
    public float First { get; set; }

    /// <summary>The hole out of which it would like to look first.</summary>
    public Vector3? Wish { get; set; }

    protected override void OnStart()
    {
        (driver, tank, burrow) = (Object.Get<BTTankController>(), Object.Get<NetTankBody>(), Scene.Find<Burrow>()!);
        drag = tank.RigidBody!.AngularDrag;
        face = Object.Get<MouseMask>().Face;
        burrow.Erupted += OnErupted;
        tank.onDead += OnDead;
        GoHome();
        life = Run(MoveIn());
    }

    protected override void OnDestroy()
    {
        burrow?.Erupted -= OnErupted;
        tank?.onDead -= OnDead;
    }

    /// <summary>From its hole it looks up to whoever plays, wherever its tank aims.</summary>
    protected override void OnLateUpdate()
    {
        if (!isAtHome || tank.hp <= 0 || BaseCampObject.localCampObject is not { } player)
        {
            face.LocalRotation = Quaternion.Identity;
            return;
        }
        var way = (player.Object.Position - face.Position).Normalised() - Vector3.UnitZ * Wink;
        face.Rotation = Space.Turn(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)));
    }

    void GoHome()
    {
        still ??= tank.HoldStill();
        idle ??= driver.Hold();
        carried ??= tank.PickUp();
        Put(hole + Burrow.Below); // where it will come up only shows then
        (hole, Wish) = (burrow.Move(this, Wish), null);
    }

    /// <summary>A shot may have pushed it.</summary>
    void Put(Vector3 place) => (Object.Position, tank.RigidBody!.Velocity, tank.RigidBody.AngularVelocity) = (place, default, default);

    void Sit(float depth) => Put(hole - new Vector3(0, depth, 0));

    IEnumerator<Wait> MoveIn()
    {
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(Quiet);
        isAtHome = true;
        life = Run(Live(First));
    }

    IEnumerator<Wait> Live(float below)
    {
        for (; ; below = Diving)
        {
            yield return Wait.Seconds(below);
            for (; !Burrow.IsClear(hole); hole = burrow.Move(this))
                yield return Wait.Seconds(Listening);
            LookAtPlayer(360);
            BattlefieldSounds.Squeak.PlayAt(hole, pitch: 1.8f);
            foreach (var step in Creep(Gone, Ears))
                yield return step;
            yield return Wait.Seconds(Listening);
            foreach (var step in Creep(Ears, Seat))
                yield return step;
            driver.StartPosition = hole;
            idle?.Dispose();
            idle = null;
            for (var left = Fighting; left > 0; left -= Time.Step)
            {
                Sit(Seat);
                LookAtPlayer(most: 3);
                yield return Wait.Step;
            }
            idle ??= driver.Hold();
            foreach (var step in Creep(Seat, Gone))
                yield return step;
            GoHome();
        }
    }

    IEnumerable<Wait> Creep(float from, float to)
    {
        for (var part = 0f; part < 1;)
        {
            part = Math.Min(1, part + Time.Step / Creeping);
            Sit(float.Lerp(from, to, part));
            yield return Wait.Step;
        }
    }

    /// <param name="most">Degrees by which it turns at most.</param>
    void LookAtPlayer(float most)
    {
        if (BaseCampObject.localCampObject is { } player)
            Object.Rotation *= Space.Turn(0, Math.Clamp(Space.Angle(Object.Forward, player.Object.Position - Object.Position, Vector3.UnitY), -most, most));
    }

    void OnErupted(Vector3 mouth)
    {
        if (!isAtHome || mouth != hole || tank.hp <= 0)
            return;
        life?.Stop();
        LeaveHome();
        Object.Position = hole + new Vector3(0, 0.4f, 0);
        var flight = 2 * Pop / -World.Gravity.Y;
        tank.ChangeVelocity(-hole.Normalised() * Aside + new Vector3(0, Pop, 0), freezeRotate: true);
        (tank.RigidBody!.AngularVelocity, tank.RigidBody.AngularDrag) = (Object.Right * (-2 * MathF.Tau / flight), 0); // it turns over twice, and comes down on its tracks
        MoonSounds.Toast.PlayAt(hole);
        Object.Add(new SceneObject("smoke", at: new(0, 0.6f, 0)) { new EndsItself(), new Particles { Recipe = Toasted } });
        Foes.Hurt(tank, Burn);
        Dazzled.Blind(tank, flight + Dazed);
        life = Run(HopHome(flight));
    }

    void LeaveHome()
    {
        isAtHome = false;
        idle ??= driver.Hold();
        burrow.Leave(this);
        carried?.Dispose();
        carried = null;
    }

    IEnumerator<Wait> HopHome(float flight)
    {
        yield return Wait.Seconds(flight);
        tank.RigidBody!.AngularDrag = drag;
        yield return Wait.Until(() => Object.Find<Dazzled>() == null);
        hole = burrow.Move(this);
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.5f);
        tank.ChangeVelocity(VTool_Tank.GetParabolaStartVecPos(Object.Position, hole, Hop), freezeRotate: true);
        yield return Wait.Seconds(Hop);
        isAtHome = true;
        carried = tank.PickUp();
        foreach (var step in Creep(0, Gone))
            yield return step;
        GoHome();
        life = Run(Live(Diving));
    }

    void OnDead(DeadType type)
    {
        life?.Stop();
        burrow.Leave(this);
        if (isAtHome)
            Run(Fall());
    }

    /// <summary>The next one can use its hole.</summary>
    IEnumerator<Wait> Fall()
    {
        yield return Wait.Seconds(0.7f);
        foreach (var step in Creep(Seat, Gone))
            yield return step;
    }
}

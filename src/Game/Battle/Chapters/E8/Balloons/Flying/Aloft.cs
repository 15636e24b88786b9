using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E8.Flying;

/// <summary>
/// One of the computer's tanks hangs from three balloons, and drifts to and fro. Each hit of the player bursts one. With the last the air goes out, and he flies
/// loops until he comes down on the nearest friend.
/// </summary>
sealed class Aloft : VComponent
{
    /// <summary>Metres: how high he hangs, and how much lower with each balloon less.</summary>
    const float High = 3.4f, Storey = 0.7f;

    /// <summary>Metres per second in the middle of his way, and seconds until he comes down.</summary>
    const float Pace = 1.4f, Flight = 1.1f;

    /// <summary>So near a friend must be, in metres.</summary>
    const float Reach = 9;

    /// <summary>What a shot does to him up there, compared with others; what a fall costs him if he hits nobody; and seconds for which he then blinks.</summary>
    const float Skin = 0.05f, Bruise = 0.25f, Daze = 4;

    static readonly ParticleRecipe Air = new()
    {
        Rate = 45, Duration = Flight, Life = new(0.25f, 0.5f), Spread = new(0, 40), Speed = new(1, 3), Drag = 3,
        Colors = [Color.White], Size = new(0.15f, 0.3f), Growth = new(0.5f, 1.8f), Opacity = 0.7f, FadeOut = 0.6f,
    };

    readonly List<Balloon> balloons = [];
    Spring height = new(60, 6);
    NetTankBody tank = null!;
    IDisposable? thick, carried;
    Vector3 home;
    float time;

    /// <summary>So far he drifts to each side, in metres.</summary>
    public required float Sweep { get; init; }

    /// <summary>On whom he would fall.</summary>
    public NetTankBody? Below => Foes.Alive.Where(foe => foe.Object.Find<Aloft>() == null && Away(foe) < Reach).MinBy(Away);

    protected override void OnStart()
    {
        (tank, home, thick) = (Object.Get<NetTankBody>(), Object.Position, Object.Get<NetTankBody>().Injure(Skin));
        carried = tank.PickUp();
        height.Jump(High);
        foreach (var (number, aside, ahead) in new[] { (0, -1, 0), (1, 1, 0), (2, 0, -28) })
        {
            var balloon = Object.Add(Balloon.Build(number + (int)Math.Abs(home.X), at: new(0.3f * aside, 0.8f, 0), turn: new(ahead, 0, -36 * aside)));
            balloon.Layer = Object.Layer;
            balloon.Add(new SphereCollider { Center = BalloonModel.Head, Radius = BalloonModel.Radius }); // who points at a balloon means it
            balloons.Add(balloon.Get<Balloon>());
        }
        tank.onSerGetDamageFromSource += OnHit;
    }

    protected override void OnDestroy() => tank?.onSerGetDamageFromSource -= OnHit;

    protected override void OnFixedUpdate()
    {
        if (balloons.Count == 0)
            return;
        if (tank.hp <= 0)
        {
            Fall();
            return;
        }
        time += Time.Step;
        height.Follow(High - (3 - balloons.Count) * Storey, Time.Step);
        tank.RigidBody!.MoveTo(home + new Vector3(-MathF.Sin(time * Pace / Sweep) * Sweep, height.Value, 0), Object.Rotation);
    }

    void OnHit(SceneObject? source)
    {
        if (balloons.Count == 0 || !BaseCampObject.IsByPlayer(source))
            return;
        var last = balloons[^1];
        balloons.Remove(last);
        if (balloons.Count == 0)
        {
            Run(Whizz(last));
            return;
        }
        last.Burst();
        height.Push(-4);
    }

    /// <summary>Nobody holds up a wreck.</summary>
    void Fall()
    {
        foreach (var balloon in balloons)
            balloon.Burst();
        balloons.Clear();
        carried?.Dispose();
    }

    IEnumerator<Wait> Whizz(Balloon balloon)
    {
        using var idle = Object.Get<BTTankController>().Hold();
        PartySounds.Flutter.PlayAt(Object.Position);
        Object.Add(new SceneObject("air") { new EndsItself(), new Particles { Recipe = Air } });
        var (start, victim) = (Object.Position, Below);
        foreach (var step in tank.Carry(Flight, evenDead: true, way: flown =>
        {
            var way = new Loops(start, victim.Alive()?.Object.Position ?? start with { Y = 0 });
            balloon.Object.LocalScale = new(1 - 0.8f * flown);
            return (way.PlaceAt(flown), way.TurnAt(flown));
        }))
            yield return step;
        balloon.Object.Destroy();
        Land(victim.Alive() is { hp: > 0 } friend ? friend : null);
    }

    void Land(NetTankBody? friend)
    {
        Object.Rotation = Space.Look(Object.Forward with { Y = 0 });
        carried?.Dispose();
        thick?.Dispose();
        HouseSounds.Whump.PlayAt(Object.Position);
        Template.Make("Effects/Dust", at: Scene.Active.PointToLocal(Object.Position));
        CameraController.instance.Alive()?.ShakeCamera();
        if (friend != null)
        {
            Foes.Hurt(friend, friend.hp, isFatal: true);
            Foes.Hurt(tank, tank.hp, isFatal: true);
        }
        else
        {
            Foes.Hurt(tank, (int)(tank.maxHp * Bruise));
            Dazzled.Blind(tank, Daze);
        }
        Object.Remove(this);
    }

    float Away(NetTankBody foe) => Vector3.Distance(foe.Object.Position with { Y = 0 }, Object.Position with { Y = 0 });
}

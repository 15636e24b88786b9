using Game.Ai;
using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>
/// An egg, and the tank in it. When its time has come one hears it knock, and then it hatches. The player can wake it earlier with a shot.
/// </summary>
sealed class Hatching : Component
{
    /// <summary>Seconds for which it knocks.</summary>
    const float Knocking = 1.4f;

    /// <summary>How far beside a thing a shell may burst and still hit it, in metres.</summary>
    const float Skin = 0.4f;

    /// <summary>Who is in it watches the clock: how far he turns for each metre that it is aside, and at most, in degrees. One always sees his face.</summary>
    const float Turn = 6, MostTurn = 36;

    Spring wobble = new(180, 5);
    double hatchesAt = double.MaxValue;
    int knocks;
    float yaw;

    /// <summary>The seconds on the clock at which it comes.</summary>
    public required float Due { get; init; }

    /// <summary>Who is in it.</summary>
    public required SceneObject Tank { get; init; }

    public required Obstacle Shell { get; init; }
    public required SceneObject Look { get; init; }

    public bool IsKnocking => hatchesAt < double.MaxValue;

    EggClock? Clock => field ??= Scene.Find<EggClock>();

    public static SceneObject Around(SceneObject tank, float after, float size)
    {
        var look = Model.Of<EggModel>().Stand();
        look.LocalScale = new(size);
        look.Part("cracks").SetActive(false);
        tank.SetActive(false);
        return new("egg")
        {
            new Obstacle { Size = new Vector3(2.6f, EggModel.Height, 2.6f) * size }.As(out var shell),
            new Hatching { Due = after, Tank = tank, Shell = shell, Look = look },
            look,
            tank,
        };
    }

    public static bool IsHitByPlayer(Obstacle body, Strike strike) =>
        BaseCampObject.IsByPlayer(strike.Source) && body.WayFrom(strike.Place) < Skin;

    public void Knock()
    {
        if (IsKnocking)
            return;
        hatchesAt = Time.Now + Knocking;
        Look.Part("cracks").SetActive(true);
    }

    protected override void OnEnable() => Strike.Felt += Feel;
    protected override void OnDisable() => Strike.Felt -= Feel;

    protected override void OnStart()
    {
        yaw = Math.Clamp(Turn * (Object.Position.X - Clock!.Object.Position.X), -MostTurn, MostTurn);
        Look.LocalRotation = Space.Turn(0, yaw);
    }

    protected override void OnFixedUpdate()
    {
        if (Clock is { Passed: var passed } && passed > 0 && passed + Knocking > Due)
            Knock();
        if (Time.Now >= hatchesAt)
            Hatch();
    }

    protected override void OnUpdate()
    {
        if (!IsKnocking || !Screen.IsWatched)
            return;
        if ((int)((hatchesAt - Time.Now) * 5) is var left && left != knocks)
        {
            knocks = left;
            wobble.Push(Chance.Between(120f, 200) * (left % 2 == 0 ? 1 : -1));
            BattlefieldSounds.Knock.PlayAt(Object.Position, pitch: 1.5f);
        }
        wobble.Follow(0, Time.Delta);
        Look.LocalRotation = Space.Turn(wobble.Value * 0.4f, yaw, wobble.Value);
    }

    void Feel(Strike strike)
    {
        if (IsHitByPlayer(Shell, strike))
            Knock();
    }

    void Hatch()
    {
        Shell.Vanish();
        Look.SetActive(false);
        Tank.SetActive(true);
        foreach (var thing in Tank.FindAllBelow<NetObject>())
            if (!thing.IsSpawned && Network.IsServer)
                Network.Spawn(thing.Object);
        Tank.Get<NetTankBody>().SerAPI_InvincibleDuration(0);
        Tank.Find<BTTankController>()?.Rouse(); // it has not hatched to stand about
        Tank.FindPart("turret")?.Add(new SceneObject("hat", at: new(0, 0.42f, 0), scale: new(0.92f)) { Model.Of<EggHatModel>().Stand() });
        Template.Make("Effects/Eggshells", at: Scene.Active.PointToLocal(Object.Position));
        BattlefieldSounds.Splinter.PlayAt(Object.Position, pitch: 1.5f);
        BattlefieldSounds.Alarm.PlayAt(Object.Position);
        Object.Remove(this);
    }
}

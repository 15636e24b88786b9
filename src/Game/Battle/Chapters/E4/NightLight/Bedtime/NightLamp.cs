using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>
/// The night light on its way to bed. It rolls while the player is in its light, and waits where he leaves it. All that hits it takes a turn off its spring;
/// when that has run down, it stands there in the dark, and nobody cares for it, until the player gives it a nudge.
/// </summary>
sealed class NightLamp : BaseLifeObject
{
    /// <summary>How far its light reaches, in metres.</summary>
    public const float Reach = 7.5f;

    /// <summary>The hits that its spring takes.</summary>
    const int Turns = 5;

    /// <summary>Metres per second, and the share of what is missing to that which it makes up in one.</summary>
    const float Speed = 2.6f, CreepSpeed = 1.7f, Grip = 30;

    /// <summary>Seconds: until it looks for its way again, until it feels the next hit or nudge, and until it tries another way if it gets nowhere.</summary>
    const float Memory = 0.6f, Numbness = 2.5f, Patience = 1.5f;

    /// <summary>Metres from its middle at which a tank drives into its cloud.</summary>
    const float Cloud = 3.5f;

    /// <summary>Metres from a place at which it is there.</summary>
    const float Arrival = 0.7f;

    readonly List<Vector3> way = [];
    double nextLook, feelsFrom, movedAt, asideUntil;
    Vector3 lastPlace;

    public LampMood Mood { get; private set; } = LampMood.Waiting;

    /// <summary>Where it drives, or has driven last.</summary>
    public Vector3 Heading { get; private set; } = Vector3.UnitZ;

    /// <summary>Somebody has hit the lamp.</summary>
    public event Action? Bumped;

    /// <summary>Its spring has been wound up again.</summary>
    public event Action? Wound;

    /// <summary>Those who look for light see it from farther away than anybody in the dark.</summary>
    public override float Brightness => 1.6f;

    public override string HasSpecialHPUI => "";
    public override bool CanBeControl => false;
    public override bool CanBeAddRangeExplosionForce => false;

    protected override bool IsFriendOf(BaseCampObject other) => other.teamID == 0;

    /// <summary>The bed has it now.</summary>
    public void FallAsleep()
    {
        (Mood, hp, IsMoving) = (LampMood.Asleep, 0, false);
        (RigidBody!.Velocity, RigidBody.IsKinematic) = (default, true);
    }

    public override void MFixedUpdate()
    {
        if (Mood == LampMood.Asleep)
            return;
        if (GameOverDetector.Instance is { IsWon: true })
        {
            FallAsleep(); // it was a long day
            return;
        }
        if (hp == 0 && Time.Now > feelsFrom && IsWithin(Cloud, NetTankBody.Player))
            WindUp();
        Mood = hp == 0 ? LampMood.RunDown : IsWithin(Reach, NetTankBody.Player) ? LampMood.Rolling : LampMood.Waiting;
        var goal = Mood switch
        {
            LampMood.Rolling => Scene.Find<Bed>()?.Foot,
            LampMood.Waiting => Scene.Find<HatBox>()?.PlaceToLookAt(Object.Position),
            _ => null,
        };
        var wanted = goal is { } place ? WayTo(place) * (Mood == LampMood.Rolling ? Speed : CreepSpeed) : default;
        IsMoving = wanted != default;
        if (IsMoving)
            Heading = wanted.Normalised();
        var body = RigidBody!;
        body.Accelerate((wanted - body.Velocity with { Y = 0 }) * Grip);
    }

    protected override void OnCreate()
    {
        (maxHp, hp, controledByPlayer) = (Turns, Turns, false);
        FlyerExplosionObject.onFlyerObjectInit += LetPass;
    }

    protected override void OnDestroy()
    {
        FlyerExplosionObject.onFlyerObjectInit -= LetPass;
        base.OnDestroy();
    }

    protected override int PreProcess_ApplyDamage(Damage d, SceneObject? source)
    {
        if (hp == 0 || Time.Now < feelsFrom || !IsHostile(source?.Find<BaseCampObject>()))
            return 0;
        feelsFrom = Time.Now + Numbness;
        hp--;
        Bumped.Tell();
        return 0;
    }

    void WindUp()
    {
        hp = Turns;
        Wound.Tell();
        BattlefieldSounds.Ratchet.PlayAt(Object.Position);
    }

    /// <summary>Whoever brings it to bed has it between himself and those who come for it. His shells fly past.</summary>
    void LetPass(FlyerExplosionObject shell) => shell.MyRigidBody?.Ignore(RigidBody!, !shell.damage.By.IsHostile(this));

    bool IsWithin(float distance, BaseLifeObject? who) => who != null && Vector3.Distance(who.Object.Position, Object.Position) < distance;

    /// <summary>The direction in which it gets to a place; none if it is there.</summary>
    Vector3 WayTo(Vector3 place)
    {
        var here = Object.Position;
        if (Time.Now >= nextLook)
        {
            nextLook = Time.Now + Memory;
            NavGround.instance?.FindPath(here, place, way);
        }
        while (way.Count > 0 && Flat(way[0] - here).Length() < Arrival)
            way.RemoveAt(0);
        if (way.Count == 0 || Flat(place - here).Length() < Arrival)
            return default;
        var ahead = Flat(way[0] - here).Normalised();
        if (Vector3.Distance(here, lastPlace) > 0.5f)
            (lastPlace, movedAt) = (here, Time.Now);
        else if (Time.Now - movedAt > Patience)
            (movedAt, asideUntil) = (Time.Now, Time.Now + Patience / 2); // somebody is in its way
        return Time.Now < asideUntil ? Vector3.Transform(ahead, Space.Turn(0, 75)) : ahead;
    }

    static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}

using Game.Ai;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.RunningGear;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Levels;

/// <summary>
/// One of the computer's tanks sits high above all others. Up there shells bounce off, and it does not move. A player who gets up to it pushes it down, and the
/// deeper it falls at once, the more that hurts. Down on the ground it stamps with fury, and then it is a tank like others, and angry.
/// </summary>
public sealed class Enthroned : VComponent, IContactListener
{
    /// <summary>Metres above the ground: so high it is safe, and so far it may drop at once without a scratch.</summary>
    const float Safe = 0.3f, Storey = 0.9f;

    /// <summary>The share of its hit points that a fall costs for each metre.</summary>
    const float Pain = 0.22f;

    /// <summary>Seconds for which it then does not know where it is.</summary>
    const float Daze = 5;

    /// <summary>Metres per second: how it slides off when it is pushed, and how much faster it drives when it is angry.</summary>
    const float Push = 6, Haste = 0.8f;

    /// <summary>How often it stamps before it sets off, how fast it jumps, in metres per second, and the seconds that it is in the air, and from one jump to the next.</summary>
    const int Stamps = 3;
    const float Jump = 9, Air = 0.46f, Beat = 0.95f;

    /// <summary>How hard it then swells, in sizes per second, and how far around it dust rises, in metres: from above one hardly sees it jump.</summary>
    const float Swelling = 4.5f, Quake = 1.9f;

    static readonly ParticleRecipe Rage = new()
    {
        Rate = 26, Duration = 3.2f, Life = new(0.4f, 0.8f), Spread = new(0, 20), Speed = new(3, 6), Drag = 3, Rise = 0.8f, Jets = 2,
        Colors = [Color.White, Color.Hex(0xFFD9CC)], Size = new(0.3f, 0.5f), Growth = new(0.5f, 2.2f), FadeOut = 0.6f, Wear = new(0.1f, 0.9f),
    };

    Spring hop = new(260, 9), swell = new(170, 7);
    IDisposable? still, safe;
    NetTankBody tank = null!;
    SceneObject? hull;
    float seat;
    Vector3 slide;

    /// <summary>What it has on its head.</summary>
    public required SceneObject Crown { get; init; }

    float Height => Object.Position.Y;

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        still = tank.HoldStill();
        (safe, tank.bouncingRate) = (tank.Injure(0), 1);
        seat = Height;
    }

    protected override void OnFixedUpdate()
    {
        if (still == null)
            return;
        if (slide != default && tank.HasCollision && tank.RigidBody is { } body)
            body.Velocity = slide with { Y = body.Velocity.Y };
        if (!tank.HasCollision)
            return;
        if (seat - Height > Safe)
            hop.Push((seat - Height) * 6);
        if (Height < Safe)
            ComeDown(fall: seat - Height);
        seat = Height;
    }

    protected override void OnLateUpdate()
    {
        hop.Follow(0, Time.Delta);
        swell.Follow(0, Time.Delta);
        hull?.LocalScale = Vector3.One * (1 + swell.Value);
        Crown.LocalPosition = new(0, Math.Max(0, hop.Value), 0);
        Crown.LocalRotation = Space.Turn(hop.Value * 30, 0, hop.Value * 18);
    }

    /// <summary>Somebody is up there too.</summary>
    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (still == null || Height < Safe || BaseTankBody.Of(contact.Other) is not { controledByPlayer: true } player)
            return;
        slide = ((Object.Position - player.Object.Position) with { Y = 0 }).Normalised() * Push;
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.6f);
    }

    void ComeDown(float fall)
    {
        still?.Dispose();
        still = null;
        safe?.Dispose();
        MissionMode.EndTask();
        tank.bouncingRate = 0;
        if (Object.Find<BTTankController>() is { } driver)
        {
            var idle = driver.Hold();
            After(fall > Storey ? Daze : (Stamps + 0.5f) * Beat, idle.Dispose);
        }
        if (fall <= Storey)
            for (var i = 1; i <= Stamps; i++)
                After((i - 0.5f) * Beat, Stamp);
        else
        {
            if (Network.IsServer)
                tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = (int)(tank.maxHp * Pain * fall) }, BaseCampObject.localCampObject?.Object);
            Dazzled.AllBy(Object, Daze);
        }
        tank.BuffSpeed.BaseV += Haste;
        Notice.Over(tank);
        BattlefieldSounds.Alarm.PlayAt(Object.Position, pitch: 0.6f);
        CameraController.instance.Alive()?.ShakeCamera();
        Crown.Parent!.Add(new SceneObject("rage") { new EndsItself(), new Particles { Recipe = Rage } });
    }

    void Stamp()
    {
        if (tank.hp <= 0)
            return;
        tank.ChangeVelocity(new(0, Jump, 0), freezeRotate: true);
        hop.Push(Jump);
        swell.Push(Swelling);
        hull ??= Object.FindBelow<DamperBody>()?.Object;
        After(Air, () =>
        {
            Dust.Ring(Object.Position, Quake);
            ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.5f);
            CameraController.instance.Alive()?.ShakeCamera();
        });
    }
}

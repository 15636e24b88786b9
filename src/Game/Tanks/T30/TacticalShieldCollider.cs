using Game.Combat;
using Game.Combat.FlyOuts;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Tanks.T30;

/// <summary>The shield of the Squire where it stands. It rings when it is hit, each time half a tone higher, and repairs its tank.</summary>
public sealed class TacticalShieldCollider : TankSubObject, IContactListener
{
    /// <summary>What a hit repairs, and the share by which that grows with each level.</summary>
    const int BaseAddHP = 400;
    const float AddHPPerLevel = 0.04f;

    /// <summary>How hard a hit makes it rock, in degrees a second, and how it comes to rest.</summary>
    const float Knock = 240;

    static readonly float HalfTone = MathF.Pow(2, 1 / 12f);

    Spring rock = new(stiffness: 260, damping: 11);
    Lean lean;

    /// <summary>Stops whatever is fired at it, but no tank.</summary>
    public required BoxCollider boxCollider { get; init; }

    /// <summary>What rocks when it is hit.</summary>
    public required SceneObject Plates { get; init; }

    public required SoundSource reflectSound { get; init; }

    public NetTankBody? MyTank { get => field.Alive(); private set; }

    public bool open { get; private set; }

    /// <summary>A shell has hit it, or a missile, whoever has fired it.</summary>
    public event Action<FlyerExplosionObject>? onHit;

    /// <summary>What each hit repairs, at most.</summary>
    public int addHP { get; private set; } = BaseAddHP;

    public void SetHealByLevel(int level) => addHP = (int)MathF.Round((1 + Math.Max(0, level) * AddHPPerLevel) * BaseAddHP);

    /// <summary>The shield has landed: from now on it stops what is fired at it.</summary>
    public void Open()
    {
        open = boxCollider.IsEnabled = true;
        reflectSound.Pitch = 1;
        T30Sounds.Thud.PlayAt(Object.Position);
        if (Config.activateFX)
            Template.Make("Effects/Dust", at: Object.Position);
    }

    public void Close() => open = boxCollider.IsEnabled = false;

    /// <summary>Nobody will fetch it any more.</summary>
    public void Fall()
    {
        if (MyTank is { hp: 0 } && Config.activateFX)
            Template.Make("Effects/Dust", at: Object.Position);
        Object.Destroy();
    }

    protected override void OnCreate() => MyTank = Object.FindAbove<NetTankBody>();

    protected override void OnUpdate()
    {
        rock.Follow(0, Time.Delta);
        lean.Follow(Object, open);
        Plates.LocalRotation = Space.Turn(lean.Degrees - rock.Value, 0);
    }

    /// <summary>Something has hit it: it rocks and rings.</summary>
    public void Ring()
    {
        rock.Push(Knock);
        reflectSound.Play();
        reflectSound.Pitch *= HalfTone;
    }

    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (open && contact.Other.Object.Find<FlyerExplosionObject>() is { } shell)
            onHit?.Invoke(shell);
    }
}

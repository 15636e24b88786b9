using Game.Combat.Damages;
using Game.Combat.Melee;
using Game.Combat.Skills;

namespace Game.Tanks.FireTank;

/// <summary>
/// The flames of the Dragon: its jaw opens, and who stands in them burns, again and again. It lies on the room that they fill, a trigger before the mouth.
/// </summary>
public sealed class FireTankFireSystemController : SkillController, ITriggerListener
{
    /// <summary>Seconds from the moment when the jaw begins to open until it is shut again.</summary>
    const float durationTime = 5;

    readonly LastingTouch flames = new();

    /// <summary>What each touch does.</summary>
    public Damage fireDamage { get; } = new() { isRealDamage = true };

    /// <summary>How the jaw opens.</summary>
    public required Folding Jaw { get; init; }

    /// <summary>What is seen and heard of the flames, as long as it is active.</summary>
    public required SceneObject Fire { get; init; }

    /// <summary>Whether its jaw is open.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Whether flames come out.</summary>
    public bool IsBurning => Fire.IsActive;

    BoxCollider Room => field ??= Object.Get<BoxCollider>();

    public void OpenFireSystem()
    {
        StopRoutines();
        Run(Breathe());
    }

    public void OnGetInWater()
    {
        if (!IsOpen)
            return;
        StopRoutines();
        Jaw.Play(false);
    }

    void ITriggerListener.OnTriggerEnter(Collider other) => Burn(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Burn(other);

    IEnumerator<Wait> Breathe()
    {
        IsOpen = true;
        try
        {
            yield return Wait.Seconds(Jaw.Play(true));
            Light(true);
            yield return Wait.Seconds(durationTime - 2 * Jaw.Length);
        }
        finally
        {
            IsOpen = false;
            Light(false);
        }
        Jaw.Play(false);
    }

    void Light(bool on)
    {
        Room.IsEnabled = on;
        Fire.SetActive(on);
    }

    void Burn(Collider other)
    {
        if (TankBody is not { RigidBody: { } own } tank || flames.Meet(other, own) is not { } victim)
            return;
        if (Network.IsServer)
            victim.SerAPI_ApplyDamage(fireDamage, tank.Object);
        if (Config.activateFX && tank.IsRealHostile(victim))
            Template.Make(Singe.Path, parent: victim.Object);
    }
}

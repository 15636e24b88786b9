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
    bool isOpen;
    double end;

    /// <summary>What each touch does.</summary>
    public Damage fireDamage { get; } = new() { isRealDamage = true };

    /// <summary>How the jaw opens.</summary>
    public required Folding Jaw { get; init; }

    /// <summary>What is seen and heard of the flames, as long as it is active.</summary>
    public required SceneObject Fire { get; init; }

    /// <summary>Seconds until its jaw is shut again.</summary>
    public float Left => isOpen ? (float)(end - Time.Now) : 0;

    /// <summary>Whether flames come out.</summary>
    public bool IsBurning => Fire.IsActive;

    BoxCollider Room => field ??= Object.Get<BoxCollider>();

    /// <param name="left">What is left of its breath, in seconds, for who comes in between.</param>
    public void OpenFireSystem(float left = durationTime)
    {
        StopRoutines();
        Run(Breathe(left));
    }

    public void OnGetInWater()
    {
        if (!isOpen)
            return;
        StopRoutines();
        Jaw.Play(false);
    }

    void ITriggerListener.OnTriggerEnter(Collider other) => Burn(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Burn(other);

    IEnumerator<Wait> Breathe(float left)
    {
        (isOpen, end) = (true, Time.Now + left);
        try
        {
            if (left < durationTime)
                Jaw.Set(true);
            else
                yield return Wait.Seconds(Jaw.Play(true));
            Light(true);
            yield return Wait.Seconds(Left - Jaw.Length);
        }
        finally
        {
            isOpen = false;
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

/*
 * Passes what enters or stays in the trigger to LastingTouch, which picks the living victim that
 * is due, and damages it in the name of the tank's body.
 */
using Game.Combat.Damages;
using Game.Combat.Deaths;

namespace Game.Combat.Melee;

/// <summary>Hurts what a tank rolls over. It lies on a trigger below the tank.</summary>
public sealed class RollOverController : VComponent, IEndsWithTank, ITriggerListener
{
    readonly LastingTouch tracks = new();

    public required Damage rollOverDamage { get; init; }

    Body? MyTankRigidbody => field ??= Object.FindAbove<Body>();

    void ITriggerListener.OnTriggerEnter(Collider other) => Crush(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Crush(other);

    protected override void OnStart()
    {
        if (!Network.IsServer)
            Object.SetActive(false);
    }

    void Crush(Collider other)
    {
        // Tilted by 90 degrees or more, it hurts nobody. That is tested before Meet, which would
        // otherwise start a victim's half-second pause without damage.
        if (Object.Up.Y > 0 && MyTankRigidbody is { } own && tracks.Meet(other, own) is { } victim)
            victim.SerAPI_ApplyDamage(rollOverDamage, own.Object);
    }
}

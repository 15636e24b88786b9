/*
 * Finds the life object on its own scene object at the start, then passes it the same Damage
 * instance in ten successive calls within the frame of the key press.
 */
using Game.Combat;
using Game.Combat.Damages;

namespace Game.DevTools.Trials;

/// <summary>Q hits whatever it lies on, ten times at once.</summary>
sealed class TestImplementDamage : Component
{
    const int Times = 10;

    BaseLifeObject blo = null!;

    public Damage dam { get; init; } = new();

    protected override void OnStart() => blo = Object.Get<BaseLifeObject>();

    protected override void OnUpdate()
    {
        if (InputDevices.WasPressed(Key.Q))
            for (var i = 0; i < Times; i++)
                blo.SerAPI_ApplyDamage(dam, null);
    }
}

using Game.Combat;

namespace Game.Battle.Proving;

/// <summary>
/// One of the computer's tanks drives about and sees nobody until the first player has set out or fired, and tried for a moment how that feels.
/// So he may read the keys in peace.
/// </summary>
sealed class Welcome : VComponent
{
    /// <summary>Seconds.</summary>
    const float Trial = 5;

    float sight, tried;

    static bool HasBegun => NetGameController.playersObjectPool.Exists(static life =>
        life is NetTankBody { IsMoving: true } or BaseTankBody { turret.fireCD.FinishedCD: false });

    protected override void OnStart()
    {
        if (Object.Get<NetTankBody>().turret is { } turret)
            (sight, turret.ViewFieldDistance) = (turret.ViewFieldDistance, 0);
    }

    protected override void OnUpdate()
    {
        if (tried > 0 || HasBegun)
            tried += Time.Delta;
        if (tried < Trial)
            return;
        Object.Get<NetTankBody>().turret?.ViewFieldDistance = sight;
        Object.Remove(this);
    }
}

using Game.Combat;
using Game.Combat.Effects;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>
/// One of the computer's tanks uses the time in which the player is away: when he comes back, it is just repairing itself. The first time he is shown that,
/// wherever it is.
/// </summary>
public sealed class Mends : VComponent
{
    /// <summary>So many turns of the key it takes, so many seconds apart, and so many seconds after the player is back.</summary>
    const int Turns = 3;
    const float Pause = 0.4f, Arrival = 0.3f;

    bool wasAway, wasShown;

    /// <summary>Of all hit points that it can have in its shape, from 0 to 1.</summary>
    public float Share { get; init; } = 0.3f;

    protected override void OnUpdate()
    {
        var isAway = NetTankBody.Player == null;
        if (wasAway && !isAway && Object.Get<NetTankBody>() is { hp: > 0 } tank && tank.hp < tank.maxHp)
            Run(Repair(tank));
        wasAway = isAway;
    }

    IEnumerator<Wait> Repair(NetTankBody tank)
    {
        yield return Wait.Seconds(Arrival);
        if (!wasShown)
            Glance.At(Object);
        wasShown = true;
        for (var turn = 0; turn < Turns && tank.hp > 0; turn++)
        {
            yield return Wait.Seconds(Pause);
            var (least, most) = tank.ApplyDamageHpLimitRange;
            tank.SerAPI_AddHP((int)((most - least) * Share / Turns));
            Template.Make(Mending.Path, at: Scene.Active.PointToLocal(Object.Position));
            BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.8f + 0.15f * turn);
        }
    }
}

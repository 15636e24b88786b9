using Game.Ai;
using Game.Combat;

namespace Game.Battle.Proving;

/// <summary>
/// One of the computer's tanks waits where it is until somebody hits it, so that one can try things out in peace. Then it fights, until it has won: from then on it
/// waits again.
/// </summary>
sealed class Truce : VComponent
{
    BTTankController? driver;
    IDisposable? idle;

    protected override void OnStart()
    {
        driver = Object.Find<BTTankController>();
        Object.Get<NetTankBody>().onSerGetDamageFromSource += Break;
        BaseLifeObject.onDeadGlobal += Renew;
        Rest();
    }

    protected override void OnDestroy() => BaseLifeObject.onDeadGlobal -= Renew;

    void Break(SceneObject? source)
    {
        idle?.Dispose();
        idle = null;
    }

    void Renew(BaseLifeObject dead)
    {
        if (dead.controledByPlayer)
            Rest();
    }

    void Rest()
    {
        idle ??= driver?.Hold();
        driver?.target = null;
    }
}

using Game.Combat.Deaths;
using Game.Combat.Paints;

namespace Game.Combat.FlyOuts;

/// <summary>
/// Sends a part of a tank somewhere, leaves it there for some seconds, and calls it back. Derive from it to say what the part does meanwhile.
/// </summary>
public abstract class TankFlyOutCtrl : VComponent, IEndsWithTank
{
    HealthColor? healthColor;
    Routine? cycle;
    bool inBush;

    public enum State { Idle, FlyOut, AtTargetPlace, FlyBack }

    public required TankFlyOutObject flyOutObject { get; init; }

    /// <summary>Seconds there, and as many back.</summary>
    public float flyDuration { get; init; } = 1;

    /// <summary>Seconds that it stays.</summary>
    public float systemOpenDuration { get; init; } = 4;

    public State CtrlState { get; private set; }
    public Vector3 TargetPos { get; private set; }

    /// <summary>Sets out. A part that is on its way already goes to the new place instead.</summary>
    public void OpenFlyOutSystem(Vector3 targetPos)
    {
        TargetPos = targetPos;
        cycle?.Stop();
        cycle = Run(Cycle());
    }

    /// <summary>A part that is away is lost with its tank; one at home stays on the wreck.</summary>
    public void OnTankDead()
    {
        StopRoutines();
        CtrlState = State.Idle;
    }

    public void ShowMesh(bool show) => flyOutObject.Alive()?.ShowMesh(show);

    protected override void OnStart()
    {
        healthColor = Object.FindAbove<HealthColor>();
        healthColor?.onGetInBush += OnGetInBush;
    }

    protected override void OnDisable() => OnTankDead();

    protected override void OnDestroy() => healthColor?.onGetInBush -= OnGetInBush;

    protected abstract void OnStartFlyOut();
    protected abstract void OnFlyToTarget();
    protected abstract void OnStartFlyBack();

    /// <summary>It is on its mount again.</summary>
    protected abstract void OnFlyBack();

    IEnumerator<Wait> Cycle()
    {
        CtrlState = State.FlyOut;
        flyOutObject.FlyOut(TargetPos, flyDuration);
        ShowMesh(true);
        OnStartFlyOut();
        yield return Wait.Seconds(flyDuration);
        CtrlState = State.AtTargetPlace;
        OnFlyToTarget();
        yield return Wait.Seconds(systemOpenDuration);
        CtrlState = State.FlyBack;
        OnStartFlyBack();
        flyOutObject.FlyBack(AfterFlyBack, flyDuration);
    }

    void AfterFlyBack()
    {
        ShowMesh(!inBush);
        CtrlState = State.Idle;
        OnFlyBack();
    }

    /// <summary>The tank hides, but not what is away from it.</summary>
    void OnGetInBush(bool o)
    {
        inBush = o;
        ShowMesh(!o || CtrlState != State.Idle);
    }
}

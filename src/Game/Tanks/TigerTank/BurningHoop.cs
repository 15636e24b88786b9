using Game.Combat.FlyOuts;
using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.TigerTank;

/// <summary>A hoop of the Tiger: it tumbles through the air, grows, and burns where it comes down, until it is put out.</summary>
public sealed class BurningHoop : TankFlyOutCtrl
{
    public required Folding Growth { get; init; }
    public required SceneObject Fire { get; init; }

    public void PutOut()
    {
        if (CtrlState == State.Idle)
            return;
        Fire.SetActive(false);
        Growth.Play(false);
    }

    protected override void OnStartFlyOut() => Growth.Play(true);

    protected override void OnFlyToTarget()
    {
        Fire.SetActive(true);
        TigerTankSounds.Ignite.PlayAt(TargetPos);
    }

    protected override void OnStartFlyBack() => TigerTankSounds.Toss.PlayAt(TargetPos);

    protected override void OnFlyBack() => FoldSounds.Clack.PlayAt(Object.Position);
}

using Game.Combat.FlyOuts;
using Game.Combat.RunningGear;
using Game.Combat.Skills;
using Game.Combat.Sounds;

namespace Game.Tanks.T3;

/// <summary>The mast of a surveyor: a dart on its way, and a mirror where it stands.</summary>
public sealed class T3ReflectPillarCtrl : TankFlyOutCtrl
{
    /// <summary>How it unfolds on its way.</summary>
    public required Folding Mast { get; init; }

    /// <summary>Is there only while it stands.</summary>
    public required SceneObject Mirror { get; init; }

    /// <summary>Looks round when it stands.</summary>
    public required ClipPlayer Finder { get; init; }

    /// <summary>Whether it is on its way there, or stands.</summary>
    public bool IsOut => CtrlState is State.FlyOut or State.AtTargetPlace;

    protected override void OnStartFlyOut()
    {
        Mast.Play(true);
        Object.FindAbove<DamperBody>()?.Bump(0.8f);
    }

    protected override void OnFlyToTarget()
    {
        Mirror.SetActive(true);
        Finder.PlayForward();
        T3Sounds.Plant.PlayAt(TargetPos);
        if (Config.activateFX)
            Template.Make("Effects/Dust", at: TargetPos);
    }

    protected override void OnStartFlyBack()
    {
        Mirror.SetActive(false);
        Mast.Play(false);
    }

    protected override void OnFlyBack() => FoldSounds.Clack.PlayAt(Object.Position);
}

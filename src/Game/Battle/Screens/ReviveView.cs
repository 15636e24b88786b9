using Game.Battle.Modes;

namespace Game.Battle.Screens;

/// <summary>The player's tank has died in a level: does he want back?</summary>
public sealed class ReviveView : AdvanceView
{
    public static ReviveView? Instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static ReviveView? Current { get; set; }

    /// <summary>What it takes.</summary>
    public ReviveCondition CurrentReviveCondition { get; set; }

    /// <summary>A desktop has no adverts: whoever would have to see one comes back as he is.</summary>
    public void OnReviveButtonClick()
    {
        if (CurrentReviveCondition == ReviveCondition.NotAllowed)
            AlertView.ShowAlertViewByLocalizeKey("revive_limit_reached");
        else
            NetGameController.instance?.ReviveStandAlone();
    }

    public void OnCancelButtonClick() => NetGameController.instance?.GameOverStandAlone(win: false, gotCube: false);

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }
}

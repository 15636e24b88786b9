namespace Game.Framework.Views;

/// <summary>A word to the player that goes by itself.</summary>
public class AutoCloseView : BaseView
{
    Routine? closing;

    public Label? contentText { get; set; }

    /// <summary>Seconds that it stays, in real time.</summary>
    public float delayTime { get; set; } = 1;

    /// <summary>Opens it, or keeps it open for the full time again.</summary>
    /// <param name="content">Nothing keeps the text of last time.</param>
    /// <param name="viewCloseCallBack">Called once it is closed.</param>
    public void PresentViewWithContent(string? content, Action? viewCloseCallBack = null)
    {
        if (!string.IsNullOrEmpty(content))
            contentText?.Text = content;
        PresentView(true, null, viewCloseCallBack);
        closing?.Stop();
        closing = AfterReal(delayTime, () => PresentView(false));
    }

    /// <summary>Closes it now: for a button on it.</summary>
    public void OnClick() => PresentView(false);

    public override void PresentView(bool present)
    {
        if (!present)
            closing?.Stop();
        base.PresentView(present);
    }

    /// <summary>Hidden together with its screen, it has had its time: it does not come back with it.</summary>
    protected override void OnDisable()
    {
        if (Object is { IsActive: false, IsSwitchedOn: true })
            PresentViewImmediatly(false);
    }
}

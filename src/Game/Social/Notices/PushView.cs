namespace Game.Social.Notices;

/// <summary>A word from the game server to all who are there: a note on a spring, for some seconds, wherever the player is.</summary>
public sealed class PushView : BaseView
{
    /// <summary>Seconds of real time.</summary>
    const float Stay = 5;

    /// <summary>Units around the text, and the widest note that fits on every screen.</summary>
    const float Margin = 20, Widest = 860;

    [field: ThreadStatic] public static PushView? instance { get => field.Alive(); private set; }

    public required Label text { get; init; }

    /// <summary>What is as large as the text.</summary>
    public required UiObject Note { get; init; }

    public static void PushContent(string c) => (instance ?? Template.Make(PushNote.Path).FindBelow<PushView>(inactive: true)!).PresentView(c);

    public void PresentView(string c)
    {
        StopRoutines();
        PresentView(true);
        text.Text = c;
        Note.Width = Math.Min(text.PreferredSize.X + Margin, Widest);
        Note.Height = text.PreferredSize.Y + Margin;
        PushNote.Sound.Play();
        Run(Close(Stay));
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }

    IEnumerator<Wait> Close(float t)
    {
        yield return Wait.RealSeconds(t);
        PresentView(false);
    }
}

namespace Game.Social.Notices;

/// <summary>A note that is as large as its text and goes by itself. The next text takes its place.</summary>
public abstract class NoteView : BaseView
{
    /// <summary>Seconds of real time.</summary>
    const float Stay = 5;

    /// <summary>Units around the text, and the widest note that fits on every screen.</summary>
    const float Margin = 20, Widest = 860;

    public required Label text { get; init; }

    /// <summary>What is as large as the text.</summary>
    public required UiObject Note { get; init; }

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

    IEnumerator<Wait> Close(float t)
    {
        yield return Wait.RealSeconds(t);
        PresentView(false);
    }
}

namespace Game.Social.Notices;

/// <summary>A note that is as large as its text and goes by itself. The next text takes its place.</summary>
public abstract class NoteView : BaseView
{
    /// <summary>Seconds of real time.</summary>
    const float Stay = 5;

    /// <summary>Units around the text.</summary>
    const float Margin = 20;

    public required Label text { get; init; }

    /// <summary>What is as large as the text.</summary>
    public required UiObject Note { get; init; }

    /// <summary>Units: the largest note for which there is room. Unless given, it fits on the narrowest screen.</summary>
    public Vector2 Most { get; init; } = new(860, 400);

    public void PresentView(string c)
    {
        StopRoutines();
        PresentView(true);
        text.Text = c;
        (Note.Width, Note.Height) = (Most.X, Most.Y); // or else the letters would get smaller to fit into the note before
        Note.Width = Math.Min(text.PreferredSize.X + Margin, Most.X);
        Note.Height = Math.Min(text.PreferredSize.Y + Margin, Most.Y);
        PushNote.Sound.Play();
        Run(Close(Stay));
    }

    IEnumerator<Wait> Close(float t)
    {
        yield return Wait.RealSeconds(t);
        PresentView(false);
    }
}

namespace Game.Framework.Dialogs;

/// <content>What the player has not asked for has the time to wait until he has seen, read and answered all else.</content>
public sealed partial class AlertView
{
    /// <summary>What he has yet to be told.</summary>
    readonly Queue<Action> news = [];

    Routine? telling;
    double quietUntil;

    /// <summary>Lets the player see for himself what happens, before he reads about it: news of the next seconds come after them, and what he gets meanwhile
    /// nobody needs to tell him. What he asks for himself is answered at once.</summary>
    public static void HoldBack(float seconds) => instance.Alive()?.quietUntil = Time.RealNow + seconds;

    /// <summary>Tells the player what nobody waits for, such as what has come of something that he has just seen: as soon as that is over, see
    /// <see cref="HoldBack"/>, and nothing else is before him that he would rather read, or answer.</summary>
    /// <param name="read">Called once he has sent it away.</param>
    public static void ShowNews(string content, Action<bool>? read = null, string icon = News) => WhenFree(() => ShowAlertView(content, read, icon: icon));

    /// <summary>Lets something open by itself as soon as there is no dialog before the player, in which he reads, answers or writes: at once if there is none.</summary>
    public static void WhenFree(Action open)
    {
        if (instance.Alive() is not { } view)
            return;
        view.news.Enqueue(open);
        if (view.telling is not { IsRunning: true })
            view.telling = view.Object.FindAbove<Canvas>()!.Run(view.TellNews()); // the view itself may be closed
    }

    /// <summary>Says what the player has got, unless he sees that for himself: see <see cref="HoldBack"/>.</summary>
    public static void TellGain(string content)
    {
        if (instance.Alive() is { } view && Time.RealNow >= view.quietUntil)
            ShowNews(content, icon: "gift");
    }

    IEnumerator<Wait> TellNews()
    {
        while (news.Count > 0)
            if (Time.RealNow < quietUntil || Object.Parent!.FindBelow<Modal>() != null || Modal.IsAnswerWanted)
                yield return Wait.Frame;
            else
                news.Dequeue()();
    }
}

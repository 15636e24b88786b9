namespace Game.Account.Minors;

/// <summary>A word that goes by itself, or by a click.</summary>
public sealed class AntiAdi_AlertView : BaseView
{
    Routine? timer;

    public required Label text { get; init; }

    /// <summary>Seconds of real time.</summary>
    public float delayTime { get; init; } = 1;

    public void ShowAntiAlert(string content)
    {
        text.Text = content;
        text.Object.SetActive(true);
        PresentView(true);
        timer?.Stop();
        timer = AfterReal(delayTime, Close);
    }

    public void OnClick()
    {
        timer?.Stop();
        Close();
    }

    void Close()
    {
        text.Object.SetActive(false);
        PresentView(false);
    }
}

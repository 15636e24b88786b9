namespace Game.Battle.Hud;

/// <summary>The clock, the scores and the words of a battle.</summary>
public sealed class GameInfoText : VComponent
{
    public static GameInfoText? Instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static GameInfoText? Current { get; set; }

    public void SetInfoText(string content) { }
    public void SetScoreA(int score) { }
    public void SetScoreB(int score) { }

    /// <param name="t">Seconds that are left.</param>
    public void SetLastTime(float t) { }

    /// <summary>Shows a word for some seconds, and counts them down in it.</summary>
    public void SetPopUpTextLastTime(string key, float t) { }

    protected override void OnCreate() => Instance = this;
}

namespace Game.Garage.Home;

/// <summary>
/// Lets all below it look anew at how far the player is when the game server tells of a victory. Its word may come later than he: a break can lie between.
/// </summary>
sealed class LevelNews : VComponent
{
    protected override void OnCreate()
    {
        foreach (var chapter in Campaign.Chapters)
            PlayerData.AddListener(LevelSign.ColumnOf(chapter), Renew);
    }

    protected override void OnDestroy()
    {
        foreach (var chapter in Campaign.Chapters)
            PlayerData.RemoveListener(LevelSign.ColumnOf(chapter), Renew);
    }

    void Renew(JsonValue signs)
    {
        var focus = Focus.Current;
        Object.SetActive(false);
        Object.SetActive(true);
        Focus.Set(focus);
    }
}

namespace Game.Battle.Hud;

/// <summary>Tells the player in a word what has just happened to him.</summary>
public static class GameTipsPool
{
    /// <param name="positive">Whether it is good for him.</param>
    public static void ShowGameTip(string content, bool positive) => Toast.Show(content);
}

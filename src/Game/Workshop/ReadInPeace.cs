namespace Game.Workshop;

/// <summary>Tells the player something in the middle of a battle that he fights alone: the enemies wait until he has read it.</summary>
static class ReadInPeace
{
    /// <param name="isPlain">See <see cref="Label.IsPlain"/>.</param>
    public static IEnumerator<Wait> Show(string text, bool isPlain = false)
    {
        AlertView.ShowAlertView(text, null, isPlain: isPlain);
        TimeSpeedController.Pause(true);
        try
        {
            while (AlertView.IsShown)
                yield return Wait.Frame;
        }
        finally
        {
            TimeSpeedController.Pause(false);
        }
    }
}

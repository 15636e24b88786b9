namespace Game.Workshop;

/// <summary>Tells the player something in the middle of a battle that he fights alone: the enemies wait until he has read it.</summary>
static class ReadInPeace
{
    /// <summary>Seconds in which one reads a single line. Whoever presses a key before has meant something else.</summary>
    const float Glimpse = 0.7f;

    /// <param name="isPlain">See <see cref="Label.IsPlain"/>.</param>
    /// <param name="isBrief">Whether it is a single line: he just drives on, or fires, and it is gone.</param>
    public static IEnumerator<Wait> Show(string text, bool isPlain = false, bool isBrief = false)
    {
        var shownAt = Time.RealNow;
        AlertView.ShowAlertView(text, null, isPlain: isPlain);
        TimeSpeedController.Pause(true);
        try
        {
            while (AlertView.IsShown)
            {
                if (isBrief && Time.RealNow > shownAt + Glimpse && !InputDevices.Pressed.IsEmpty)
                    AlertView.instance!.Dismiss();
                yield return Wait.Frame;
            }
        }
        finally
        {
            TimeSpeedController.Pause(false);
        }
    }
}

namespace Game.Battle.Hud;

/// <summary>Shows how long a word takes to the battle's server and back.</summary>
public sealed class PingText : VComponent
{
    Label pingText = null!;

    /// <summary>Seconds between two looks.</summary>
    public float callRTTInterval { get; init; } = 2;

    protected override void OnStart()
    {
        pingText = Object.Get<Label>();
        pingText.Text = "10ms";
        Run(Watch());
    }

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(callRTTInterval);
            if (Network.Role == Role.Client)
                pingText.Text = $"{(int)(Network.RoundTripTime * 1000)}ms";
        }
    }
}

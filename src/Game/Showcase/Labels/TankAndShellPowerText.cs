namespace Game.Showcase.Labels;

/// <summary>How strong all tanks and all shells of the player are together.</summary>
public sealed class TankAndShellPowerText : VComponent
{
    public required Label tankScoreText { get; init; }
    public required Label shellScoreText { get; init; }

    protected override void OnEnable()
    {
        tankScoreText.Text = Numerals.Of(CommonTool.GetPlayerTankScore(PlayerData.Singleton));
        shellScoreText.Text = Numerals.Of(CommonTool.GetPlayerShellScore(PlayerData.Singleton));
    }
}

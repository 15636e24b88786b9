namespace Game.Account.Minors;

/// <summary>What somebody has written in a field is gone when it is shown again.</summary>
public sealed class AntiAdi_ResetInputField : VComponent
{
    public TextField? inputField { get; init; }

    protected override void OnEnable() => (inputField ?? Object.Get<TextField>()).Text = "";
}

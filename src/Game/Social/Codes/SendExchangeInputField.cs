using Game.Account;
using Game.Battle.Peers;
using Game.Data.Store;

namespace Game.Social.Codes;

/// <summary>Sends what the player has typed in the field beside it. Two phrases are no codes: they show developers where shells explode, or no longer.</summary>
public sealed class SendExchangeInputField : VComponent
{
    public string SwitchOnPhrase { get; init; } = "启用弹道监视";
    public string SwitchOffPhrase { get; init; } = "停用弹道监视";

    /// <summary>Hears what a good code has brought.</summary>
    public Action<JsonValue>? Exchanged { get; init; }

    TextField inputField => field ??= Object.Get<TextField>();

    public void SendExchangeCode()
    {
        Focus.Set(inputField.Rect); // whoever reads that he has mistyped it goes on writing there
        var phrase = inputField.Text.Trim();
        if (phrase == SwitchOnPhrase || phrase == SwitchOffPhrase)
        {
            TankNetWorkManager.ShellDebugProperty.V = phrase == SwitchOnPhrase;
            inputField.Text = "";
            AlertView.ShowAlertView(Localization.Get(phrase == SwitchOnPhrase ? "弹道监视已启用" : "弹道监视已停用"), null);
        }
        else if (PlayerData.Singleton.IsGuest)
            AlertView.ShowAlertViewByLocalizeKey("guest_mode_cannot_use_codes_quick_play_warning", null);
        else
        {
            NetExchangeCodeModule.Singleton?.SendNewPlayerExchangeCode(inputField.Text.ToLowerInvariant(), Exchanged);
            inputField.Text = "";
        }
    }

    protected override void OnStart() => inputField.Submitted = SendExchangeCode;
}

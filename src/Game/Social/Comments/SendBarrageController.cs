/*
 * Checks the player's own data before a comment goes out, then hands the text to NetBarragesModule
 * and empties the field. The send button and the field's Submitted both end in SendNormalBarrage,
 * while a comment that fills the screen costs a card and is confirmed first.
 */
namespace Game.Social.Comments;

/// <summary>Sends what the player has written in the field beside it: to scroll once, or to fill the screen, for a card.</summary>
public sealed class SendBarrageController : VComponent
{
    [field: ThreadStatic] public static SendBarrageController? instance { get => field.Alive(); private set; }

    TextField inputField => field ??= Object.Get<TextField>();

    public void SendNormalBarrage()
    {
        // Without player data this ends silently, whereas SendFullScreenBarrage shows its alert.
        if (PlayerData.Singleton.playerData is not { } player)
            return;
        if (player.bullet_one_text_count >= TableReader.DefaultConfig.bullet_text_one_max_limit)
            AlertView.ShowAlertViewByLocalizeKey("danmaku_daily_limit_reached", null);
        else
            Send(BarrageType.Normal);
    }

    public void SendFullScreenBarrage()
    {
        // The pattern fails for missing player data as well as for a count of 0, so both get the
        // same alert.
        if (PlayerData.Singleton.playerData is not { bullet_fs_text_count: > 0 })
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_NoFullScreenCard, null);
        else
            AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_IfConsumeFullScreenCard, AlertView.IfYes(() => Send(BarrageType.FullScreen)), isCostly: true);
    }

    protected override void OnCreate() => instance = this;

    protected override void OnStart() => inputField.Submitted = SendNormalBarrage;

    void Send(BarrageType type)
    {
        NetBarragesModule.Singleton?.SendABarrage(type, inputField.Text);
        // Emptied at once, without waiting for the server's answer.
        inputField.Text = "";
    }
}

using Game.Net;

namespace Game.Account.Names;

/// <summary>Lets the player take another name, for a rename card.</summary>
public sealed class RenameController : BasePlayerInfoListener
{
    public required TextField inputField { get; init; }

    public override string PropertyName => S.nickname;

    static string NickName => PlayerData.Singleton.playerData?.nickname ?? "";

    public override void OnPropertyChanged(JsonValue? value) => inputField.Text = value?.ToString() ?? "";

    protected override void OnStart()
    {
        inputField.Submitted = RenameIfWanted; // or else Enter would leave a new name there that is not his
        base.OnStart();
    }

    void RenameIfWanted()
    {
        if (inputField.Text != NickName)
            Rename();
    }

    public void Rename()
    {
        var name = inputField.Text;
        if (name == NickName)
            AlertView.ShowAlertViewByLocalizeKey("nickname_same_as_original", _ => Focus.Set(inputField.Rect)); // there he writes another one
        else if (PlayerData.Singleton.playerData is not { rename_card: > 0 })
            AlertView.ShowAlertViewByLocalizeKey("no_rename_card", null);
        else
            AlertView.ShowQueryView(Localization.Get("confirm_change_name_to", name), AlertView.IfYes(
                () => NetPlayerInfoModule.Singleton?.RequestChangeNickName(name), () => inputField.Text = NickName), isCostly: true);
    }
}

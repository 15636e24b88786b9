namespace Game.Account.Minors;

/// <summary>A dialog that says something else to each age.</summary>
public abstract class AntiAdi_TextView : BaseView
{
    public required Label contentText { get; init; }

    /// <summary>For those whose age nobody knows: the way to say it.</summary>
    public required UiObject gotoVerifyAccountButton { get; init; }

    protected abstract string TextFor(UserType user);

    public override void PresentView(bool present)
    {
        if (present)
        {
            var user = AntiAddictionController.userType;
            if (user is < UserType.Unknown or > UserType.Young)
                DLogError.L(() => $"防沉迷弹窗出错，防沉迷等级无需弹窗：{user}");
            contentText.Text = user is < UserType.Unknown or > UserType.Young ? "" : TextFor(user);
            gotoVerifyAccountButton.SetActive(user == UserType.Unknown);
        }
        base.PresentView(present);
    }
}

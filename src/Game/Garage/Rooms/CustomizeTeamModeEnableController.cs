namespace Game.Garage.Rooms;

/// <summary>Says until when the player may have rooms for six.</summary>
public sealed class CustomizeTeamModeEnableController : BasePlayerInfoListener
{
    public required Label deadlineText { get; init; }

    public override string PropertyName => "custom_team_mode_date";

    public override void OnPropertyChanged(JsonValue? value)
    {
        var player = PlayerData.Singleton;
        deadlineText.Text = !player.HasCustomTeamPermission ? Localization.Get("please_purchase_permission") : Localization.Get("expires_at_time",
            player.GetExtraData is { custom_team_mode_permanent: true } ? "∞" : $"{player.playerData!.custom_team_mode_date.AddHours(player.playerData.time_zone):yyyy-MM-dd HH:mm}");
    }

    /// <summary>He may have got rooms for ever since it was seen last, or his time is over.</summary>
    protected override void OnEnable() => OnPropertyChanged(null);
}

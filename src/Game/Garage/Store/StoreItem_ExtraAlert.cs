namespace Game.Garage.Store;

/// <summary>Lies beside an offer that nobody needs who may have teams of his own for good.</summary>
sealed class StoreItem_ExtraAlert : VComponent
{
    /// <summary>Whether the player has that, and has been told so.</summary>
    public bool HasAlert()
    {
        if (!PlayerData.Singleton.TryGetExtraData(out var extra) || !extra.custom_team_mode_permanent)
            return false;
        AlertView.ShowAlertViewByLocalizeKey("already_have_permanent_custom_team_permission", null);
        return true;
    }
}

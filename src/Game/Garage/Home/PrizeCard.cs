namespace Game.Garage.Home;

/// <summary>Says what the last victory of a chapter brings: its tank or, as long as that is still to come and he has bought it, his coins.</summary>
sealed class PrizeCard : UiComponent
{
    public required TankType Tank { get; init; }
    public required SceneObject Name { get; init; }
    public required SceneObject Coins { get; init; }

    protected override void OnEnable()
    {
        var isPaidBack = PlayerData.Singleton.IfHasTank(Tank) && Campaign.PriceBack(Tank) > 0 && Campaign.WhereToWin(Tank) != null;
        Name.SetActive(!isPaidBack);
        Coins.SetActive(isPaidBack);
    }
}

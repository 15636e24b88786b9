/*
 * Keeps the cube card's window in step with the player's data. OnPropertyChanged ignores its
 * argument and reads card and date itself, so OnEnable can call it with null. A click only sends
 * the request; key, words and machine follow when the date changes.
 */
using Game.Data.Store;
using Game.Net;

namespace Game.Garage.Days.CubeCard;

/// <summary>Fetches what the cube card brings each day.</summary>
sealed class MonthlyCardController : BasePlayerInfoListener
{
    /// <summary>
    /// Whether the last look found a cube to fetch; going from that to a day already taken is what
    /// turns the machine.
    /// </summary>
    bool wasWaiting;

    public required UiObject getButton { get; init; }

    /// <summary>Says whether there is something today.</summary>
    public required Label contentLocalize { get; init; }

    public required GumballMachine Machine { get; init; }

    public override string PropertyName => S.month_card_date;

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (PlayerData.Singleton.playerData is not { } player)
            return;
        var (hasCard, isNewDay) = (player.month_card_count > 0, !player.IsToday(player.month_card_date));
        // Doesn't ask for hasCard, so the cube of a card's last day is shown too.
        if (wasWaiting && !isNewDay)
        {
            AlertView.HoldBack(GumballMachine.Length);
            Machine.Turn();
        }
        getButton.SetActive(wasWaiting = hasCard && isNewDay);
        contentLocalize.Key = !hasCard ? "CubeCard_Expired" : isNewDay ? "CubeCard_ClickToGet" : "CubeCard_AlreadyGotToday";
    }

    public void OnGotBonusButtonClick() => NetStoreModule.Singleton?.RequestGetMonthlyCardContent();

    /// <summary>Another day may have begun since it was open last.</summary>
    protected override void OnEnable() => OnPropertyChanged(null);
}

/*
 * Holds a row of keys, each with a rule for whether it is there and one for whether its red dot
 * shows. Way makes a key and its dot, the constructor collects them in one table, and Build sets
 * them in a row together with this component. Show runs through the table when the row is enabled
 * and about once a second after that, so a new day or a claimed reward appears without any event.
 */
using Game.Data.Tasks;
using Game.Garage.Days.Calendar;
using Game.Garage.Days.CubeCard;
using Game.Garage.Days.Tasks;
using Game.Garage.Days.Train;
using Game.Presentation.Views;

namespace Game.Garage.Days;

/// <summary>Keys at home that lead to what each day brings. A red dot says that something waits there, and what is over has no key any more.</summary>
sealed class TodayKeys : UiComponent
{
    const float Gap = 10, Height = 52;

    /// <summary>Seconds between two looks: a new day may begin at any time.</summary>
    const float Interval = 1;

    /// <summary>
    /// Where IsThere is null, the key is never hidden by this component.
    /// </summary>
    readonly (UiObject Key, SceneObject Dot, Func<PlayerDataClass, bool>? IsThere, Func<PlayerDataClass, bool> HasNews)[] ways;
    float time;

    TodayKeys() => ways =
    [
        Way("calendar", PopUpView.Open<CalendarView>, null, static player => !player.IsToday(player.sign_month_date)),
        Way("train", PopUpView.Open<TrainView>, static player => player.np_gift_num < NetNewPlayerGiftModule.Gifts, static player => !player.IsToday(player.np_gift_date)),
        Way("stamp", HomeScreens.Open<TaskScreen>, static _ => TaskController.dicTaskGroup.Count > 0,
            static _ => Enum.GetValues<TaskType>().Any(static period => BaseUIExtraTaskCell.IsWaiting(period) || BaseUIExtraTaskCell.HasMore(period))),
        Way("cube", PopUpView.Open<CubeCardView>, null, static player => !player.IsToday(player.month_card_date)),
    ];

    public static UiObject Build(float width)
    {
        // The keys are made in the constructor, so they exist before the row takes them up. Way
        // names each key after its icon, and the card button below finds its key by the name
        // "cube"; without that name, First throws.
        var today = new TodayKeys();
        return new("today", size: new(width, Height))
        {
            new Row { Gap = Gap },
            today.ways.Select(static way => way.Key),
            today,
            new MonthlyCardButton { button = today.ways.First(static way => way.Key.Name == "cube").Key },
        };
    }

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        // With frames of 0.4 seconds the third one brings the sum to 1.2 and calls Show, which
        // sets it back to 0.
        if ((time += Time.RealDelta) > Interval)
            Show();
    }

    static (UiObject, SceneObject, Func<PlayerDataClass, bool>?, Func<PlayerDataClass, bool>) Way(string icon, Action open, Func<PlayerDataClass, bool>? isThere, Func<PlayerDataClass, bool> hasNews)
    {
        var key = new UiObject(icon, size: new(66, Height))
        {
            new Button { Icon = icon, Clicked = open },
            new("news", out var dot, Anchor.TopRight, at: new(6, 6), size: new(26, 26)) { new Dot() },
        };
        return (key, dot, isThere, hasNews);
    }

    void Show()
    {
        // Reset even when there is no player yet, so the next try comes after a whole interval and
        // not in every frame.
        time = 0;
        if (PlayerData.Singleton.playerData is not { } player)
            return;
        foreach (var (key, dot, isThere, hasNews) in ways)
        {
            if (isThere != null)
                key.SetActive(isThere(player));
            dot.SetActive(hasNews(player));
        }
    }
}

using Game.Account;
using Game.Garage.Home;
using Game.Net;

namespace Game.Garage.Days.Calendar;

/// <summary>Shows which days of the month the player has signed in, and signs him in today. Its object's first children are the days.</summary>
sealed class SignRewardController : VComponent
{
    /// <summary>Seconds between two looks at the date.</summary>
    const float REFRESH_INTERVAL = 10;

    /// <summary>Seconds that a door needs until one can read about it.</summary>
    const float Ceremony = LittleDoor.Knocking + 1;

    bool checkedBefore;
    float t;

    /// <summary>What one presses to sign in.</summary>
    public required UiObject rewardButton { get; init; }

    /// <summary>Lies around the day that can be signed.</summary>
    public required UiObject hightLightBG { get; init; }

    public required SignRewardCell[] cells { get; init; }

    /// <summary>Says that there is no more today.</summary>
    public required SceneObject Tomorrow { get; init; }

    /// <summary>Days signed in this month.</summary>
    public int hadSignCount { get; private set; }

    public bool todayHadSign { get; private set; }

    /// <summary>Hangs as many doors as the month has days.</summary>
    public void OnGetRewardContent()
    {
        var today = Time.Date;
        var days = STool.GetMonthDaysByYear(today.Month, today.Year);
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].Object.SetActive(i < days);
            if (i < days && TableReader.SignInRewardTable.TryGetValue(i, out var row))
                cells[i].Init(row, i < hadSignCount);
        }
    }

    /// <summary>Reads the player's days anew. True if there is something else to show.</summary>
    public bool CheckNewDate()
    {
        if (PlayerData.Singleton.playerData is not { } player)
            return false;
        var (before, day) = ((hadSignCount, todayHadSign), STool.IsNewDate(player.sign_month_date, player.time_zone));
        (hadSignCount, todayHadSign) = day == DateDifState.NewMonth ? (0, false) : (player.sign_month_sign_num, day == DateDifState.None);
        var isFirst = !checkedBefore;
        checkedBefore = true;
        return isFirst || before != (hadSignCount, todayHadSign);
    }

    public void RefreshUI()
    {
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].SetGot(i < hadSignCount);
            cells[i].Door.Beckons = i == hadSignCount && !todayHadSign;
        }
        rewardButton.SetActive(!todayHadSign);
        Tomorrow.SetActive(todayHadSign);
        Run(MoveHighlight());
    }

    public void OnGetRewardButtonClick()
    {
        if (todayHadSign)
            return;
        if (PlayerData.Singleton.IsGuest)
            AlertView.ShowAlertViewByLocalizeKey("guest_mode_cannot_get_signin_gift", static _ =>
            {
                HomeSceneController.instance?.canvas2D.Back(closeImmediatly: false);
                HomeSceneController.instance?.GoToPlayerInfoView();
            });
        else
            NetSignRewardModule.Singleton?.RequestSignTodyWithAd();
    }

    /// <summary>A click on a door means the same as the key, if it is the one of today.</summary>
    public void Try(int door)
    {
        if (door == hadSignCount)
            OnGetRewardButtonClick();
    }

    protected override void OnEnable()
    {
        CheckNewDate();
        OnGetRewardContent(); // doors that were opened before stand open
        RefreshUI();
        PlayerData.AddListener(S.sign_month_date, OnGetSignDateUpdate);
    }

    protected override void OnDisable() => PlayerData.RemoveListener(S.sign_month_date, OnGetSignDateUpdate);

    protected override void OnUpdate()
    {
        if ((t -= Time.Delta) > 0)
            return;
        t = REFRESH_INTERVAL;
        if (CheckNewDate())
            RefreshUI();
    }

    void OnGetSignDateUpdate(JsonValue value)
    {
        if (!CheckNewDate())
            return;
        if (todayHadSign)
            AlertView.HoldBack(Ceremony);
        RefreshUI();
    }

    IEnumerator<Wait> MoveHighlight()
    {
        yield return Wait.EndOfFrame;
        hightLightBG.SetActive(!todayHadSign);
        if (!todayHadSign && hadSignCount < cells.Length) // whoever has opened all doors looks for no other
            hightLightBG.Position = Object.Children[hadSignCount].Position;
    }
}

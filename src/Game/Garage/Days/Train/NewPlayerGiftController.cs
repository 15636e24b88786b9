using Game.Net;

namespace Game.Garage.Days.Train;

/// <summary>Shows which gifts of his first days the player has, and which one he may fetch today.</summary>
sealed class NewPlayerGiftController : VComponent
{
    /// <summary>Seconds between two looks at the date.</summary>
    const float REFRESH_INTERVAL = 10;

    /// <summary>Seconds that a parcel needs until one can read about it.</summary>
    const float Ceremony = Parcel.Trembling + 1;

    float t;

    /// <summary>In the order of the days.</summary>
    public required NewPlayerGiftCell[] cells { get; init; }

    /// <summary>Whether the player has had his gift of today.</summary>
    public bool hasGot { get; private set; }

    /// <summary>Reads the date anew. True if that has changed anything.</summary>
    public bool CheckIfGot()
    {
        var before = hasGot;
        hasGot = PlayerData.Singleton.playerData is { } player && player.IsToday(player.np_gift_date);
        return hasGot != before;
    }

    public void RefreshUI()
    {
        foreach (var cell in cells)
            cell.UpdateHasGot(hasGot);
    }

    /// <summary>Puts the gifts onto the wagons.</summary>
    public void Load()
    {
        for (var i = 0; i < cells.Length; i++)
            if (TableReader.SignInNewPlayerRewardTable.TryGetValue(i, out var row))
                cells[i].Init(row, i);
    }

    protected override void OnEnable()
    {
        CheckIfGot();
        RefreshUI();
        PlayerData.AddListener(S.np_gift_date, OnDateUpdate);
    }

    protected override void OnDisable() => PlayerData.RemoveListener(S.np_gift_date, OnDateUpdate);

    protected override void OnUpdate()
    {
        if ((t -= Time.Delta) > 0)
            return;
        t = REFRESH_INTERVAL;
        if (CheckIfGot())
            RefreshUI();
    }

    void OnDateUpdate(JsonValue value)
    {
        if (CheckIfGot() && hasGot)
            AlertView.HoldBack(Ceremony);
        RefreshUI();
    }
}

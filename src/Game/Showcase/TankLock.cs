/*
 * Tells how a tank can be had, from the unlock_type and unlock_amount of its row in the table.
 * Show runs when the stand or the player's tanks change, and whenever this is enabled. It hides
 * the plate for a tank that the player has, and lets WayTo choose the sentence.
 */
namespace Game.Showcase;

/// <summary>Says below the stand how the player gets the tank that he looks at, if he does not have it.</summary>
sealed class TankLock : StandListener
{
    /// <summary>
    /// A child of the object that carries this listener, so hiding it leaves the listener itself
    /// active for the next tank.
    /// </summary>
    public required UiObject Plate { get; init; }
    public required Label Text { get; init; }

    public static UiObject Build(Anchor anchor, Vector2 at) => new("way to the tank", anchor, at, new(10, 52))
    {
        new("plate", out var plate, size: new(320, 52))
        {
            new Box(Looks.Toast, 26),
            new Hug { Margin = 96, MinWidth = 200, MaxWidth = 560 },
            new("lock", Anchor.Left, at: new(12, 0), size: new(40, 40)) { new Icon("lock") },
            new("text", Anchor.Fill, at: new(16, 0), size: new(-80, 0))
            {
                new Label("", TextStyles.Name) { Shrinks = true, Align = Anchor.Centre }.As(out var text),
            },
        },
        new TankLock { Plate = plate, Text = text },
    };

    protected override void OnEnable() => Show(); // the player may come from choosing another language

    protected override void Show()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        Plate.SetActive(!PlayerData.Singleton.IfHasTank(tank));
        Text.Text = WayTo(tank);
    }

    static string WayTo(TankType tank)
    {
        var row = TableReader.TankPropertiesTable[(int)tank];
        // For a level, the number shown is one less than the tank's: tank 5 names level 4. Coins
        // and cubes name their currency by the unlock_type itself, while a store tank is priced in
        // diamonds. A type not listed here reads as a gift.
        return row.unlock_type switch
        {
            "finish_level" => Localization.Get("unlock_finish_level", (int)tank - 1),
            "condition" => ValueAlgorithmCommon.UnlockTankByCondition(PlayerData.Singleton, tank, row.unlock_amount).message,
            "coin" or "cube" => Localization.Get("unlock_shop", row.unlock_amount, Localization.Get(row.unlock_type)),
            "store" => Localization.Get("unlock_shop", row.unlock_amount, Localization.Get("diamond")),
            _ => Localization.Get("unlock_gift"),
        };
    }
}

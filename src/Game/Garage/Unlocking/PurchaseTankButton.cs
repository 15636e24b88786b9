/*
 * Show reads from the table how the tank on the stand is to be had, keeps that in unlockType and
 * amount, and lets Fill choose and fill the one panel that says it. OnClick later acts on the same
 * two fields: it asks before it buys or unlocks, or leads to the boxes, the shop or the levels.
 * Show runs again when the key is enabled, so that words and colours follow the language and the
 * player's means.
 */
using Game.Data.Store;
using Game.Data.Tanks;
using Game.Garage.Boxes;
using Game.Garage.Home;
using Game.Garage.Store;
using Game.Net;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Unlocking;

/// <summary>
/// Tells below the stand how one gets the tank that is there, and where it can, gets it. For a tank that the player has, the key to its shells is there instead.
/// </summary>
public sealed partial class PurchaseTankButton : StandListener
{
    /// <summary>
    /// Set by Show together with the amount, and read by the click, the panels and the checks. Both
    /// belong to the tank that was there when Show last ran.
    /// </summary>
    string unlockType = "";
    int amount;

    public required SceneObject purchaseTankButtonRoot { get; init; }
    public required SceneObject shellButtonRoot { get; init; }
    public required Button Key { get; init; }

    public required SceneObject purchaseRoot { get; init; }
    public required Label priceText { get; init; }
    public required Icon costTypeImage { get; init; }

    public required SceneObject conditionUnlockRoot { get; init; }
    public required Label conditionText { get; init; }

    public required SceneObject getInShopRoot { get; init; }
    public required Icon getInShopImage { get; init; }
    public required UILocalize getInShopLocalize { get; init; }

    /// <summary>
    /// Takes the type as the name of what the player owns, so it has a meaning just for coins and
    /// cubes. Having exactly the amount is enough.
    /// </summary>
    bool CanPay => PlayerData.Singleton.GetInt(unlockType) >= amount;

    /// <summary>
    /// The pattern matches whatever the table gives, and serves to name the row so that it is
    /// looked up once. A tank without a type gets an empty one, which Fill answers with null.
    /// </summary>
    public static (int Amount, string Type) GetUnlockTypeAndAmount(TankType tank) =>
        TableReader.TankPropertiesTable[(int)tank] is var row ? (row.unlock_amount, row.unlock_type ?? "") : default;

    /// <summary>
    /// Types without a case, such as that of the gift for new players, do nothing. The tank is read
    /// once here and handed on, so that a later answer still concerns it.
    /// </summary>
    public void OnClick()
    {
        var tank = ShowSingleTankController.CurrentTankType;
        var name = Localization.Get($"{tank}");
        switch (unlockType)
        {
            case S.coin:
                // Only the question about coins carries the prize note. It names the chapter
                // counted from one: the first in the list, at index 0, reads as 1.
                AskToBuy(tank, AltKey.Alt_NoEnoughCoin, Localization.Get("confirm_spend_coins_purchase_tank", amount, name) + PrizeNote(tank));
                break;
            case S.cube:
                AskToBuy(tank, AltKey.Alt_NoEnoughCube, Localization.Get("confirm_spend_cubes_purchase_tank", amount, name));
                break;
            case S.normal_gift_box:
                OpenBoxes()?.OpenNormalBoxCtrl();
                break;
            case S.battle_gift_box:
                OpenBoxes()?.OpenBattleBoxCtrl();
                break;
            case S.royal_gift_box:
                OpenBoxes()?.OpenRoyalBoxCtrl();
                break;
            case S.store:
                StoreView.ShowOffer($"{tank}");
                break;
            case S.finish_level:
                HomeSceneController.instance?.GoToStartStandAloneGameView();
                break;
            case S.condition:
                AskToUnlock(tank);
                break;
        }
    }

    protected override void OnStart()
    {
        // Coins and cubes decide whether the player can pay, and so the colour of the key.
        // OnDestroy must take off the same pair.
        PlayerData.AddListener(S.coin, OnPropertyChanged);
        PlayerData.AddListener(S.cube, OnPropertyChanged);
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(S.coin, OnPropertyChanged);
        PlayerData.RemoveListener(S.cube, OnPropertyChanged);
        base.OnDestroy();
    }

    protected override void OnEnable() => Show(); // the player may come from choosing another language

    protected override void Show()
    {
        // Must come before Fill and the colour below, as both work with these fields.
        var tank = ShowSingleTankController.CurrentTankType;
        (amount, unlockType) = GetUnlockTypeAndAmount(tank);
        // Null stands for a tank that the player has, and also for one whose type Fill does not
        // know: in both cases the half with the shells is shown instead.
        var panel = PlayerData.Singleton.IfHasTank(tank) ? null : Fill();
        purchaseTankButtonRoot.SetActive(panel != null);
        shellButtonRoot.SetActive(panel == null);
        // At most one panel stays on, and none if the result is null.
        foreach (var each in new[] { purchaseRoot, conditionUnlockRoot, getInShopRoot })
            each.SetActive(each == panel);
        // Green means that a click can lead on at once: to a shop or box in any case, to a
        // purchase if the player can pay, to an unlocking if his level is enough. With 499 coins
        // for a price of 500 it is slate, yet can still be clicked and then tells why not.
        Key.Tone = panel == getInShopRoot || panel == purchaseRoot && CanPay || unlockType == S.condition && Deserve(tank).IsAllowed ? Tone.Green : Tone.Slate;
        Key.IsUsable = unlockType is not (S.new_player or "code"); // it only tells
    }

    /// <returns>The panel that says it; null if there is no way to the tank that it knows.</returns>
    SceneObject? Fill() => unlockType switch
    {
        S.coin or S.cube => ShowPrice(),
        S.normal_gift_box => ShowShop("UnlockInNormalGiftBox"),
        S.battle_gift_box => ShowShop("UnlockInBattleGiftBox"),
        S.royal_gift_box => ShowShop("UnlockInRoyalGiftBox"),
        S.store => ShowShop("UnlockInStore"),
        S.condition => ShowCondition(Localization.Get("condition_unlock", ValueAlgorithmCommon.LevelThatFrees(ShowSingleTankController.CurrentTankType))),
        S.finish_level => ShowCondition(Localization.Get("UnlockAfterFinishLevel")),
        S.new_player => ShowCondition(Localization.Get("newbie_gift_unlock")),
        "code" => ShowCondition(Localization.Get("redeem_code_unlock")),
        _ => null,
    };

    /// <summary>
    /// The type also names the picture, so coins and cubes need no case of their own.
    /// </summary>
    SceneObject ShowPrice()
    {
        (priceText.Text, costTypeImage.Name) = (Numerals.Of(amount), SpritePoolController.GetSprite(unlockType));
        return purchaseRoot;
    }

    /// <summary>
    /// Hands over the key of the text and not its translation, unlike ShowCondition, whose words
    /// come ready from Localization.
    /// </summary>
    SceneObject ShowShop([TextKey] string key)
    {
        (getInShopLocalize.Key, getInShopImage.Name) = (key, SpritePoolController.GetSprite(unlockType));
        return getInShopRoot;
    }

    SceneObject ShowCondition(string words)
    {
        conditionText.Text = words;
        return conditionUnlockRoot;
    }

    /// <summary>Who could win it as well reads that he does not lose his coins.</summary>
    static string PrizeNote(TankType tank) =>
        Campaign.WhereToWin(tank) is { } chapter ? $"\n{Localization.Get("tank_is_prize", Campaign.Chapters.ToList().IndexOf(chapter) + 1)}" : "";

    /// <summary>
    /// The view is looked up after it was opened. Callers must reckon with null, and then open no
    /// kind of box.
    /// </summary>
    static GiftBoxView? OpenBoxes()
    {
        HomeScreens.Open<GiftBoxView>();
        return HomeScreens.Find<GiftBoxView>();
    }

    /// <summary>
    /// The refusal is a text key, but the question is a finished text, since it holds the price and
    /// the name. Nothing is requested before the player says yes.
    /// </summary>
    void AskToBuy(TankType tank, [TextKey] string refusal, string question)
    {
        if (!CanPay)
            AlertView.ShowAlertViewByLocalizeKey(refusal, null);
        else
            AlertView.ShowQueryView(question, AlertView.IfYes(() => NetStoreModule.Singleton?.RequestPurchaseTank(tank)), isCostly: true); // whatever is on the stand by now
    }

    /// <summary>Whether the player's level is enough for a tank that rewards it, and what to tell him.</summary>
    (bool IsAllowed, string Message) Deserve(TankType tank) => ValueAlgorithmCommon.UnlockTankByCondition(PlayerData.Singleton, tank, amount);

    /// <summary>
    /// One message serves both ways: Deserve words it as the reason for a refusal or as the
    /// question, so it must be read together with isAllowed.
    /// </summary>
    void AskToUnlock(TankType tank)
    {
        var (isAllowed, message) = Deserve(tank);
        if (!isAllowed)
            AlertView.ShowAlertView(message, null);
        else
            AlertView.ShowQueryView(message, AlertView.IfYes(() => NetTankInfoModule.Singleton?.RequestUnlockTankOnCondition(tank)), Anchor.Left);
    }
}

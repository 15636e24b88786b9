/*
 * Shows the prizes of an online battle as a row of cards whose numbers roll up, and offers more
 * coins for an advert or adds those of the supply card. The view notes the player's diamonds and
 * parts when it is created; Init then hands it the battle's report, and PresentView(true) fills
 * the cards from both. Init must therefore come before PresentView. Bonus coins arrive later by
 * callback and roll the coin number on to a new total. The ways out end in QuitGame.
 */
using Game.Account.Adverts;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Data.Scenes;
using Game.Data.Store;
using Game.Framework.Sounds;
using Game.Net;

namespace Game.Battle.Results;

/// <summary>What an online battle has brought the player. Then it is home for him.</summary>
public sealed class GameBonusViewController : BaseView
{
    /// <summary>How large the cards are when the day's first victories fill the screen with five of them.</summary>
    const float Crowded = 0.86f;

    UnetSimplePVPReport line;
    /// <summary>
    /// What the player owned when this view was created. PresentView subtracts these from what he
    /// owns then, so the view has to exist before the prizes are credited.
    /// </summary>
    int diamondsBefore, partsBefore;

    [field: ThreadStatic] public static GameBonusViewController? instance { get => field.Alive(); private set; }

    /// <summary>From so many battles a day on they bring nothing.</summary>
    public static int NoneBonusLimitPlayTimes => TableReader.DefaultConfig.pvp_none_bonus_limit;

    /// <summary>
    /// Only shown, on the key and in the question. The coins that are really added to the number
    /// come with the reply to RequestPVPADBonus.
    /// </summary>
    static int AdvertBonus => TableReader.DefaultConfig.pvp_ad_coin_bonus;

    /// <summary>Whether the battle has brought anything.</summary>
    public bool HasPrizes => (line.coin, line.exp, line.honor) != (0, 0, 0);

    public required Button Onwards { get; init; }

    public required Label coinsText { get; init; }
    public required Label expText { get; init; }
    public required Label honorText { get; init; }

    /// <summary>The first victories of a day bring these too. The results do not tell of them: they are what the player has more than when the battle began.</summary>
    public required Label diamondsText { get; init; }
    public required Label partsText { get; init; }

    /// <summary>Shows what the supply card adds.</summary>
    public required VController card { get; init; }
    public required Label cardText { get; init; }

    /// <summary>More coins for an advert, where there are any.</summary>
    public required UiObject adBonuseButton { get; init; }

    public static UiObject Build()
    {
        // Both keys are made ahead of the tree, because the view keeps references to them and the
        // modal names this one as its first.
        var onwards = BattleKeys.Make(Tone.Yellow, "continue", "arrow", QuitGame, "Enter");
        var more = new UiObject("more", size: new(200, BattleKeys.Height))
        {
            new Button(Tone.Green) { Icon = "coin", Text = Numerals.Gain(AdvertBonus), Clicked = static () => instance?.PlayADForBonus() },
        };
        // Made apart from the other prizes, because the supply card's strip is hung below it. The
        // strip starts hidden until AddCard plays it.
        var coinPrize = Prize("coin", "coin", 0.1f, out var coins);
        coinPrize.Add(new UiObject("card", Anchor.Bottom, at: new(0, -58), size: new(250, 44))
        {
            new VController { StartsHidden = true }.As(out var card),
            new VScale { from = default, duration = 0.35f, animationCurve = Ease.Spring },
            new Box(Looks.Well, 16),
            new("text", Anchor.Fill, size: new(-28, 0)) { new Label("", TextStyles.Name) { Align = Anchor.Centre, Shrinks = true }.As(out var cardText) },
        });
        return new("bonus", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.25f },
            new Modal { Dismissed = QuitGame, Submitted = QuitGame, First = onwards },
            new("sheet", Anchor.Fill) { new Box(Looks.Sheet) { IsSolid = true } },
            new("rays", size: new(1100)) { new Rays() },
            new("title", at: new(0, 220), size: new(900, 80)) { new Label { Key = "your_reward", Style = TextStyles.Call, Size = 56, Shrinks = true } },
            new("prizes", at: new(0, 10), size: new(900, 260))
            {
                new Row { Align = 0.5f, Gap = 26 },
                coinPrize, Prize("star", "experience", 0.25f, out var exp), Prize("medal", "honor", 0.4f, out var honor),
                Prize("diamond", "diamond", 0.55f, out var diamonds), Prize("part", "purse_parts", 0.7f, out var parts),
            },
            new GameBonusViewController
            {
                StartsHidden = true, Onwards = onwards.Get<Button>(), coinsText = coins, expText = exp, honorText = honor,
                diamondsText = diamonds, partsText = parts, card = card, cardText = cardText, adBonuseButton = more,
            },
            BattleKeys.Bar(delay: 0.3f, more, onwards),
        };
    }

    /// <summary>
    /// Keeps the report for PresentView, HasPrizes and the later bonuses, which add to its coins.
    /// </summary>
    public void Init(UnetSimplePVPReport line)
    {
        this.line = line;
        (coinsText.Text, expText.Text, honorText.Text) = (Numerals.Of(line.coin), Numerals.Of(line.exp), Numerals.Of(line.honor));
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (!present)
            return;
        // Named on presenting rather than in Build, since whether the player has a room is known
        // only now.
        NameWayOut(Onwards);
        // The numbers start once their cards have sprung up: the coin card is done at 0.1 + 0.35 =
        // 0.45 seconds and rolls at 0.5, the parts card at 0.7 + 0.35 = 1.05 and rolls at 1.7.
        Roll(coinsText, line.coin, 0.5f);
        Roll(expText, line.exp, 0.8f);
        Roll(honorText, line.honor, 1.1f);
        honorText.Object.Parent!.SetActive(line.honor != 0); // in friends' rooms one fights for none
        // With 40 diamonds before and 45 now, the card shows 5. Without a gain it is hidden.
        ShowSpoil(diamondsText, PlayerData.Singleton.GetInt(S.diamond) - diamondsBefore, 1.4f);
        ShowSpoil(partsText, PlayerData.Singleton.GetInt(S.common_components) - partsBefore, 1.7f);
        if (line.coin > 0)
            InterfaceSounds.Coins.Play();
        // Whoever has adverts removed gets the bonus without asking. The reply may come after the
        // view has gone, hence the check for being alive.
        if (line.coin > 0 && ADController.ADsRemoved)
            NetFreeSupplyModule.Singleton?.RequestPVPADBonus(coins => this.Alive()?.AddCard(coins));
        // The opposite case of the one above: the key appears only if adverts are not removed, one
        // is ready, and the battle brought coins to begin with.
        adBonuseButton.SetActive(line.coin > 0 && !ADController.ADsRemoved && ADController.IfAdReady(ADType.RewardedVedio));
    }

    public void PlayADForBonus() => AlertView.ShowQueryView(Localization.Get(AltKey.Alt_AD_PVPExtraCoins, AdvertBonus), isSure =>
    {
        // The key goes only if the advert could be shown; after a refusal or a failed start the
        // player can try again.
        if (isSure && ADController.ShowAD(ADType.RewardedVedio, static (_, _) => AskForBonus()))
            adBonuseButton.SetActive(false);
    });

    /// <summary>The player's supply card pays too.</summary>
    public void AddCard(int coins)
    {
        cardText.Text = $"{Localization.Get("p_no_ads_nc")}  {Numerals.Gain(coins)}";
        card.Play(true);
        // Rolls to the new total, not to the gain: 120 coins from the battle and 60 from the card
        // end at 180.
        Roll(coinsText, line.coin + coins, 0.5f);
    }

    /// <summary>
    /// Reached through the static instance once the reply to an advert is there. It rolls without
    /// delay, as the cards have long been in place.
    /// </summary>
    void AddAdvert(int coins)
    {
        InterfaceSounds.Coins.Play();
        Roll(coinsText, line.coin + coins, 0);
    }

    /// <summary>Lets a key say where <see cref="QuitGame"/> leads: to the friends with whom one has come, or to all battles.</summary>
    public static void NameWayOut(Button key) => (key.Key, key.Icon) = NetMatchTeamModule.roomSeats != null ? ("back_to_room", "team") : ("choose_battle", "target");

    public static void QuitGame()
    {
        // Set before leaving, so that the home scene finds it when it loads.
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode;
        TankBaseSceneController.LeaveBattle();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        (diamondsBefore, partsBefore) = (PlayerData.Singleton.GetInt(S.diamond), PlayerData.Singleton.GetInt(S.common_components));
    }

    static void AskForBonus() => NetFreeSupplyModule.Singleton?.RequestPVPADBonus(static coins => instance?.AddAdvert(coins));

    /// <summary>
    /// Hides the card if the count is zero or less. Otherwise it shrinks the whole row, the card's
    /// parent: five cards of 250 with four gaps of 26 take 1354, and about 1164 at 0.86.
    /// </summary>
    static void ShowSpoil(Label label, int count, float delay)
    {
        var prize = label.Object.Parent!;
        prize.SetActive(count > 0);
        if (count > 0)
            prize.Parent!.LocalScale = new(Crowded);
        Roll(label, count, delay);
    }

    /// <summary>
    /// Needs a RollingNumber on the label's own object, which Prize puts there.
    /// </summary>
    static void Roll(Label label, int to, float delay) => label.Object.Get<RollingNumber>().Roll(to, delay);

    static UiObject Prize(string icon, [TextKey] string key, float delay, out Label count) => new(icon, size: new(250, 250))
    {
        new VScale { from = default, delay = delay, duration = 0.35f, animationCurve = Ease.Spring },
        new Panel(Looks.Dialog, 30),
        new("icon", at: new(0, 44), size: new(120)) { new Icon(icon) },
        new("count", at: new(0, -44), size: new(220, 56)) { new Label("", TextStyles.Call) { Size = 46, Shrinks = true }.As(out count), new RollingNumber() },
        new("what", Anchor.Bottom, at: new(0, 18), size: new(220, 28)) { new Label { Key = key, Style = TextStyles.Caption, Shrinks = true } },
    };
}

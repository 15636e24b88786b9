/*
 * Builds a scene with one key for each entry of Openers, and can begin with one of those dialogs
 * already open. The same dictionary gives DialogTable its rows, so an entry added here becomes
 * both a key on the stage and a scene of its own. Build lays out the canvas and leaves the first
 * dialog to a FirstDialog component, which opens it when the scene starts. Some openers also
 * change shared state: "Coins" the player data, and "Language" the current language.
 */
using Game.Social;
using Game.Workshop;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>The stage on which the dialogs are shown.</summary>
static class DialogDeck
{
    /// <summary>
    /// Long on purpose of the "Rules" entry, which sets it from the left; the blank lines and
    /// colour tags are part of what is shown.
    /// </summary>
    const string Rules = """
        <color=yellow>How to win</color>
        Your team has three minutes. Each enemy tank that falls to pieces is one point, and two if its key was still turning.

        <color=yellow>Wind-up</color>
        A tank runs as long as its spring does. Stand still in your base, and your crew winds it up again. In deep water nobody can.

        <color=yellow>Shells</color>
        You choose three kinds before the battle. Heavy ones fly low and hurt much; light ones fly far. What hits a brick wall takes the wall with it, and whoever hides behind.

        <color=yellow>Leaving</color>
        Who leaves early gets no coins, and lets four friends down. After three times he waits ten minutes.

        <color=yellow>Fair play</color>
        Tell us of players who stand idle or shoot at friends: press the flag beside their name when the battle is over.
        """;

    /// <summary>
    /// The values are actions, so making the dictionary opens nothing; texts inside them are looked
    /// up at the press of a key and follow the language of that moment. The names serve as captions
    /// and as the last part of a scene's path, so renaming one changes that path.
    /// </summary>
    public static IReadOnlyDictionary<string, Action> Openers { get; } = new Dictionary<string, Action>
    {
        ["Message"] = () => AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_PleaseWait),
        ["Alert"] = () => AlertView.ShowAlertView(Localization.Get(AltKey.Alt_CongratulationsGot, $"<color=yellow>50 {Localization.Get("diamond")}</color>"),
            null),
        ["Rules"] = () => AlertView.ShowAlertView(Rules, null, Anchor.Left),
        ["MapResult"] = () => AlertView.ShowAlertView(string.Join("\n\n", Localization.Get("challenge_completed"),
            Localization.Get("challenge_pay", $"{Localization.Get("coin")} : 120\n{Localization.Get("diamond")} : 5\n{Localization.Get("common_components")} : 3"),
            Localization.Get("challenge_gift_waits")), static _ => { }, confirm: "leave_battle", icon: "trophy", more:
        [
            MapOpinion.Build(OwnMaps.ByName["Funfair"], new() { like = true }, static heard => heard(true)),
            MapOpinion.Build(OwnMaps.ByName["Golf"], new(), static heard => heard(true)),
            MapOpinion.Build(new() { map_id = 1234, mapTitle = "Hello Hill" }, new(), static heard => heard(false)),
        ]),
        ["Query"] = () => AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_ADRevive,
            isYes => AlertView.ShowAlertViewByLocalizeKey(isYes ? AltKey.Alt_Succeeded : AltKey.Alt_Failed, null)),
        ["Amount"] = () => ChooseAmountView.ShowView(amount => AlertView.ShowAlertView($"{amount} it is.", null), null, 20,
            "How many blast shells do you want to sell?"),
        ["Text"] = () => TextModifyView.ShowView("", (_, text) => AlertView.ShowAlertView(text, null),
            "The code of a map is on its title, such as\n<color=yellow>K7Q2-MX4</color>", "Enter the map code"),
        ["Toast"] = () => Toast.Show("Supply crate ready: <color=yellow>+250 coins</color>"),
        ["Properties"] = EditMap,
        ["Coins"] = Earn,
        ["Language"] = Translate,
    };

    /// <summary>
    /// A null opener gives the bare stage with its keys. The eleven keys take two rows of six
    /// columns, 116 high in a bar of 132; a thirteenth key would begin a third row and outgrow it.
    /// </summary>
    public static SceneObject Build(string name, Action? opened) => new(name)
    {
        new BaseSceneController(),
        Template.Draft("System/PropertyEditor"),
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("purse", Anchor.TopRight, at: new(-100, -40)) { CurrencyPill.Build("coin") },
            new("keys", Anchor.Bottom, at: new(0, 30), size: new(1240, 132))
            {
                new Grid { Cell = new(196, 58), Columns = 6 },
                Openers.Select(opener => new UiObject(opener.Key) { new Button { Text = opener.Key, Clicked = opener.Value } }),
            },
        },
        new FirstDialog { Open = opened },
    };

    /// <summary>Does what the game server does after a battle.</summary>
    static void Earn()
    {
        // Before any login there may be no player data, so it is made here and the sum below has
        // something to read.
        var player = PlayerData.Singleton.playerData ??= new();
        // The message carries the new total and not the gain: a player with 2850 coins is sent
        // 4100. Going through ReceiveChangeJdata takes the same way in as the answers in
        // DaysGallery.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = player.coin + 1250 });
    }

    /// <summary>Goes on to the next language.</summary>
    static void Translate()
    {
        var languages = Localization.knownLanguages;
        // The remainder leads from the last language back to the first: of three, index 2 goes to
        // 0. A current language that is not in the list has index -1 and so goes on to the first
        // one too.
        Localization.language = languages[(languages.ToList().IndexOf(Localization.language) + 1) % languages.Count];
        // Comes after the change, so the toast names the new language.
        Toast.Show(Localization.TitleOf(Localization.language));
    }

    /// <summary>
    /// Needs a living PropertyEditView, which is why the stage holds the "System/PropertyEditor"
    /// draft. Values go in as text whatever their type: "0" and "1" for the switches, and for the
    /// choice "1" beside the matching index 1, "Brawl". The result is shown as JSON.
    /// </summary>
    static void EditMap() => PropertyEditView.Singleton!.PresentViewAndSetPropery("Map settings", new Dictionary<string, PropertyEditInfo>
    {
        ["Title"] = new("title", "Windmill Hill", PropertyEditType.String),
        ["Tanks on a side"] = new("tanks", "4", PropertyEditType.Int),
        ["Rules"] = new("mode", "1", PropertyEditType.DropDown, ["Team battle", "Brawl", "Three flags"], dropDownIndex: 1),
        ["Friends may fight each other"] = new("friendly_fire", "0", PropertyEditType.Bool),
        ["Others may copy it"] = new("open", "1", PropertyEditType.Bool),
    }, result => AlertView.ShowAlertView($"Changed: {result.ToJson()}", null));

    /// <summary>
    /// Puts the opening off until the scene starts. If Build called the action itself, the canvas
    /// and the property editor would not be in place yet.
    /// </summary>
    sealed class FirstDialog : Component
    {
        public Action? Open { get; init; }

        protected override void OnStart() => Open?.Invoke();
    }
}

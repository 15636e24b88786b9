/*
 * Holds one scene box, one key and one card for each kind, and lets a single button open whichever
 * box is current. Open and ChooseOwned change currentOpenedCtrl and then call ShowCurrent, which
 * brings boxes, cards and keys into line with it. A click goes to the controller on the current
 * box, and the answer comes back through the static callbacks of NetStoreModule. The view listens
 * to these as well, for answers whose box is no longer active.
 */
using Game.Data.Store;
using Game.Framework.Music;
using Game.Framework.Sounds;
using Game.Garage.Store;
using Game.Presentation.Views;

namespace Game.Garage.Boxes;

/// <summary>Where the player opens his loot boxes, one kind at a time, and buys more.</summary>
[TabOf(typeof(StoreView), 4)]
public sealed class GiftBoxView : ScreenView
{
    /// <summary>
    /// Boxes, keys, cards and animation players share the order of this array, and elsewhere a kind
    /// is cast straight to an index. The enum values must therefore run from 0 without gaps.
    /// </summary>
    static readonly GiftBoxType[] Kinds = Enum.GetValues<GiftBoxType>();

    readonly SceneObject[] boxes = [.. Kinds.Select(GiftBox.Build)];
    readonly UiObject[] keys, cards;
    readonly UiObject open;

    public GiftBoxView() : base("gift_boxes", "gift")
    {
        currentOpenedCtrl = normalBoxCtrl;
        camTransform = BoxStage.Build(boxes);
        // The click reads currentOpenedCtrl when it happens, so this one button serves all kinds
        // and needs no rewiring when another is chosen.
        open = new("open", Anchor.Bottom, at: new(0, 26), size: new(320, 92))
        {
            new Button(Tone.Yellow) { Clicked = () => currentOpenedCtrl.Get<BaseGiftBoxController>().RequestOpenAGiftBox() },
            new("word", Anchor.Fill, at: new(0, 2), size: new(-40, -20)) { new Label { Key = "open_gift_box", Style = TextStyles.Call, Shrinks = true, Align = Anchor.Centre } },
        };
        keys = [.. Kinds.Select(kind => GiftBoxCard.BuildKey(kind, () => Open(kind)))];
        cards = [.. Kinds.Select(GiftBoxCard.Build)];
        // The numbers 0, 1 and 2 below must match the enum values of normal, battle and royal, or
        // a controller would play the animation of another box.
        var (button, players) = (open.Get<Button>(), boxes.Select(static box => new AnimationCtrl(box.Get<ClipPlayer>())).ToArray());
        normalBoxCtrl.Add(new NormalGiftBoxController
        {
            giftContentRoot = normalBoxCtrl.Part("gift"), congratulationSound = InterfaceSounds.Star, openGiftBoxAnimation = players[0], openGiftBoxButton = button,
        });
        battleBoxCtrl.Add(new BattleGiftBoxController
        {
            giftContentRoot = battleBoxCtrl.Part("gift"), congratulationSound = InterfaceSounds.Star, openGiftBoxAnimation = players[1], openGiftBoxButton = button,
        });
        royalBoxCtrl.Add(new RoyalGiftBoxController
        {
            giftContentRoot = royalBoxCtrl.Part("gift"), congratulationSound = Stings.LevelUp, openGiftBoxAnimation = players[2], openGiftBoxButton = button,
        });
        // Marks the normal card and key at once, but keeps the boxes off the stage until the view
        // is presented.
        ShowCurrent(isOpen: false);
    }

    public SceneObject normalBoxCtrl => boxes[(int)GiftBoxType.normal_gift_box];
    public SceneObject battleBoxCtrl => boxes[(int)GiftBoxType.battle_gift_box];
    public SceneObject royalBoxCtrl => boxes[(int)GiftBoxType.royal_gift_box];

    /// <summary>The kind that is shown.</summary>
    public SceneObject currentOpenedCtrl { get; private set; }

    public override UiObject MainKey => open;

    public override UiObject[] Build() =>
    [
        new("kinds", Anchor.TopRight, at: new(-16, -HomeScreens.Top - 8), size: new(GiftBoxCard.Width, GiftBoxCard.KeySize.Y)) { new Row { Gap = 10 }, keys },
        .. cards,
        open,
        new("curtain") { new StepAside { IsNeeded = () => Bow.IsShown || currentOpenedCtrl.Get<BaseGiftBoxController>().IsShowing } },
    ];

    public void OpenNormalBoxCtrl() => Open(GiftBoxType.normal_gift_box);
    public void OpenBattleBoxCtrl() => Open(GiftBoxType.battle_gift_box);
    public void OpenRoyalBoxCtrl() => Open(GiftBoxType.royal_gift_box);

    /// <summary>Puts a kind of box on the stage, unless another is just being opened there.</summary>
    public void Open(GiftBoxType kind)
    {
        var box = boxes[(int)kind];
        if (box == currentOpenedCtrl || AvoidClickController.IsActivated)
            return;
        currentOpenedCtrl = box;
        ShowCurrent(isOpen: true);
    }

    public override void PresentView(bool present)
    {
        if (present)
            ChooseOwned();
        base.PresentView(present);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Bound to creation and destruction, not to enabling, so an answer is still heard while
        // the screen is disabled. The events are static: each needs its removal in OnDestroy, or
        // they would keep a destroyed view alive and calling.
        NetStoreModule.onReceiveNoramlGiftBoxCB += TellOfNormal;
        NetStoreModule.onReceiveBattleGiftBoxCB += TellOfBattle;
        NetStoreModule.onReceiveRoyalGiftBoxCB += TellOfRoyal;
    }

    protected override void OnDestroy()
    {
        NetStoreModule.onReceiveNoramlGiftBoxCB -= TellOfNormal;
        NetStoreModule.onReceiveBattleGiftBoxCB -= TellOfBattle;
        NetStoreModule.onReceiveRoyalGiftBoxCB -= TellOfRoyal;
        base.OnDestroy();
    }

    /// <summary>
    /// The boxes are not among the objects that Build returns, so they are switched off here. That
    /// also makes TellIfGone report an answer that is still on its way.
    /// </summary>
    protected override void OnDisable() => ShowCurrent(isOpen: false);

    /// <summary>It shines as long as there is one to open.</summary>
    protected override void OnUpdate() => open.Get<Button>().Tone = IsOwned((GiftBoxType)Array.IndexOf(boxes, currentOpenedCtrl)) ? Tone.Yellow : Tone.Slate;

    /// <summary>
    /// The count is stored under the name of the enum member, so renaming a member changes the key
    /// that is read.
    /// </summary>
    static bool IsOwned(GiftBoxType kind) => PlayerData.Singleton.GetInt($"{kind}") > 0;

    /// <summary>Whoever comes here wants to open something: if he has none of the last kind, he sees one that he has.</summary>
    void ChooseOwned()
    {
        // Find gives the value 0 when nothing is owned, hence the second IsOwned. With counts 0,
        // 0, 2 and the first kind current, the third is chosen; with 0, 0, 0 the current one
        // stays.
        if (!IsOwned((GiftBoxType)Array.IndexOf(boxes, currentOpenedCtrl)) && Array.Find(Kinds, IsOwned) is var kind && IsOwned(kind))
            currentOpenedCtrl = boxes[(int)kind];
        ShowCurrent(isOpen: true);
    }

    /// <summary>
    /// Only the boxes depend on isOpen; card and key show the current kind even while the stage is
    /// empty.
    /// </summary>
    void ShowCurrent(bool isOpen)
    {
        for (var i = 0; i < boxes.Length; i++)
        {
            var isCurrent = boxes[i] == currentOpenedCtrl;
            boxes[i].SetActive(isOpen && isCurrent);
            cards[i].SetActive(isCurrent);
            keys[i].Get<Button>().Tone = isCurrent ? Tone.Blue : Tone.Slate;
        }
    }

    void TellOfNormal(JsonValue gift) => TellIfGone(normalBoxCtrl, gift);
    void TellOfBattle(JsonValue gift) => TellIfGone(battleBoxCtrl, gift);
    void TellOfRoyal(JsonValue gift) => TellIfGone(royalBoxCtrl, gift);

    /// <summary>Whoever has turned away before the answer came hears all the same what was in his box.</summary>
    static void TellIfGone(SceneObject box, JsonValue gift)
    {
        // An active box is left to its own controller, which listens while enabled, so the player
        // is not told twice. A gift that reads as null brings no news.
        if (!box.IsActive && Gift.Read(gift) is { } content)
            AlertView.ShowNews(content.Congratulation, icon: "gift");
    }
}

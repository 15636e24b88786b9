/*
 * Shows the battle rules on a sheet whose colour, text, picture and appeal key depend on one
 * number in the player's extra data. Build creates the parts, and OnInfoUpdate sets them, both
 * when the view is enabled and when that data changes. An appeal goes through a text prompt, and
 * is requested only if the player copies the given text exactly.
 */
using Game.Account;
using Game.Net;
using Game.Presentation.Views;

namespace Game.Garage.Play;

/// <summary>The rules of battles with others. Who has spoilt them meets only his like for a while, and can appeal against that here, once.</summary>
[HomeScreen]
sealed class SPVPInfoView() : ScreenView("battle_rules")
{
    /// <summary>What he has to write for that. It shall cost him some care.</summary>
    const string appealInfo = "tnkpucihghwjtdzepicwgzilwkgepoyougkoda";

    /// <summary>
    /// The one value of PeaceMode that permits an appeal. Other odd values still show the player as
    /// isolated, but without the key.
    /// </summary>
    const int Appealable = 1;
    const float Width = 860;

    static readonly Color oColor = Color.Hex(0x323232), hColor = Color.Hex(0x960000);

    readonly VAutoResizeText infoText = new() { Style = TextStyles.Name, Size = 20, Align = Anchor.Left };
    readonly Box bg = new(new() { Top = Color.White }, 26);
    UiObject btn_AppealLeftPeaceRoom = null!, patient = null!;

    static string pvpBattleInfo => Localization.Get("personal_pvp_rules");

    /// <summary>Whether the player fights among his like, and has not used his only chance to get out.</summary>
    public static bool CanAppeal => PeaceMode == Appealable;

    /// <summary>
    /// Missing extra data counts as 0: not isolated, nothing to appeal.
    /// </summary>
    static int PeaceMode => PlayerData.Singleton.TryGetExtraData(out var extra) ? extra.forced_into_peace_mode : 0;

    public override UiObject[] Build() =>
    [
        new("sheet", at: new(0, -30), size: new(Width, 0))
        {
            new Column { Hugs = true, Margin = 34, Gap = 20 },
            new("back", Anchor.Fill)
            {
                bg,
                new("patient", out patient, Anchor.BottomRight, at: new(-30, 30), size: new(96))
                {
                    new("tank", size: new(96)) { new Icon("tank") },
                    new("plaster", at: new(20, 16), size: new(50), turn: -20) { new Icon("plaster") },
                },
            },
            new("text", size: new(Width - 68, 100)) { infoText },
            new("appeal", out btn_AppealLeftPeaceRoom, size: new(260, 58)) { new Button(Tone.Yellow) { Key = "appeal", Clicked = OnAppealLeftPeaceRoomButtonClick } },
        },
    ];

    /// <summary>
    /// Asks again whether an appeal is possible, since this is public and does not rely on the key
    /// being hidden.
    /// </summary>
    public static void OnAppealLeftPeaceRoomButtonClick()
    {
        if (!CanAppeal)
            return;
        TextModifyView.ShowView("", static (isDone, text) =>
        {
            // The comparison is exact, so a different case or an added space fails too. Leaving
            // isDone false ends in the same alert.
            if (isDone && text == appealInfo)
                NetPlayerInfoModule.Singleton?.RequestAppealLeftPeaceRoom();
            else
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
        }, Localization.Get("appeal_tips") + appealInfo, Localization.Get("appeal_here"));
    }

    /// <summary>In the language of now.</summary>
    protected override void OnEnable() => OnInfoUpdate(new());

    protected override void OnStart()
    {
        base.OnStart();
        PlayerData.AddListener(S.player_extra, OnInfoUpdate);
    }

    protected override void OnDestroy()
    {
        // Takes back what OnStart added, so that the player's data no longer calls a view that is
        // gone.
        PlayerData.RemoveListener(S.player_extra, OnInfoUpdate);
        base.OnDestroy();
    }

    /// <summary>
    /// The argument is ignored and the state read anew, which is why OnEnable can pass an empty
    /// value. It needs the objects that Build assigns.
    /// </summary>
    void OnInfoUpdate(JsonValue value)
    {
        // Odd and above zero means isolated: 1 gives the red sheet with the appeal key, 3 the red
        // sheet without it, 0 and 2 the plain rules.
        var isIsolated = PeaceMode > 0 && PeaceMode % 2 == 1;
        infoText.Text = isIsolated ? Localization.Get("notice_negative_play_moved_to_independent_room", pvpBattleInfo) : pvpBattleInfo;
        bg.Color = isIsolated ? hColor : oColor;
        patient.SetActive(isIsolated);
        btn_AppealLeftPeaceRoom.SetActive(CanAppeal);
    }
}

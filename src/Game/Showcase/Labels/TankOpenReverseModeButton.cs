/*
 * Switches the reverse mode of the tank on the stand through BaseTankBody, which is asked for the
 * mode again whenever it is needed, so nothing here remembers it. A click flips the mode, calls
 * Show to relight both keys, and then tells the player what has changed. StandListener also calls
 * Show when another tank comes or the player's tanks change.
 */
using Game.Combat;

namespace Game.Showcase.Labels;

/// <summary>Lets the tank on the stand drive backwards to what is behind it, instead of turning round. Tanks with two forms have a second key for the other.</summary>
public sealed class TankOpenReverseModeButton : StandListener
{
    static readonly Color On = Color.Black, Off = new(0.33f, 0.33f, 0.33f);

    readonly TankType[] hasSubReverseTanks = [TankType.T101, TankType.T200];

    public required Graphic bgImg { get; init; }
    public required Label reverseModeTxt { get; init; }
    public required SceneObject subReversButton { get; init; }
    public required Label reverseModeTxt_sub { get; init; }

    /// <summary>Lit while the gear is on.</summary>
    public required (Box Main, Box Sub) Lamps { get; init; }

    static TankType Tank => ShowSingleTankController.CurrentTankType;

    static bool IsHis => PlayerData.Singleton.IfHasTank(Tank);

    public void OnClick()
    {
        // A tank that the player only looks at keeps its mode: the click ends in a message before
        // anything is set.
        if (!IsHis)
        {
            AlertView.ShowAlertViewByLocalizeKey("tank_not_unlocked_reverse_mode", null);
            return;
        }
        // Read before the flip because it also picks the message: if it was on, the player is told
        // that it is off now.
        var wasOn = BaseTankBody.GetTankIfOpenReverseMode(Tank);
        BaseTankBody.SetTankIfOpenReverseMode(Tank, !wasOn);
        Show();
        AlertView.ShowAlertViewByLocalizeKey(wasOn ? "reverse_mode_off" : "reverse_mode_on_practice_advice", null);
    }

    public void OnClickSub()
    {
        var wasOn = BaseTankBody.GetTankIfOpenReverseModeSub(Tank);
        BaseTankBody.SetTankIfOpenReverseModeSub(Tank, !wasOn);
        Show();
        AlertView.ShowAlertViewByLocalizeKey(wasOn ? "secondary_reverse_mode_off" : "secondary_reverse_mode_on", null);
    }

    protected override void OnEnable() => Show();

    protected override void Show()
    {
        bgImg.Object.SetActive(IsHis);
        Light(reverseModeTxt, Lamps.Main, BaseTankBody.GetTankIfOpenReverseMode(Tank));
        // OnClickSub does not ask who has the tank; this line hides its key for tanks that are not
        // his or have no second form.
        subReversButton.SetActive(IsHis && hasSubReverseTanks.Contains(Tank));
        Light(reverseModeTxt_sub, Lamps.Sub, BaseTankBody.GetTankIfOpenReverseModeSub(Tank));
    }

    static void Light(Label word, Box lamp, bool isOn) => (word.Color, lamp.Look) = isOn ? (On, Tone.Green.Chip) : (Off, Looks.Well);
}

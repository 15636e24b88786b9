using Engine.Sounds.Making;
using Game.Account;
using Game.Battle;
using Game.Presentation.Audio;

namespace Game.Garage.Play;

/// <summary>
/// While the game server looks for a battle, it is dark, and a brass key winds up a spring, click by click. When there is one, the spring lets go.
/// It lies on the dark between two scenes.
/// </summary>
sealed class MatchSearch : UiComponent
{
    /// <summary>Seconds that the player waits for an answer.</summary>
    const float Patience = 8;

    /// <summary>Seconds from one click to the next, and degrees that the key turns by each.</summary>
    const float Beat = 0.42f, Notch = 60;

    /// <summary>Degrees that it whirls back when the spring lets go.</summary>
    const float Whirl = 1080;

    static readonly Sound Ratchet = new SoundEffect("6AudioSource/Garage/Winding", SoundKind.Interface, 0.3f, variants: 3, make: synth => synth
        .Strike(6500).Ring(synth.Vary(1450, 0.05f), Bodies.Coin).Full()
        .Plus(synth.Strike(3000).Ring(synth.Vary(520, 0.05f), Bodies.Wood), 0.7f, at: 0.035f)
        .Room(0.15f, 0.12f));

    static readonly Sound Release = new SoundEffect("6AudioSource/Garage/SpringLetsGo", SoundKind.Interface, 1.6f, static synth => synth
        .Strike(9000).Ring(310, Bodies.Spring).Full()
        .Plus(synth.Beat(22, static (i, tooth) => tooth.Strike(7000).Ring(1500 - i * 40, Bodies.Coin)), 0.35f, at: 0.05f)
        .Room(0.3f, 0.25f));

    readonly UiGroup group = new() { Alpha = 0, IsInteractive = false };
    readonly UiObject key = new("key", at: new(0, 118), size: new(150)) { new Icon("windup") };
    readonly Label says = new() { Style = TextStyles.Title, Shrinks = true };

    Spring winding = new(420, 17), whirling = new(16, 6);
    Routine? invokeShowCancelButton;
    bool isFound;
    int notches;
    double nextClick;

    /// <summary>Whether the player waits for an answer.</summary>
    bool IsSearching => invokeShowCancelButton != null;

    public static UiObject Build()
    {
        var search = new MatchSearch();
        return new("search", Anchor.Fill, active: AppController.Type != ApplicationType.FightServer) // nobody looks for a battle there
        {
            search,
            new("all", Anchor.Fill) { search.group, search.key, new("words", at: new(0, 216), size: new(700, 44)) { search.says } },
        };
    }

    protected override void OnStart()
    {
        NetMatchTeamModule.onRequestMatch += Begin;
        NetMatchTeamModule.onReceiveIPAndPort += OnReceiveIPAndPort;
        BlackImageController.onPresentOrCloseBlackImage += GoWithDark;
    }

    protected override void OnDestroy()
    {
        NetMatchTeamModule.onRequestMatch -= Begin;
        NetMatchTeamModule.onReceiveIPAndPort -= OnReceiveIPAndPort;
        BlackImageController.onPresentOrCloseBlackImage -= GoWithDark;
    }

    protected override void OnUpdate()
    {
        group.Alpha = Math.Clamp(group.Alpha + (BlackImageController.IsDark && (IsSearching || isFound) ? 5 : -8) * Time.RealDelta, 0, 1);
        if (IsSearching && Time.RealNow >= nextClick)
        {
            (nextClick, notches) = (Time.RealNow + Beat, notches + 1);
            AudioController.PlayClip(Ratchet);
        }
        winding.Follow(notches * Notch, Time.RealDelta);
        whirling.Follow(isFound ? Whirl : 0, Time.RealDelta);
        key.LocalRotation = Space.Turn(0, 0, whirling.Value - winding.Value);
    }

    void GoWithDark(bool comes) => isFound &= comes;

    void Begin()
    {
        BlackImageController.instance?.ShowBlackImage(true, null);
        invokeShowCancelButton?.Stop();
        invokeShowCancelButton = Run(InvokeShowCancelButton(Patience));
        (isFound, nextClick) = (false, Time.RealNow + Beat / 2);
        whirling.Jump(0);
        says.Key = "search_battle";
    }

    IEnumerator<Wait> InvokeShowCancelButton(float delay)
    {
        yield return Wait.Seconds(delay);
        invokeShowCancelButton = null;
        AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
        BlackImageController.instance?.ShowBlackImage(false, null);
    }

    /// <summary>A battle, or a no: the module does the rest.</summary>
    void OnReceiveIPAndPort()
    {
        if (!IsSearching)
            return;
        invokeShowCancelButton!.Stop();
        (invokeShowCancelButton, isFound) = (null, true);
        says.Key = "battle_found";
        AudioController.PlayClip(Release);
    }
}

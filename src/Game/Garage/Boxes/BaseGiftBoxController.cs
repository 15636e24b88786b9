using Game.Account.Diagnostics;
using Game.Net;
using Game.Presentation.Audio;
using Game.Social;

namespace Game.Garage.Boxes;

/// <summary>Opens one kind of loot box: it asks the game server, and shows what that has found in it. Nobody can leave meanwhile.</summary>
public abstract class BaseGiftBoxController : VComponent
{
    /// <summary>Seconds until the purse is there again, and diamonds can fly into it.</summary>
    const float PurseDelay = 0.4f;

    /// <summary>The shells that the player had before he asked for this box.</summary>
    HashSet<int> known = [];

    SceneObject? giftObject;
    bool isShowing;

    /// <summary>The place in the box for what is in it.</summary>
    public required SceneObject giftContentRoot { get; init; }

    /// <summary>Is heard when the gift takes its <see cref="Bow"/>.</summary>
    public required Sound congratulationSound { get; init; }

    public AnimationCtrl? openGiftBoxAnimation { get; init; }
    public Button? openGiftBoxButton { get; init; }

    /// <summary>Whether it is just being opened.</summary>
    public bool IsShowing
    {
        get => isShowing;
        private set
        {
            isShowing = value;
            AvoidClickController.ActivateAvoid(value);
            openGiftBoxButton?.IsUsable = !value;
        }
    }

    /// <summary>Asks for the next box. This one is shut, and empty again.</summary>
    public virtual void RequestOpenAGiftBox()
    {
        known = [.. PlayerData.Singleton.GetAllShellData().Keys];
        Shut();
    }

    /// <summary>Opens the box, with the gift in it, and lets that take its bow.</summary>
    /// <param name="gift">As the game server describes it: see <see cref="Gift"/>.</param>
    public void OnGetAGift(JsonValue gift)
    {
        IsShowing = true;
        Gift? content = null;
        try
        {
            if (openGiftBoxAnimation == null)
                Report($"OnGetAGift:openGiftBoxAnimation == null Level:{Scene.Active.Name}");
            openGiftBoxAnimation?.PlayForward();
            if (openGiftBoxButton == null)
                Report($"OnGetAGift:openGiftBoxButton == null Level:{Scene.Active.Name}");
            content = Gift.Read(gift);
            giftObject = content?.Place(giftContentRoot);
            if (content != null && giftObject == null)
                Report($"OnGetAGift:giftObject == null Level:{Scene.Active.Name} Json:{gift.ToJson()}");
        }
        finally
        {
            if (content == null) // there is nothing to wait for
                IsShowing = false;
        }
        if (content != null)
            AfterReal(openGiftBoxAnimation?.Length ?? 0, () => Congratulate(content));
    }

    protected override void OnEnable() => Shut();

    /// <summary>Whatever it was doing, the player is free to go on.</summary>
    protected override void OnDisable()
    {
        Shut();
        if (IsShowing)
            IsShowing = false;
    }

    void Congratulate(Gift content)
    {
        IsShowing = false;
        AudioController.PlayOverMusic(congratulationSound);
        Bow.instance?.Take(content.Name, () =>
        {
            if (content.Shell is { } shell && !known.Contains((int)shell)) // its first pieces are enough to fire it
                Toast.Show(Localization.Get("new_shell_in_box", Localization.Get($"{shell}")));
            AfterReal(PurseDelay, () => Windfall.Fly(ScreenPlace.Of(giftContentRoot) ?? Screen.Size / 2, [(S.diamond, content.Diamonds)]));
        });
    }

    void Shut()
    {
        openGiftBoxAnimation?.Pause();
        openGiftBoxAnimation?.ResetToStart();
        giftObject.Alive()?.Destroy();
        giftObject = null;
    }

    static void Report(string fault) => NetExceptionCollectorModule.ColExc(fault);
}

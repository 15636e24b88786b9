using Game.Account;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Sounds;
using Game.Presentation.Cameras;

namespace Game.Battle.Hud;

/// <summary>
/// Makes an event of it when the player destroys a tank, or loses his own: the camera leans to where it happens and, if nobody else plays, time nearly
/// stands still for a blink. For his victims he gets a badge, right there. Each battle scene has one.
/// </summary>
public sealed class KillMoment : UiComponent
{
    /// <summary>Seconds of real time, and the speed of the game meanwhile.</summary>
    const float Blink = 0.3f, Speed = 0.2f;

    /// <summary>Metres by which the view is drawn there.</summary>
    const float Lean = 0.9f;

    /// <summary>Over the strips, and below all other displays.</summary>
    const int Order = -5;

    static readonly BoxLook Badge = new()
    {
        Top = Color.Hex(0xFF6A4A), Bottom = Color.Hex(0xB3122F), BorderWidth = 4, Border = Color.Hex(0xFFF0B0), BorderBottom = Palette.Gold,
        Glow = 22, GlowColor = Color.Hex(0xFFB43A, 0.6f), Shadow = 8, ShadowDrop = 3,
    };

    Vector3 place;

    public required VController Mark { get; init; }

    /// <summary>Others would have to wait.</summary>
    static bool IsAlone => Network.IsServer && AppController.Type == ApplicationType.Client && Network.Clients.All(static client => client.IsLocal);

    public static UiObject Build() => new("kill moment")
    {
        new Canvas { Order = Order },
        new("place")
        {
            new UiGroup { IsInteractive = false },
            new("badge", size: new(78))
            {
                new VController { StartsHidden = true, resetOnPlay = true, disableAfterFowardFinish = true }.As(out var mark),
                new VScale { from = new(2.6f), duration = 0.28f, animationCurve = Ease.Spring },
                new VUIPosition { from = new(0, 128), to = new(0, 170), delay = 0.5f, duration = 0.6f, animationCurve = Ease.In },
                new VCanvasGroup { from = 1, to = 0, delay = 0.8f, duration = 0.3f },
                new Box(Badge, 39),
                new("skull", at: new(0, 1), size: new(52)) { new Icon("skull") },
            },
            new KillMoment { Mark = mark },
        },
    };

    protected override void OnEnable() => BaseLifeObject.onGotDamageInfoGlobal += Watch;
    protected override void OnDisable() => BaseLifeObject.onGotDamageInfoGlobal -= Watch;

    protected override void OnLateUpdate()
    {
        if (Mark.Object.IsActive && Camera.Main is { } camera)
            Rect.Position = camera.ToScreen(place) with { Z = 0 };
    }

    void Watch(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker)
    {
        var own = BaseCampObject.localCampObject;
        if (!info.isFatalDamage || own == null || own != victim && own != attacker || !Config.activateFX)
            return;
        if (IsAlone)
            TimeSpeedController.AddTimeSpeedChangePool(new(Blink, Speed));
        if (own == victim)
            return;
        CameraController.instance.Alive()?.RecoilCamera(own.Object.Position - victim.Object.Position, Lean);
        place = victim.Center;
        Mark.Play(true);
        ImpactSounds.Kill.Play();
    }
}

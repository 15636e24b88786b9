using Game.Combat;
using Game.Combat.Damages;

namespace Game.Battle.Hud;

/// <summary>Tells who has destroyed whom, and other news. Its cells go by themselves, and are used again.</summary>
public sealed class GameTipsPool : VComponent
{
    /// <summary>How many lines there may be before the oldest has to go.</summary>
    const int Most = 5;

    readonly List<DestroyNotice> notices = [];
    readonly HashSet<BaseLifeObject> fatalDamageCalledTank = [];

    public static GameTipsPool? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static GameTipsPool? Current { get; set; }

    public static UiObject Build() => new("news", Anchor.TopRight, at: new(-16, -14), size: new(300, 0)) { new Column { Hugs = true, Gap = 5 }, new GameTipsPool() };

    /// <summary>Says something to the player for a moment.</summary>
    /// <param name="positive">Whether it is good for him.</param>
    public static void ShowGameTip(string content, bool positive) => Toast.Show(content);

    public static void ShowDestroyTip(BaseLifeObject? attacker, BaseLifeObject? dead) => instance?.Show(attacker, dead);

    protected override void OnCreate()
    {
        instance = this;
        BaseLifeObject.onGotDamageInfoGlobal += OnDamage;
    }

    protected override void OnDestroy() => BaseLifeObject.onGotDamageInfoGlobal -= OnDamage;

    void OnDamage(HPModifyInfo info, BaseLifeObject hit, BaseLifeObject? attacker)
    {
        fatalDamageCalledTank.RemoveWhere(static tank => tank.IsDestroyed);
        if (info.isFatalDamage && hit is BaseTankBody && fatalDamageCalledTank.Add(hit))
            Show(attacker, hit);
    }

    void Show(BaseLifeObject? attacker, BaseLifeObject? dead)
    {
        var free = notices.Find(static notice => !notice.Object.IsSwitchedOn) ?? (notices.Count < Most ? Make() : notices.MinBy(static notice => notice.Shown)!);
        free.Object.SiblingIndex = notices.Count - 1;
        free.Show(attacker, dead);
    }

    DestroyNotice Make()
    {
        var notice = new DestroyNotice();
        notices.Add(notice);
        Object.Add(notice.Build());
        return notice;
    }
}

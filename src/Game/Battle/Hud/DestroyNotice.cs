/*
 * Builds one line with two names around a skull, the attacker on the left and the destroyed on the
 * right, and refills it at each call of Show. Build must run first, since it assigns the group,
 * ground and labels that Show and OnUpdate write to. Show stamps the real time; OnUpdate derives
 * the fade from that stamp and switches the object off at the end, so the same line can serve
 * again.
 */
using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Who has destroyed whom: a line that goes after some seconds.</summary>
public sealed class DestroyNotice : VComponent
{
    /// <summary>Seconds that it stays, and those in which it fades.</summary>
    const float Stay = 4, Fade = 0.5f;

    static readonly Color Friend = Color.Hex(0x9CCBFF), Foe = Color.Hex(0xFF9A90);

    static readonly BoxLook Own = new() { Top = Color.Hex(0x2F63C8, 0.85f), BorderWidth = 1.5f, Border = Color.Hex(0x9CCBFF) };

    UiGroup group = null!;
    Box ground = null!;
    Label who = null!, whom = null!;

    /// <summary>When, in real time.</summary>
    public double Shown { get; private set; }

    public UiObject Build() => new("line", size: new(300, 34))
    {
        this,
        new UiGroup().As(out group),
        new Box(Looks.Pill, 10).As(out ground),
        new("who", Anchor.Left, at: new(12, 0), size: new(118, 24)) { new Label("", TextStyles.Name) { Size = 16, Align = Anchor.Right, Shrinks = true }.As(out who) },
        new("how", size: new(28, 28)) { new Icon("skull") },
        new("whom", Anchor.Right, at: new(-12, 0), size: new(118, 24)) { new Label("", TextStyles.Name) { Size = 16, Align = Anchor.Left, Shrinks = true }.As(out whom) },
    };

    public void Show(BaseLifeObject? attacker, BaseLifeObject? dead)
    {
        Shown = Time.RealNow;
        // Whoever destroyed himself is named once, on the right, and the left name stays empty.
        Write(who, attacker == dead ? null : attacker);
        Write(whom, dead);
        ground.Look = attacker != null && attacker == BaseCampObject.localCampObject ? Own : Looks.Pill;
        group.Alpha = 1;
        Object.SetActive(true);
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.RealNow - Shown);
        // At an age of 4.25 this gives (4.5 - 4.25) / 0.5 = 0.5; up to 4 the clamp holds it at 1.
        group.Alpha = Math.Clamp((Stay + Fade - age) / Fade, 0, 1);
        if (age > Stay + Fade)
            Object.SetActive(false);
    }

    /// <summary>The computer's tanks are called by their types if they have no name.</summary>
    public static string NameOf(BaseLifeObject life) =>
        life.nickName != "" ? life.nickName : life is BaseTankBody tank ? Localization.Get(tank.tankType.ToString()) : "";

    static void Write(Label label, BaseLifeObject? life)
    {
        label.Text = life == null ? "" : NameOf(life);
        // Without a local tank the hostility test yields null, not false, so whoever is named is
        // painted as a foe.
        label.Color = life == BaseCampObject.localCampObject || life != null && BaseCampObject.localCampObject?.IsHostile(life) == false ? Friend : Foe;
    }
}

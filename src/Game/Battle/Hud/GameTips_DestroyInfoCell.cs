using Game.Combat;
using Game.Combat.Damages;
using Game.Showcase;

namespace Game.Battle.Hud;

/// <summary>Tells who has destroyed whom, with their tanks, in the colour of the side that is glad of it.</summary>
public sealed class GameTips_DestroyInfoCell : VController
{
    /// <summary>Seconds from the first to the last sight of it.</summary>
    const float Stay = 5;

    /// <summary>How far it slides in, and how much of its time that takes.</summary>
    const float Way = 340, Passing = 0.14f;

    static readonly Vector2 Size = new(640, 76);

    static readonly Color Ours = Color.Hex(0x35D6F5), Theirs = Color.Hex(0xFF5A5F);

    public required Image bg { get; init; }
    public required PictureView attackerImg { get; init; }
    public required PictureView deadImg { get; init; }
    public required Image teamColorImg { get; init; }
    public required Label attackerNameTxt { get; init; }
    public required Label deadNameTxt { get; init; }

    /// <summary>What has happened, where no other tank has done it.</summary>
    public required Label Fate { get; init; }

    /// <param name="at">Where it stands, from the upper edge.</param>
    public static GameTips_DestroyInfoCell Make(UiObject parent, Vector2 at)
    {
        var (ground, stripe) = (new Box(Looks.Pill, 20), new Box(Looks.Plain, 8));
        var (attacker, dead, fate) = (Name(), Name(), Name());
        var (attackerTank, deadTank) = (new PictureView(), new PictureView());
        var cell = new GameTips_DestroyInfoCell
        {
            StartsHidden = true, resetOnPlay = true, bg = ground, teamColorImg = stripe, attackerImg = attackerTank, deadImg = deadTank,
            attackerNameTxt = attacker, deadNameTxt = dead, Fate = fate,
        };
        parent.Add(new UiObject("notice", Anchor.TopRight, at, Size)
        {
            new UiGroup { IsInteractive = false },
            new VCanvasGroup { duration = Stay / 2, playStyle = VStyle.PingPongConce, animationCurve = There },
            new VUIPosition { from = at + new Vector2(Way, 0), to = at, duration = Stay / 2, playStyle = VStyle.PingPongConce, animationCurve = There },
            cell,
            ground,
            new("team", Anchor.Left, at: new(8, 0), size: new(10, Size.Y - 20)) { stripe },
            new("attacker", Anchor.Left, at: new(24, 0), size: new(88, 66)) { attackerTank },
            new("attacker name", Anchor.Left, at: new(112, 0), size: new(186, 62)) { attacker },
            new("fate", Anchor.Left, at: new(24, 0), size: new(274, 62)) { fate },
            new("how", at: new(4, 0), size: new(46, 46)) { new Icon("skull") },
            new("dead name", Anchor.Right, at: new(-106, 0), size: new(186, 62)) { dead },
            new("dead", Anchor.Right, at: new(-14, 0), size: new(88, 66)) { deadTank },
        });
        return cell;
    }

    public void Show(HPModifyInfo finalDamageInfo, BaseLifeObject? attacker, BaseLifeObject? dead)
    {
        Write(attackerNameTxt, attackerImg, attacker == dead ? null : attacker);
        Write(deadNameTxt, deadImg, dead);
        teamColorImg.Color = IsGood(attacker, dead) ? Ours : Theirs;
        Fate.Text = "";
        if (attacker == null || attacker == dead)
            dead?.onDead += type => Fate.Text = LastBlow.WordsFor(dead, type) ?? Localization.Get(attacker == dead ? "lost_own_goal" : "lost_bad_luck");
        Play(true);
    }

    /// <summary>The computer's tanks are called by their types if they have no name.</summary>
    public static string NameOf(BaseLifeObject life) =>
        life.nickName != "" ? life.nickName : life is BaseTankBody tank ? Localization.Get(tank.tankType.ToString()) : "";

    /// <summary>A tank in the colour of its side. The first call for a kind takes a while.</summary>
    public static Picture? PictureOf(BaseLifeObject? life) => life is not BaseTankBody tank ? null
        : BaseCampObject.localCampObject?.IsAlly(life) == true ? Photographer.Of(tank.tankType) : Photographer.OfEnemy(tank.tankType);

    /// <summary>Long ones, such as those of bosses, take two lines.</summary>
    static Label Name() => new("", TextStyles.Caption) { Size = 28, Shrinks = true, Wraps = true };

    /// <summary>Whether the player's side has gained by it.</summary>
    static bool IsGood(BaseLifeObject? attacker, BaseLifeObject? dead) => BaseCampObject.localCampObject is { } player
        ? attacker != null && attacker != dead ? player.IsAlly(attacker) : dead == null || !player.IsAlly(dead)
        : dead?.teamID == 2;

    static void Write(Label name, PictureView picture, BaseLifeObject? life)
    {
        name.Text = life == null ? "" : NameOf(life);
        picture.Picture = PictureOf(life);
    }

    static float There(float part) => Ease.Smooth(Math.Min(1, part / (2 * Passing)));
}

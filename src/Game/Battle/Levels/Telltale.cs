using Game.Ai;
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Presentation.Audio;

namespace Game.Battle.Levels;

/// <summary>
/// Shows what one of the computer's tanks is up to, while the player can still do something about it: that it has noticed him, that it looks for him, and that it is
/// about to fire.
/// </summary>
public sealed class Telltale : VComponent
{
    /// <summary>
    /// Seconds: for how long the muzzle glows, unless it takes aim; the same if three shots follow each other, so that one can count them; how long it must have lost the player
    /// to be surprised again; and how long it looks for him until it shows that it does.
    /// </summary>
    const float Glowing = 0.35f, Counting = 0.9f, Memory = 5, Doubt = 0.4f;

    /// <summary>Metres.</summary>
    const float EmberRadius = 1.2f, LineWidth = 0.16f;

    static readonly Color Ember = Color.Hex(0xFF8A1E), Red = Color.Hex(0xFF2A1A);

    double seenAt = double.MinValue, wonderedAt = double.MinValue;
    float wondering;
    BTTankController? driver;
    Glow[] embers = [];
    Line? line;
    float glowing = Glowing;
    bool isWarning;

    /// <summary>Seconds for which it takes aim, and a red line shows whom it means. Most others fire at once.</summary>
    public float Aiming { get; set; }

    /// <summary>Whether it shows that it has noticed the player, and that it looks for him. Who only comes out to fire at him need not say so.</summary>
    public bool IsSurprised { get; set; } = true;

    protected override void OnStart()
    {
        driver = Object.Find<BTTankController>();
        glowing = Math.Max(Aiming, Object.FindBelow<BaseTurret>() is { moreBarrels.Length: > 1 } ? Counting : Glowing);
        driver?.Warning = glowing;
    }

    protected override void OnLateUpdate()
    {
        if (driver is not { TankBody.hp: > 0, turret: { } turret })
        {
            Show(0);
            line?.IsEnabled = false;
            return;
        }
        if (driver.target is { } target && target == BaseCampObject.localCampObject)
        {
            if (IsSurprised && Time.Now - seenAt > Memory)
                Notice.Over(driver.TankBody);
            seenAt = Time.Now;
        }
        Wonder();
        if (driver.ShotIn != null && !isWarning)
            Scene.Find<EdgeMarks>()?.Show(driver.TankBody);
        isWarning = driver.ShotIn != null;
        Show(driver.ShotIn is { } left ? Math.Clamp(1 - left / glowing, 0, 1) : 0, turret);
        Aim(turret);
    }

    /// <summary>It has just lost the player, or hears him somewhere.</summary>
    void Wonder()
    {
        var player = BaseCampObject.localCampObject;
        var isLooking = player is BaseLifeObject { hp: > 0 } && driver!.target == null && (driver.Heard == player || driver.lastTarget == player && Time.Now - seenAt < Memory);
        wondering = isLooking ? wondering + Time.Delta : 0;
        if (wondering < Doubt)
            return;
        if (IsSurprised && Time.Now - wonderedAt > Memory)
            Notice.Over(driver!.TankBody!, isQuestion: true);
        wonderedAt = Time.Now;
    }

    /// <summary>One muzzle after the other begins to glow.</summary>
    /// <param name="heat">From 0 to 1, when it fires.</param>
    void Show(float heat, BaseTurret? turret = null)
    {
        if (heat > 0 && embers is [] && turret is { shellOriginRoot: { } muzzle })
            embers = [.. turret.moreBarrels.Select(static barrel => barrel.Muzzle).Prepend(muzzle).Select(static end => end.Add(new SceneObject("ember")).Add(new Glow { IsEnabled = false }))];
        for (var i = 0; i < embers.Length; i++)
        {
            var (ember, own) = (embers[i], Math.Clamp(heat * embers.Length - i, 0, 1));
            if (own > 0 && !ember.IsEnabled && glowing > Glowing)
                BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.7f + 0.2f * i);
            ember.IsEnabled = own > 0;
            (ember.Radius, ember.Color) = (EmberRadius * (0.3f + 0.7f * own), Color.Lerp(Ember, Color.White, own * own * 0.3f));
        }
    }

    void Aim(BaseTurret turret)
    {
        var aim = driver!.Mark ?? driver.target?.Center;
        var isSeen = Aiming > 0 && driver.ShotIn != null && aim != null;
        if (isSeen)
            line ??= Object.Add(new Line { Color = Red, Width = LineWidth, Shine = 0.35f, Points = { default, default } });
        line?.IsEnabled = isSeen;
        if (isSeen)
            (line!.Points[0], line.Points[1]) = ((turret.shellOriginRoot ?? turret.Object).Position, aim!.Value);
    }
}

using Game.Ai;
using Game.Combat;
using Game.Combat.Turrets;

namespace Game.Battle.Levels;

/// <summary>
/// Shows what one of the computer's tanks is up to, while the player can still do something about it: that it has noticed him, and that it is about to fire.
/// </summary>
public sealed class Telltale : VComponent
{
    /// <summary>Seconds: for how long the muzzle glows and the line of a sniper is seen, and how long it must have lost the player to be surprised again.</summary>
    const float Glowing = 0.35f, Aiming = 0.8f, Memory = 5;

    /// <summary>Metres.</summary>
    const float EmberRadius = 1.7f, LineWidth = 0.16f;

    static readonly Color Ember = Color.Hex(0xFF8A1E), Red = Color.Hex(0xFF2A1A);

    double seenAt = double.MinValue;
    BTTankController? driver;
    Glow? ember;
    Line? line;

    /// <summary>Whether it takes its time, and a red line shows whom it means.</summary>
    public bool IsSniper { get; set; }

    protected override void OnStart()
    {
        driver = Object.Find<BTTankController>();
        driver?.Warning = IsSniper ? Aiming : Glowing;
    }

    protected override void OnLateUpdate()
    {
        if (driver is not { TankBody.hp: > 0, turret: { } turret })
        {
            Show(0);
            return;
        }
        if (driver.target is { } target && target == BaseCampObject.localCampObject)
        {
            if (Time.Now - seenAt > Memory)
                Notice.Over(driver.TankBody);
            seenAt = Time.Now;
        }
        Show(driver.ShotIn is { } left ? Math.Clamp(1 - left / Glowing, 0, 1) : 0, turret);
        Aim(turret);
    }

    /// <param name="heat">From 0 to 1, when it fires.</param>
    void Show(float heat, BaseTurret? turret = null)
    {
        if (heat > 0 && ember == null && turret is { shellOriginRoot: { } muzzle })
            ember = muzzle.Add(new SceneObject("ember")).Add(new Glow());
        if (ember == null)
            return;
        ember.IsEnabled = heat > 0;
        (ember.Radius, ember.Color) = (EmberRadius * (0.3f + 0.7f * heat), Color.Lerp(Ember, Color.White, heat * heat * 0.6f));
    }

    void Aim(BaseTurret turret)
    {
        var isSeen = IsSniper && driver is { ShotIn: not null, target: not null };
        if (isSeen)
            line ??= Object.Add(new Line { Color = Red, Width = LineWidth, Shine = 0.35f, Points = { default, default } });
        line?.IsEnabled = isSeen;
        if (isSeen)
            (line!.Points[0], line.Points[1]) = ((turret.shellOriginRoot ?? turret.Object).Position, driver!.target!.Center);
    }
}

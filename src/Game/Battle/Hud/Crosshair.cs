using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Framework.Sounds;
using Game.Presentation.Cameras;

namespace Game.Battle.Hud;

/// <summary>
/// Takes the place of the mouse's arrow while the player fights: a ring that fills as his gun loads. It is red over an enemy, and ticks on a hit. If a wall or
/// the edge of a bank would stop the shot, it is grey and barred instead: no shot from here. The camera leans towards it. Whoever uses his fingers never sees
/// it, unless he aims with the barrel itself: then it is where a shot would hit.
/// </summary>
sealed class Crosshair : UiComponent
{
    const float Size = 50, Thickness = 4.5f;

    public static readonly Color Loading = Color.Hex(0xFFC23A), OnEnemy = Color.Hex(0xFF3328), Covered = Color.Hex(0xB4BAC6);

    /// <summary>Enemies are red themselves: there it is white.</summary>
    static readonly Color Shade = Color.Hex(0x0A0E22, 0.6f);

    static readonly BoxLook Ground = new() { BorderWidth = Thickness + 3, Border = Color.White };
    static readonly BoxLook Ring = new() { BorderWidth = Thickness, Border = Color.White };

    BaseTurret? turret;

    /// <summary>Nobody has a mouse in the very corner from the start.</summary>
    static bool HasMouse => InputDevices.Pointer != default && !InputDevices.IsTouchInUse;

    public required UiGroup Group { get; init; }
    public required Box Gauge { get; init; }
    public required Box Rim { get; init; }
    public required SceneObject Bar { get; init; }
    public required VController Tick { get; init; }

    public static UiObject Build() => new("crosshair", Anchor.BottomLeft with { Pivot = new(0.5f) }, size: new(Size))
    {
        new UiGroup { Alpha = 0, IsInteractive = false }.As(out var group),
        new("rim", Anchor.Fill, size: new(3)) { new Box(Ground, Size / 2 + 1.5f).As(out var rim) },
        new("gauge", Anchor.Fill) { new Box(Ring, Size / 2) { FillFrom = FillFrom.Round }.As(out var gauge) },
        new("cross", Anchor.Fill) { new Sketch(DrawCross) },
        new("bar", out var bar, Anchor.Fill) { new Sketch(DrawBar) },
        new("tick", Anchor.Fill)
        {
            new VController { StartsHidden = true, resetOnPlay = true, disableAfterFowardFinish = true }.As(out var tick),
            new VScale { from = new(0.55f), to = new(1.15f), duration = 0.12f, animationCurve = Ease.Out },
            new VCanvasGroup { from = 1, to = 0, delay = 0.12f, duration = 0.16f },
            new Sketch(DrawTick),
        },
        new Crosshair { Group = group, Gauge = gauge, Rim = rim, Bar = bar, Tick = tick },
    };

    protected override void OnEnable() => BaseLifeObject.onGotDamageInfoGlobal += Watch;

    protected override void OnDisable()
    {
        BaseLifeObject.onGotDamageInfoGlobal -= Watch;
        InputDevices.IsPointerHidden = false;
        CameraLean.instance?.Goal = null;
    }

    protected override void OnLateUpdate()
    {
        var player = BaseCampObject.localCampObject as NetTankBody;
        if (turret.Alive()?.TankBody != player)
            turret = player?.Object.FindBelow<BaseTurret>();
        var aim = turret.Alive()?.Object.Find<TapTurretController>() is { IsAwake: true } hand ? hand.Aim : null;
        var isFighting = player is { hp: > 0 } && aim != null && !AlertView.IsShown;
        var sight = isFighting ? turret!.Sight : null;
        var isAiming = isFighting && sight == null && (aim!.IsByKeys || HasMouse);
        var isPointing = isFighting && (isAiming && aim!.IsByKeys || !VTool_Tank.IfHitUI(InputDevices.Pointer, onlyUI2D: true));
        var isSeen = sight != null || isAiming && isPointing;
        CameraLean.instance?.Goal = isAiming ? aim!.Place : null;
        Group.Alpha = isSeen ? 1 : 0;
        InputDevices.IsPointerHidden = isSeen && isPointing;
        if (!isSeen)
            return;
        var place = sight is { } hitPoint && Camera.Main!.ToScreen(hitPoint) is var seen ? new Vector2(seen.X, seen.Y) : aim!.Place;
        Rect.Position = new(place, 0);
        Gauge.FillAmount = turret!.LoadedFor(turret.GunCount > 1 ? TapTurretController.GetTurretFirePos(turret, place) : default);
        var isOnEnemy = TapTurretController.EnemyAt(turret, place) != null;
        var isCovered = isOnEnemy && sight == null && turret.IsCovered(aim!.Mark ?? TapTurretController.GetTurretFirePos(turret, place));
        Bar.SetActive(isCovered);
        Rim.Color = isOnEnemy && !isCovered ? Color.White : Shade;
        Gauge.Color = isCovered ? Covered : isOnEnemy ? OnEnemy : Gauge.FillAmount >= 1 ? Color.White : Loading;
    }

    /// <summary>The player hears and sees that he has hit, though the place be far from where he looks.</summary>
    void Watch(HPModifyInfo info, BaseLifeObject hit, BaseLifeObject? attacker)
    {
        if (attacker == null || attacker == hit || attacker != BaseCampObject.localCampObject || info.reduceHp <= 0)
            return;
        Tick.Play(true);
        InterfaceSounds.Tick.Play(pitch: 1.5f);
    }

    /// <summary>A point, and four short strokes that lead to it.</summary>
    static void DrawCross(Brush brush, Area area)
    {
        brush.Line(area.Centre, area.Centre, 4.5f, Color.White);
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 2);
            var way = new Vector2(cosine, sine);
            brush.Line(area.Centre + way * (Size / 2 - 8), area.Centre + way * (Size / 2 + 4), 3, Color.White);
        }
    }

    /// <summary>From edge to edge of the ring, aslant.</summary>
    static void DrawBar(Brush brush, Area area)
    {
        var end = new Vector2(1, 1) * (Size / 2 - Thickness) * 0.7071f;
        brush.Line(area.Centre - end, area.Centre + end, Thickness + 3, Shade);
        brush.Line(area.Centre - end, area.Centre + end, Thickness, Covered);
    }

    static void DrawTick(Brush brush, Area area)
    {
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            var way = new Vector2(cosine, sine);
            brush.Line(area.Centre + way * 12, area.Centre + way * 27, 7, Color.Hex(0x0A0E22, 0.6f));
            brush.Line(area.Centre + way * 12, area.Centre + way * 27, 4, Color.White);
        }
    }
}

using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;

namespace Game.Combat.Driving;

/// <summary>
/// Lets the player at this device aim and fire a turret. A tap with a finger fires there; the turret looks where the mouse is, and fires for as long as
/// its button or the space bar is held down. See <see cref="Driving.Aim"/> for who has no mouse.
/// </summary>
public sealed class TapTurretController : BaseTurretController
{
    /// <summary>Metres above the surface of water at which one aims.</summary>
    const float AboveWater = 0.1f;

    /// <summary>Metres above the foot of the tank from which on a block is hit in its middle, and how far that is below.</summary>
    const float HighBlock = 0.2f, HalfBlock = 1;

    /// <summary>Metres above the foot of a mine or a mousetrap at which it is hit.</summary>
    const float AboveMine = 0.35f;

    /// <summary>Metres behind a wall or below a roof in which somebody is meant who is hidden there, and how far beside him one may point.</summary>
    const float Behind = 6, Beside = 0.5f;

    /// <summary>Metres. If ground so far below the gun lies behind an edge, shots fly over that: else they would burst before the barrel.</summary>
    const float Deep = 1;

    /// <summary>Seconds after which a shot goes off, though its gun still does not point at whom the player means.</summary>
    const float Patience = 1;

    Aim? aim;
    double? pulledAt;
    Vector2 lastPointer;
    bool hasMouse;

    /// <summary>Where the player points.</summary>
    internal Aim Aim => aim ??= new(Turret);

    /// <summary>What has to be ahead of a gun in the hull before it fires. Null if he aims with the barrel himself.</summary>
    Vector3? Goal => Aim.Mark ?? (Aim.IsByKeys || Turret.Sight != null ? null : GetTurretFirePos(Turret, Aim.Place));

    /// <summary>Whether it fires on for who holds the button.</summary>
    bool FiresOn => Turret is IHoldTapTurretControl special ? special.GoesOn : Turret.CanPullTrigger;

    /// <summary>Where a turret aims when the player points at something. If a brick is in the way, he wants to get through.</summary>
    public static Vector3 GetTurretFirePos(BaseTurret Turret, Vector2 touchPos) => Turret.ThroughBricks(PlaceAt(Turret, touchPos));

    /// <summary>The enemy at whom the player points. What hides him from the camera does not matter, if it does not stop the shot.</summary>
    public static BaseLifeObject? EnemyAt(BaseTurret turret, Vector2 place)
    {
        var ray = VTool_Tank.GetMainCameraRay(place);
        var hit = VTool_Tank.GetWorldHitByRay(ray, ignoreTankLayer: false);
        return hit.Collider == null ? null : EnemyOf(turret, hit) ?? HiddenBy(turret, hit, ray);
    }

    static BaseLifeObject? EnemyOf(BaseTurret turret, Hit hit) =>
        VTool_Tank.GetLifeObject(hit.Object) is { hp: > 0 } life && life != turret.TankBody && turret.TankBody?.IsHostile(life) == true ? life : null;

    static BaseLifeObject? HiddenBy(BaseTurret turret, Hit cover, Ray ray) => cover is { Body: null, Collider.IsTrigger: false }
        && World.SweepSphere(cover.Point + ray.Direction * (2 * Beside), Beside, ray.Direction * Behind, out var hit, [Layer.Tank, Layer.TankBig], triggers: false)
        && EnemyOf(turret, hit) is { } life && turret.CanSee(life) ? life : null;

    static Vector3 PlaceAt(BaseTurret Turret, Vector2 touchPos)
    {
        var ray = VTool_Tank.GetMainCameraRay(touchPos);
        var hit = VTool_Tank.GetWorldHitByRay(ray, ignoreTankLayer: false);
        if (Bullseye.SeenAlong(ray, hit.Collider != null ? hit.Distance : Camera.Main!.Far) is { } seen)
            return seen.MiddleFor(Turret.Object.Position);
        if (hit.Collider == null)
            return GetNotHitPoint(ray, (Turret.gunRoot ?? Turret.Object).Position.Y);
        if (hit.Collider.IsTrigger && hit.Object.Layer == Layer.Water)
            return hit.Point + new Vector3(0, AboveWater, 0);
        if (hit.Collider.IsTrigger && hit.Object.Find<ExplosionObject>() != null)
            return hit.Object.Position + new Vector3(0, AboveMine, 0); // a level shot would fly over it
        if (HiddenBy(Turret, hit, ray) is { } hidden)
            return hidden.Center;
        if (hit.Object.Find<IBlock>() is { breakable: true } && Turret.TankBody?.Object.PointToLocal(hit.Point).Y > HighBlock)
            return hit.Point - new Vector3(0, HalfBlock, 0);
        if (hit.Body == null && Bullseye.At(hit) is { } device)
            return device.MiddleFor(Turret.Object.Position);
        var (place, height) = (Turret.GetPropertyFirePosition(hit), (Turret.gunRoot ?? Turret.Object).Position.Y);
        return hit.Body == null && place.Y < height - Deep && Turret.IsCovered(place) ? GetNotHitPoint(ray, height) : place;
    }

    /// <summary>Where a way reaches a height. If it never does, that is far away.</summary>
    public static Vector3 GetNotHitPoint(Ray ray, float h) => ray.AtHeight(h) ?? ray.At(Camera.Main!.Far) with { Y = h };

    protected override void OnEnable()
    {
        Gestures.Tapped += OnTap;
        Gestures.DoubleTapped += OnTap;
        Gestures.TouchStarted += OnPress;
        Gestures.TouchHeld += OnHold;
    }

    protected override void OnDisable()
    {
        Gestures.Tapped -= OnTap;
        Gestures.DoubleTapped -= OnTap;
        Gestures.TouchStarted -= OnPress;
        Gestures.TouchHeld -= OnHold;
    }

    protected override void OnUpdate()
    {
        if (!IsAwake)
            return;
        Aim.Follow();
        if (!AlertView.IsShown && (GameKeys.WasPressed(Key.Space) || GameKeys.IsHeld(Key.Space) && FiresOn))
        {
            Aim.ByKey();
            pulledAt ??= Time.Now;
        }
        if (pulledAt is { } since && (!Activated || Goal is not { } goal || Turret.Lay(goal) || Time.Now - since > Patience))
        {
            pulledAt = null;
            Use(Aim.Place, Aim.Mark);
        }
        LookThere();
    }

    void OnTap(Gesture gesture)
    {
        if (gesture.Finger != 0 && !IsOnInterface(gesture))
            Use(gesture.Position);
    }

    void OnPress(Gesture gesture)
    {
        if (gesture is not { Finger: 0, FingerCount: 1 } || IsOnInterface(gesture))
            return;
        if (Turret.IsLaidByHull && Turret is not IHoldTapTurretControl)
            pulledAt ??= Time.Now;
        else
            Use(gesture.Position);
    }

    void OnHold(Gesture gesture)
    {
        if (FiresOn)
            OnPress(gesture);
    }

    /// <summary>As a rule such fingers are not heard of, but see <see cref="Gestures.ReachThrough"/>.</summary>
    static bool IsOnInterface(Gesture gesture) => VTool_Tank.IfHitUI(gesture.Start, onlyUI2D: true);

    /// <param name="mark">What he means, if he does not point at it.</param>
    void Use(Vector2 touchPos, Vector3? mark = null)
    {
        if (!Activated)
            return;
        if (Turret is IHoldTapTurretControl special)
            special.HoldTapControl(touchPos);
        else if (Turret.ComplexTurret || Turret.CanPullTrigger)
            Turret.PullTrigger(mark ?? GetTurretFirePos(Turret, touchPos));
    }

    /// <summary>Only a mouse moves while nothing touches the screen.</summary>
    void LookThere()
    {
        var isTouched = InputDevices.Touches.Count > 0;
        hasMouse = isTouched ? hasMouse && InputDevices.Touches[0].Finger == 0 : hasMouse || InputDevices.Pointer != lastPointer;
        lastPointer = InputDevices.Pointer;
        if (!hasMouse && !Aim.IsByKeys || !Activated || Camera.Main == null || !Aim.IsByKeys && VTool_Tank.IfHitUI(lastPointer, onlyUI2D: true))
            return;
        Turret.LookAt(Aim.Mark ?? GetTurretFirePos(Turret, Aim.Place));
    }
}

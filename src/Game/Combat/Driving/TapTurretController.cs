using Game.Combat.Turrets;

namespace Game.Combat.Driving;

/// <summary>
/// Lets the player at this device aim and fire a turret. A tap with a finger fires there; the turret looks where the mouse is, and fires for as long as
/// its button or the space bar is held down. See <see cref="Driving.Aim"/> for who has no mouse.
/// </summary>
public sealed partial class TapTurretController : BaseTurretController
{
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
        if (Activated && Camera.Main != null && (Aim.IsByKeys || hasMouse && !VTool_Tank.IfHitUI(lastPointer, onlyUI2D: true)))
            Turret.LookAt(Aim.Mark ?? GetTurretFirePos(Turret, Aim.Place));
    }
}

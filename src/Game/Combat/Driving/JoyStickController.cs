namespace Game.Combat.Driving;

/// <summary>
/// Lets the player at this device drive a tank: its presence marks that tank as his. A swipe up or the key Q is the first skill, a swipe down or
/// E the second; so are the right and the middle button of the mouse.
/// </summary>
public sealed class JoyStickController : BaseTankController
{
    /// <summary>The last finger that came down beside the interface, and may swipe.</summary>
    int? fingerIndex;

    public override void MUpdate()
    {
        if (!Activated || AlertView.IsShown)
            return;
        if (WasAsked(0, Key.Q, Key.MouseRight) is { } first)
            UseSkill(0, first);
        if (WasAsked(1, Key.E, Key.MouseMiddle) is { } second)
            UseSkill(1, second);
    }

    protected override void OnEnable()
    {
        JoyStick.onJoyStickMove_Vector2_NotNormalized += Move;
        JoyStick.onJoyStickStop += Stop;
        Gestures.TouchStarted += OnTouchStart;
        Gestures.Swiped += OnSwipe;
    }

    protected override void OnDisable()
    {
        JoyStick.onJoyStickMove_Vector2_NotNormalized -= Move;
        JoyStick.onJoyStickStop -= Stop;
        Gestures.TouchStarted -= OnTouchStart;
        Gestures.Swiped -= OnSwipe;
    }

    /// <summary>Where the player points if he has just pressed one of these.</summary>
    /// <param name="place">That of the skill: 0 is the first.</param>
    Vector2? WasAsked(int place, Key key, Key button)
    {
        if (GameKeys.WasPressed(button))
            return InputDevices.Pointer;
        if (!GameKeys.WasPressed(key))
            return null;
        if (Object.FindBelow<TapTurretController>()?.Aim is not { } aim)
            return InputDevices.Pointer;
        aim.ByKey();
        return TankBody?.SkillAt(place) is { IsForFriends: true } ? aim.FriendlyPlace : aim.Place;
    }

    void Move(Vector2 way)
    {
        if (Activated && !AlertView.IsShown)
            TankBody?.JoyStickMove(way);
    }

    void Stop()
    {
        if (IsAwake)
            TankBody?.JoyStickStop();
    }

    void OnTouchStart(Gesture gesture)
    {
        if (!VTool_Tank.IfHitUI(gesture.Position, onlyUI2D: true))
            fingerIndex = gesture.Finger;
        else if (fingerIndex == gesture.Finger)
            fingerIndex = null;
    }

    /// <summary>The mouse fires while it moves: its swipes mean nothing.</summary>
    void OnSwipe(Gesture gesture)
    {
        if (!Activated || gesture.Finger == 0 || gesture.Finger != fingerIndex)
            return;
        if (gesture.Direction == Direction.Up)
            UseSkill(0, gesture.Start);
        else if (gesture.Direction == Direction.Down)
            UseSkill(1, gesture.Start);
    }

    void UseSkill(int place, Vector2 touch) => TankBody?.SkillAt(place)?.Use(touch);
}

namespace Game.Battle.Lessons;

// The player learns a skill: by a swipe that begins at this place, or by its key.
public sealed partial class TeachStep
{
    /// <summary>How far from the step's place a swipe may begin, in pixels.</summary>
    const float gestureTolerance = 50;

    bool waitsForSwipe;

    /// <summary>Whether a swipe that is only shown lets the skill happen too.</summary>
    public bool gestureActivateSkill { get; init; } = true;

    /// <summary>Whether it may begin anywhere.</summary>
    public bool gestureAtAnywhere { get; init; }

    bool IsUp => finishWay == FinishWay.OnSwipeUp || finishWay != FinishWay.OnSwipeDown && gestureType == GestureType.SwipUp;

    protected override void OnUpdate()
    {
        if (waitsForSwipe && (GameKeys.WasPressed(IsUp ? Key.Q : Key.E) || GameKeys.WasPressed(IsUp ? Key.MouseRight : Key.MouseMiddle)))
            Accept();
    }

    void WaitForSwipe()
    {
        waitsForSwipe = true;
        Gestures.Swiped += On_SwipeEnd;
        GesturesController.instance?.ShowGestureType(IsUp ? GestureType.SwipUp : GestureType.SwipDown, Object);
    }

    void StopWaitingForSwipe()
    {
        waitsForSwipe = false;
        Gestures.Swiped -= On_SwipeEnd;
    }

    void On_SwipeEnd(Gesture gesture)
    {
        var way = gesture.Position.Y - gesture.Start.Y;
        if ((IsUp ? way <= 0 : way >= 0) || VTool_Tank.IfHitUI(gesture.Start, onlyUI2D: true))
            return;
        if (gestureAtAnywhere || ScreenPlace.Of(Object) is { } place && Vector2.Distance(gesture.Start, place) < gestureTolerance)
            Accept();
    }

    void Accept()
    {
        var isLesson = finishWay is FinishWay.OnSwipeUp or FinishWay.OnSwipeDown;
        if (!isLesson && !gestureActivateSkill)
            return;
        playerTank?.SkillAt(IsUp ? 0 : 1)?.Show(ScreenPlace.Of(Object) ?? InputDevices.Pointer);
        StopWaitingForSwipe();
        if (isLesson)
            FinishStep();
    }
}

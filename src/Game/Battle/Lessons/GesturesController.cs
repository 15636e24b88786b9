/*
 * Pins the hints that GestureHints builds to objects of the scene, and hides them again. Lessons
 * reach it through instance; each Show method passes its target to Pin, where null means hide. The
 * hints are independent, so showing one does not close another.
 */
namespace Game.Battle.Lessons;

/// <summary>Shows the player with a hand, or with his mouse or key, what to do at a place of the scene. <see cref="GestureHints"/> draws it.</summary>
public sealed class GesturesController : VComponent
{
    /// <summary>
    /// One per thread, set in OnCreate; callers must allow for null.
    /// </summary>
    [field: ThreadStatic] public static GesturesController? instance { get => field.Alive(); private set; }

    public required UILockTarget tapGesture { get; init; }
    public required UILockTarget swipUpGesture { get; init; }
    public required UILockTarget swipDownGesture { get; init; }

    /// <summary>Move the hand.</summary>
    public required VController swipUpGestureController { get; init; }
    public required VController swipDownGestureController { get; init; }

    /// <param name="lockTarget">Where; null hides it.</param>
    public void ShowGestureType(GestureType type, SceneObject? lockTarget)
    {
        // None matches no branch and leaves the hints as they are; hiding takes a null target or
        // CloseAllGesture.
        if (type == GestureType.Tap)
            ShowTapGesture(lockTarget);
        else if (type == GestureType.SwipUp)
            ShowSwipUpGesture(lockTarget);
        else if (type == GestureType.SwipDown)
            ShowSwipDownGesture(lockTarget);
    }

    public void ShowTapGesture(SceneObject? lockTarget) => Pin(tapGesture, lockTarget);

    public void ShowSwipUpGesture(SceneObject? lockTarget)
    {
        // Pinned first, so the hint is switched on before its motion is played from here.
        Pin(swipUpGesture, lockTarget);
        if (lockTarget != null)
            swipUpGestureController.Play(true);
    }

    public void ShowSwipDownGesture(SceneObject? lockTarget)
    {
        Pin(swipDownGesture, lockTarget);
        if (lockTarget != null)
            swipDownGestureController.Play(true);
    }

    public void CloseAllGesture()
    {
        ShowTapGesture(null);
        ShowSwipUpGesture(null);
        ShowSwipDownGesture(null);
    }

    protected override void OnCreate()
    {
        instance = this;
        // Build leaves the hints switched on, so they are hidden until a lesson asks for one.
        CloseAllGesture();
    }

    static void Pin(UILockTarget hint, SceneObject? lockTarget)
    {
        // The target is set before the hint is switched on, so it does not appear with an old one.
        hint.lockTarget = lockTarget;
        hint.Object.SetActive(lockTarget != null);
    }
}

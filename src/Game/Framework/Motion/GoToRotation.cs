namespace Game.Framework.Motion;

/// <summary>Turns its object as something else is turned.</summary>
public class GoToRotation : Glide
{
    SceneObject? cacheTarget;
    Quaternion cacheRotation, startRotation;

    /// <summary>How it will stand. If the target is destroyed, that is how it was turned last.</summary>
    protected virtual Quaternion Goal => cacheRotation = cacheTarget.Alive()?.Rotation ?? cacheRotation;

    public void RotateTo(SceneObject target, float duration)
    {
        CatchUp();
        cacheTarget = target;
        Begin(duration);
    }

    public void RotateTo(Quaternion rotation, float duration)
    {
        CatchUp();
        (cacheTarget, cacheRotation) = (null, rotation);
        Begin(duration);
    }

    protected override void Place(float share) => Object.Rotation = Space.Lerp(startRotation, Goal, share);

    void Begin(float duration)
    {
        startRotation = Object.Rotation;
        SetOut(duration);
    }
}

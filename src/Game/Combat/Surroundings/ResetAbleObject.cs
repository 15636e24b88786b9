namespace Game.Combat.Surroundings;

/// <summary>Stands still until something moves it, and goes back to its place when a tank starts anew beside it.</summary>
public sealed class ResetAbleObject : Component, IResetSelf
{
    Body? rigidBody;
    Vector3 oPos;
    Quaternion oRotation;

    public void ResetSelf()
    {
        (Object.Position, Object.Rotation) = (oPos, oRotation);
        rigidBody?.Sleep();
    }

    protected override void OnStart()
    {
        (oPos, oRotation, rigidBody) = (Object.Position, Object.Rotation, Object.Find<Body>());
        rigidBody?.Sleep();
    }
}

namespace Game.Framework.Tweens;

/// <summary>Brings its object from one thing's place, turn and size to another's, as they are in their parents. It follows them if they move.</summary>
public sealed class VTransform : VBase
{
    public SceneObject? from { get; set; }
    public SceneObject? to { get; set; }

    protected override void SetTrans(float value)
    {
        if (from.Alive() is not { } start || to.Alive() is not { } end)
            return;
        Object.LocalPosition = Vector3.Lerp(start.LocalPosition, end.LocalPosition, value);
        Object.LocalRotation = Quaternion.Slerp(start.LocalRotation, end.LocalRotation, value);
        Object.LocalScale = Vector3.Lerp(start.LocalScale, end.LocalScale, value);
    }
}

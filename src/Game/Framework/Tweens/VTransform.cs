namespace Game.Framework.Tweens;

/// <summary>Brings its object from one thing's place, turn and size to another's. It follows them if they move.</summary>
public sealed class VTransform : VBase
{
    public SceneObject? from { get; set; }
    public SceneObject? to { get; set; }

    protected override void SetTrans(float value)
    {
        if (from.Alive() is not { } start || to.Alive() is not { } end)
            return;
        Object.Position = Vector3.Lerp(start.Position, end.Position, value);
        Object.Rotation = Quaternion.Slerp(start.Rotation, end.Rotation, value);
        Object.Scale = Vector3.Lerp(start.Scale, end.Scale, value);
    }
}

namespace Engine.Animation;

/// <summary>A part in the tree, and how it stood before any clip moved it.</summary>
sealed class MovedPart
{
    readonly record struct Pose(Vector3 Place, Quaternion Turn, Vector3 Scale);

    readonly SceneObject part;
    readonly Pose rest;
    Pose before;

    public MovedPart(SceneObject part)
    {
        this.part = part;
        rest = before = Now;
    }

    Pose Now => new(part.LocalPosition, part.LocalRotation, part.LocalScale);

    /// <summary>Notes how it stands now, for a clip that fades in from there.</summary>
    public void Remember() => before = Now;

    /// <param name="share">How far the clip has faded in, from 0 to 1.</param>
    public void Show(PartMotion motion, float time, float share)
    {
        if (motion.Place?.At(time) is { } move)
            part.LocalPosition = Vector3.Lerp(before.Place, rest.Place + Vector3.Transform(move, rest.Turn), share);
        if (motion.Turn?.At(time) is { } turn)
            part.LocalRotation = Quaternion.Slerp(before.Turn, rest.Turn * Space.Turn(turn), share);
        if (motion.Scale?.At(time) is { } scale)
            part.LocalScale = Vector3.Lerp(before.Scale, rest.Scale * scale, share);
        if (motion.Shown?.At(time) is { } isShown && isShown != part.IsSwitchedOn)
            part.SetActive(isShown);
    }
}

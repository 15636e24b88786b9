namespace Game.Battlefield.Scenery;

/// <summary>Knows where bushes hide a tank. Each scene with bushes has one; its children are the boxes that they fill, as large as their scale.</summary>
public sealed class BushReginController : VComponent
{
    /// <summary>Who stands nearer to the edge is seen, in metres.</summary>
    const float INSIDE_RANGE = 0.4f;

    public static BushReginController? Instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static BushReginController? Current { get; set; }

    /// <summary>Whether a tank at this place is hidden.</summary>
    public static bool CheckInBush(Vector3 pos)
    {
        if (Instance is { } controller)
            foreach (var bush in controller.Object.Children)
            {
                var (way, room) = (Vector3.Abs(pos - bush.Position), bush.LocalScale / 2 - new Vector3(INSIDE_RANGE, 0, INSIDE_RANGE));
                if (way.X < room.X && way.Y < room.Y && way.Z < room.Z)
                    return true;
            }
        return false;
    }

    protected override void OnCreate() => Instance = this;
}

namespace Game.Combat.Surroundings;

/// <summary>Knows where bushes hide a tank. Each scene with bushes has one.</summary>
public sealed class BushReginController : VComponent
{
    /// <summary>Who stands nearer to the edge is seen, in metres.</summary>
    const float INSIDE_RANGE = 0.4f;

    [field: ThreadStatic] public static BushReginController? Instance { get => field.Alive(); private set; }

    /// <summary>Whether a bush grows at a place of the world. Unless given, its children are the boxes that they fill, as large as their scale.</summary>
    public Func<Vector3, bool> Grows { get => field ??= IsInBox; init; }

    /// <summary>Whether a tank at this place is hidden.</summary>
    public static bool CheckInBush(Vector3 pos)
    {
        const float Aside = INSIDE_RANGE;
        return Instance is { } controller && controller.Grows(pos + new Vector3(Aside, 0, Aside)) && controller.Grows(pos + new Vector3(-Aside, 0, Aside))
            && controller.Grows(pos + new Vector3(Aside, 0, -Aside)) && controller.Grows(pos + new Vector3(-Aside, 0, -Aside));
    }

    protected override void OnCreate() => Instance = this;

    bool IsInBox(Vector3 place)
    {
        foreach (var bush in Object.Children)
        {
            var (way, room) = (Vector3.Abs(place - bush.Position), bush.LocalScale / 2);
            if (way.X <= room.X && way.Y < room.Y && way.Z <= room.Z)
                return true;
        }
        return false;
    }
}

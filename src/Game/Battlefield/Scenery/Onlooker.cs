using Game.Combat;

namespace Game.Battlefield.Scenery;

/// <summary>Turns a toy, so that whoever plays always sees its face.</summary>
sealed class Onlooker : Component
{
    /// <summary>The share of the way that it turns in a second.</summary>
    const float Speed = 3;

    /// <summary>How far it looks past the tank, towards the camera: 1 is right into it.</summary>
    const float Wink = 0.8f;

    /// <summary>If it looks up into the camera, with its head up in the picture: how far it bows then, in degrees. Without, it only turns about its upright axis.</summary>
    public float? Bow { get; init; }

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched || BaseCampObject.localCampObject is not { } player || Camera.Main?.Object is not { } view)
            return;
        var way = Vector3.Lerp(player.Object.Position, view.Position, Wink) - Object.Position;
        var wanted = Bow is { } bow ? Space.Look(view.Position - Object.Position, view.Up) * Space.Turn(bow, 0) : Space.Look(way with { Y = 0 });
        Object.Rotation = Quaternion.Slerp(Object.Rotation, wanted, Math.Min(1, Speed * Time.Delta));
    }
}

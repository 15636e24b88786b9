using Game.Combat;

namespace Game.Battlefield.Scenery;

/// <summary>Turns a toy about its upright axis, so that whoever plays always sees its face.</summary>
sealed class Onlooker : Component
{
    /// <summary>The share of the way that it turns in a second.</summary>
    const float Speed = 3;

    /// <summary>How far it looks past the tank, towards the camera: 1 is right into it.</summary>
    const float Wink = 0.8f;

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched || BaseCampObject.localCampObject is not { } player || Camera.Main?.Object is not { } view)
            return;
        var way = Vector3.Lerp(player.Object.Position, view.Position, Wink) - Object.Position;
        var wanted = Space.Turn(0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)));
        Object.Rotation = Quaternion.Slerp(Object.Rotation, wanted, Math.Min(1, Speed * Time.Delta));
    }
}

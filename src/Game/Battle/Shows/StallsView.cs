using Game.Combat;
using Game.Presentation.Cameras;

namespace Game.Battle.Shows;

/// <summary>Looks at a show as one does from the stalls: flatter than in a battle, and at its hero and his partner at once, as near as both fit in.</summary>
sealed class StallsView : Component
{
    /// <summary>Degrees down.</summary>
    const float Pitch = 54;

    /// <summary>Metres from the camera to the middle of the two, and more for each metre between them.</summary>
    const float Near = 5.5f, PerMetre = 0.62f;

    /// <summary>How eagerly it draws nearer, for each second.</summary>
    const float Speed = 2.5f;

    CameraZoom? zoom;

    /// <summary>Where he stands.</summary>
    public required Vector3 Partner { get; init; }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is not { } hero || Camera.Main?.Object.FindAbove<SmoothFollow>() is not { } rig)
            return;
        var place = hero.Object.Position;
        Object.Position = (place + Partner) / 2;
        rig.Target = Object;
        var distance = Near + PerMetre * Vector3.Distance(place, Partner);
        if (zoom == null)
        {
            zoom = rig.Object.FindBelow<CameraZoom>()!;
            zoom.Distance = distance;
            var lean = rig.Object.FindBelow<CameraLean>()!;
            (lean.Map, lean.Object.LocalRotation) = (null, Space.Turn(Pitch, 0));
        }
        zoom.Distance += (distance - zoom.Distance) * Math.Min(1, Speed * Time.Delta);
    }
}

using Game.Combat.RunningGear;

namespace Game.Tanks.Kit;

/// <summary>Rolls the tracks of a tank and turns its key, as far as the tank has moved, whoever moved it.
/// Tracks that ride on a turret roll when it turns. A <see cref="TankTrack"/> rolls by itself.</summary>
public sealed class Clockwork : Component
{
    /// <summary>Degrees that the key turns in a metre.</summary>
    const float KeyTurn = 240;

    /// <summary>Who moves further in a frame has been put elsewhere.</summary>
    const float Leap = 1;

    readonly List<Track> tracks = [];
    SceneObject? key;
    Quaternion keyAtRest;
    float keyAngle;

    protected override void OnCreate()
    {
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            if (RollingLinks.CanRoll(view) && view.Object.Name.EndsWith("track"))
                tracks.Add(new(view));
        if (Object.FindPart("key") is { } found)
            (key, keyAtRest) = (found, found.LocalRotation);
    }

    protected override void OnEnable()
    {
        foreach (var track in tracks)
            track.Place = track.View.Object.Position;
    }

    protected override void OnLateUpdate()
    {
        var way = 0f;
        foreach (var track in tracks)
            way += MathF.Abs(track.Follow());
        if (way == 0 || key == null)
            return;
        keyAngle = (keyAngle + way / tracks.Count * KeyTurn) % 360;
        key.LocalRotation = keyAtRest * Space.Turn(0, 0, keyAngle);
    }

    sealed class Track(ModelView view)
    {
        readonly RollingLinks? links = view.Object.Find<TankTrack>() == null ? new(view) : null;

        public ModelView View => view;
        public Vector3 Place { get; set; }

        /// <summary>Rolls as far as it has come since the last call, and answers that way in metres.</summary>
        public float Follow()
        {
            var place = view.Object.Position;
            var way = Vector3.Dot(place - Place, view.Object.Forward);
            Place = place;
            if (MathF.Abs(way) is < 1e-4f or > Leap)
                return 0;
            links?.Roll(way);
            return way;
        }
    }
}

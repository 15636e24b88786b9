namespace Game.Tanks.Kit;

/// <summary>Rolls the tracks of a tank and turns its key, as far as the tank has moved, whoever moved it.
/// Tracks that ride on a turret roll when it turns.</summary>
public sealed class Clockwork : Component
{
    /// <summary>Degrees that the key turns in a metre.</summary>
    const float KeyTurn = 240;

    /// <summary>The most links that pass in a frame. With half a link or more, the eye would see them run backwards.</summary>
    const float MostLinks = 0.4f;

    /// <summary>Who moves further in a frame has been put elsewhere.</summary>
    const float Leap = 1;

    readonly List<Track> tracks = [];
    SceneObject? key;
    Quaternion keyAtRest;
    float keyAngle;

    protected override void OnCreate()
    {
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            if (view.Shape is ModelPiece { Looks.Count: > 1 } && view.Object.Name.EndsWith("track"))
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
        float phase;

        public ModelView View => view;
        public Vector3 Place { get; set; }

        /// <summary>Shows the track as it is after the way it has come since the last call, and answers that way in metres.</summary>
        public float Follow()
        {
            var place = view.Object.Position;
            var way = Vector3.Dot(place - Place, view.Object.Forward);
            Place = place;
            if (MathF.Abs(way) is < 1e-4f or > Leap)
                return 0;
            phase -= Math.Clamp(way / RunningGear.Pitch, -MostLinks, MostLinks); // the links on the ground stay there while the tank goes on
            phase -= MathF.Floor(phase);
            var looks = ((ModelPiece)view.Shape).Looks;
            view.Shape = looks[(int)MathF.Round(phase * looks.Count) % looks.Count];
            return way;
        }
    }
}

namespace Game.Battlefield.Scenery;

/// <summary>In plain pictures only the ground and tanks have shadows. So the ground below a great toy is darker, away from the sun: it sits there, and does not float.</summary>
sealed class ToyShade : Component
{
    /// <summary>How far it falls, as a share of the toy's height, however low the sun: farther away it would be a stain. And how much wider than the toy it is, in metres.</summary>
    const float Fall = 0.13f, Hem = 2;

    readonly Decal spot = new() { Color = Color.Hex(0x1E1430, 0.6f), Softness = 0.65f, Reach = 4, IsEnabled = false };

    /// <summary>From the toy to the middle of its shade, once it is known how large the toy is.</summary>
    Vector3? way;

    /// <summary>See <see cref="Lively.Stand"/>.</summary>
    public Vector2? Foot { get; init; }

    protected override void OnCreate() => Object.Add(new SceneObject("shade") { spot });

    protected override void OnLateUpdate()
    {
        spot.IsEnabled = Screen.Quality == Quality.Low && (way ??= Measure()) != null;
        if (spot.IsEnabled)
            (spot.Object.Position, spot.Object.Rotation) = (Object.Position + way!.Value, Quaternion.Identity);
    }

    Vector3? Measure()
    {
        var room = ModelView.RoomOf(Object);
        if (room.IsNone)
            return null;
        spot.Size = ((Foot ?? room.Size.XZ_To_Vector2()) + new Vector2(Hem)) / Object.Scale.XZ_To_Vector2();
        var middle = Foot != null ? Object.Position : room.Center - (Daylight.Current.ToSun with { Y = 0 }).Normalised() * (room.Size.Y * Fall);
        return middle with { Y = Object.Parent!.Position.Y + 0.3f } - Object.Position;
    }
}

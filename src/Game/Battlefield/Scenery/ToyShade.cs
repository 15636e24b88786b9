namespace Game.Battlefield.Scenery;

/// <summary>In plain pictures only the ground and tanks have shadows. So the ground below a great toy is darker, away from the sun: it sits there, and does not float.</summary>
sealed class ToyShade : Component
{
    /// <summary>How far it falls, as a share of the toy's height; and how much wider than the toy it is, in metres.</summary>
    const float Fall = 0.2f, Hem = 2;

    readonly Decal spot = new() { Color = Color.Hex(0x1E1430, 0.6f), Softness = 0.65f, Reach = 4, IsEnabled = false };

    /// <summary>From the toy to the middle of its shade, once it is known how large the toy is.</summary>
    Vector3? way;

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
        spot.Size = new Vector2(room.Size.X + Hem, room.Size.Z + Hem) / Object.Scale.XZ_To_Vector2();
        var toSun = Daylight.Current.ToSun;
        var middle = room.Center - toSun with { Y = 0 } * (room.Size.Y * Fall / toSun.Y);
        return middle with { Y = Object.Parent!.Position.Y + 0.3f } - Object.Position;
    }
}

namespace Game.Garage.Home.House;

/// <summary>Lies over a room of the doll's house, wherever one sees that, and opens its levels. Below the room is its name.</summary>
sealed class RoomKey : UiComponent
{
    /// <summary>Units: what is seen of a room, with its name.</summary>
    static readonly Vector2 Size = new(148, 192);

    /// <summary>Units, above the middle of the screen: while the camera is still on its way.</summary>
    const float OutOfSight = 3000;

    static readonly Vector3 Middle = new(0, 0.84f, 0);

    public required DollsRoom Room { get; init; }
    public required Button Key { get; init; }
    public required Box Plate { get; init; }
    public required Label Name { get; init; }
    public required SceneObject Lock { get; init; }

    public static UiObject Build(DollsRoom room, Action<TankType> choose) => new($"room {room.Chapter}", at: new(0, OutOfSight), size: Size)
    {
        new Button(null) { Radius = 10, Clicked = () => choose(room.Chapter) }.As(out var key),
        new("lock", out var locked, at: new(0, 26), size: new(44)) { new Icon("lock") },
        new("name", Anchor.Bottom, at: new(0, 2), size: new(Size.X - 4, 30))
        {
            new Box(Looks.Pill, 15).As(out var plate),
            new("word", Anchor.Fill, size: new(-14, 0)) { new Label { Key = KeyOf(room.Chapter), Style = TextStyles.Caption, Size = 19, Shrinks = true }.As(out var name) },
        },
        new RoomKey { Room = room, Key = key, Plate = plate, Name = name, Lock = locked },
    };

    /// <summary>The key of what a chapter's room is called.</summary>
    public static string KeyOf(TankType chapter) => $"room_{chapter}";

    protected override void OnEnable() => Lock.SetActive(Room is { HasLevels: true, IsOpen: false });

    /// <summary>The camera may have moved in this frame.</summary>
    protected override void OnLateUpdate()
    {
        Room.IsWatched = Key.IsHovered || Key.IsFocused;
        Plate.Look = Room.IsChosen ? Looks.Toast : Looks.Pill;
        Name.Color = Room.IsChosen ? Palette.Gold : Room.IsOpen ? Color.White : Palette.Soft;
        var seen = Camera.Main?.ToScreen(Room.Front.PointToWorld(Middle)) ?? default;
        if (Rect.Canvas is { Rect: var canvas })
            Rect.At = seen.Z > 0 ? new Vector2(seen.X, seen.Y) / canvas.LocalScale.X - canvas.Size / 2 : new(0, OutOfSight);
    }

    protected override void OnDisable() => Room.IsWatched = false;
}

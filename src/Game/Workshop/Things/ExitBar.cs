namespace Game.Workshop.Things;

/// <summary>Counts the enemies that are left. When the last one has gone, it salutes, and a bell rings.</summary>
public sealed class ExitBar : VComponent
{
    /// <summary>Seconds between two counts.</summary>
    const float Interval = 0.2f;

    Spring rise = new(60, 5), shake = new(300, 9);
    float sinceCount = Interval;
    int? left;
    Construct_Exit? exit;

    public required SceneObject Bar { get; init; }
    public required SceneObject Counter { get; init; }
    public required Label Number { get; init; }

    /// <summary>Nobody drives on before a bridge is there, wherever the bar is.</summary>
    public required Collider Stop { get; init; }

    public static readonly TextStyle Shut = new() { Size = 60, Color = Color.Hex(0xFF7A66) }, Free = Shut with { Color = Color.Hex(0x9CF07A) };

    /// <summary>It bars the way off the map.</summary>
    public void Guard(Construct_Exit exit) => (this.exit, Stop.IsEnabled) = (exit, true);

    /// <summary>Whether somebody stands before it, as near as he can get.</summary>
    public bool IsTouchedFrom(Vector3 place)
    {
        var way = Object.PointToLocal(place);
        return way.X is > 0 and < CMapCommon.RECT_WIDTH / 2f && Math.Abs(way.Z) < CMapCommon.RECT_WIDTH / 2f;
    }

    protected override void OnUpdate()
    {
        if (exit != null && (sinceCount += Time.Delta) >= Interval)
            Count(exit.EnemiesLeft);
        rise.Follow(left == 0 ? 1 : 0, Time.Delta);
        shake.Follow(0, Time.Delta);
        Bar.LocalRotation = Space.Turn(82 * rise.Value, 0);
        Counter.LocalScale = new(1 + 0.12f * shake.Value);
    }

    void Count(int now)
    {
        sinceCount = 0;
        if (now == left)
            return;
        if (left == null && now == 0)
            rise.Jump(1); // there never was anybody
        else if (left != null)
            (now == 0 ? ThingSounds.WayOut : ThingSounds.Counter).PlayAt(Object.Position);
        left = now;
        shake.Push(18);
        Number.Text = $"{now}";
        Number.Style = now == 0 ? Free : Shut;
    }
}

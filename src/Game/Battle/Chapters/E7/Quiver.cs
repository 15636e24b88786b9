namespace Game.Battle.Chapters.E7;

/// <summary>Sticks to something by one end, and trembles: a little all the time, and much when a shell flies round the moon.</summary>
sealed class Quiver : VComponent
{
    /// <summary>In degrees, and radians per second.</summary>
    const float Tremor = 0.8f, Haste = 16;

    /// <summary>How hard it is struck, in degrees per second.</summary>
    const float Blow = 260;

    Spring bend = new(900, 3);

    /// <summary>Where it sticks: y leads away from there.</summary>
    public required SceneObject Target { get; init; }
    public required Boomerangs Shells { get; init; }

    protected override void OnStart() => Shells.Left += () => bend.Push(Blow);

    protected override void OnLateUpdate()
    {
        bend.Follow(0, Time.Delta);
        Object.Position = Target.Position;
        Object.Rotation = Target.Rotation * Space.Turn(0, 0, bend.Value + Tremor * MathF.Sin((float)(Time.Now * Haste % Math.Tau)));
    }
}

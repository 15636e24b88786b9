using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>Came up through the pipes, and stayed the night. He brushes his teeth, and looks up at whoever plays.</summary>
[Resource("Arenas/Octopus")]
sealed class Octopus : Belonging<OctopusModel>
{
    static readonly Clip Brushing = new Clip("brushing") { IsEndless = true }.Move(OctopusModel.Brush, [(0, default), (0.3f, new(0.3f, 0, 0)), (0.6f, default)]);

    protected override Vector3 Size => new(8.1f, 3.9f, 5.2f);
    protected override string Head => OctopusModel.Head;
    protected override Clip Habit => Brushing;
}

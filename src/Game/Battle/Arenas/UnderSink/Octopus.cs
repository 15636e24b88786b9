using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>Came up through the pipes, and stayed for a bath. He looks up at whoever plays.</summary>
[Resource("Arenas/Octopus")]
sealed class Octopus : Belonging<OctopusModel>
{
    protected override Vector3 Size => new(6.3f, 3, 4);
    protected override string Head => OctopusModel.Head;
}

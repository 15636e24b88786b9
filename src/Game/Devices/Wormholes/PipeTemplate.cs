using Game.Presentation.Audio;

namespace Game.Devices.Wormholes;

/// <summary>A wormhole before the end of a pipe, which is a wall of the map.</summary>
[Resource("Devices/Pipe")]
sealed class PipeTemplate : Template
{
    /// <summary>How far from the wall one is swallowed, in metres.</summary>
    const float Depth = 0.5f;

    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new BoxCollider { Size = new(1.6f, 1, Depth), Center = new(0, 0.5f, Depth / 2 - PipeEndModel.ToWall), IsTrigger = true },
        Model.Of<PipeEndModel>().Stand(),
        new NetPipe { enterSound = BattlefieldSounds.Gurgle },
    };
}

/*
 * Builds one networked object that holds both the rules and the picture of the swinging balls: the
 * view reads its swing from the crew, and colours two decals that are clear until then.
 */
namespace Game.Workshop.Online.Wreckers;

/// <summary>Swings the great balls of a map.</summary>
[Resource("Arenas/WreckingCrew")]
sealed class WreckingCrewTemplate : Template
{
    /// <summary>
    /// The view comes last because it needs crew, line and front, which As has to have set before.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new WreckingCrew().As(out var crew),
        new("line")
        {
            new Decal { Color = Color.Clear, Softness = 0.1f, Roughness = 0.15f }.As(out var line),
            new SceneObject("front") { new Decal { Color = Color.Clear, Softness = 0.35f }.As(out var front) },
            new WreckingCrewView { Crew = crew, Line = line, Front = front },
        },
    };
}

/*
 * Builds the scene object that carries the network manager component.
 */
namespace Game.Battle.Peers;

[Resource("System/TankNetworkManager")]
sealed class TankNetworkManagerTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new TankNetWorkManager() };
}

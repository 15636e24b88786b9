/*
 * Builds the tank that BattleNetwork makes for each client by its path.
 */
namespace Bench.Net;

[Resource("Bench/Tank")]
sealed class BenchTankTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new BenchTank() };
}

using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Belongs to a train: it follows the rails whatever happens, and shoots at what it sees from there.</summary>
[Resource("11AI/Level0/BTAI_20_Train")]
sealed class EngineDriver : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 2, scatter = 5, mindsBarrels = true }, new BTRollOn(), keepsItsWay: true),
        Do("drive", new BTRollOn(), new BTLookAround()),
    ];
}

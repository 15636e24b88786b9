using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Drives from point to point, and shoots back.</summary>
[Resource("11AI/Training/Training2")]
sealed class Sparring : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 2, scatter = 5 }, new BTWayPointPatrol(), keepsItsWay: true),
        Do("drive", new BTWayPointPatrol(), new BTLookAround()),
    ];
}

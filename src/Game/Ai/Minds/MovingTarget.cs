using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Drives from point to point, and never shoots.</summary>
[Resource("11AI/Training/Training1")]
sealed class MovingTarget : Mind
{
    protected override SceneObject[] Branches => [Do("drive", new BTWayPointPatrol())];
}

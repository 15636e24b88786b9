using Game.Ai.Behaviours;
using Game.Ai.Conditions;
using Game.Ai.Trees;

namespace Game.Ai.Minds;

/// <summary>Stands in a gap like a cork, and does not leave it. Whoever gets behind it has three seconds until it has turned round.</summary>
[Resource("11AI/Level0/BTAI_1_Doorstop")]
sealed class Doorstop : Mind
{
    protected override SceneObject[] Branches =>
    [
        Do("fill the gap", new BTFillGap()),
        new("fight") { new BTConditionNode(), new BTIfFoundEnemy(), Do("fire", new BTTurretLockTarget(), new BTAttack { lockTime = 2, scatter = 4, stops = true }) },
    ];
}

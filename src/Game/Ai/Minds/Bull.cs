using Game.Ai.Behaviours;
using Game.Ai.Conditions;
using Game.Ai.Trees;

namespace Game.Ai.Minds;

/// <summary>Stands and turns like a <see cref="Doorstop"/>, but fires at where somebody was when it took aim: whoever sees that steps aside.</summary>
[Resource("11AI/Level0/BTAI_3_Bull")]
sealed class Bull : Mind
{
    protected override SceneObject[] Branches =>
    [
        Do("fire", new BTFireAtMark { pause = 0.9f }),
        Do("fill the gap", new BTFillGap { HalfTurn = 4.5f }),
        new("look") { new BTConditionNode(), new BTIfFoundEnemy(), Do("there", new BTTurretLockTarget()) },
    ];
}

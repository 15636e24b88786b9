using Game.Ai.Behaviours;
using Game.Ai.Conditions;
using Game.Ai.Trees;

namespace Game.Ai.Minds;

/// <summary>
/// Never shoots. It steals, and races from hole to hole with it. It hears shells coming, and jumps aside, but not while it chews; and it always comes back to the
/// cheese, and never thinks of what else may stand there.
/// </summary>
[Resource("11AI/Level0/BTAI_2_Thief")]
sealed class Thief : Mind
{
    protected override SceneObject[] Branches
    {
        get
        {
            var scurry = new BTScurry();
            return
            [
                new("shell") { new BTConditionNode(), new BTIfShellComing { attention = 1, IsDistracted = () => scurry.IsEating }, Do("jump aside", new BTSidestep { seconds = 0.5f }) },
                Do("scurry", scurry),
            ];
        }
    }
}

/*
 * Looks up normal_gift_box anew at each reading, so progress follows the player's record; no
 * record gives 0.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Open normal loot boxes.</summary>
public sealed class TaskLogic_OpenNormalGiftBox : TaskLogic
{
    public override int logicID => 1002;
    public override int TaskFinishCount => record?.normal_gift_box ?? 0;
}

/*
 * Yields royal_gift_box from the record of the task's type, and 0 while there is no such record.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Open royal loot boxes.</summary>
public sealed class TaskLogic_OpenRoyalGiftBox : TaskLogic
{
    public override int logicID => 1004;
    public override int TaskFinishCount => record?.royal_gift_box ?? 0;
}

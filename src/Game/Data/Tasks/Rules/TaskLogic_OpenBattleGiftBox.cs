/*
 * Takes progress from battle_gift_box in the record that matches the task's type, or 0 without
 * one.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Open battle loot boxes.</summary>
public sealed class TaskLogic_OpenBattleGiftBox : TaskLogic
{
    public override int logicID => 1003;
    public override int TaskFinishCount => record?.battle_gift_box ?? 0;
}

namespace Game.Combat.Buffs;

/// <summary>Whether something is the case: only while a buff says so.</summary>
/// <inheritdoc/>
public sealed class BuffPropertyBool(bool baseV, Action<bool>? onValueSetted, IBuffHolder buffHolder) : BaseBuffProperty<bool>(baseV, onValueSetted, buffHolder)
{
    protected override bool Sum(List<BaseBuff<bool>> buffs)
    {
        foreach (var buff in buffs)
            if (buff.fixedV)
                return true;
        return false;
    }
}

namespace Game.Combat.Buffs;

/// <summary>A number, such as a speed. Buffs add up, and never make it less than nothing; but each reversal turns it round.</summary>
/// <inheritdoc/>
public sealed class BuffPropertyFloat(float baseV, Action<float>? onValueSetted, IBuffHolder buffHolder)
    : BaseBuffProperty<float>(baseV, onValueSetted, buffHolder)
{
    protected override float Sum(List<BaseBuff<float>> buffs)
    {
        var (percent, more, sign) = (1f, 0f, 1);
        foreach (var buff in buffs)
            (percent, more, sign) = (percent + buff.percentV, more + buff.fixedV, buff.positiveSign ? sign : -sign);
        return sign * Math.Max(percent, 0) * (Math.Max(more, 0) + BaseV);
    }
}

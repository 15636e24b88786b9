namespace Game.Combat.Buffs;

/// <summary>Where shots go, compared with where they are aimed: (1, 0) is there, (-1, 0) the opposite way.</summary>
/// <inheritdoc/>
public sealed class BuffPropertyVector2(Vector2 baseV, Action<Vector2>? onValueSetted, IBuffHolder buffHolder)
    : BaseBuffProperty<Vector2>(baseV, onValueSetted, buffHolder)
{
    protected override Vector2 Sum(List<BaseBuff<Vector2>> buffs)
    {
        var (factor, end) = (Vector2.UnitX, BaseV);
        foreach (var buff in buffs)
            (factor, end) = (factor * buff.percentV, end + buff.fixedV);
        return end * factor;
    }
}

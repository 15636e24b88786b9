namespace Game.Combat.Cooldowns;

/// <summary>Forbids a gun or a skill until it is taken off, or disposed of.</summary>
public sealed class NegativeCDBuffer : BaseCDBuffer, IDisposable
{
    public void Dispose() => owner?.RemoveBuffer(this);
}

namespace Game.Framework.Tweens;

/// <summary>A component that fades in a way of its own when a <see cref="VAlpha"/> above it does.</summary>
public interface IVAlpha : IMortal
{
    void SetAlpha(float alpha);
}

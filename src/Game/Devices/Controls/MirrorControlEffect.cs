namespace Game.Devices.Controls;

/// <summary>His tank goes the other way.</summary>
public sealed class MirrorControlEffect : BaseControlEffect
{
    public override Vector2 ApplyControlEffect(Vector2 originDir) => -originDir;
}

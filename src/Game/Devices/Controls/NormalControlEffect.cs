namespace Game.Devices.Controls;

/// <summary>His tank goes where he wants.</summary>
public sealed class NormalControlEffect : BaseControlEffect
{
    public override Vector2 ApplyControlEffect(Vector2 originDir) => originDir;
}

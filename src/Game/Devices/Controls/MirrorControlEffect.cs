namespace Game.Devices.Controls;

/// <summary>What a player has caught: his tank goes the other way.</summary>
public sealed class MirrorControlEffect : BaseControlEffect
{
    public override Vector2 ApplyControlEffect(Vector2 originDir) => -originDir;
}

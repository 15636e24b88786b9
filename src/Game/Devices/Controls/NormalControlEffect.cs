namespace Game.Devices.Controls;

/// <summary>What a player has when nothing confuses him: his tank goes where he wants.</summary>
public sealed class NormalControlEffect : BaseControlEffect
{
    public override Vector2 ApplyControlEffect(Vector2 originDir) => originDir;
}

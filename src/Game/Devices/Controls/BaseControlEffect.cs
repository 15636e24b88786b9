namespace Game.Devices.Controls;

/// <summary>What becomes of the way in which a player pushes his stick.</summary>
public abstract class BaseControlEffect
{
    public abstract Vector2 ApplyControlEffect(Vector2 originDir);
}

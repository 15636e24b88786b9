using Game.Combat.Buffs;

namespace Game.Combat;

/// <summary>What the server knows of a tank's guns.</summary>
public abstract partial class NetTurretLayer : BaseTankBody
{
    /// <summary>Server: where its shots go, compared with where they are aimed.</summary>
    public BuffPropertyVector2 BuffTargetPos => field ??= new(Vector2.UnitX, null, this);
}

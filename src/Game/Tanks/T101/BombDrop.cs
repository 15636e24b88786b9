using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Tanks.T101;

/// <summary>Drops the bomb that the giant carries. There is only one.</summary>
public sealed class BombDrop : Skill<Nothing>
{
    /// <summary>As it lies on the hull.</summary>
    public required SceneObject Carried { get; init; }

    public DamageInfo selfDestructBombDamage { get; } = new();

    /// <summary>Whether it has been used.</summary>
    public bool bombPlanted => HasChanged;

    /// <summary>The tank has dropped its bomb.</summary>
    public event Action? onBombPlanted;

    protected override Nothing Aim(Vector2 touch) => default;

    protected override bool IsPossible => !bombPlanted && Tank is T101Tank { IsMouse: false };

    /// <summary>In exchange, the deck can kick at once.</summary>
    protected override void Do(in Nothing order)
    {
        if (bombPlanted)
            return;
        Tank.Skills[0].Cooldown.FinishCDImmediately();
        if (Network.IsServer)
            Tank.S2C_SendExploObjectCommand(ExplosionObjectType.ApocalypticSelfDestructBomb,
                Payload.Of(new BombCommand(NetFrame.CurrentFrame, Carried.Position, Tank.Object.Forward)), selfDestructBombDamage);
        BeWithout();
    }

    protected override void OnStart()
    {
        if (bombPlanted)
            BeWithout();
    }

    void BeWithout()
    {
        HasChanged = true;
        Carried.SetActive(false);
        onBombPlanted.Tell();
    }
}

/*
 * Leaves a bomb at the controller's place behind the tank. The server sends it out with frame,
 * place, heading and damage, while the bomb that is carried disappears for its refill time.
 */
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Tanks.SpaceTank;

/// <summary>The Saucer leaves a bomb behind it. Who changes places then has a present for somebody.</summary>
public sealed class SpaceBombDrop : Skill<Nothing>
{
    public required SpaceTankSpaceBombController spaceBombController { get; init; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        // Do sends this same DamageInfo, so a new level counts from the next bomb on.
        spaceBombController.bombDamage.damage = ValueAt(level);
    }

    protected override bool GoesOn => spaceBombController.IsAtWork;

    protected override Nothing Aim(Vector2 touch) => default;

    protected override void Do(in Nothing order)
    {
        // Sent by the server alone, or several peers would each order a bomb.
        if (Network.IsServer)
            Tank.S2C_SendExploObjectCommand(ExplosionObjectType.UnrealBomb,
                Payload.Of(new BombCommand(NetFrame.CurrentFrame, spaceBombController.Object.Position, Tank.Object.Forward)), spaceBombController.bombDamage);
        spaceBombController.PlantBombFX();
    }
}

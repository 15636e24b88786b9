/*
 * Turns a full gauge into the golden mode: the skill is possible only at full energy while that
 * mode is still closed. Do plays the gong, but leaves the change of the synced values to the
 * server. Gauge and mode also travel with the wear.
 */
using Game.Combat.Skills;

namespace Game.Tanks.KongFuTank;

/// <summary>With full energy, the Wooden Fighter can play its golden card for some seconds.</summary>
public sealed class EnergySkill : Skill<Nothing>
{
    KongFuTank Own => (KongFuTank)Tank;

    /// <summary>Its level makes the golden move harder.</summary>
    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Own.Fighter.kongFuSuperModeDamage.damage = ValueAt(level);
    }

    public override void WriteWear(PacketWriter writer)
    {
        base.WriteWear(writer);
        writer.Write(Own.kongFuEnergyValue);
        writer.Write(Own.EnergyMode);
    }

    /// <summary>
    /// Reads in the order of WriteWear. Both values are taken off the reader on clients too, though
    /// only the server restores them.
    /// </summary>
    public override void ReadWear(ref PacketReader reader, float age)
    {
        base.ReadWear(ref reader, age);
        reader.Read(out int energy);
        reader.Read(out bool isOpen);
        if (Network.IsServer)
            Own.Restore(energy, isOpen);
    }

    protected override Nothing Aim(Vector2 touch) => default;
    protected override bool IsPossible => Own is { IsFull: true, EnergyMode: false };

    protected override void Do(in Nothing order)
    {
        KongFuTankSounds.Gong.PlayAt(Tank.Object.Position);
        if (Network.IsServer)
            Own.OpenEnergyMode();
    }
}

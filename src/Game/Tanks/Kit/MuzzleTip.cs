namespace Game.Tanks.Kit;

/// <summary>What the end of a barrel looks like.</summary>
public enum MuzzleTip
{
    Ring, Double, Drum, Bell,
}

namespace Game.Combat.Equipment;

/// <summary>The part of a tank that uses its component, such as a turret with another magazine.</summary>
public interface ICpntHolder
{
    void SetCpnt(int cpntID, BaseTankCpnt cpnt);
}

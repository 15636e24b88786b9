namespace Game.Combat.Turrets;

/// <summary>A gun that stands in the hull: it only rises and sinks, and the tank has to aim it.</summary>
public abstract class BaseTankDestroyerTurret : BaseTurret
{
    public override bool Separable => false;
    public override bool AimsWithHull => true;
    public override bool lockGunDirFlag => false;

    public override void RotateTurretTowards(Vector3 dir) { }
}

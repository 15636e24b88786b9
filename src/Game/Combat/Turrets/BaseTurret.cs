namespace Game.Combat.Turrets;

/// <summary>A turret with a gun.</summary>
public abstract class BaseTurret : OriginTurret, ITouchAimed
{
    /// <summary>What the gun turns on; its forward is where it fires.</summary>
    public SceneObject? gunRoot { get; set; }

    /// <summary>Where it looks.</summary>
    public Vector3 LockDir { get; set; }

    /// <summary>Whether it decides itself what a tap means, loaded or not.</summary>
    public virtual bool ComplexTurret => false;

    public abstract bool CanFireAndFinishedCD();

    /// <summary>Asks the server for a shot.</summary>
    public abstract void RequestFireAt(Vector3 targetPos);

    public abstract Vector3 GetPropertyFirePosition(Hit hit);
}

namespace Game.Framework.Tools;

/// <summary>What a touch has to know of the turret that it aims: every turret that players steer is one.</summary>
public interface ITouchAimed
{
    SceneObject Object { get; }

    /// <summary>What the gun turns on; null if it does not turn up and down.</summary>
    SceneObject? gunRoot { get; }

    /// <summary>Metres; the next turret stands so much above this one.</summary>
    float TurretHeight { get; }

    /// <summary>Where to aim if the player touches something.</summary>
    Vector3 GetPropertyFirePosition(Hit hit);
}

namespace Game.Devices;

/// <summary>Stands on a map on which everything is there twice, once for each team, and wants to know its other half.</summary>
public interface ITwin
{
    /// <summary>Called once, before the scene lives.</summary>
    /// <param name="team">On whose half it stands: 1 or 2.</param>
    void Meet(int team, SceneObject twin);
}

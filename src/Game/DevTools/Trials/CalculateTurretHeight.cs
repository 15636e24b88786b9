namespace Game.DevTools.Trials;

/// <summary>Says how high a turret sits on its hull.</summary>
sealed class CalculateTurretHeight : Component
{
    /// <summary>Metres that the measured thing is above the turret.</summary>
    const float Above = 1;

    public required SceneObject another { get; init; }

    public void GetHeight() => Log.Info($"高度:{another.Position.Y - Object.Position.Y - Above}");
}

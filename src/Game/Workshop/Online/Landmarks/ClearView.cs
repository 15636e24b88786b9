using Game.Combat;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Its object turns to glass as long as it stands between the camera and the player's tank. Of all others behind it, their strips tell.</summary>
sealed class ClearView : VComponent
{
    /// <summary>How much of it is left then, and how much comes or goes in a second.</summary>
    const float Glass = 0.5f, Speed = 4;

    /// <summary>Metres: how high a turret is, and how high walls are, which stay as they are.</summary>
    const float Turret = 0.8f, Wall = 3;

    ModelView[] parts = [];
    float alpha = 1;

    protected override void OnStart() => parts = [.. Object.FindAllBelow<ModelView>(inactive: true)];

    protected override void OnUpdate()
    {
        var hides = Camera.Main is { } camera && NetTankBody.Player is { } player
            && IsBetween(camera.Object.Position, player.Object.Position + new Vector3(0, Turret, 0));
        var wanted = Math.Clamp(alpha + (hides ? -Speed : Speed) * Time.Delta, Glass, 1);
        if (wanted == alpha)
            return;
        alpha = wanted;
        foreach (var part in parts)
            part.Color = part.Color with { A = alpha };
    }

    bool IsBetween(Vector3 eye, Vector3 place)
    {
        foreach (var part in parts)
            if (part.IsActive && part.OwnBounds is { IsNone: false } egg && part.Bounds.Max.Y > Object.Position.Y + Wall
                && egg.IsPierced(part.Object.PointToLocal(eye), part.Object.PointToLocal(place)))
                return true;
        return false;
    }
}

using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Gets out of the way of shots, to the side on which it is already. Busy until the time is over.</summary>
public sealed class BTSidestep : BTBehaviour
{
    float rest, side;

    public float seconds { get; init; } = 0.8f;

    protected override void OnStartBehaviour()
    {
        rest = seconds;
        var across = Across;
        var forward = Vector2.Dot(btTankController.Object.Forward.XZ_To_Vector2(), across);
        side = Math.Abs(forward) > 0.2f ? Math.Sign(forward) : btTankController.FavouriteSide;
    }

    protected override bool UpdateBehaviour()
    {
        if ((rest -= Time.Step) < 0)
            return true;
        btTankController.AIMoveTowards(Across * (side * 2));
        return false;
    }

    Vector2 Across
    {
        get
        {
            var threat = (btTankController.Object.Position - btTankController.ThreatPos).XZ_To_Vector2().Normalised();
            return new(threat.Y, -threat.X);
        }
    }
}

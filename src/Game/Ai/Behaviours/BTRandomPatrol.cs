using Game.Ai.Navigation;

namespace Game.Ai.Behaviours;

/// <summary>Roams the whole map, and goes back to what is fought for again and again.</summary>
public sealed class BTRandomPatrol : BTRectPatrol
{
    /// <summary>The share of its ways that lead there, and how far from its middle they end, in metres.</summary>
    const float Zeal = 0.75f, Breadth = 3;

    protected override Vector3 GetNewPos()
    {
        if (NavGround.instance is not { } ground)
            return base.GetNewPos();
        return ground.Goals.Count > 0 && Chance.Between(0f, 1) < Zeal
            ? ground.Nearest(Chance.Of(ground.Goals) + new Vector3(Chance.Between(-Breadth, Breadth), 0, Chance.Between(-Breadth, Breadth)))
            : ground.AnyPlace(btTankController.Object.Position, btTankController.IsSlim);
    }
}

using Game.Ai.Navigation;

namespace Game.Ai.Behaviours;

/// <summary>Roams the whole map, and goes back to what is fought for again and again.</summary>
public sealed class BTRandomPatrol : BTRectPatrol
{
    /// <summary>How far from the middle of it such a way ends, in metres.</summary>
    const float Breadth = 3;

    /// <summary>The share of its ways that lead there.</summary>
    public float zeal { get; init; } = 0.75f;

    protected override Vector3 GetNewPos()
    {
        if (NavGround.instance is not { } ground)
            return base.GetNewPos();
        return ground.Goals.Count > 0 && Chance.Between(0f, 1) < zeal
            ? ground.Nearest(Chance.Of(ground.Goals) + new Vector3(Chance.Between(-Breadth, Breadth), 0, Chance.Between(-Breadth, Breadth)))
            : ground.AnyPlace(btTankController.Object.Position, btTankController.IsSlim);
    }
}

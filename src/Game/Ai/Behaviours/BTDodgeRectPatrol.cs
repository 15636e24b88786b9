namespace Game.Ai.Behaviours;

/// <summary>Sidesteps while it fights: to the right of the line to its enemy, then to the left.</summary>
public sealed class BTDodgeRectPatrol : BTRectPatrol
{
    bool rightSide = true;

    protected override void OnEndBehaviour() => DropPath();

    protected override void NewRectPatrol()
    {
        if (btTankController.target is not { } enemy)
            return;
        if (WantsToStroll())
        {
            var home = btTankController.selfPosWhenFoundTarget;
            var ahead = (enemy.Object.Position - home) with { Y = 0 };
            ahead = ahead.Normalised();
            var aside = new Vector3(ahead.Z, 0, -ahead.X) * (rightSide ? 1 : -1);
            rightSide = !rightSide;
            StrollTo(home + aside * (halfSize + Chance.Between(-0.3f, 0.3f)) + ahead * Chance.Between(-0.5f, 0.5f));
        }
        Patrol();
    }
}

using Game.Combat.Skills;

namespace Game.Tanks.T34;

/// <summary>The Backpacker burns its three drums, one after the other, and is much faster as long as they last. There are no others.</summary>
public sealed class FuelTanks : Skill<Nothing>
{
    /// <summary>Seconds for which one lasts.</summary>
    public const float USE_FUEL_TANK_TIME_INTERVAL = 3;

    const float SPEED_UP_MULTI = 1.5f;

    /// <summary>As they hang on the hull.</summary>
    public required SceneObject[] fuelTanks { get; init; }

    public bool fuelTankUsed => HasChanged;

    /// <summary>The drums begin to burn.</summary>
    public event Action? onFuelTankUsed;

    protected override bool GoesOn => IsAtWork;

    protected override Nothing Aim(Vector2 touch) => default;

    protected override bool IsPossible => !fuelTankUsed;

    protected override void Do(in Nothing order)
    {
        BeWithout();
        Run(Burn());
    }

    protected override void OnStart()
    {
        if (!fuelTankUsed)
            return;
        BeWithout();
        foreach (var drum in fuelTanks)
            drum.SetActive(false);
    }

    IEnumerator<Wait> Burn()
    {
        var (tank, flame) = ((T34Tank)Tank, default(SceneObject));
        try
        {
            tank.t34TankSpeed = SPEED_UP_MULTI;
            foreach (var drum in fuelTanks)
                drum.SetActive(true); // who has come in meanwhile has found none
            foreach (var drum in fuelTanks)
            {
                drum.SetActive(false);
                T34Sounds.Fuel.PlayAt(drum.Position);
                if (Config.activateFX)
                {
                    Template.Make(EmptyDrum.Path, at: drum.Position, turn: Tank.Object.Degrees);
                    flame = Template.Make(BurningFuel.Path, at: drum.LocalPosition, parent: drum.Parent);
                }
                yield return Wait.Seconds(USE_FUEL_TANK_TIME_INTERVAL);
            }
        }
        finally
        {
            tank.t34TankSpeed = 1;
            flame.Alive()?.Destroy();
        }
    }

    void BeWithout()
    {
        HasChanged = true;
        onFuelTankUsed.Tell();
    }
}

namespace Game.Devices.Traps;

/// <summary>Snap!</summary>
[Resource("Devices/Mousetrap")]
sealed class Mousetrap : Template
{
    protected override SceneObject Build(string name)
    {
        var model = Model.Of<MousetrapModel>().Stand();
        return new(name)
        {
            new NetObject(),
            new BoxCollider { Size = new(MousetrapModel.Width * 0.7f, 0.5f, MousetrapModel.Length * 0.6f), Center = new(0, 0.35f, 0.2f), IsTrigger = true }.As(out var pedal),
            new NetAntiTankMain { colider = pedal, damage = new() { damage = 900, isAreaDamage = true, range = 3, range_force = 12 } }.As(out var trap),
            model,
            new TrapSpring { Trap = trap, Board = model, Bar = model.Part("bar"), Latch = model.Part("latch"), Cheese = model.Part("cheese") },
        };
    }
}

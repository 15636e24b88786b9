/*
 * Assembles the trap as one networked object: a trigger box as pedal, the charge it sets off, and
 * the TrapSpring that moves the drawn parts. Derived traps override the numbers or add to what
 * Build returns.
 */
using Game.Combat.Damages;

namespace Game.Devices.Traps;

/// <summary>Snap!</summary>
[Resource("Devices/Mousetrap")]
class Mousetrap : Template
{
    protected virtual int Damage => 900;

    /// <inheritdoc cref="NetAntiTankMain.IsTempting"/>
    protected virtual bool IsTempting => false;

    protected override SceneObject Build(string name)
    {
        var model = Model.Of<MousetrapModel>().Stand();
        // Order matters: pedal and trap are assigned inside this list and read by later entries.
        return new(name)
        {
            new NetObject(),
            new BoxCollider { Size = new(MousetrapModel.Width * 0.7f, 0.5f, MousetrapModel.Length * 0.6f), Center = new(0, 0.35f, 0.2f), IsTrigger = true }.As(out var pedal),
            new NetAntiTankMain { colider = pedal, damage = new() { damage = Damage, isAreaDamage = true, range = 3, range_force = 12 }, IsTempting = IsTempting }.As(out var trap),
            new Culprit { Words = "lost_to_trap" },
            model,
            new TrapSpring { Trap = trap, Board = model, Bar = model.Part("bar"), Latch = model.Part("latch"), Cheese = model.Part("cheese") },
        };
    }
}

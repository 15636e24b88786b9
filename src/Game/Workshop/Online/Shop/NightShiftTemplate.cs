namespace Game.Workshop.Online.Shop;

/// <summary>Whoever is on duty there when nobody looks.</summary>
[Resource("Arenas/NightShift")]
sealed class NightShiftTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new NightShift().As(out var shift), new NightShiftView { Shift = shift }, new PillowFight { Shift = shift } };
}

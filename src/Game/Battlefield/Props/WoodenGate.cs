namespace Game.Battlefield.Props;

/// <summary>A gate that gives way to four hits.</summary>
[Resource("Props/Gate")]
sealed class WoodenGate : Template
{
    protected override SceneObject Build(string name) => Make(name, new Fragile { Hits = 4 });

    /// <param name="key">What opens it.</param>
    internal static SceneObject Make(string name, Component key) => new(name)
    {
        new Obstacle { Size = new(GateModel.Width, GateModel.Height, GateModel.Thickness) }.As(out var board),
        key,
        new("look", out var look) { Model.Of<GateModel>().Stand() },
        new Gate { Board = board, Look = look },
    };
}

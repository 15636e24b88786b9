namespace Game.Battlefield.Props;

/// <summary>Falls over when it is hit, and gets up again.</summary>
[Resource("Props/Board")]
sealed class Board : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Body { IsKinematic = true },
        new BoxCollider { Size = new(BoardModel.Width, BoardModel.Height, 0.3f), Center = new(0, 0.18f + BoardModel.Height / 2, 0) }.As(out var face),
        new Fragile().As(out var health),
        new TargetBoard { Health = health, Face = face, Hinge = Stand(out var model) },
        model,
    };

    static SceneObject Stand(out SceneObject model) => (model = Model.Of<BoardModel>().Stand()).Part("board");
}

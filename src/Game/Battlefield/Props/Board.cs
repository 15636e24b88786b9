/*
 * Builds the target from BoardModel, with a kinematic body, a box to hit and a TargetBoard that
 * gets the hinge, the face and the health. A heir changes only Lean.
 */
namespace Game.Battlefield.Props;

/// <summary>Falls over when it is hit, and gets up again.</summary>
[Resource("Props/Board")]
class Board : Template
{
    /// <inheritdoc cref="TargetBoard.Lean"/>
    protected virtual float Lean => 0;

    protected sealed override SceneObject Build(string name)
    {
        // Upright, the box is 1.9 high and 0.3 deep; at 30 degrees it is 1.65 high and 1.25 deep.
        var (back, up) = MathF.SinCos(float.DegreesToRadians(Lean));
        var (depth, height) = (BoardModel.Height * back, BoardModel.Height * up);
        return new(name)
        {
            new Body { IsKinematic = true },
            new BoxCollider { Size = new(BoardModel.Width, height, 0.3f + depth), Center = new(0, 0.18f + height / 2, depth / 2) }.As(out var face),
            new Fragile().As(out var health),
            new TargetBoard { Health = health, Face = face, Hinge = Stand(out var model), Lean = Lean },
            model,
        };
    }

    /// <summary>
    /// Hands out the whole model, yet returns the hinged piece; the name must match the one
    /// BoardModel draws.
    /// </summary>
    static SceneObject Stand(out SceneObject model) => (model = Model.Of<BoardModel>().Stand()).Part("board");
}

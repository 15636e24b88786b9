namespace Engine.Modelling;

/// <summary>A named part of a model that can move by itself, such as a turret; or, without triangles, a marked place such as a muzzle.</summary>
public sealed class ModelPiece : Shape
{
    /// <summary>The same list for all that stand in for one another, so that each knows those that came after it.</summary>
    List<ModelPiece> looks;

    internal ModelPiece(Model model, int index, string name, ModelPiece? parent, Vector3 at, Quaternion turn, bool isMarker) =>
        (Model, Index, Name, Parent, At, Turn, IsMarker, looks) = (model, index, name, parent, at, turn, isMarker, [this]);

    /// <summary>The recipe it comes from.</summary>
    public Model Model { get; }

    /// <summary>Its number in the model.</summary>
    public int Index { get; }

    public string Name { get; }

    /// <summary>What it hangs on.</summary>
    public ModelPiece? Parent { get; }

    /// <summary>Its place in the parent, in metres.</summary>
    public Vector3 At { get; }

    public Quaternion Turn { get; }
    public bool IsMarker { get; }

    /// <summary>What a view can show in its place: first the piece as it stands, then the other looks in the order of the recipe.</summary>
    public IReadOnlyList<ModelPiece> Looks => looks;

    /// <summary>Whether it is part of the model, and not another look of such a part.</summary>
    public bool IsStanding => Looks[0] == this;

    internal void StandInFor(ModelPiece original)
    {
        looks = original.looks;
        looks.Add(this);
    }

    public override string ToString() => $"{Model.GetType().Name}, {Name}";
}

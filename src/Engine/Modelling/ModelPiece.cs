namespace Engine.Modelling;

/// <summary>A named part of a model that can move by itself, such as a turret; or, without triangles, a marked place such as a muzzle.</summary>
/// <param name="model">The recipe it comes from.</param>
/// <param name="index">Its number in the model.</param>
/// <param name="parent">What it hangs on.</param>
/// <param name="at">Its place in the parent, in metres.</param>
public sealed class ModelPiece(Model model, int index, string name, ModelPiece? parent, Vector3 at, Quaternion turn, bool isMarker) : Shape
{
    public Model Model => model;
    public int Index => index;
    public string Name => name;
    public ModelPiece? Parent => parent;
    public Vector3 At => at;
    public Quaternion Turn => turn;
    public bool IsMarker => isMarker;
}
